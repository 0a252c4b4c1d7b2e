import { useRef } from 'react';
import { type FieldValues, type UseControllerProps, useController } from 'react-hook-form';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { FieldReach } from '@/ui/foundation/forms/FieldReach';
import { Paragraph, ParagraphSize } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { LabeledField, type LabeledFieldProps, labeledFieldText } from './LabeledField';

export type LabeledInputProps<Values extends FieldValues> = Omit<LabeledFieldProps<Values>, 'children'> &
  Pick<UseControllerProps<Values>, 'rules'> &
  Omit<TextInputProps, 'value' | 'onChangeText' | 'onBlur' | 'style'> & {
    /** Stands before the field and is no part of its value. */
    displayPrefix?: string;
    noBorder?: boolean;
  };

/** One line of text in a settings form. */
export function LabeledInput<Values extends FieldValues>({
  label,
  labelVariants,
  width,
  column = false,
  subLabel,
  control,
  name,
  formState,
  rules,
  customErrorComponent,
  displayPrefix = '',
  noBorder = false,
  ...textInput
}: LabeledInputProps<Values>) {
  const { field, fieldState } = useController({ name, control, rules });
  const input = useRef<TextInput>(null);
  // The prefix takes its room from the label, so that the texts of all rows begin in one line.
  const labelWidth =
    typeof width === 'number' ? width - displayPrefix.length * ParagraphSize.large + Spacing.XS : width;
  const text = [labeledFieldText, styles.text, noBorder && styles.borderless];
  return (
    <LabeledField
      {...{ label, labelVariants, column, subLabel, control, name, formState, customErrorComponent }}
      width={labelWidth}
    >
      <View style={[styles.area, !column && styles.fill]}>
        <FieldReach field={input} />
        {displayPrefix !== '' && <Paragraph style={[text, styles.prefix]}>{displayPrefix}</Paragraph>}
        <TextInput
          aria-label={label}
          aria-invalid={fieldState.invalid}
          placeholderTextColor={Colors.grey}
          allowFontScaling={false}
          className="outline-none"
          {...textInput}
          ref={input}
          value={field.value ?? ''}
          onChangeText={field.onChange}
          onBlur={field.onBlur}
          style={[text, styles.input]}
        />
      </View>
    </LabeledField>
  );
}

const styles = StyleSheet.create({
  area: { flexDirection: 'row', gap: Spacing.XS },
  fill: { flex: 1 },
  text: { paddingBottom: Spacing.S, borderBottomWidth: 1, borderBottomColor: Colors.backgroundMedium },
  borderless: { borderBottomWidth: 0 },
  prefix: { flexGrow: 0, marginRight: Spacing.XS },
  // Android's own padding would set the text lower than its prefix.
  input: { flex: 1, minWidth: 0, paddingTop: 0, paddingHorizontal: 0 },
});
