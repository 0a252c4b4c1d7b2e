import { ChevronDown } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { VexoVerified } from '@/ui/foundation/icons/VexoVerified';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Sizing, Spacing } from '@/ui/foundation/tokens/measures';
import { ProfilePicture } from './kit/ProfilePicture';
import { ProfileCover } from './ProfileCover';

interface TitleProps {
  title: string;
  profileImage?: string;
  verified?: boolean;
  showChevron?: boolean;
  /** A press on the name. The picture has a press of its own. */
  onPress?: () => void;
}

/** A profile's cover, which darkens towards the name at its foot. */
export function ProfileHeader({
  backgroundImage,
  height,
  ...title
}: TitleProps & { backgroundImage: string; height: number }) {
  const { width } = useDimensions();
  return (
    <ProfileCover uri={backgroundImage} style={[styles.cover, { aspectRatio: width / height }]}>
      <Title {...title} />
    </ProfileCover>
  );
}

ProfileHeader.Skeleton = function ProfileHeaderSkeleton({ height }: { height: number }) {
  return <LegacySkeleton height={height} borderRadius={BorderRadius.M} />;
};

const CHEVRON_SIZE = 18;

function Title({ title, profileImage, verified, showChevron, onPress }: TitleProps) {
  const roomForIcons = (verified ? Sizing.M + Spacing.XS : 0) + (showChevron ? CHEVRON_SIZE + Spacing.XS : 0);
  const name = (
    <>
      <Paragraph role="heading" variants={['bold', 'xl']} numberOfLines={2} style={{ paddingRight: roomForIcons }}>
        {title}
      </Paragraph>
      <View style={styles.icons}>
        {verified && <VexoVerified width={Sizing.M} />}
        {showChevron && <ChevronDown size={CHEVRON_SIZE} color={Colors.white} strokeWidth={2.5} />}
      </View>
    </>
  );
  return (
    <View style={styles.title}>
      {!!profileImage && <ProfilePicture image={profileImage} />}
      {onPress ? (
        <Pressable
          role="button"
          onPress={() => {
            haptic('light');
            onPress();
          }}
          style={({ pressed }) => [styles.name, styles.reach, pressed && styles.pressed]}
        >
          {name}
        </Pressable>
      ) : (
        <View style={styles.name}>{name}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    width: '100%',
    justifyContent: 'flex-end',
    borderTopLeftRadius: BorderRadius.S,
    borderTopRightRadius: BorderRadius.S,
    overflow: 'hidden',
  },
  title: { alignItems: 'flex-start', gap: Spacing.S, paddingHorizontal: Spacing.S },
  name: { maxWidth: '100%' },
  // The touch area grows upwards, because the cover cuts off all below the name.
  reach: { paddingTop: Spacing.L, marginTop: -Spacing.S },
  pressed: { opacity: 0.7 },
  icons: { position: 'absolute', right: 0, bottom: 4, flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
});
