import { useEffect } from 'react';
import type { ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

interface Props extends ViewProps {
  initialWidth: number;
  expandedWidth: number;
  expanded: boolean;
  duration?: number;
}

export function GrowView({ initialWidth, expandedWidth, expanded, duration = 300, style, ...view }: Props) {
  const width = useSharedValue(initialWidth);
  const target = expanded ? expandedWidth : initialWidth;
  useEffect(() => {
    width.set(withTiming(target, { duration }));
  }, [target, duration, width]);
  return <Animated.View {...view} style={[style, useAnimatedStyle(() => ({ width: width.get() }))]} />;
}
