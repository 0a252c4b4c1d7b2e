import { interpolateColor, useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { Colors } from '@/ui/foundation/tokens/colors';

export const ANIMATION_DURATION_MS = 300;

/** A quantity blushes when a press would take it past its bound. */
export function useErrorFlash(textColor: string) {
  const errorProgress = useSharedValue(0);
  const timing = { duration: ANIMATION_DURATION_MS };
  return {
    errorStyle: useAnimatedStyle(() => ({
      color: interpolateColor(errorProgress.get(), [0, 1], [textColor, Colors.danger]),
    })),
    flash: () => errorProgress.set(withSequence(withTiming(1, timing), withTiming(0, timing))),
  };
}
