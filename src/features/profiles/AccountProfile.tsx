import { Info } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import {
  type AccountPublicProfile,
  type ProfileIdentifier,
  useGetAccountPublicProfile,
} from '@/services/api/data/useGetAccountPublicProfile';
import { getErrorCode } from '@/services/api/errors';
import { useTrackScreenshotMixpanelEvent } from '@/services/telemetry/useMixpanel';
import { useNavigateToAccount } from '@/shell/navigation/go/people';
import { useAccountProfilePageContextParams } from '@/shell/navigation/params/people';
import { NativeHeader } from '@/shell/page/NativeHeader';
import { buildAccountProfileUrl } from '@/shell/sharing/links';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { AccountProfileHeader } from './account/AccountProfileHeader';
import { useProfileVisits } from './account/useProfileVisits';
import { AccountProfilePreviousEventsList } from './events/AccountProfilePreviousEventsList';
import { AccountProfileUpcomingEvent } from './events/AccountProfileUpcomingEvent';
import { ProfileFailure, ProfileNotFound } from './kit/ProfileFailure';
import { ProfileScroller } from './kit/ProfileScroller';
import { profilePageStyles } from './kit/profilePageStyles';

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

/** Tells the owner that others see less than they do, and leads to where that is chosen. */
function AccountProfilePrivacyBanner({ isMe, permissions }: Pick<AccountPublicProfile, 'isMe' | 'permissions'>) {
  const { navigateToAccountSettings } = useNavigateToAccount();
  if (!isMe || (permissions.isPublicProfile && permissions.showGoingToEvents)) return null;
  return (
    <Pressable role="link" onPress={navigateToAccountSettings} style={styles.banner}>
      <Info size={16} color={Colors.white} />
      <Paragraph variants={['xs', 'italic']}>Only you can see events you've attended</Paragraph>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: { gap: Spacing.XL, paddingBottom: Spacing.XL },
  skeleton: { gap: Spacing.M },
  banner: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.S },
});
