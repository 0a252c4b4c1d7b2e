/*
 * Puts the phone input into a bordered wrapper and binds it to a field of a react-hook-form form.
 * Focus and blur of the text field drive one progress value, from which the colour of the border
 * follows. The number itself lives in the form, and the clear button leaves emptying it to the
 * caller.
 */
import { CircleX } from 'lucide-react-native';
import { type FieldValues, type UseControllerProps, useController } from 'react-hook-form';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { FIELD_BUTTON_SPACE, FieldButton } from '@/ui/foundation/forms/FieldButton';
import {
  DEFAULT_INPUT_PADDING_SIDES,
  DefaultInputStyles,
  DefaultInputWrapperStyles,
  InputWrapperStyles,
  type InputWrapperVariant,
  UnderlinedInputWrapperStyles,
} from '@/ui/foundation/forms/inputStyles';
import { useSpringingFocus } from '@/ui/foundation/forms/useFocusProgress';
import { Colors } from '@/ui/foundation/tokens/colors';
import { VEXOPhoneInput, type VEXOPhoneInputProps } from './VEXOPhoneInput';

/**
 * The keys are also the values that `variant` accepts, so a new entry here widens the type.
 * `unstyled` adds no style of its own.
 */
const wrappers = { outlined: DefaultInputWrapperStyles, underlined: UnderlinedInputWrapperStyles, unstyled: undefined };

type Props<Values extends FieldValues> = Pick<UseControllerProps<Values>, 'name' | 'control' | 'rules'> &
  Pick<VEXOPhoneInputProps, 'textProps' | 'initialCountry' | 'onSelectCountry' | 'disabled'> & {
    variant?: keyof typeof wrappers;
    wrapperVariants?: readonly InputWrapperVariant[];
    wrapperStyles?: StyleProp<ViewStyle>;
    /** Empties the field, which its clear button only asks for. */
    onClear?: () => void;
  };

/** The phone field of the style-object family, bound to a field of a form. */
export function PhoneNumberInput<Values extends FieldValues>({
  name,
  control,
  rules,
  variant = 'outlined',
  wrapperVariants = [],
  wrapperStyles,
  onClear,
  textProps,
  ...phone
}: Props<Values>) {
  const { field } = useController({ name, control, rules });
  const { progress, focus, blur } = useSpringingFocus();
  // Reads the progress on the UI thread, so the colour moves without a render: 0 gives the grey, 1
  // the primary colour, and 0.5 a mix halfway between.
  const border = useAnimatedStyle(() => ({
    borderColor: interpolateColor(progress.get(), [0, 1], [Colors.greyLight, Colors.primary]),
  }));

  // In the wrapper, later styles win, so `wrapperStyles` can override the variant. Value and focus
  // handlers come after `textProps` and replace those of the caller. The space for the clear
  // button is kept whenever `onClear` is given, even while the field is empty, so the text does
  // not move when the first digit brings the button.
  return (
    <Animated.View
      style={[border, wrappers[variant], wrapperVariants.map((wrapper) => InputWrapperStyles[wrapper]), wrapperStyles]}
    >
      <VEXOPhoneInput
        {...phone}
        onChange={field.onChange}
        textProps={{ ...textProps, value: field.value ?? '', onFocus: focus, onBlur: blur }}
        style={PhoneInputStyles.container}
        textStyle={[DefaultInputStyles, PhoneInputStyles.text, !!onClear && PhoneInputStyles.besideButton]}
        flagStyle={PhoneInputStyles.flag}
      />
      {onClear && !!field.value && <FieldButton label="Clear" as={CircleX} onPress={onClear} />}
    </Animated.View>
  );
}

/**
 * `text` comes after `DefaultInputStyles` in the list above, so its width and flex win and the
 * number takes the room that the flag leaves. The side padding is a margin of the flag because the
 * flag is what stands at the left edge.
 */
export const PhoneInputStyles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 0,
    width: '100%',
    paddingVertical: 0,
    backgroundColor: 'transparent',
    borderColor: Colors.greyLight,
  },
  flag: { width: 25, height: 15, marginLeft: DEFAULT_INPUT_PADDING_SIDES },
  text: { width: 'auto', flex: 1 },
  besideButton: { paddingRight: FIELD_BUTTON_SPACE },
});
