import { useEffect, useRef } from 'react';
import type { ColorValue } from 'react-native';
import { interpolateColor, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** A background that fades to each new colour it is given. */
export function useAnimateButtonBackgroundColor(color: ColorValue) {
  const last = useRef(color as string);
  const from = useSharedValue(last.current);
  const to = useSharedValue(last.current);
  const progress = useSharedValue(1);

  useEffect(() => {
    if (color === last.current) return;
    from.set(last.current);
    to.set(color as string);
    last.current = color as string;
    progress.set(0);
    progress.set(withTiming(1, { duration: 250 }));
  }, [color, from, to, progress]);

  return useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [from.get(), to.get()]),
  }));
}
