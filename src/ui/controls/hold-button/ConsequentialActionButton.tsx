import { useState } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { alert } from '@/platform/dialogs/alert';
import { textOf } from '@/ui/controls/choice/textOf';
import {
  getButtonStyles,
  getButtonTextStyles,
  type LegacyButtonVariant,
} from '@/ui/foundation/press/legacyButtonStyles';
import { PressableScaled, type PressableScaledProps } from '@/ui/foundation/press/PressableScaled';
import { Colors } from '@/ui/foundation/tokens/colors';
import { MAX_FONT_SCALE } from '@/ui/foundation/tokens/measures';
import { PRESS_DURATION, useHold } from './useHold';

interface Props extends Omit<PressableScaledProps, 'style' | 'onPress'> {
  /** Runs when the finger lifts after the hold. */
  onRelease: () => void;
  variant?: LegacyButtonVariant;
  style?: StyleProp<ViewStyle>;
  pressDuration?: number;
  /** After so many short presses the label says that the button must be held. */
  failedPressesBeforeHint?: number;
  fromBackgroundColor?: string;
  toBackgroundColor?: string;
  fromTextColor?: string;
  toTextColor?: string;
  /** Replaces the label once lifting the finger will act. */
  armedText?: string;
  /** The button is spent after one release. */
  oneTimeUse?: boolean;
}

/** A button that must be held, for what is hard to undo. */
export function ConsequentialActionButton({
  children,
  onRelease,
  variant,
  style,
  pressDuration = PRESS_DURATION,
  failedPressesBeforeHint = 3,
  fromBackgroundColor = Colors.white,
  toBackgroundColor = Colors.primary,
  fromTextColor = Colors.black,
  toTextColor = Colors.black,
  armedText,
  oneTimeUse = false,
  disabled = false,
  ...pressable
}: Props) {
  const [hasFired, setHasFired] = useState(false);
  const isOff = disabled || hasFired;
  const release = () => {
    onRelease();
    if (oneTimeUse) setHasFired(true);
  };
  const { gesture, colorProgress, timesTouched, isArmed } = useHold({
    pressDuration,
    enabled: !isOff,
    onRelease: release,
  });

  const boxStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(colorProgress.get(), [0, 1], [fromBackgroundColor, toBackgroundColor]),
    transform: [{ scale: 1 + 0.1 * colorProgress.get() }],
  }));
  const textStyle = useAnimatedStyle(() => ({
    color: interpolateColor(colorProgress.get(), [0, 1], [fromTextColor, toTextColor]),
  }));

  const name = pressable['aria-label'] ?? textOf(children);
  // Keys and screen readers press without holding.
  const ask = () => {
    if (isOff) return;
    alert(name, 'Are you sure?', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Confirm', style: 'destructive', onPress: release },
    ]);
  };
  const label = timesTouched > failedPressesBeforeHint ? '(hold)' : (isArmed && armedText) || children;

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <PressableScaled
        aria-label={name}
        {...pressable}
        disabled={isOff}
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={ask}
        // VoiceOver's double tap comes here. Otherwise it would count as a touch that is too short.
        onAccessibilityTap={ask}
        onPress={(event) => isWithoutPointer(event) && ask()}
      >
        <Animated.View style={[getButtonStyles(variant), isOff && styles.off, style, boxStyle]}>
          {typeof children === 'string' ? (
            <Animated.Text
              maxFontSizeMultiplier={MAX_FONT_SCALE}
              style={[getButtonTextStyles(variant), styles.label, textStyle]}
            >
              {label}
            </Animated.Text>
          ) : (
            children
          )}
        </Animated.View>
      </PressableScaled>
    </GestureDetector>
  );
}

/** The browser counts the clicks of a mouse or a finger, and reports none for a key. */
const isWithoutPointer = ({ nativeEvent }: GestureResponderEvent) =>
  'detail' in nativeEvent && nativeEvent.detail === 0;

const styles = StyleSheet.create({ off: { opacity: 0.5 }, label: { flexShrink: 1, textAlign: 'center' } });
