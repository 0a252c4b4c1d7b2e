import { useHeaderHeight } from 'expo-router/react-navigation';
import { Bell } from 'lucide-react-native';
import { useRef } from 'react';
import { type SectionList, StyleSheet, View } from 'react-native';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { useOverrideTabBar } from '@/shell/navigation/useOverrideTabBar';
import { Page } from '@/shell/page/Page';
import { PageSectionList } from '@/ui/controls/page-lists/PageSectionList';
import { useTabBarOverlap } from '@/ui/foundation/layout/TabBarSettings';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { NotificationSection } from './page/getNotificationSections';
import { useNotificationsSectionList } from './page/useNotificationsSectionList';
import { Notification } from './rows/Notification';
import { type InAppNotification, useGetNotifications } from './useGetNotifications';

export function NotificationsPage() {
  const notifications = useGetNotifications();
  const list = useNotificationsSectionList({ data: notifications.data });
  const listRef = useRef<SectionList<InAppNotification, NotificationSection>>(null);
  const headerHeight = useHeaderHeight();
  const tabBarOverlap = useTabBarOverlap();
  const { trackNotificationsScreenView } = useTrackRudderStackEvent();

  useAppHasEnteredFromBackground({ onEntered: () => void trackNotificationsScreenView() });
  useOverrideTabBar({
    route: '(userTab)',
    onPress: () => listRef.current?.scrollToLocation({ sectionIndex: 0, itemIndex: 0 }),
  });

  return (
    <Page headerTitle="Notifications" headerTransparent disableAndroidPadding>
      {/* The list ends at the header and the tab bar, as rows under them would count as seen. */}
      <View style={[styles.frame, { marginTop: headerHeight, marginBottom: tabBarOverlap }]}>
        <PageSectionList
          {...list}
          listRef={listRef}
          gap={Spacing.XXL}
          contentContainerStyle={styles.content}
          stickySectionHeadersEnabled={false}
          ListFooterComponent={View}
          refresh={notifications.refetch}
          failure={failureOf(notifications)}
          loading={notifications.isPending}
          SkeletonComponent={<Notification.Skeleton />}
          EmptyComponent={
            <ListEmptyPlaceholder
              title="No notifications yet"
              subtitle="We will notify you when you have new notifications."
              visual={<Bell size={50} strokeWidth={1.25} color={Colors.grey} />}
              style={styles.frame}
            />
          }
        />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: { paddingTop: 0, paddingHorizontal: Spacing.S },
});
