import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useEntrance } from './useEntrance';

interface Props extends PropsWithChildren {
  delay: number;
  duration: number;
  /** How far below its place the content starts. */
  distance: number;
  style?: StyleProp<ViewStyle>;
}

/** Fades in while it rises into its place. */
export function RiseIn({ delay, duration, distance, style, children }: Props) {
  const progress = useEntrance(delay, duration);
  const rising = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: distance * (1 - progress.get()) }],
  }));
  return <Animated.View style={[style, rising]}>{children}</Animated.View>;
}
