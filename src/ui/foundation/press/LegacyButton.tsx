import { type ReactNode, type Ref, useEffect, useRef } from 'react';
import {
  ActivityIndicator,
  type ColorValue,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  type View,
  type ViewStyle,
} from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { NoToastHere } from '../overlays/NoToastHere';
import { MAX_FONT_SCALE } from '../tokens/measures';
import { isText } from './isText';
import { getButtonStyles, getButtonTextStyles, type LegacyButtonVariant } from './legacyButtonStyles';
import { PressableScaled, type PressableScaledProps } from './PressableScaled';

export interface LegacyButtonProps extends Omit<PressableScaledProps, 'style' | 'ref'> {
  /** Refers to the box, not to the pressable around it. */
  ref?: Ref<View>;
  variant?: LegacyButtonVariant;
  icon?: ReactNode;
  loading?: boolean;
  loadingText?: string;
  /** The box's style. A new background colour fades in. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  pressableStyle?: StyleProp<ViewStyle>;
  className?: string;
}

/** The button of the style-object family. */
export function LegacyButton({
  ref,
  variant,
  children,
  icon,
  loading = false,
  loadingText = 'Loading',
  disabled = false,
  style,
  textStyle,
  pressableStyle,
  className,
  ...pressable
}: LegacyButtonProps) {
  const inactive = disabled || loading;
  const boxStyles = getButtonStyles(variant, inactive);
  const textStyles = getButtonTextStyles(variant, inactive);
  const label = (text: ReactNode) => (
    <Text maxFontSizeMultiplier={MAX_FONT_SCALE} style={[styles.label, textStyles, textStyle]}>
      {text}
    </Text>
  );

  // Only the animated background may paint the box.
  const { backgroundColor = StyleSheet.flatten(boxStyles).backgroundColor, ...ownStyle } =
    StyleSheet.flatten(style) ?? {};
  const background = useAnimateButtonBackgroundColor(backgroundColor ?? 'transparent');

  return (
    <PressableScaled {...pressable} disabled={inactive} aria-busy={loading} style={pressableStyle}>
      <Animated.View ref={ref} className={className} style={[boxStyles, ownStyle, background]}>
        {loading ? (
          <>
            <ActivityIndicator size={16} color={StyleSheet.flatten(textStyle)?.color ?? textStyles[1].color} />
            {label(loadingText)}
          </>
        ) : (
          <>
            {icon}
            {isText(children) ? label(children) : children}
          </>
        )}
        <NoToastHere />
      </Animated.View>
    </PressableScaled>
  );
}

/** A background that fades to each new colour it is given. */
function useAnimateButtonBackgroundColor(color: ColorValue) {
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

const styles = StyleSheet.create({
  // A long label wraps inside the box.
  label: { flexShrink: 1, textAlign: 'center' },
});
