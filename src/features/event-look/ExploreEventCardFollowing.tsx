import { Children, type ComponentProps, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { pluralize } from '@/domain/text';
import { VEXOBlurView } from '@/ui/foundation/layout/BlurView';
import { AccountAvi } from '@/ui/foundation/media/AccountAvi';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

type Accounts = readonly { name: string; avi?: string | null }[];

interface Props {
  /** The people whom the viewer follows, of those who go. */
  followedAccountsAttending?: Accounts;
  onPressFollowedAccountsAttending?: () => void;
}

const SHOWN_FACES = 3;
const FACE = 22;
const OVERLAP = 8;

/** Tells on a flyer which friends are going. */
export function ExploreEventCardFollowing({ followedAccountsAttending = [], onPressFollowedAccountsAttending }: Props) {
  if (!followedAccountsAttending.length) return null;
  return (
    <ExploreEventCardFollowedContactsAttending
      followedAccountsAttending={followedAccountsAttending}
      onPress={onPressFollowedAccountsAttending}
    />
  );
}

type PillProps = { followedAccountsAttending: Accounts; onPress?: () => void };

function ExploreEventCardFollowedContactsAttending({ followedAccountsAttending, onPress }: PillProps) {
  const count = followedAccountsAttending.length;
  const faces = followedAccountsAttending.slice(0, SHOWN_FACES);

  return (
    <DetailUnderFlyer onPress={onPress}>
      <View style={styles.faces}>
        {faces.map(({ name, avi }, index) => (
          <View key={`${name} ${avi}`} style={[styles.face, { zIndex: count - index }]}>
            <AccountAvi aviUri={avi} dimensions={FACE} />
          </View>
        ))}
      </View>
      {count === 1 ? `${faces[0].name} is going` : `${count}+ ${pluralize('friend', count)} going`}
    </DetailUnderFlyer>
  );
}

const DEFAULT_DETAIL_TEXT_PARAGRAPH_PROPS: ComponentProps<typeof Paragraph> = {
  variants: 'xs',
  allowFontScaling: false,
  numberOfLines: 1,
  style: { color: Colors.greyMediumLight, lineHeight: 22, flexShrink: 1 },
};

/** A frosted pill on a flyer. Plain text in it gets the pill's own style. */
const DetailUnderFlyer = ({ children, onPress }: PropsWithChildren<{ onPress?: () => void }>) => (
  <PressableScaled disabled={!onPress} onPress={onPress} style={styles.place}>
    <VEXOBlurView.GlassMorphic tint="dark" intensity={20} style={styles.pill}>
      {Children.map(children, (child) =>
        typeof child === 'string' ? <Paragraph {...DEFAULT_DETAIL_TEXT_PARAGRAPH_PROPS}>{child}</Paragraph> : child,
      )}
    </VEXOBlurView.GlassMorphic>
  </PressableScaled>
);

const styles = StyleSheet.create({
  faces: { flexDirection: 'row', paddingRight: OVERLAP },
  face: { marginRight: -OVERLAP, borderRadius: BorderRadius.MAX, borderWidth: 2, borderColor: Colors.black },
  place: { maxWidth: '100%' },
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
});
