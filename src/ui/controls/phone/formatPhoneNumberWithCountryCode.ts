import { getCountryCode_Legacy, isExitCode, phoneDigits, readPhoneNumber } from '@/domain/phone';

/**
 * The value of a typed or picked number: "+" and digits, calling code first. A text that begins with "+" has a code of
 * its own; any other one belongs to the country. `isOurCode` says that the field has put that code there.
 */
export function formatPhoneNumberWithCountryCode(typed: string, country: string, isOurCode = false) {
  // Who touches the left edge of the field types in front of the code that stands there.
  const text = typed.replace(/^([^+]+)(\+.*)/, '$2$1');
  const digits = phoneDigits(text);
  const callingCode = getCountryCode_Legacy(country);
  if (!digits || !callingCode) return '';
  const whole = readPhoneNumber(text, isOurCode && digits.startsWith('+') ? undefined : country);
  if (whole) return whole;
  if (digits.startsWith(callingCode) && isExitCode(digits.slice(callingCode.length), country)) return '+';
  if (digits.startsWith('+')) return digits;
  // A first 1 is the code in America, where one dials it at home too. A first 7 in Kazakhstan is not.
  const hasCode = `+${digits}`.startsWith(callingCode) && digits !== '7';
  return hasCode ? `+${digits}` : callingCode + digits;
}

/** The value after another flag was picked. Who notices late that it is the wrong one keeps what was typed. */
export function moveToCountry(value: string, from: string, to: string) {
  const [, typed = ''] = value.split(getCountryCode_Legacy(from) ?? value);
  return formatPhoneNumberWithCountryCode(typed, to) || (getCountryCode_Legacy(to) ?? '');
}
