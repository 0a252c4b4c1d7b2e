import { useEffect } from 'react';
import { cancelAnimation, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

/** A value that runs from 0 to 1 and back for ever, each way in `duration` milliseconds. */
export function usePulse(duration: number) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withRepeat(withTiming(1, { duration }), -1, true));
    return () => cancelAnimation(progress);
  }, [progress, duration]);
  return progress;
}
