import { getCountryCode_Legacy, isWholePhoneNumber } from '@/domain/phone';

/**
 * The value of a typed or picked number: "+" and digits, with the country's calling code first. Only a whole number of
 * another country keeps its own code.
 */
export function formatPhoneNumberWithCountryCode(typed: string, country: string) {
  const callingCode = getCountryCode_Legacy(country);
  // Who touches the left edge of the field types in front of the code that stands there.
  const text = typed.replace(/^([^+]+)(\+.*)/, '$2$1');
  if (!text || !callingCode) return '';
  const hasCode = text.startsWith(callingCode) || `+${text}`.startsWith(callingCode) || isWholePhoneNumber(text);
  return `+${(hasCode ? text : callingCode + text).replace(/\D/g, '')}`;
}

/** The value after another country was picked. What follows the first blank is the national number, and stays. */
export function replaceCallingCode(value: string, country: string) {
  const callingCode = getCountryCode_Legacy(country);
  const blank = value.indexOf(' ');
  if (!value || !callingCode) return value;
  return value.replace(blank > 0 ? value.slice(0, blank) : value, callingCode);
}
