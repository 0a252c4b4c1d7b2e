// Not part of the library's index: the phone metadata would load with every screen.
import { type CountryCode, getCountryCallingCode, parsePhoneNumberWithError } from 'libphonenumber-js/min';
import { z } from 'zod';

const asRegion = (region: string) => region.toUpperCase() as CountryCode;

/** A number in international form tells its region; only another one is read in the default region. */
function parse(text: string, defaultRegion?: string) {
  if (!defaultRegion) return parsePhoneNumberWithError(text);
  try {
    const phone = parsePhoneNumberWithError(text);
    if (phone.country) return phone;
  } catch {
    // not in international form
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

/** "+1" for "US" or "us". */
export function getCountryCode_Legacy(region: string): string | undefined {
  try {
    return `+${getCountryCallingCode(asRegion(region))}`;
  } catch {
    return undefined;
  }
}

export const phoneNumberSchema = z
  .string()
  .refine((text) => isValidPhoneNumber_Legacy(text), 'Please enter a valid mobile phone number.');
