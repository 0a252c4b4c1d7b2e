import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

type Props = PropsWithChildren<
  Pick<ViewProps, 'onLayout'> & {
    height: number;
    color?: string;
    lower?: SharedValue<number>;
    upper: SharedValue<number>;
  }
>;

const LINE_HEIGHT = 5;

/** The line that the markers run on, lit between them. */
export function Track({ height, color = Colors.white, lower, upper, onLayout, children }: Props) {
  const between = useAnimatedStyle(() => ({ left: lower?.get() ?? 0, right: -upper.get() }));
  return (
    <View onLayout={onLayout} style={[styles.track, { height }]}>
      <View style={styles.line} />
      <Animated.View style={[styles.lit, { backgroundColor: color }, between]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { justifyContent: 'center', marginHorizontal: Spacing.XL },
  line: { height: LINE_HEIGHT, borderRadius: BorderRadius.MAX, backgroundColor: toRGBA(Colors.white, 0.1) },
  lit: { position: 'absolute', height: LINE_HEIGHT, borderRadius: 8 },
});
