import { StyleSheet, View } from 'react-native';
import { EventGroupIcon } from '@/features/event-look/EventGroup';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { ProfileFollowButton } from '@/features/follows/ProfileFollowButton';
import { useToggleGroupFollow } from '@/features/follows/useToggleGroupFollow';
import { useOptInWithFollow } from '@/features/opt-ins/useOptInWithFollow';
import { tryToOpen } from '@/platform/other-apps/tryToOpen';
import { useNavigateToGroupProfile } from '@/shell/navigation/go/people';
import { openInstagram, openTwitter } from '@/shell/sharing/openLinks';
import { VexoVerified } from '@/ui/foundation/icons/VexoVerified';
import { CircleButton, type CircleButtonType } from '@/ui/foundation/press/CircleButton';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  groupId: string;
  name: string;
  isVexoVerified: boolean;
  imageUri?: string | null;
  instagramUsername?: string | null;
  twitterUsername?: string | null;
  bio?: string | null;
  followingGroup: boolean;
  onPressContact: () => void;
}

/** Who is behind the event, to follow and to write to. */
export function EventPageOrganizerInfo({ groupId, name, isVexoVerified, imageUri, bio, ...organizer }: Props) {
  const { textPrimary } = useEventPageContext().palette;
  const navigateToGroupProfile = useNavigateToGroupProfile();
  const openProfile = () => navigateToGroupProfile({ id: groupId });

  const { following, toggleFollowing } = useToggleGroupFollow({
    groupId,
    isFollowing: organizer.followingGroup,
    trackAndToastParams: { entityName: name, eventName: 'Mobile- Follow Group - Event Page' },
    ...useOptInWithFollow({ groupId, entityDisplayName: name, location: 'event-page' }),
  });

  return (
    <View style={styles.card}>
      {!!imageUri && (
        <Pressable role="link" aria-label={name} onPress={openProfile}>
          <EventGroupIcon uri={imageUri} iconSize={70} style={styles.avatar} />
        </Pressable>
      )}
      <View style={styles.name}>
        <Pressable role="link" onPress={openProfile} style={styles.shrink}>
          {({ pressed }) => (
            <Header variants={['h3']} numberOfLines={1} style={{ color: textPrimary, opacity: pressed ? 0.2 : 1 }}>
              {name}
            </Header>
          )}
        </Pressable>
        {isVexoVerified && <VexoVerified width={16} />}
      </View>
      {!!bio && (
        <Paragraph variants={['xs', 'center']} numberOfLines={3} style={{ color: textPrimary }}>
          {bio}
        </Paragraph>
      )}
      <View style={styles.buttons}>
        <View style={styles.grow}>
          <ProfileFollowButton isFollowing={following} toggleFollowing={toggleFollowing} />
        </View>
        <LegacyButton
          mixpanelParams={{ eventName: 'Mobile-  Contact Organizer-  Event Page' }}
          onPress={organizer.onPressContact}
        >
          Contact
        </LegacyButton>
      </View>
      <SocialButtons instagram={organizer.instagramUsername} twitter={organizer.twitterUsername} color={textPrimary} />
    </View>
  );
}

type SocialButtonsProps = { instagram?: string | null; twitter?: string | null; color: string };

function SocialButtons({ instagram, twitter, color }: SocialButtonsProps) {
  if (!instagram && !twitter) return null;
  return (
    <View style={styles.social}>
      {!!instagram && (
        <SocialButton
          type="instagram"
          color={color}
          eventName="Mobile-  Organizer Instagram Click-  Event Page"
          open={() => openInstagram(instagram)}
        />
      )}
      {!!twitter && (
        <SocialButton
          type="twitter"
          color={color}
          eventName="Mobile-  Organizer X Click-  Event Page"
          open={() => openTwitter(twitter)}
        />
      )}
    </View>
  );
}

type SocialButtonProps = { type: CircleButtonType; color: string; eventName: string; open: () => Promise<unknown> };

const SocialButton = ({ type, color, eventName, open }: SocialButtonProps) => (
  <CircleButton
    type={type}
    iconColor={color}
    backgroundColor={Colors.opacityZero}
    borderColor={Colors.opacityZero}
    mixpanelParams={{ eventName }}
    onPress={() => tryToOpen(open())}
  />
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: Spacing.XXL, borderRadius: 20, marginBottom: 50 },
  avatar: { borderWidth: 1, borderColor: Colors.palettes.brand[800] },
  name: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.M, maxWidth: '100%' },
  shrink: { flexShrink: 1 },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: Spacing.XL },
  grow: { flex: 1 },
  social: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.M },
});
