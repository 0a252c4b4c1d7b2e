import type { FlashListRef } from '@shopify/flash-list';
import { useIsFocused } from 'expo-router';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NO_FIGURE } from '@/features/org-look/MetricsTable';
import { OverviewStatusBanner } from '@/features/org-look/OverviewStatusBanner';
import { isForbidden, NoPermissionPage } from '@/features/permissions/PageFailure';
import { PermissionsFailure } from '@/features/permissions/PermissionsFailure';
import { RequirePermissions } from '@/features/permissions/RequirePermissions';
import { ProfileHeader } from '@/features/profiles/ProfileHeader';
import { ProfileMetricsAndSocialMedia } from '@/features/profiles/ProfileMetricsAndSocialMedia';
import { ProfileWrapper } from '@/features/profiles/ProfileWrapper';
import { useNow } from '@/platform/device/useNow';
import { useGetAllGroups } from '@/services/api/data/useGetAllGroups';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useGroupSearchParams } from '@/shell/navigation/params/organizer';
import { useOverrideTabBar } from '@/shell/navigation/useOverrideTabBar';
import { Page } from '@/shell/page/Page';
import { buildGroupProfileUrl } from '@/shell/sharing/links';
import { withAbbreviation } from '@/shell/text/money';
import { GlassDisc } from '@/ui/controls/header/GlassDisc';
import { ShareButton } from '@/ui/controls/links/ShareButton';
import { PageList } from '@/ui/controls/page-lists/PageList';
import { SettingsSection } from '@/ui/controls/settings/SettingsSection';
import { SeparatorLine } from '@/ui/foundation/layout/SeparatorLine';
import { LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { IconSizing, Spacing } from '@/ui/foundation/tokens/measures';
import { OrgEventCard } from './events/OrgEventCard';
import { CreateEventButton } from './home/CreateEventButton';
import { Destinations } from './home/Destinations';
import { GroupSwitcherModal } from './home/GroupSwitcherModal';
import { GroupTotals } from './home/GroupTotals';
import { useFetchGroupOverviewData } from './home/useFetchGroupOverviewData';
import { nextEventTitle, whatNeedsAttention } from './home/whatNeedsAttention';

const shareEvent = { eventName: 'Mobile-  Organizer Profile Share-  Organizer Profile' };

/** The first page of an organization, for its own team. */
export function OrganizationHome() {
  const { groupId } = useGroupSearchParams();
  const router = useSafeRouter();
  const [isSwitching, setSwitching] = useState(false);
  const listed = useGetAllGroups().data?.groups.find(({ _id }) => _id === groupId);
  const { data, error, failure, isFetching, refetch } = useFetchGroupOverviewData(groupId);
  const { group, metrics, events } = data;
  const isRefused = isForbidden(error.group);

  const list = useRef<FlashListRef<never>>(null);
  useOverrideTabBar({
    route: '(orgTab)',
    onPress: () =>
      isRefused ? router.replace('/groups') : list.current?.scrollToOffset({ offset: 0, animated: true }),
    enabled: useIsFocused(),
  });

  const now = useNow();
  const event = events?.[0];
  const cardTitle = event && nextEventTitle(event, now);
  const attention = whatNeedsAttention(group, event, now);
  const count = (value = 0) => (metrics ? withAbbreviation(value) : error.metrics ? NO_FIGURE : '-');

  if (isRefused) return <NoPermissionPage useParentNavigation />;

  const content = (
    <View style={styles.page}>
      <ProfileHeader
        height={200}
        backgroundImage={listed?.header ?? ''}
        title={listed?.name ?? group?.name ?? ''}
        verified={listed?.verified}
        showChevron
        onPress={() => setSwitching(true)}
      />
      <View style={styles.blocks}>
        {failure ? <LoadFailure {...failure} /> : <PermissionsFailure />}
        {attention?.kind === 'finance' && (
          <OverviewStatusBanner.FinanceWarning groupId={groupId} text={attention.text} />
        )}
        {attention?.kind === 'tapToPay' && <OverviewStatusBanner.TapToPay groupId={groupId} text={attention.text} />}
        <RequirePermissions usePathParams requiredPermissions={['view_sales_analytics']}>
          {() => (
            <>
              <SeparatorLine.Default />
              <View style={styles.totals}>
                <GroupTotals metrics={metrics} currency={group?.currency} isFetching={isFetching.metrics} />
              </View>
            </>
          )}
        </RequirePermissions>
        <SeparatorLine.Default />
        <ProfileMetricsAndSocialMedia
          {...group?.socials}
          profileType="organizer"
          metrics={[
            { metric: count(metrics?.eventsLength), label: 'events' },
            { metric: count(metrics?.totalFollowers), label: 'followers' },
          ]}
        />
        <SeparatorLine.Default />
        {event && cardTitle && (
          <SettingsSection title={cardTitle} className="gap-4">
            <OrgEventCard event={event} groupHasPaymentsEnabled={group?.canAcceptPayments} renderMetrics />
          </SettingsSection>
        )}
        <Destinations groupId={groupId} {...data} />
      </View>
    </View>
  );

  return (
    <Page
      hideBackButton
      headerTransparent
      useParentNavigation
      useSafeArea={false}
      disableAndroidPadding
      rightIcon={
        <GlassDisc>
          <ShareButton
            url={listed?.url ? buildGroupProfileUrl(listed.url) : undefined}
            shareMixpanelParams={shareEvent}
            size={IconSizing.M}
          />
        </GlassDisc>
      }
    >
      <ProfileWrapper>
        <PageList ref={list} renderItem={null} refresh={refetch} ListHeaderComponent={content} />
      </ProfileWrapper>
      <GroupSwitcherModal isOpen={isSwitching} onClose={() => setSwitching(false)} />
      <RequirePermissions usePathParams requiredPermissions={['create_event']}>
        {() => <CreateEventButton onPress={() => router.push({ pathname: '/create/intro', params: { groupId } })} />}
      </RequirePermissions>
    </Page>
  );
}

const styles = StyleSheet.create({
  // The page's end can rise above the floating button.
  page: { gap: Spacing.XL, paddingBottom: Spacing['3XL'] },
  blocks: { gap: Spacing.XL, paddingHorizontal: Spacing.S },
  totals: { paddingHorizontal: Spacing.S },
});
