// The phone metadata comes with this file and would else load with every screen: import it only where a number is read.
import {
  AsYouType,
  type CountryCode,
  getCountries,
  getCountryCallingCode,
  isSupportedCountry,
  Metadata,
  parseIncompletePhoneNumber,
  parsePhoneNumberFromString,
  parsePhoneNumberWithError,
} from 'libphonenumber-js/min';
import { z } from 'zod';

const asRegion = (region: string) => region.toUpperCase() as CountryCode;

/** A number in international form tells its region; only another one is read in the default region. */
function parse(text: string, defaultRegion?: string) {
  if (!defaultRegion) return parsePhoneNumberWithError(text);
  try {
    const phone = parsePhoneNumberWithError(text);
    if (phone.country) return phone;
  } catch {
    // a national number
  }
  return parsePhoneNumberWithError(text, asRegion(defaultRegion));
}

export function isValidPhoneNumber_Legacy(text: string, defaultRegion?: string): boolean {
  try {
    return parse(text, defaultRegion).isValid();
  } catch {
    return false;
  }
}

/** An unreadable number comes back as it is. */
export function formatPhoneNumber_Legacy(
  text: string,
  format?: 'national' | 'e164' | 'international',
  defaultRegion?: string,
): string {
  try {
    const phone = parse(text, defaultRegion);
    if (format === 'e164') return phone.number;
    return format === 'national' ? phone.formatNational() : phone.formatInternational();
  } catch {
    return text;
  }
}

/**
 * Address books in Mexico still have mobile numbers with the prefixes of before 2019: 044 or 045 at home, and a 1 behind
 * the code. A text without a region comes from our own field, which puts "+52" also before "1 212 555 0142".
 */
function readOldMexicanNumber(number: string, text: string, region: string) {
  const [, prefix, rest] = /^\+52(1|04[45])(\d{10})$/.exec(number) ?? [];
  const hasCode = !!region && phoneDigits(text).endsWith(`521${rest}`);
  return rest && (prefix !== '1' || hasCode) ? readPhoneNumber(`+52${rest}`) : undefined;
}

/** A valid number in E.164 form, however it was typed. One without a code belongs to the region, or else to nobody. */
export function readPhoneNumber(text: string, region = ''): string | undefined {
  const home = asRegion(region);
  const phone = parsePhoneNumberFromString(text.normalize('NFKC'), isSupportedCountry(home) ? home : undefined);
  if (!phone?.isValid()) return phone && readOldMexicanNumber(phone.number, text, region);
  // "4915123456789" only lacks its "+", though the rules allow German landlines that are as long.
  const { number, nationalNumber, countryCallingCode } = phone;
  const hasCode = nationalNumber.length > 11 && phoneDigits(text).startsWith(countryCallingCode);
  return (hasCode && readPhoneNumber(`+${nationalNumber}`)) || number;
}

/** As people write it in this region: with its code only if it comes from elsewhere. */
export function showPhoneNumber(phone: string, region = ''): string {
  const callingCode = getCountryCode_Legacy(region);
  return formatPhoneNumber_Legacy(phone, callingCode && phone.startsWith(callingCode) ? 'national' : 'international');
}

/** "+1" for "US" or "us". */
export function getCountryCode_Legacy(region: string): string | undefined {
  try {
    return `+${getCountryCallingCode(asRegion(region))}`;
  } catch {
    return undefined;
  }
}

/** Every region with a calling code, in lower case. */
export const phoneRegions = getCountries().map((region) => region.toLowerCase());

/** The digits of a number that may be only begun, behind its "+" if it has one. */
export const phoneDigits = (text: string) => parseIncompletePhoneNumber(text.normalize('NFKC'));

// libphonenumber-js leaves this method out of its types. The first region that it gives is a code's main one.
const metadata = new Metadata() as Metadata & { getCountryCodesForCallingCode(code: string): string[] | undefined };

/** The region of a number in international form, even if it is only begun. Where several have its code, `likely` wins. */
export function getPhoneRegion(text: string, likely: string): string | undefined {
  const number = new AsYouType();
  number.input(text);
  const code = number.getCallingCode();
  if (!code) return undefined;
  if (getCountryCode_Legacy(likely) === `+${code}`) return likely;
  const region = number.getCountry() ?? metadata.getCountryCodesForCallingCode(code)?.[0];
  return phoneRegions.find((known) => known === region?.toLowerCase());
}

/** A number with its code, in E.164 form. */
export const phoneNumberSchema = z
  .string()
  .overwrite((text) => readPhoneNumber(text) ?? text)
  .refine((phone) => !!readPhoneNumber(phone), 'Please enter a valid mobile phone number.');
