// The phone metadata comes with this file and would else load with every screen: import it only where a number is read.
import {
  AsYouType,
  type CountryCode,
  getCountries,
  getCountryCallingCode,
  isPossiblePhoneNumber,
  isSupportedCountry,
  Metadata,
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

/** A valid number in E.164 form, however it was typed. A region that is not known counts as the United States. */
export function readPhoneNumber(text: string, region = 'us'): string | undefined {
  const phone = parsePhoneNumberFromString(text, isSupportedCountry(asRegion(region)) ? asRegion(region) : 'US');
  return phone?.isValid() ? phone.number : undefined;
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

/** Whether a text has the code and the length of a whole number in international form. */
export const isWholePhoneNumber = (text: string) => isPossiblePhoneNumber(text);

// libphonenumber-js leaves this method out of its types. The first region that it gives is a code's main one.
const metadata = new Metadata() as Metadata & { getCountryCodesForCallingCode(code: string): string[] | undefined };

/** The region of a number in international form, even if it is only begun. Where several have its code, `likely` wins. */
export function getPhoneRegion(text: string, likely: string): string | undefined {
  const number = new AsYouType();
  number.input(text);
  const code = number.getCallingCode();
  if (!code) return undefined;
  const isLikely = getCountryCode_Legacy(likely) === `+${code}`;
  const region = number.getCountry() ?? (isLikely ? likely : metadata.getCountryCodesForCallingCode(code)?.[0]);
  return phoneRegions.find((known) => known === region?.toLowerCase());
}

export const phoneNumberSchema = z
  .string()
  .refine((text) => isValidPhoneNumber_Legacy(text), 'Please enter a valid mobile phone number.');
