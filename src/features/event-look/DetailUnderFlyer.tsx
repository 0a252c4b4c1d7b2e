import { Children, type ComponentProps, type PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { VEXOBlurView } from '@/ui/foundation/tokens/BlurView';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

const DEFAULT_DETAIL_TEXT_PARAGRAPH_PROPS: ComponentProps<typeof Paragraph> = {
  variants: 'xs',
  allowFontScaling: false,
  numberOfLines: 1,
  style: { color: Colors.greyMediumLight, lineHeight: 22, flexShrink: 1 },
};

/** A frosted pill on a flyer. Plain text in it gets the pill's own style. */
export const DetailUnderFlyer = ({ children, onPress }: PropsWithChildren<{ onPress?: () => void }>) => (
  <PressableScaled disabled={!onPress} onPress={onPress} style={styles.place}>
    <VEXOBlurView.GlassMorphic tint="dark" intensity={20} style={styles.pill}>
      {Children.map(children, (child) =>
        typeof child === 'string' ? <Paragraph {...DEFAULT_DETAIL_TEXT_PARAGRAPH_PROPS}>{child}</Paragraph> : child,
      )}
    </VEXOBlurView.GlassMorphic>
  </PressableScaled>
);

const styles = StyleSheet.create({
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
