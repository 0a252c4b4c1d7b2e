import { useEffect } from 'react';
import type { ViewProps } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

interface RotatingProps extends ViewProps {
  isRotating: boolean;
  /** How long one turn takes. */
  duration?: number;
  /** Sets the view upright when this turns true. */
  resetAnimationTrigger?: boolean;
}

/** Turns like a record: it stops where it is, and goes on from there. */
export function RotatingView({
  isRotating,
  duration = 5000,
  resetAnimationTrigger = false,
  style,
  ...view
}: RotatingProps) {
  const angle = useSharedValue(0);

  useEffect(() => {
    if (!isRotating) return;
    angle.set(withRepeat(withTiming(angle.get() + 360, { duration, easing: Easing.linear }), -1));
    return () => cancelAnimation(angle);
  }, [isRotating, duration, angle]);

  useEffect(() => {
    if (resetAnimationTrigger) angle.set(0);
  }, [resetAnimationTrigger, angle]);

  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
  return <Animated.View {...view} style={[style, turning]} />;
}

interface GrowProps extends ViewProps {
  initialWidth: number;
  expandedWidth: number;
  expanded: boolean;
  duration?: number;
}

export function GrowView({ initialWidth, expandedWidth, expanded, duration = 300, style, ...view }: GrowProps) {
  const width = useSharedValue(initialWidth);
  const target = expanded ? expandedWidth : initialWidth;
  useEffect(() => {
    width.set(withTiming(target, { duration }));
  }, [target, duration, width]);
  return <Animated.View {...view} style={[style, useAnimatedStyle(() => ({ width: width.get() }))]} />;
}
