import { StyleSheet, View } from 'react-native';
import { ProfileFollowButton } from '@/features/follows/ProfileFollowButton';
import { useToggleGroupFollow } from '@/features/follows/useToggleGroupFollow';
import { useOptInWithFollow } from '@/features/opt-ins/useOptInWithFollow';
import { tryToOpen } from '@/platform/other-apps/tryToOpen';
import { NativeHeader } from '@/shell/page/NativeHeader';
import { getUrlDomain } from '@/shell/sharing/links';
import { openWebsite, toWebAddress } from '@/shell/sharing/openLinks';
import { withAbbreviation } from '@/shell/text/money';
import { BackButton } from '@/ui/controls/header/BackButton';
import { GlassDisc } from '@/ui/controls/header/GlassDisc';
import { ShareButton } from '@/ui/controls/links/ShareButton';
import { TextLink } from '@/ui/controls/links/TextLink';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Header } from '@/ui/foundation/text/Header';
import { IconSizing, Spacing } from '@/ui/foundation/tokens/measures';
import { ProfileBio } from '../kit/ProfileBio';
import { ProfileHeaderSkeleton } from '../kit/ProfileHeaderSkeleton';
import { ProfileHeader } from '../ProfileHeader';
import { ProfileMetricsAndSocialMedia } from '../ProfileMetricsAndSocialMedia';
import type { GroupProfile } from './useGetGroupProfile';

const COVER_HEIGHT = 200;

export function GroupProfileHeader({ profile, shareableUrl }: { profile: GroupProfile; shareableUrl?: string }) {
  const { groupId, name, avi, header, isVerified, isFollowing, links = [] } = profile;
  const { website, ...handles } = profile.socials ?? {};
  const websiteAddress = website && toWebAddress(website);
  const metrics = Object.entries({ attendees: profile.totalAttendees, events: profile.totalEvents })
    .filter(([, count]) => count > 0)
    .map(([label, count]) => ({ label, metric: withAbbreviation(count) }));

  return (
    <>
      <NativeHeader
        headerTransparent
        headerLeft={
          <GlassDisc>
            <BackButton />
          </GlassDisc>
        }
        headerRight={
          <GlassDisc>
            <ShareButton
              url={shareableUrl}
              shareMixpanelParams={{ eventName: 'Mobile-  Organizer Profile Share-  Organizer Profile' }}
              size={IconSizing.M}
            />
          </GlassDisc>
        }
      />
      <ProfileHeader
        height={COVER_HEIGHT}
        title={name}
        profileImage={avi}
        backgroundImage={header}
        verified={isVerified}
      />
      <ProfileMetricsAndSocialMedia metrics={metrics} {...handles} profileType="organizer" />
      <View style={styles.content}>
        <ProfileBio profile={profile} />
        {!!websiteAddress && (
          <TextLink variants="primary" href={websiteAddress} style={styles.website}>
            {getUrlDomain(website)}
          </TextLink>
        )}
        <GroupProfileFollow groupId={groupId} name={name} isFollowing={isFollowing} />
        {links.length > 0 && <GroupProfileLinks links={links} />}
      </View>
    </>
  );
}

export const GroupProfileSkeleton = () => (
  <>
    <NativeHeader headerTransparent />
    <ProfileHeaderSkeleton height={COVER_HEIGHT} />
  </>
);

type FollowProps = { groupId: string; name: string; isFollowing: boolean };

function GroupProfileFollow({ groupId, name, isFollowing }: FollowProps) {
  const { following, toggleFollowing } = useToggleGroupFollow({
    groupId,
    isFollowing,
    trackAndToastParams: { entityName: name, eventName: 'Mobile- Follow Group - Group Profile' },
    ...useOptInWithFollow({ groupId, entityDisplayName: name, location: 'group-profile' }),
  });
  return <ProfileFollowButton isFollowing={following} toggleFollowing={toggleFollowing} />;
}

const GroupProfileLinks = ({ links }: Pick<GroupProfile, 'links'>) => (
  <View style={styles.links}>
    {links.map(({ title, url }, index) => (
      <LegacyButton
        // biome-ignore lint/suspicious/noArrayIndexKey: two links may be the same
        key={index}
        role="link"
        variant="dark"
        onPress={() => tryToOpen(openWebsite(url))}
      >
        <Header variants={['h6']} numberOfLines={1} style={styles.linkTitle}>
          {title}
        </Header>
      </LegacyButton>
    ))}
  </View>
);

const styles = StyleSheet.create({
  content: { gap: Spacing.XL, paddingHorizontal: Spacing.S },
  // A text has no `hitSlop` in React Native, so padding makes its touch area.
  website: { alignSelf: 'flex-start', paddingVertical: 15, marginVertical: -15 },
  links: { gap: Spacing.S },
  linkTitle: { flexShrink: 1 },
});
