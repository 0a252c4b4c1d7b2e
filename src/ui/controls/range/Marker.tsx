import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Sizing } from '@/ui/foundation/tokens/measures';
import type { SelectorKey } from './stops';
import { HitSlopConfig, type MarkerMotion, useAnimatedRangeMarker } from './useAnimatedRangeMarker';

interface Props extends MarkerMotion {
  /** The lower marker of a range. */
  start?: boolean;
  /** The stop that the marker rests on. */
  index: number;
  label: string;
  value: SelectorKey;
}

// A browser knows no hit slop, so the marker stands in a box of this size.
const BOX = 44;
const STEPS: Partial<Record<string, number>> = { increment: 1, ArrowRight: 1, decrement: -1, ArrowLeft: -1 };

export function Marker({ start = false, index, label, value, ...motion }: Props) {
  const { gesture, springTo, animatedMarkerStyle } = useAnimatedRangeMarker(motion);
  const { allSnapPoints, validSnapPoints } = motion;
  const last = allSnapPoints.length - 1;

  function step(command: string) {
    const next = allSnapPoints[index + (STEPS[command] ?? 0)];
    if (next !== allSnapPoints[index] && validSnapPoints.includes(next)) springTo(next);
  }
  const keys = { onKeyDown: ({ key }: { key: string }) => step(key) };

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Animated.View
        {...keys}
        accessible
        focusable
        role="slider"
        aria-label={label}
        aria-valuemin={0}
        aria-valuemax={last}
        aria-valuenow={index}
        aria-valuetext={value === 'infinity' ? 'No limit' : String(value)}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName)}
        hitSlop={HitSlopConfig}
        // On the last stop only the lower marker can still move, so there it lies on top.
        style={[
          styles.box,
          start ? styles.lower : styles.upper,
          start && index === last && styles.top,
          animatedMarkerStyle,
        ]}
      >
        <View style={styles.dot} />
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', width: BOX, height: BOX, alignItems: 'center', justifyContent: 'center' },
  lower: { left: -BOX / 2, zIndex: 1 },
  upper: { right: -BOX / 2, zIndex: 2 },
  top: { zIndex: 3 },
  dot: {
    width: Sizing.M,
    height: Sizing.M,
    borderRadius: BorderRadius.MAX,
    borderWidth: 2,
    borderColor: Colors.white,
    backgroundColor: Colors.black,
  },
});
