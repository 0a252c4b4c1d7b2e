import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import { Colors } from '@/ui/foundation/tokens/colors';
import { useHeaderMeasures } from './VexoCoolNewLeftAlignedPageHeader';

const easing = Easing.bezier(0.4, 0, 0.2, 1);

/** A line below the header that runs while something loads. */
export function LoadingBar({ isLoading, lightMode }: { isLoading: boolean; lightMode: boolean }) {
  const { inset } = useHeaderMeasures();
  const progress = useSharedValue(0);
  const opacity = useSharedValue(0);

  useEffect(() => {
    if (isLoading) {
      opacity.set(withTiming(1, { duration: 200 }));
      progress.set(
        withRepeat(withSequence(withTiming(0.3, { duration: 0 }), withTiming(1, { duration: 1000, easing })), -1),
      );
    } else {
      opacity.set(withTiming(0, { duration: 300 }));
      progress.set(withTiming(1, { duration: 300, easing }));
    }
  }, [isLoading, opacity, progress]);

  const running = useAnimatedStyle(() => ({ width: `${progress.get() * 100}%`, opacity: opacity.get() }));
  const backgroundColor = lightMode ? ActivityFeedColors.getTextColorRaw(lightMode) : Colors.white;
  return (
    <View style={[styles.track, { top: inset + 60 }]}>
      <Animated.View style={[styles.bar, { backgroundColor }, running]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { position: 'absolute', left: 0, right: 0, height: 1, zIndex: 999, overflow: 'hidden', pointerEvents: 'none' },
  bar: { height: 1 },
});
