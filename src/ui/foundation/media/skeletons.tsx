import type { ComponentProps } from 'react';
import type { DimensionValue, ViewStyle } from 'react-native';
import Animated, { interpolate, interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { HeaderStyles, type HeaderVariant } from '../text/Header';
import { cn } from '../tokens/cn';
import { Gradients } from '../tokens/colors';
import { normalize } from '../tokens/measures';
import { usePulse } from './usePulse';

/** A style whose background runs through the colours and back, for ever. */
export function usePulsingGradient(gradient: readonly string[], duration: number, style?: ViewStyle) {
  const progress = usePulse(duration);
  const stops = gradient.map((_, index) => index / (gradient.length - 1));
  return useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), stops, gradient as string[]),
    ...style,
  }));
}

type LegacySkeletonProps = {
  height?: DimensionValue;
  width?: DimensionValue;
  borderRadius?: number;
  /** How long one half of the pulse lasts, in milliseconds. */
  duration?: number;
  lightMode?: boolean;
};

export function LegacySkeleton({
  height = '100%',
  width = '100%',
  borderRadius = 0,
  duration = 1500,
  lightMode = false,
}: LegacySkeletonProps) {
  const pulsing = usePulsingGradient(lightMode ? Gradients.lightSkeleton : Gradients.skelton, duration);
  return <Animated.View style={[{ height, width, maxWidth: '100%', borderRadius }, pulsing]} />;
}

type HeaderSkeletonProps = { variant?: HeaderVariant; width?: number; lightMode?: boolean };

/** Stands for one line of a `Header`. */
export function HeaderSkeleton({ variant = 'h1', width = normalize(200), lightMode }: HeaderSkeletonProps) {
  const style = HeaderStyles[variant];
  const height = 'fontSize' in style ? style.fontSize : normalize(14);
  return <LegacySkeleton width={width} height={height} borderRadius={Math.min(height / 2, 4)} lightMode={lightMode} />;
}

type SkeletonProps = ComponentProps<typeof Animated.View> & { width?: DimensionValue; height?: DimensionValue };

/** The block of the class-name family. */
export function Skeleton({ width, height, className, style, ...view }: SkeletonProps) {
  const progress = usePulse(1000);
  const pulsing = useAnimatedStyle(() => ({ opacity: interpolate(progress.get(), [0, 1], [1, 0.5]) }));
  // On a phone even an undefined size would replace that of a class.
  const size = [width !== undefined && { width }, height !== undefined && { height }];
  return <Animated.View className={cn('rounded bg-primary/10', className)} style={[size, style, pulsing]} {...view} />;
}
