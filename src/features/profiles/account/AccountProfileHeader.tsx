import { StyleSheet, View } from 'react-native';
import { fullName } from '@/domain/accounts/fullName';
import { pluralize } from '@/domain/text';
import { AccountNotificationsBell } from '@/features/notifications/AccountNotificationsBell';
import type { AccountPublicProfile } from '@/services/api/data/useGetAccountPublicProfile';
import { useNavigateToAccount, useNavigateToAccountProfile } from '@/shell/navigation/go/people';
import { NativeHeader } from '@/shell/page/NativeHeader';
import { withAbbreviation } from '@/shell/text/money';
import { BackButton } from '@/ui/controls/header/BackButton';
import { GlassDisc } from '@/ui/controls/header/GlassDisc';
import { DEFAULT_ICON_SIZE } from '@/ui/controls/header/VexoPageHeader';
import { ShareButton } from '@/ui/controls/links/ShareButton';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { ProfileBio } from '../kit/ProfileBio';
import { ProfileHeaderSkeleton } from '../kit/ProfileHeaderSkeleton';
import { profilePageStyles } from '../kit/profilePageStyles';
import { ProfileHeader } from '../ProfileHeader';
import { type ProfileMetric, ProfileMetricsAndSocialMedia } from '../ProfileMetricsAndSocialMedia';
import { AccountProfileFollow } from './AccountProfileFollow';
import { MyProfileActions } from './MyProfileActions';

type Props = { account: AccountPublicProfile; shareableUrl?: string; isTabRoot: boolean };

export function AccountProfileHeader({ account, shareableUrl, isTabRoot }: Props) {
  const { username, avi, isMe, permissions, profile } = account;
  const { width } = useDimensions();
  const ways = useNavigateToAccount();
  const isHidden = !permissions.isPublicProfile && !isMe;

  const share = (
    <ShareButton
      url={shareableUrl}
      shareMixpanelParams={{ eventName: 'Mobile-  Attendee Profile Share-  Public Profile' }}
      size={DEFAULT_ICON_SIZE}
    />
  );
  const bell = <AccountNotificationsBell size={DEFAULT_ICON_SIZE} onPress={ways.navigateToNotifications} />;

  return (
    <View style={profilePageStyles.header}>
      <NativeHeader
        headerTransparent
        headerTitle={username}
        headerLeft={<GlassDisc>{isTabRoot ? share : <BackButton />}</GlassDisc>}
        headerRight={<GlassDisc>{isMe ? bell : share}</GlassDisc>}
      />
      <ProfileHeader height={width} backgroundImage={avi} title={fullName(account)} verified={profile?.vexoVerified} />
      {!isHidden && (
        <>
          <ProfileMetricsAndSocialMedia
            metrics={buildMetrics(account, ways)}
            instagram={profile?.instagram}
            twitter={profile?.twitter}
            linkedIn={profile?.linkedIn}
            profileType="account"
          />
          <View style={styles.content}>
            <PublicProfileContent account={account} shouldAllowFollow={!isMe && !!profile} />
            {isMe && <MyProfileActions />}
          </View>
        </>
      )}
    </View>
  );
}

AccountProfileHeader.Skeleton = ProfileHeaderSkeleton;

type Ways = { navigateToFollowers: () => void; navigateToFollowing: () => void };

/** The lists behind the counts open for their owner only. */
function buildMetrics(account: AccountPublicProfile, ways: Ways): ProfileMetric[] {
  const { isMe, eventsAttended = 0, guestlistClicks = 0, followersCount = 0 } = account;
  const following = (account.groupsFollowingCount ?? 0) + (account.accountsFollowingCount ?? 0);
  const own = isMe ? ways : undefined;
  return [
    { label: 'events', metric: withAbbreviation(eventsAttended) },
    { label: 'views', metric: withAbbreviation(guestlistClicks) },
    { label: 'followers', metric: withAbbreviation(followersCount), onPress: own?.navigateToFollowers },
    { label: 'following', metric: withAbbreviation(following), onPress: own?.navigateToFollowing },
  ];
}

const PublicProfileContent = ({
  account,
  shouldAllowFollow,
}: Pick<Props, 'account'> & { shouldAllowFollow: boolean }) => (
  <>
    {account.profile && <ProfileBio profile={account.profile} />}
    <AccountProfileMutualContacts mutualContacts={account.mutualContacts} />
    {shouldAllowFollow && (
      <AccountProfileFollow
        accountId={account.accountId}
        firstName={account.firstName}
        isFollowing={account.isViewerFollowing}
      />
    )}
  </>
);

type Contact = { name: string; url: string };

function AccountProfileMutualContacts({ mutualContacts = [] }: { mutualContacts?: Contact[] }) {
  const [first, ...others] = mutualContacts;
  if (!first) return null;
  return (
    <Paragraph variants={['xs', 'grey']}>
      <ProfileLink {...first} />
      {` ${others.length ? `and ${others.length} other ` : ''}mutual ${pluralize('contact', others.length)}`}
    </Paragraph>
  );
}

function ProfileLink({ name, url }: Contact) {
  const navigateToAccountProfile = useNavigateToAccountProfile();
  return (
    <Paragraph role="link" variants="xs" onPress={() => navigateToAccountProfile({ url })}>
      {name}
    </Paragraph>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacing.L, paddingHorizontal: Spacing.S } });
