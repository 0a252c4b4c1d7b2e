import { useSharedValue, withSpring, withTiming } from 'react-native-reanimated';

/** Runs from 0 at rest to 1 while a field has the focus. */
function useFocusProgress(animate: (target: number) => number) {
  const progress = useSharedValue(0);
  return { progress, focus: () => progress.set(animate(1)), blur: () => progress.set(animate(0)) };
}

export const useSpringingFocus = () => useFocusProgress((target) => withSpring(target, { mass: 0.05 }));
export const useTimedFocus = () => useFocusProgress((target) => withTiming(target, { duration: 200 }));
