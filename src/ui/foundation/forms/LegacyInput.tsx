import { CircleArrowRight, CircleX } from 'lucide-react-native';
import { type ReactElement, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type FieldValues, type UseControllerProps, useController } from 'react-hook-form';
import type { ViewStyle } from 'react-native';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, type TextStyle, View } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { Paragraph } from '../text/Paragraph';
import { toRGBA } from '../tokens/colorMath';
import { Colors } from '../tokens/colors';
import { FIELD_BUTTON_SPACE, FieldButton } from './FieldButton';
import { FieldReach } from './FieldReach';
import {
  DEFAULT_INPUT_PADDING_SIDES,
  DefaultInputStyles,
  DefaultInputWrapperStyles,
  DefaultTextInputProps,
  InputStyles,
  type InputVariant,
  InputWrapperStyles,
  type InputWrapperVariant,
} from './inputStyles';
import { useSpringingFocus } from './useFocusProgress';

export type LegacyInputProps<Values extends FieldValues = FieldValues> = Omit<TextInputProps, 'style'> &
  Pick<UseControllerProps<Values>, 'name' | 'control' | 'rules'> & {
    /** A colour in this style never shows: `isLightMode` decides. */
    style?: StyleProp<TextStyle>;
    variants?: readonly InputVariant[];
    wrapperVariants?: readonly InputWrapperVariant[];
    /** The style's `borderColor` is the border at rest. */
    wrapperStyles?: StyleProp<ViewStyle>;
    icon?: ReactNode;
    currency?: string;
    activeBorderColor?: string;
    animateBorderColorOnFocus?: boolean;
    isLightMode?: boolean;
    /** Empty the field here: its clear button doesn't do so by itself. */
    onClear?: () => void;
    onEnter?: () => void;
    inputRef?: Ref<TextInput>;
    /** Draws the field in place of the toolkit's, as in a sheet. */
    inputComponent?: (props: TextInputProps & { ref?: Ref<TextInput> }) => ReactElement;
  };

const drawTextInput: NonNullable<LegacyInputProps['inputComponent']> = (props) => <TextInput {...props} />;

/** The text field of the style-object family, bound to a field of a form. */
export function LegacyInput<Values extends FieldValues>({
  name,
  control,
  rules,
  style,
  variants = [],
  wrapperVariants = [],
  wrapperStyles,
  icon,
  currency,
  activeBorderColor = Colors.primary,
  animateBorderColorOnFocus = true,
  isLightMode = false,
  onClear,
  onEnter,
  onFocus,
  onBlur,
  inputRef,
  inputComponent = drawTextInput,
  ...textInput
}: LegacyInputProps<Values>) {
  const { field } = useController({ name, control, rules });
  const input = useRef<TextInput>(null);
  useImperativeHandle(inputRef, () => input.current as TextInput);
  const { progress, focus, blur } = useSpringingFocus();

  const { borderColor, ...wrapper } = StyleSheet.flatten(wrapperStyles) ?? {};
  const restingColor = borderColor ? String(borderColor) : isLightMode ? Colors.grey : toRGBA(Colors.white, 0.6);
  const border = useAnimatedStyle(() => ({
    borderColor: interpolateColor(progress.get(), [0, 1], [restingColor, activeBorderColor]),
  }));

  const isMultiLine = variants.includes('multiLine');
  const hasButton = !!(onClear || onEnter) && !!field.value;

  return (
    <Animated.View
      style={[DefaultInputWrapperStyles, ...wrapperVariants.map((name) => InputWrapperStyles[name]), wrapper, border]}
    >
      <FieldReach field={input} />
      {icon && <View style={styles.beside}>{icon}</View>}
      {currency && (
        <Paragraph
          variants={isLightMode ? ['small', 'black'] : 'small'}
          style={{ paddingLeft: DEFAULT_INPUT_PADDING_SIDES }}
        >
          {currency}
        </Paragraph>
      )}
      {inputComponent({
        ...DefaultTextInputProps,
        ...textInput,
        ref: input,
        value: field.value ?? '',
        onChangeText: field.onChange,
        onFocus: (event) => {
          onFocus?.(event);
          if (animateBorderColorOnFocus) focus();
        },
        onBlur: (event) => {
          onBlur?.(event);
          blur();
        },
        style: [
          DefaultInputStyles,
          styles.field,
          // In a browser the default padding, a plain object, would win over one from a style sheet.
          hasButton && { paddingRight: FIELD_BUTTON_SPACE },
          ...variants.map((name) => InputStyles[name]),
          style,
          { color: isLightMode ? Colors.black : DefaultInputStyles.color },
        ],
        placeholderTextColor: restingColor,
        multiline: isMultiLine,
        numberOfLines: isMultiLine ? 4 : 1,
        className: 'outline-none',
        underlineColorAndroid: 'transparent',
        hitSlop: textInput.hitSlop ?? 10,
      })}
      {onClear && !!field.value && <FieldButton label="Clear" as={CircleX} onPress={onClear} />}
      {onEnter && !!field.value && <FieldButton label="Enter" as={CircleArrowRight} onPress={onEnter} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  beside: { marginLeft: DEFAULT_INPUT_PADDING_SIDES },
  field: { flexShrink: 1, minWidth: 0 },
});
