import { useEffect } from 'react';
import { Easing, useSharedValue, type WithTimingConfig, withDelay, withTiming } from 'react-native-reanimated';

export const EASE_OUT = Easing.out(Easing.cubic);
export const STANDARD_CURVE = Easing.bezier(0.4, 0, 0.2, 1);

/** Runs from 0 to 1 once, on the UI thread. With "reduce motion" it is 1 at once. */
export function useEntrance(delay: number, duration: number, easing: WithTimingConfig['easing'] = EASE_OUT) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withDelay(delay, withTiming(1, { duration, easing })));
  }, [progress, delay, duration, easing]);
  return progress;
}
