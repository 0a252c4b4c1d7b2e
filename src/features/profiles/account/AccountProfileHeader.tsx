import { StyleSheet, View } from 'react-native';
import { fullName } from '@/domain/accounts/fullName';
import { AccountNotificationsBell } from '@/features/notifications/AccountNotificationsBell';
import type { AccountPublicProfile } from '@/services/api/data/useGetAccountPublicProfile';
import { useNavigateToAccount } from '@/shell/navigation/go/people';
import { NativeHeader } from '@/shell/page/NativeHeader';
import { BackButton } from '@/ui/controls/header/BackButton';
import { GlassDisc } from '@/ui/controls/header/GlassDisc';
import { DEFAULT_ICON_SIZE } from '@/ui/controls/header/VexoPageHeader';
import { ShareButton } from '@/ui/controls/links/ShareButton';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { ProfileHeaderSkeleton } from '../kit/ProfileHeaderSkeleton';
import { ProfileHeader } from '../ProfileHeader';
import { ProfileMetricsAndSocialMedia } from '../ProfileMetricsAndSocialMedia';
import { profilePageStyles } from '../profilePageStyles';
import { buildMetrics } from './buildMetrics';
import { MyProfileActions } from './MyProfileActions';
import { PublicProfileContent } from './PublicProfileContent';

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
      <ProfileHeader height={width} backgroundImage={avi} title={fullName(account)} verified={profile.vexoVerified} />
      {!isHidden && (
        <>
          <ProfileMetricsAndSocialMedia
            metrics={buildMetrics(account, ways)}
            instagram={profile.instagram}
            twitter={profile.twitter}
            linkedIn={profile.linkedIn}
            profileType="account"
          />
          <View style={styles.content}>
            <PublicProfileContent account={account} shouldAllowFollow={!isMe} />
            {isMe && <MyProfileActions />}
          </View>
        </>
      )}
    </View>
  );
}

AccountProfileHeader.Skeleton = ProfileHeaderSkeleton;

const styles = StyleSheet.create({ content: { gap: Spacing.L, paddingHorizontal: Spacing.S } });
