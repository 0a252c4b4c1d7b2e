/*
 * Binds the phone input to a field of a react-hook-form form and sets it in the frame of
 * `LabeledField`. The controller supplies value, change and blur, while the frame gets the same
 * `control`, `name` and `formState`. What belongs to neither, such as `disabled` or
 * `initialCountry`, passes through to the phone input.
 */
import { type FieldValues, type UseControllerProps, useController } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { LabeledField, type LabeledFieldProps, labeledFieldText } from '@/ui/controls/labeled-input/LabeledField';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { VEXOPhoneInput, type VEXOPhoneInputProps } from './VEXOPhoneInput';

/**
 * `onChange` and `style` are left out because the component sets them itself.
 */
type Props<Values extends FieldValues> = Pick<UseControllerProps<Values>, 'rules'> &
  Omit<LabeledFieldProps<Values>, 'children' | 'labelVariants' | 'subLabel'> &
  Omit<VEXOPhoneInputProps, 'onChange' | 'style'> & { placeholder?: string };

/** The phone number of a settings form. */
export function LabeledPhoneNumberInput<Values extends FieldValues>({
  label,
  column,
  width,
  control,
  name,
  formState,
  rules,
  customErrorComponent,
  placeholder,
  textProps,
  ...phone
}: Props<Values>) {
  const { field, fieldState } = useController({ name, control, rules });
  // The order within `textProps` decides who wins: a caller may replace the two aria properties,
  // but not value, blur handler, placeholder or style. A missing placeholder still replaces the
  // default one of the phone input, so none is shown. A form value of null or undefined becomes an
  // empty text.
  return (
    <LabeledField {...{ label, column, width, control, name, formState, customErrorComponent }}>
      <VEXOPhoneInput
        {...phone}
        onChange={field.onChange}
        textProps={{
          'aria-label': label,
          'aria-invalid': fieldState.invalid,
          ...textProps,
          placeholder,
          placeholderTextColor: Colors.grey,
          value: field.value ?? '',
          onBlur: field.onBlur,
          style: labeledFieldText,
        }}
        style={styles.field}
      />
    </LabeledField>
  );
}

/**
 * The line is drawn under the whole row, so it runs beneath flag and number alike.
 */
const styles = StyleSheet.create({
  field: {
    flexGrow: 1,
    flexShrink: 1,
    gap: Spacing.M,
    paddingBottom: Spacing.S,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderDark,
  },
});
