import { BlurView, type BlurViewProps } from 'expo-blur';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { toRGBA } from '../tokens/colorMath';
import { Colors } from '../tokens/colors';
import { BorderRadius } from '../tokens/measures';

/** Blurs what lies behind it. */
export const VEXOBlurView = (props: BlurViewProps & { className?: string }) => <BlurView {...props} />;

type GlassMorphicProps = BlurViewProps & { backgroundColorOpacity?: number; borderColorOpacity?: number };

const inks: Partial<Record<string, { fill: string; border: string }>> = {
  light: { fill: Colors.white, border: Colors.black },
  dark: { fill: Colors.black, border: Colors.white },
};

/** A frosted panel with a hairline border. */
VEXOBlurView.GlassMorphic = function GlassMorphic({
  tint = 'dark',
  intensity = 60,
  backgroundColorOpacity = 0.3,
  borderColorOpacity = 0.15,
  style,
  children,
  ...props
}: GlassMorphicProps) {
  const ink = intensity === 0 ? undefined : inks[tint];
  const { backgroundColor, ...panel } = StyleSheet.flatten<ViewStyle>([
    styles.panel,
    ink && {
      backgroundColor: toRGBA(ink.fill, backgroundColorOpacity),
      borderColor: toRGBA(ink.border, borderColorOpacity),
    },
    style,
  ]);
  return (
    <VEXOBlurView tint={tint} intensity={intensity} style={panel} {...props}>
      {/* The browser's blur view paints its own colour over a background of its own. */}
      <View style={[styles.fill, { backgroundColor }]} />
      {children}
    </VEXOBlurView>
  );
};

const styles = StyleSheet.create({
  panel: { borderRadius: BorderRadius.S, borderWidth: 1, overflow: 'hidden' },
  fill: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
