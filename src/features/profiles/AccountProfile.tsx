import { StyleSheet, View } from 'react-native';
import { type ProfileIdentifier, useGetAccountPublicProfile } from '@/services/api/data/useGetAccountPublicProfile';
import { getErrorCode } from '@/services/api/errors';
import { useTrackScreenshotMixpanelEvent } from '@/services/telemetry/useMixpanel';
import { useAccountProfilePageContextParams } from '@/shell/navigation/params/people';
import { NativeHeader } from '@/shell/page/NativeHeader';
import { buildAccountProfileUrl } from '@/shell/sharing/links';
import { failureOf } from '@/ui/foundation/layout/LoadFailure';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { AccountProfileHeader } from './account/AccountProfileHeader';
import { AccountProfilePrivacyBanner } from './account/AccountProfilePrivacyBanner';
import { useProfileVisits } from './account/useProfileVisits';
import { AccountProfilePreviousEventsList } from './events/AccountProfilePreviousEventsList';
import { AccountProfileUpcomingEvent } from './events/AccountProfileUpcomingEvent';
import { ProfileFailure, ProfileNotFound } from './kit/ProfileFailure';
import { ProfileScroller } from './kit/ProfileScroller';
import { profilePageStyles } from './profilePageStyles';

/** A person's profile. Without an identifier it is the viewer's own, as the first screen of their tab. */
export function AccountProfile(identifier: ProfileIdentifier) {
  const { guestlistEventId } = useAccountProfilePageContextParams();
  const query = useGetAccountPublicProfile(identifier);
  const account = query.data?.accountPublicProfile;
  const isTabRoot = !identifier.accountId && !identifier.username;
  useProfileVisits(identifier, query);
  useTrackScreenshotMixpanelEvent('Attendee Profile');

  if (getErrorCode(query.error) === 'NOT_FOUND') return <ProfileNotFound kind="account" />;
  const failure = failureOf(query);
  if (failure) return <ProfileFailure {...failure} hideBackButton={isTabRoot} />;
  if (!account) return <AccountProfileSkeleton isTabRoot={isTabRoot} />;

  const { username, permissions, firstName, isMe, upcomingEvent } = account;
  const shareableUrl = username ? buildAccountProfileUrl(username, guestlistEventId) : undefined;
  return (
    <ProfileScroller>
      <AccountProfilePreviousEventsList
        identifier={identifier}
        permissions={permissions}
        profileFirstName={firstName}
        isMe={isMe}
        onRefresh={query.refetch}
        HeaderComponent={
          <View style={styles.header}>
            <AccountProfileHeader account={account} shareableUrl={shareableUrl} isTabRoot={isTabRoot} />
            <AccountProfilePrivacyBanner isMe={isMe} permissions={permissions} />
            {upcomingEvent && <AccountProfileUpcomingEvent account={account} event={upcomingEvent} />}
          </View>
        }
      />
    </ProfileScroller>
  );
}

const AccountProfileSkeleton = ({ isTabRoot }: { isTabRoot: boolean }) => (
  <View role="progressbar" aria-label="Loading" style={[profilePageStyles.scrollView, styles.skeleton]}>
    <NativeHeader headerTransparent hideBackButton={isTabRoot} />
    <AccountProfileHeader.Skeleton />
    <AccountProfilePreviousEventsList.Skeleton />
  </View>
);

const styles = StyleSheet.create({
  header: { gap: Spacing.XL, paddingBottom: Spacing.XL },
  skeleton: { gap: Spacing.M },
});
