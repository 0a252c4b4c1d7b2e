import { useEffect, useState } from 'react';
import { Easing, type EasingFunction, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

interface Options {
  dropdownAnimationDurationMs?: number;
  easing?: EasingFunction;
  /** How far the arrow turns when the section opens. */
  arrowRotationDegrees?: number;
  isExpandedByDefault?: boolean;
}

const easeOut = Easing.out(Easing.cubic);

/** A section that opens below a header with an arrow. `DropdownContent` draws what folds. */
export function useDropdownAnimation({
  dropdownAnimationDurationMs: duration = 500,
  easing = easeOut,
  arrowRotationDegrees = 90,
  isExpandedByDefault = false,
}: Options = {}) {
  const [isExtended, toggleExtended, setIsExtended] = useToggle(isExpandedByDefault);
  const dropdownProgress = useSharedValue(0);
  const fullHeight = useSharedValue(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: an easing made anew at each drawing is no reason to move
  useEffect(() => {
    dropdownProgress.set(withTiming(isExtended ? 1 : 0, { duration, easing }));
  }, [isExtended, dropdownProgress]);

  return {
    isExtended,
    toggleExtended,
    setIsExtended,
    dropdownProgress,
    dropdownOnLayout: (height: number) => fullHeight.set(height),
    dropdownAnimatedStyle: useAnimatedStyle(() => ({ height: dropdownProgress.get() * fullHeight.get() })),
    arrowAnimatedStyle: useAnimatedStyle(() => ({
      transform: [{ rotate: `${dropdownProgress.get() * arrowRotationDegrees}deg` }],
    })),
  };
}

/** A boolean, a function that flips it, and one that sets it. */
function useToggle(initial?: unknown) {
  const [value, setValue] = useState(!!initial);
  const [toggle] = useState(() => () => setValue((current) => !current));
  return [value, toggle, setValue] as const;
}
