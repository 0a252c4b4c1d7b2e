import { type CurrencyCode, getCurrencyFromCountry } from '@/domain/countries';
import { getCurrencySymbol } from '@/domain/money/currencySymbols';
import { getLocale } from '@/platform/device/locale';
import { captureException } from '@/services/telemetry/sentry';

export { getCurrencySymbol, getLocale };

type Options = Intl.NumberFormatOptions;

// Lists call these functions for every row, and a formatter is slow to make.
const formatters = new Map<string, Intl.NumberFormat>();

export function getFormatter(locale?: string, options?: Options): Intl.NumberFormat {
  const key = JSON.stringify({ locale, options });
  const known = formatters.get(key);
  if (known) return known;
  const formatter = new Intl.NumberFormat(locale, options);
  formatters.set(key, formatter);
  return formatter;
}

/** Never fails on an odd locale, such as a phone's "en-US@rg=gbzzzz". */
export function safeLocaleString(value: number, locale: string, options?: Options): string {
  for (const candidate of [locale, locale.split('@')[0]]) {
    try {
      return getFormatter(candidate, options).format(value);
    } catch {
      // the next locale may do
    }
  }
  captureException(new Error(`Locale ${locale} not supported`));
  return getFormatter('en-US', options).format(value);
}

/** For components: reads the device's locale again at each draw. */
export const useLocale = getLocale;

export const formatNumber = (value?: number | null, locale?: string, options?: Options) =>
  value == null ? '' : getFormatter(locale, options).format(value);

export const formatNumberMaxPrecision = (value?: number | null, locale?: string, options?: Options) =>
  formatNumber(value, locale, { maximumFractionDigits: 20, ...options });

export const withSeparators = (value: number, locale: string, maximumFractionDigits: number) =>
  safeLocaleString(value, locale, { maximumFractionDigits });

/** 1500 gives 1.5K. */
export function withAbbreviation(value: number, digits = 2): string {
  const shorten = (unit: number) => String(Number((value / unit).toFixed(digits)));
  if (value <= 1000) return String(value);
  if (value < 1e6) return `${shorten(1e3)}K`;
  return value < 1e9 ? `${shorten(1e6)}M` : `${shorten(1e9)}B`;
}

/** Stands beside amounts of `formatPrice`, so here too the symbol comes first and the cents are always written. */
export const withCurrency = (locale: string, amount: number, currency: string, options?: Options) =>
  (amount < 0 ? '-' : '') +
  getCurrencySymbol(currency) +
  safeLocaleString(Math.abs(amount), locale, { minimumFractionDigits: 2, maximumFractionDigits: 2, ...options });

export const getCurrencyFromCountryWithDefault = (country?: string | null): CurrencyCode =>
  getCurrencyFromCountry(country) ?? 'USD';

/** An amount in dollars, not cents, behind its symbol. */
export function formatPrice(amount: number | string, currencySymbol: string, noDecimals = false): string {
  const value = Number(amount);
  if (Number.isNaN(value)) return currencySymbol + amount;
  const decimals = noDecimals ? 0 : 2;
  return (
    currencySymbol +
    safeLocaleString(value, getLocale(), { minimumFractionDigits: decimals, maximumFractionDigits: decimals })
  );
}

/** A figure of an overview, which has little room: millions are shortened. What is paid or owed is written out. */
export const formatRevenue = (amount: number, currencySymbol: string, noDecimals = false) =>
  amount >= 1e6 ? `${formatPrice(amount / 1e6, currencySymbol)}M` : formatPrice(amount, currencySymbol, noDecimals);

/** A price on a card: whole amounts without decimals, and "Free" for nothing. */
export function formatPriceWithCurrencyCode(
  amount?: number | null,
  currency: string = 'USD',
  locale = getLocale(),
  overrides?: Options,
): string {
  if (!amount) return 'Free';
  return withCurrency(locale, amount, currency, {
    minimumFractionDigits: Number.isInteger(amount) ? 0 : 2,
    ...overrides,
  });
}
