import type { CurrencyCode } from '../countries';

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
  AED: 'د.إ',
  NZD: '$',
  SGD: 'S$',
};

export const getCurrencySymbol = (code?: string | null): string =>
  (currencyCodeToSymbol as Record<string, string>)[code ?? ''] ?? '$';
