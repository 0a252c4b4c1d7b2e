import * as sentry from '@/services/telemetry/sentry';
import {
  formatNumber,
  formatPrice,
  formatPriceWithCurrencyCode,
  formatRevenue,
  getCurrencyFromCountryWithDefault,
  safeLocaleString,
  withAbbreviation,
  withCurrency,
} from './money';

jest.mock('@/platform/device/locale', () => ({ getLocale: () => 'en-US' }));

test.each([
  [1234.5, '$', undefined, '$1,234.50'],
  [1_167_899, 'Ft', undefined, 'Ft1,167,899.00'],
  [12, '$', true, '$12'],
  ['12.5', '$', undefined, '$12.50'],
  ['soon', '$', undefined, '$soon'],
  [-5, '$', undefined, '$-5.00'],
])('formatPrice of %s', (amount, symbol, noDecimals, text) => {
  expect(formatPrice(amount, symbol, noDecimals)).toBe(text);
});

test('only the figures of an overview are shortened', () => {
  const figures = [999_999, 2_500_000].map((revenue) => formatRevenue(revenue, '€', true));
  expect(figures).toEqual(['€999,999', '€2.50M']);
});

test('a ticket price has decimals only when it needs them, and nothing is free', () => {
  expect([25, 25.5, -5, 0, undefined].map((amount) => formatPriceWithCurrencyCode(amount))).toEqual([
    '$25',
    '$25.50',
    '-$5',
    'Free',
    'Free',
  ]);
  expect(formatPriceWithCurrencyCode(25, 'EUR', 'en-US', { minimumFractionDigits: 2 })).toBe('€25.00');
  expect(['HUF', 'AUD'].map((currency) => formatPriceWithCurrencyCode(12_000, currency))).toEqual([
    'Ft12,000',
    '$12,000',
  ]);
});

test('large numbers are shortened, others stay', () => {
  const values = [1000, 1500, 999_999, 2e6, 3e9, -5000];
  expect(values.map((value) => withAbbreviation(value))).toEqual(['1000', '1.5K', '1000K', '2M', '3B', '-5000']);
  expect(withAbbreviation(1_234_567, 1)).toBe('1.2M');
  expect(withAbbreviation(1_600_000, 0)).toBe('2M');
  expect(formatNumber(null)).toBe('');
});

test('an odd locale never fails a screen', () => {
  const capture = jest.spyOn(sentry, 'captureException').mockImplementation();
  expect(safeLocaleString(1234.5, 'de-DE@currency=EUR')).toBe('1.234,5');
  expect(capture).not.toHaveBeenCalled();
  expect(safeLocaleString(1234.5, '?')).toBe('1,234.5');
  expect(capture).toHaveBeenCalledWith(new Error('Locale ? not supported'));
});

test('an amount with a currency reads like the prices beside it', () => {
  expect(withCurrency('en-US', 1234.5, 'USD')).toBe(formatPrice(1234.5, '$'));
  expect(withCurrency('de-DE', -1234.5, 'EUR')).toBe('-€1.234,50');
});

test('the currency of a country', () => {
  expect(['DE', 'FR', undefined].map(getCurrencyFromCountryWithDefault)).toEqual(['EUR', 'USD', 'USD']);
});
