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
import { formatPhoneNumberWithCountryCode, moveToCountry } from './formatPhoneNumberWithCountryCode';
import { getHomeCountry } from './phoneCountries';

export interface VEXOPhoneInputProps {
  /** The country of a number without a code, until another flag is picked. It is that of the phone. */
  initialCountry?: string;
  onSelectCountry?: (country: string) => void;
  onChange: (value: string) => void;
  /** Properties of the text field, whose `value` is what is shown. */
  textProps?: Omit<TextInputProps, 'onChangeText'> & { 'aria-invalid'?: boolean };
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  flagStyle?: StyleProp<ViewStyle>;
}

// More than a number needs: who pastes one brings its blanks and brackets.
const MAX_LENGTH = 40;

/** A phone number with the flag of its country. Whatever is typed becomes "+" and digits, calling code first. */
export function VEXOPhoneInput({
  initialCountry,
  onSelectCountry,
  onChange,
  textProps,
  disabled = false,
  style,
  textStyle,
  flagStyle,
}: VEXOPhoneInputProps) {
  const input = useRef<TextInput>(null);
  const value = textProps?.value ?? '';
  const [picked, setPicked] = useState(() => initialCountry ?? getHomeCountry());
  const country = getPhoneRegion(value, picked) ?? picked;

  const type = (text: string) => {
    const isCodeAlone = value === getCountryCode_Legacy(picked);
    const isErasingCode = isCodeAlone && text === value.slice(0, -1);
    // A number with a code that is pasted beside another one takes its place, and a "+" that of a code without a number.
    const added = text.replace(value, '');
    const beginsAnew = /^\+.*\d/.test(added) || (isCodeAlone && added === '+');
    onChange(isErasingCode ? value : formatPhoneNumberWithCountryCode(beginsAnew ? added : text, picked));
  };
  const pick = (next: string) => {
    setPicked(next);
    onSelectCountry?.(next);
    if (value && next !== country) onChange(moveToCountry(value, country, next));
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
        maxLength={MAX_LENGTH}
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
