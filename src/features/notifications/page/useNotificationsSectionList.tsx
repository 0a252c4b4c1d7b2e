import { useEffect, useRef } from 'react';
import type { ViewToken } from 'react-native';
import { useNow } from '@/platform/device/useNow';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { SeparatorLine } from '@/ui/foundation/layout/SeparatorLine';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { NotificationRow } from '../rows/NotificationRow';
import type { InAppNotification, Notifications } from '../useGetNotifications';
import { getNotificationSections, type NotificationSection } from './getNotificationSections';

const VIEWABILITY_CONFIG = { itemVisiblePercentThreshold: 100 };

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
  const sections = getNotificationSections(data, now);
  const tops = sections.map(({ data: [first] }) => first._id).join();
  return {
    sections,
    keyExtractor: ({ _id }: InAppNotification) => _id,
    renderItem: ({ item }: { item: InAppNotification }) => (
      <>
        <NotificationRow notification={item} />
        {/* A new row moves the others under the finger. Over the whole list this would also keep it from scrolling. */}
        <DoubleTapGuard key={tops} />
      </>
    ),
    renderSectionHeader,
    renderSectionFooter,
    viewabilityConfig: VIEWABILITY_CONFIG,
    onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken<InAppNotification>[] }) =>
      markAsRead(viewableItems.map(({ item }) => item)),
  };
}

/** Marks each notification once. They stay under "New" while the page is open, so that no row moves under the eye. */
function useUpdateNotificationsAsRead() {
  const { mutateAsync } = useWrite(trpc.notifications.updateNotificationsAsRead.mutationOptions(), {
    // The list hears of this once the page has closed: its rows must not move.
    changes: 'nothing',
  });
  const callsById = useRef(new Map<string, Promise<unknown>>());

  useEffect(() => {
    const calls = callsById.current;
    return () => {
      if (calls.size > 0) void Promise.all(calls.values()).then(() => happened('notificationsRead'));
    };
  }, []);

  return (shown: Partial<InAppNotification>[]) => {
    const calls = callsById.current;
    const notificationIds = shown.flatMap(({ _id, readAt }) => (_id && !readAt && !calls.has(_id) ? _id : []));
    if (notificationIds.length === 0) return;
    const call = mutateAsync({ notificationIds }).catch(() => {}); // the notifications simply stay new
    for (const id of notificationIds) calls.set(id, call);
  };
}
