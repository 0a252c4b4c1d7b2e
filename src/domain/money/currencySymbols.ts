import type { CurrencyCode } from '../countries';

/** Between two marks that nobody sees: bare Arabic letters would turn the price and the words beside it around. */
const leftToRight = (symbol: string) => `\u200e${symbol}\u200e`;

export const currencyCodeToSymbol: Record<CurrencyCode, string> = {
  GBP: '£',
  EUR: '€',
  CAD: '$',
  PEN: 'S/.',
  USD: '$',
  MXN: 'MEX$',
  DKK: 'kr',
  AUD: '$',
  CHF: 'CHF',
  GTQ: 'Q',
  HUF: 'Ft',
  AED: leftToRight('د.إ'),
  NZD: '$',
  SGD: 'S$',
};

export const getCurrencySymbol = (code?: string | null): string =>
  (currencyCodeToSymbol as Record<string, string>)[code ?? ''] ?? '$';
