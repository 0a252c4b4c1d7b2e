import { getCountryCode_Legacy, phoneDigits, readPhoneNumber } from '@/domain/phone';

/**
 * The value of a typed or picked number: "+" and digits, calling code first. "+" or "00" begins a code of its own, as
 * "011" does in America; everything else belongs to the country.
 */
export function formatPhoneNumberWithCountryCode(typed: string, country: string) {
  const callingCode = getCountryCode_Legacy(country);
  const text = typed
    .replace(/^([^+]+)(\+.*)/, '$2$1') // who touches the left edge of the field types in front of the code
    .replace(new RegExp(`^(?:(\\${callingCode})?00|\\+1011)`), '+');
  const digits = phoneDigits(text);
  if (!digits || !callingCode) return '';
  if (digits.startsWith('+')) return readPhoneNumber(text) ?? digits;
  // A first 1 is the code in America, where one dials it at home too. A first 7 in Kazakhstan is not.
  const hasCode = `+${digits}`.startsWith(callingCode) && digits !== '7';
  return readPhoneNumber(text, country) ?? (hasCode ? `+${digits}` : callingCode + digits);
}

/** The value after another flag was picked. Who notices late that it is the wrong one keeps what was typed. */
export function moveToCountry(value: string, from: string, to: string) {
  const [, typed = ''] = value.split(getCountryCode_Legacy(from) ?? value);
  return formatPhoneNumberWithCountryCode(typed, to) || (getCountryCode_Legacy(to) ?? '');
}
