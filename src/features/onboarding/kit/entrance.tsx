import { type PropsWithChildren, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  type WithTimingConfig,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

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

interface RiseProps extends PropsWithChildren {
  delay: number;
  duration: number;
  /** How far below its place the content starts. */
  distance: number;
  style?: StyleProp<ViewStyle>;
}

/** Fades in while it rises into its place. */
export function RiseIn({ delay, duration, distance, style, children }: RiseProps) {
  const progress = useEntrance(delay, duration);
  const rising = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: distance * (1 - progress.get()) }],
  }));
  return <Animated.View style={[style, rising]}>{children}</Animated.View>;
}

// All times are in milliseconds.
export const INITIAL_TITLE_DELAY = 600;
export const WORD_ANIMATION_DELAY = 400;
export const WORD_ANIMATION_DURATION = 300;
export const DESCRIPTION_ANIMATION_DURATION = 350;
export const HOLD_DURATION = 200;
export const DESCRIPTION_EXPAND_DURATION = 750;
export const BUTTON_ANIMATION_DURATION = 650;
export const SECONDARY_BUTTON_DELAY = 200;
export const NOTIFICATION_ANIMATION_DURATION = 500;
export const FORM_BUTTON_DELAY = 300;

/** When the pieces of a step begin to show. The longer its title, the later the others come. */
export function entranceOf(title: string) {
  const titleEnd = INITIAL_TITLE_DELAY + title.split(' ').length * WORD_ANIMATION_DELAY + WORD_ANIMATION_DURATION;
  const description = titleEnd - 200;
  const buttons = description + 300 + DESCRIPTION_EXPAND_DURATION + HOLD_DURATION;
  return { description, buttons, notification: buttons + SECONDARY_BUTTON_DELAY + BUTTON_ANIMATION_DURATION };
}
