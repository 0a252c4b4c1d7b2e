import names from 'countries-list/minimal/countries.en.min.json';
import { getCountryOfLocale } from '@/domain/countries';
import { getCountryCode_Legacy, phoneRegions } from '@/domain/phone';
import { plain } from '@/domain/text';
import { getLocale, getRegion } from '@/platform/device/locale';

const nameOf = (region: string) => names[region.toUpperCase() as keyof typeof names];

const REGIONAL_INDICATOR = 0x1f1e6 - 'a'.charCodeAt(0);

export const getFlag = (region: string) =>
  String.fromCodePoint(...Array.from(region, (letter) => letter.charCodeAt(0) + REGIONAL_INDICATOR));

export const countries = phoneRegions
  .map((region) => ({ region, name: nameOf(region), callingCode: getCountryCode_Legacy(region) ?? '' }))
  .sort((a, b) => (a.name < b.name ? -1 : 1));

/** The country of numbers without a code: that of the phone. Some browsers only tell its language. */
export function getHomeCountry() {
  const region = (getRegion() ?? getCountryOfLocale(getLocale()))?.toLowerCase() ?? '';
  return phoneRegions.includes(region) ? region : 'us';
}

export const findCountry = (region: string) => countries.find((country) => country.region === region);

/** Finds countries by the start of a word in their name, by calling code or by region code. */
export function searchCountries(text: string) {
  const wanted = plain(text);
  return countries.filter(
    ({ region, name, callingCode }) =>
      ` ${plain(name)}`.includes(` ${wanted}`) ||
      callingCode.startsWith(`+${wanted.replace('+', '')}`) ||
      region === wanted,
  );
}
