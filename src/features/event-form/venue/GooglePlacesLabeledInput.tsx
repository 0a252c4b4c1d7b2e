import { type ReactNode, useState } from 'react';
import { type FieldPath, type FieldValues, type UseControllerProps, useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { VexoGooglePlaces, type VexoGooglePlacesProps } from '@/ui/controls/places/VexoGooglePlaces';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';
import { vexoLocationDataFromGooglePlaceDetail } from './vexoLocationDataFromGooglePlaceDetail';

interface Props<Values extends FieldValues>
  extends Pick<UseControllerProps<Values, FieldPath<Values>>, 'control' | 'name' | 'rules'>,
    Pick<VexoGooglePlacesProps, 'placeholder' | 'queryType'> {
  label: string;
  /** The label's width. */
  width?: number;
  /** The label stands above the field. */
  column?: boolean;
  displayPrefix?: string;
  /** Only a chosen place is written to the field, never what is typed. */
  allowOnlyApiResults?: boolean;
  customErrorComponent?: ReactNode;
  customOnPress?: VexoGooglePlacesProps['onPress'];
  customOnNotFound?: () => void;
}

/** A place as a field of a plain form, outside the look of an event. */
export function GooglePlacesLabeledInput<Values extends FieldValues>({
  control,
  name,
  rules,
  label,
  width,
  column = false,
  displayPrefix,
  placeholder,
  queryType = 'address',
  allowOnlyApiResults = false,
  customErrorComponent,
  customOnPress,
  customOnNotFound,
}: Props<Values>) {
  const { field, fieldState } = useController({ control, name, rules });
  const [text, setText] = useState<string>(field.value?.address ?? field.value ?? '');
  const { invalid, isDirty, error } = fieldState;
  const message = !!error?.message && <Paragraph variants={['error', 'small']}>{error.message}</Paragraph>;

  return (
    <View style={column ? styles.column : styles.row}>
      <Paragraph variants="large" style={[styles.label, { width }]}>
        {label}
      </Paragraph>
      <View style={!column && styles.wide}>
        <VexoGooglePlaces
          value={text}
          placeholder={placeholder}
          queryType={queryType}
          textInputProps={{ 'aria-label': label, placeholderTextColor: Colors.grey }}
          styles={{ container: null }}
          left={!!displayPrefix && <Paragraph style={styles.prefix}>{displayPrefix}</Paragraph>}
          onNotFound={customOnNotFound}
          onBlur={field.onBlur}
          onChangeText={(typed) => {
            setText(typed);
            if (!allowOnlyApiResults) field.onChange(typed);
          }}
          onPress={(prediction, details) => {
            setText(prediction.description);
            customOnPress?.(prediction, details);
            field.onChange(details ? vexoLocationDataFromGooglePlaceDetail(details) : null);
          }}
        />
        {invalid && isDirty && (customErrorComponent ?? message)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', gap: Spacing.M },
  column: { gap: Spacing.M },
  label: { minWidth: normalize(80) },
  wide: { flex: 1 },
  prefix: { marginRight: Spacing.XS },
});
