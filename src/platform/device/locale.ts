import { getCalendars, getLocales } from 'expo-localization';
import { isSupportedCountry } from '@/domain/countries';

/** The device's locale, such as "en-US". On some phones it ends in an extension after "@". */
export const getLocale = () => getLocales()[0]?.languageTag.replaceAll('_', '-') || 'en-US';

/** The time zone of the device's calendar, such as "America/New_York". */
export const getLocalTimezone = () => getCalendars()[0]?.timeZone ?? undefined;

/** The device's country, such as "US". */
export const getRegion = () => getLocales()[0]?.regionCode ?? undefined;

/** The device's country, if organizations can be at home there. */
export function getOrganizersCountry() {
  const region = getRegion();
  return isSupportedCountry(region) ? region : undefined;
}

/** The separator on the device's keypad, which follows its region and not its language. */
export const getDecimalSeparator = () => (getLocales()[0]?.decimalSeparator === ',' ? ',' : '.');
