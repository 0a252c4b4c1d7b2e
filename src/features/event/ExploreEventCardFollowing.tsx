import { StyleSheet, View } from 'react-native';
import { pluralize } from '@/shell/text/plural';
import { AccountAvi } from '@/ui/foundation/media/AccountAvi';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { VEXOBlurView } from '@/ui/foundation/tokens/BlurView';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  /** The people whom the viewer follows, of those who go. */
  followedAccountsAttending?: readonly { name: string; avi?: string | null }[];
  onPressFollowedAccountsAttending?: () => void;
}

const SHOWN_FACES = 3;
const FACE = 22;
const OVERLAP = 8;

/** Tells on a flyer which friends are going. */
export function ExploreEventCardFollowing({ followedAccountsAttending = [], onPressFollowedAccountsAttending }: Props) {
  const count = followedAccountsAttending.length;
  if (!count) return null;
  const faces = followedAccountsAttending.slice(0, SHOWN_FACES);

  return (
    <PressableScaled disabled={!onPressFollowedAccountsAttending} onPress={onPressFollowedAccountsAttending}>
      <VEXOBlurView.GlassMorphic tint="dark" intensity={20} style={styles.pill}>
        <View style={styles.faces}>
          {faces.map(({ name, avi }, index) => (
            <View key={`${name} ${avi}`} style={[styles.face, { zIndex: count - index }]}>
              <AccountAvi aviUri={avi} dimensions={FACE} />
            </View>
          ))}
        </View>
        <Paragraph variants="xs" allowFontScaling={false} numberOfLines={1} style={styles.text}>
          {count === 1 ? `${faces[0].name} is going` : `${count}+ ${pluralize('friend', count)} going`}
        </Paragraph>
      </VEXOBlurView.GlassMorphic>
    </PressableScaled>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.S,
    borderRadius: BorderRadius.MAX,
    borderWidth: 0.5,
    borderColor: Colors.backgroundDark,
    backgroundColor: Colors.black,
    opacity: 0.8,
  },
  faces: { flexDirection: 'row', paddingRight: OVERLAP },
  face: { marginRight: -OVERLAP, borderRadius: BorderRadius.MAX, borderWidth: 2, borderColor: Colors.black },
  text: { color: Colors.greyMediumLight, lineHeight: FACE },
});
