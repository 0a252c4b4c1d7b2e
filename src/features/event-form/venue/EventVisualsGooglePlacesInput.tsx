import { type ReactNode, useState } from 'react';
import { type FieldPath, type FieldValues, type UseControllerProps, useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import { EventVisualsInputBorder, useInputStateColor } from '@/features/event-visuals/EventVisualsInputBorder';
import { EDITOR_TEXT } from '@/features/event-visuals/EventVisualsTextInput';
import { VexoGooglePlaces, type VexoGooglePlacesProps } from '@/ui/controls/places/VexoGooglePlaces';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { vexoLocationDataFromGooglePlaceDetail } from './vexoLocationDataFromGooglePlaceDetail';

export interface GooglePlacesInputProps<Values extends FieldValues>
  extends Pick<UseControllerProps<Values, FieldPath<Values>>, 'control' | 'name' | 'rules'> {
  placeholder?: string;
  /** The field holds the address alone, not the whole location. */
  saveAddressOnly?: boolean;
  /** Gives way while the field is being edited. */
  rightIcon?: (color: string, size: number) => ReactNode;
  /** Both are called before the field is written, and so before it is checked. */
  onChange?: () => void;
  customOnPress?: VexoGooglePlacesProps['onPress'];
}

/** A field of a form that is filled by choosing a place. */
export function EventVisualsGooglePlacesInput<Values extends FieldValues>({
  control,
  name,
  rules,
  placeholder = 'Enter a location',
  saveAddressOnly = false,
  rightIcon,
  onChange,
  customOnPress,
}: GooglePlacesInputProps<Values>) {
  const { palette } = useEventVisualsContext();
  const { field, fieldState } = useController({ control, name, rules });
  const [isEditing, setEditing] = useState(false);
  const state = isEditing ? 'selected' : fieldState.invalid ? 'error' : field.value ? 'active' : 'inactive';
  const color = useInputStateColor(state);

  return (
    <EventVisualsInputBorder state={state} style={styles.box}>
      <VexoGooglePlaces
        value={field.value?.address ?? field.value ?? ''}
        placeholder={rules?.required ? `${placeholder}*` : placeholder}
        textInputProps={{ 'aria-label': placeholder, placeholderTextColor: color }}
        styles={getVexoGooglePlacesStyle(color, palette.visualsInputBackground)}
        right={rightIcon && !isEditing && <View style={styles.icon}>{rightIcon(color, 16)}</View>}
        renderRow={({ description }) => (
          <Paragraph variants="medium" numberOfLines={1} style={{ color: palette.textPrimary }}>
            {description}
          </Paragraph>
        )}
        onChangeText={(text) => {
          onChange?.();
          field.onChange(text);
        }}
        onPress={(prediction, details) => {
          customOnPress?.(prediction, details);
          const location = details && vexoLocationDataFromGooglePlaceDetail(details);
          field.onChange((saveAddressOnly ? location?.address : location) ?? '');
        }}
        onFocus={() => setEditing(true)}
        onBlur={() => {
          setEditing(false);
          field.onBlur();
        }}
      />
    </EventVisualsInputBorder>
  );
}

const getVexoGooglePlacesStyle = (inputTextColor: string, backgroundPrimary: string) => ({
  container: { flex: 1 },
  textInput: { ...EDITOR_TEXT, color: inputTextColor, padding: Spacing.L },
  listView: {
    backgroundColor: backgroundPrimary,
    borderBottomLeftRadius: BorderRadius.S,
    borderBottomRightRadius: BorderRadius.S,
  },
});

const styles = StyleSheet.create({ box: { padding: 0 }, icon: { marginRight: Spacing.L } });
