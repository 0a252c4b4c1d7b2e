import type { ComponentProps, Ref } from 'react';
import type { GestureResponderEvent, PressableProps, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { type MixpanelEvent, useMixpanel } from '@/services/telemetry/useMixpanel';
import { haptic } from './haptics';
import { Pressable } from './Pressable';
import { usePressableScaled } from './usePressScale';

export interface PressableScaledProps extends PressableProps {
  ref?: Ref<View>;
  children?: React.ReactNode;
  /** Sent on every completed press. */
  mixpanelParams?: MixpanelEvent;
  withHaptic?: boolean;
  scaleTo?: number;
  scaleHeightOnly?: boolean;
  mass?: number;
  disabled?: boolean;
  /** Properties of the view that shrinks; `style` lays out the pressable around it. */
  animatedViewProps?: ComponentProps<typeof Animated.View>;
}

/** What most things that can be pressed are made of: its content shrinks a little under the finger. */
export function PressableScaled({
  children,
  onPress,
  onPressIn,
  onPressOut,
  mixpanelParams,
  withHaptic = false,
  scaleTo,
  scaleHeightOnly,
  mass,
  animatedViewProps,
  ...pressable
}: PressableScaledProps) {
  const { trackEvent } = useMixpanel();
  const scaling = usePressableScaled({ scaleTo, scaleHeightOnly, mass, disabled: pressable.disabled });

  const handlePress = (event: GestureResponderEvent) => {
    if (mixpanelParams) void trackEvent(mixpanelParams);
    if (withHaptic) haptic('light');
    onPress?.(event);
  };

  return (
    <Pressable
      role="button"
      {...pressable}
      onPress={handlePress}
      onPressIn={(event) => {
        scaling.onPressIn();
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        scaling.onPressOut();
        onPressOut?.(event);
      }}
    >
      <Animated.View {...animatedViewProps} style={[animatedViewProps?.style, scaling.scaleAnimatedStyle]}>
        {children}
      </Animated.View>
    </Pressable>
  );
}
