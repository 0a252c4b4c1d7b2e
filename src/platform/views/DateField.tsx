import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Platform, Pressable, Text } from 'react-native';
import type { DateFieldProps } from './dateFieldProps';

/** A day that a press changes. The time of day stays. */
export function DateField({
  value,
  minimumDate,
  onChange,
  text,
  label,
  style,
  textStyle,
  maxFontSizeMultiplier,
}: DateFieldProps) {
  if (Platform.OS === 'ios') {
    return (
      <DateTimePicker
        accessibilityLabel={label}
        mode="date"
        display="compact"
        themeVariant="dark"
        value={value}
        minimumDate={minimumDate}
        onValueChange={(_event, date) => onChange(date)}
      />
    );
  }
  const open = () =>
    DateTimePickerAndroid.open({
      mode: 'date',
      value,
      minimumDate,
      onValueChange: (_event, date) => onChange(date),
    });
  return (
    <Pressable role="button" aria-label={`${label}: ${text}`} hitSlop={8} onPress={open} style={style}>
      <Text maxFontSizeMultiplier={maxFontSizeMultiplier} style={textStyle}>
        {text}
      </Text>
    </Pressable>
  );
}
