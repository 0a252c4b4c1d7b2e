import { useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { getCountryCode_Legacy, getPhoneRegion } from '@/domain/phone';
import { FieldReach } from '@/ui/foundation/forms/FieldReach';
import { Colors } from '@/ui/foundation/tokens/colors';
import { MAX_FONT_SCALE } from '@/ui/foundation/tokens/measures';
import { CountryPicker } from './CountryPicker';
import { formatPhoneNumberWithCountryCode, replaceCallingCode } from './formatPhoneNumberWithCountryCode';

export interface VEXOPhoneInputProps {
  /** The country that the field starts with; a value of another country wins. */
  initialCountry?: string;
  onChange: (value: string) => void;
  onSelectCountry?: (country: string) => void;
  /** Properties of the text field, whose `value` is what is shown. */
  textProps?: Omit<TextInputProps, 'onChangeText'> & { 'aria-invalid'?: boolean };
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  flagStyle?: StyleProp<ViewStyle>;
}

/** A phone number with the flag of its country. Whatever is typed becomes "+" and digits, calling code first. */
export function VEXOPhoneInput({
  initialCountry = 'us',
  onChange,
  onSelectCountry,
  textProps,
  disabled = false,
  style,
  textStyle,
  flagStyle,
}: VEXOPhoneInputProps) {
  const input = useRef<TextInput>(null);
  const value = textProps?.value ?? '';
  // A value that the field didn't make itself tells its own country.
  const [made, setMade] = useState({ value: '', country: initialCountry });
  const country = value === made.value ? made.country : (getPhoneRegion(value, made.country) ?? made.country);

  const type = (text: string) => {
    const next = formatPhoneNumberWithCountryCode(text, country);
    const keepsCountry = !next || next.startsWith(getCountryCode_Legacy(country) ?? '');
    const nextCountry = keepsCountry ? country : (getPhoneRegion(next, country) ?? country);
    if (nextCountry !== country) onSelectCountry?.(nextCountry);
    setMade({ value: next, country: nextCountry });
    onChange(next);
  };
  const pick = (picked: string) => {
    onSelectCountry?.(picked);
    if (picked === country) return;
    const next = replaceCallingCode(value, picked);
    setMade({ value: next, country: picked });
    if (value) onChange(next);
  };

  return (
    <View style={[styles.row, style]}>
      <FieldReach field={input} />
      <CountryPicker country={country} disabled={disabled} flagStyle={flagStyle} onPick={pick} />
      <TextInput
        aria-label="Phone number"
        placeholder="Enter a phone number..."
        placeholderTextColor={Colors.greyLight}
        keyboardType="phone-pad"
        returnKeyType="done"
        autoComplete="tel"
        textContentType="telephoneNumber"
        maxLength={20}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        editable={!disabled}
        className="outline-none"
        {...textProps}
        ref={input}
        value={value}
        onChangeText={type}
        style={[styles.text, textStyle, textProps?.style]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // Android would add a padding of its own.
  text: { flex: 1, minWidth: 0, padding: 0 },
});
