import type { ViewToken } from 'react-native';
import { useNow } from '@/platform/device/useNow';
import { SeparatorLine } from '@/ui/foundation/layout/SeparatorLine';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { NotificationRow } from '../rows/NotificationRow';
import type { InAppNotification, Notifications } from '../useGetNotifications';
import { getNotificationSections, type NotificationSection } from './getNotificationSections';
import { useUpdateNotificationsAsRead } from './useUpdateNotificationsAsRead';

const VIEWABILITY_CONFIG = { itemVisiblePercentThreshold: 100 };

const renderItem = ({ item }: { item: InAppNotification }) => <NotificationRow notification={item} />;

const renderSectionHeader = ({ section }: { section: NotificationSection }) => (
  <Paragraph role="heading" variants={['medium', 'semibold', 'whiteWithOpacity']}>
    {section.key}
  </Paragraph>
);

const renderSectionFooter = () => (
  <SeparatorLine direction="horizontal" thickness={1} color={Colors.borderDarker} margin={0} />
);

/** The properties of the list, which marks as read what has been on the screen whole. */
export function useNotificationsSectionList({ data }: { data?: Notifications }) {
  const now = useNow();
  const markAsRead = useUpdateNotificationsAsRead();
  return {
    sections: getNotificationSections(data, now),
    keyExtractor: ({ _id }: InAppNotification) => _id,
    renderItem,
    renderSectionHeader,
    renderSectionFooter,
    viewabilityConfig: VIEWABILITY_CONFIG,
    onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken<InAppNotification>[] }) =>
      markAsRead(viewableItems.map(({ item }) => item)),
  };
}
