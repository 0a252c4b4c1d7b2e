export const CountryCodeArray = [
  'US',
  'CA',
  'GB',
  'ES',
  'NL',
  'GR',
  'PE',
  'FI',
  'MX',
  'DK',
  'AU',
  'CH',
  'GT',
  'HU',
  'AE',
  'NZ',
  'SG',
  'DE',
  'IT',
] as const;
export type CountryCode = (typeof CountryCodeArray)[number];

export const CurrencyCodeArray = [
  'USD',
  'CAD',
  'GBP',
  'EUR',
  'PEN',
  'MXN',
  'DKK',
  'AUD',
  'CHF',
  'GTQ',
  'HUF',
  'AED',
  'NZD',
  'SGD',
] as const;
export type CurrencyCode = (typeof CurrencyCodeArray)[number];

/** The country picker lists them in this order. */
export const countryList: readonly { name: string; code: CountryCode }[] = [
  { name: 'United States', code: 'US' },
  { name: 'Finland', code: 'FI' },
  { name: 'Canada', code: 'CA' },
  { name: 'United Kingdom', code: 'GB' },
  { name: 'Spain', code: 'ES' },
  { name: 'Netherlands', code: 'NL' },
  { name: 'Greece', code: 'GR' },
  { name: 'Peru', code: 'PE' },
  { name: 'Mexico', code: 'MX' },
  { name: 'Denmark', code: 'DK' },
  { name: 'Australia', code: 'AU' },
  { name: 'Switzerland', code: 'CH' },
  { name: 'Guatemala', code: 'GT' },
  { name: 'Hungary', code: 'HU' },
  { name: 'United Arab Emirates', code: 'AE' },
  { name: 'New Zealand', code: 'NZ' },
  { name: 'Singapore', code: 'SG' },
  { name: 'Germany', code: 'DE' },
  { name: 'Italy', code: 'IT' },
];

export const COUNTRY_CURRENCY_MAP: Record<CountryCode, CurrencyCode> = {
  US: 'USD',
  CA: 'CAD',
  GB: 'GBP',
  ES: 'EUR',
  NL: 'EUR',
  GR: 'EUR',
  PE: 'PEN',
  FI: 'EUR',
  MX: 'MXN',
  DK: 'DKK',
  AU: 'AUD',
  CH: 'CHF',
  GT: 'GTQ',
  HU: 'HUF',
  AE: 'AED',
  NZ: 'NZD',
  SG: 'SGD',
  DE: 'EUR',
  IT: 'EUR',
};

/** The fields that identify a bank account in each country. */
export const COUNTRY_BANK_IDENTIFIERS_MAP: Record<CountryCode, readonly string[]> = {
  US: ['Account Number', 'Routing Number'],
  CA: ['Account Number', 'Routing Number'],
  GB: ['IBAN'],
  ES: ['IBAN'],
  NL: ['IBAN'],
  GR: ['IBAN'],
  PE: ['Account Number'],
  FI: ['IBAN'],
  MX: ['CLABE Number'],
  DK: ['IBAN'],
  AU: ['Account Number', 'BSB Number'],
  CH: ['IBAN'],
  GT: ['IBAN', 'BIC'],
  HU: ['IBAN'],
  AE: ['IBAN'],
  NZ: ['Account Number'],
  SG: ['Account Number'],
  DE: ['IBAN'],
  IT: ['IBAN'],
};

/** The locale in which amounts of a currency are shown. Despite its name it is keyed by currency. */
export const COUNTRY_LOCALE_MAP: Record<CurrencyCode, string> = {
  USD: 'en-US',
  CAD: 'en-CA',
  GBP: 'en-GB',
  EUR: 'nl-NL',
  PEN: 'es-PE',
  MXN: 'es-MX',
  DKK: 'da-DK',
  AUD: 'en-AU',
  CHF: 'de-CH',
  GTQ: 'es-GT',
  HUF: 'hu-HU',
  AED: 'ar-AE',
  NZD: 'en-NZ',
  SGD: 'en-SG',
};

type Code = string | null | undefined;

const lookUp = <Value>(map: Readonly<Record<string, Value>>, key: string) =>
  Object.hasOwn(map, key) ? map[key] : undefined;

export const isSupportedCountry = (code: Code): code is CountryCode =>
  (CountryCodeArray as readonly Code[]).includes(code);

export const getSupportedCountryCode = (code: Code, fallback: CountryCode = 'US'): CountryCode =>
  isSupportedCountry(code) ? code : fallback;

export const getCurrencyFromCountry = (code: Code) => lookUp(COUNTRY_CURRENCY_MAP, code || 'US');

/** The country that a locale names or, where it names none, makes likely: "DE" for "de-DE" and for "de". */
export function getCountryOfLocale(locale: string): string | undefined {
  try {
    return new Intl.Locale(locale).maximize().region;
  } catch {
    return undefined;
  }
}

/** The euro counts as Spain's. */
export const getCountryFromCurrency = (currency: Code) =>
  CountryCodeArray.find((country) => COUNTRY_CURRENCY_MAP[country] === currency);

export function countryCanInstantPayout(currency: Code) {
  const country = getCountryFromCurrency(currency);
  return country === 'US' || country === 'CA' || country === 'GB';
}

export const getLocaleFromCurrencyCode = (currency: string) => lookUp(COUNTRY_LOCALE_MAP, currency);

export const getBankIdentifiers = (country: Code) => lookUp(COUNTRY_BANK_IDENTIFIERS_MAP, country || 'US');
