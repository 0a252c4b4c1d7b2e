import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

type Props = {
  emptyBackgroundColor?: string;
  fillColor?: string;
} & (
  | {
      /** The part that is done, 0 to 1. */
      progress: number;
    }
  | { progress?: undefined; step: number; totalSteps: number }
);

const GAP = Spacing.XS;
const easing = Easing.out(Easing.back(1));

/** How far the user has come, at the top of the screen: a row of pills that fills from the left. */
export function ProgressBar({ emptyBackgroundColor = Colors.systemGray, fillColor = Colors.white, ...state }: Props) {
  const { top } = useSafeAreaInsets();
  const [width, setWidth] = useState(0);
  const fraction = state.progress ?? state.step / state.totalSteps;
  const numberOfSegments = state.progress === undefined ? state.totalSteps : 3;

  const done = useSharedValue(fraction);
  useEffect(() => {
    done.set(withTiming(fraction, { duration: 500, easing }));
  }, [fraction, done]);
  const shift = useAnimatedStyle(() => ({ transform: [{ translateX: done.get() * width }] }));

  return (
    <View
      role="progressbar"
      aria-label="Progress"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(fraction * 100)}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.bar, { top: top + 10 }]}
    >
      {Array.from({ length: numberOfSegments }, (_, index) => {
        const start = (index * (width + GAP)) / numberOfSegments;
        return (
          // Each pill shows its part of one long fill, which slides in from the left of the bar.
          // biome-ignore lint/suspicious/noArrayIndexKey: a pill is its place in the row
          <View key={index} style={[styles.pill, { backgroundColor: emptyBackgroundColor }]}>
            <Animated.View style={[styles.fill, { width, left: -width - start, backgroundColor: fillColor }, shift]} />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 20, right: 20, height: 3, zIndex: 99999, flexDirection: 'row', gap: GAP },
  pill: { flex: 1, borderRadius: 999, overflow: 'hidden' },
  fill: { position: 'absolute', height: '100%', borderRadius: 999 },
});
