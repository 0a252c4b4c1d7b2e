import { type Control, type FieldPath, type FieldPathValue, type FieldValues, useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { Checkbox } from './Checkbox';

/** Which options are ticked, by their exact texts. */
export type CheckboxAnswers = Record<string, boolean>;

interface Props<Values extends FieldValues> {
  options: readonly string[];
  control?: Control<Values>;
  /** The one form value that holds all answers. */
  name: FieldPath<Values>;
  defaultValues?: CheckboxAnswers;
  color?: string;
  boxSize?: number;
  /** At least one option must be ticked. */
  required?: boolean;
  /** The question, for screen readers. */
  'aria-label'?: string;
}

/** A question with several answers. */
export function CheckboxGroup<Values extends FieldValues>({
  options,
  control,
  name,
  defaultValues = {},
  color = Colors.primary,
  boxSize = 16,
  required = false,
  'aria-label': label,
}: Props<Values>) {
  const { field } = useController({
    control,
    name,
    defaultValue: defaultValues as FieldPathValue<Values, FieldPath<Values>>,
    rules: {
      validate: { required: (answers?: CheckboxAnswers) => !required || options.some((option) => answers?.[option]) },
    },
  });
  const answers: CheckboxAnswers = field.value ?? {};

  return (
    <View role="group" aria-label={label} style={styles.group}>
      {options.map((option) => (
        <Checkbox
          key={option}
          value={answers[option] === true}
          onChange={(isTicked) => field.onChange({ ...answers, [option]: isTicked })}
          boxColor={color}
          boxSize={boxSize}
          style={styles.option}
        >
          <Paragraph variants="small" style={{ color }}>
            {option}
          </Paragraph>
        </Checkbox>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: Spacing.S },
  // With the gap, each option has the height of a finger.
  option: { minHeight: 44 - Spacing.S },
});
