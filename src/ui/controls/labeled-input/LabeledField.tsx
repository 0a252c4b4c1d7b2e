import type { PropsWithChildren, ReactNode } from 'react';
import type { Control, FieldPath, FieldValues, FormState } from 'react-hook-form';
import { type DimensionValue, StyleSheet, type TextStyle, View } from 'react-native';
import { cutAtStart } from '@/ui/foundation/text/cutAtStart';
import { Paragraph, type ParagraphProps } from '@/ui/foundation/text/Paragraph';
import { withFallback } from '@/ui/foundation/text/withFallback';
import { Colors } from '@/ui/foundation/tokens/colors';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';
import { DefaultErrorComponent } from './DefaultErrorComponent';

export interface LabeledFieldProps<Values extends FieldValues> extends PropsWithChildren {
  label: string;
  labelVariants?: ParagraphProps['variants'];
  /** The label's width. */
  width?: DimensionValue;
  /** Puts the label above the field. */
  column?: boolean;
  /** A line under the row. When it is too long, its end shows. */
  subLabel?: string;
  control: Control<Values>;
  name: FieldPath<Values>;
  formState: NoInfer<FormState<Values>>;
  /** Replaces the error's message. */
  customErrorComponent?: ReactNode;
}

/** One row of a settings form: a label, what is drawn in it, and the field's error below. */
export function LabeledField<Values extends FieldValues>({
  label,
  labelVariants = 'large',
  width,
  column = false,
  subLabel,
  control,
  name,
  formState,
  customErrorComponent,
  children,
}: LabeledFieldProps<Values>) {
  const { invalid, error } = control.getFieldState(name, formState);
  return (
    <View style={styles.field}>
      <View style={column ? styles.column : styles.row}>
        <Paragraph
          variants={labelVariants}
          allowFontScaling={false}
          style={[styles.label, !column && styles.besideField, { width }]}
        >
          {label}
        </Paragraph>
        {children}
      </View>
      {subLabel && (
        <View style={{ marginLeft: width }}>
          <Paragraph variants={['small', 'grey']} {...cutAtStart(subLabel)} />
        </View>
      )}
      {invalid && customErrorComponent ? customErrorComponent : <DefaultErrorComponent errorMessage={error?.message} />}
    </View>
  );
}

export const labeledFieldText: TextStyle = {
  color: Colors.white,
  fontFamily: withFallback('Nunito'),
  fontSize: normalize(15),
  fontWeight: '300',
};

const styles = StyleSheet.create({
  field: { gap: Spacing.XS },
  row: { flexDirection: 'row', alignItems: 'center' },
  column: { gap: Spacing.M },
  label: { minWidth: normalize(80) },
  // A field's underline stands this far below its text, so what is beside the field ends as far below.
  besideField: { paddingBottom: Spacing.S },
});
