/** In the currency's smallest unit. */
export const AFFIRM_MINIMUM_AMOUNT = 5000;
export const AFFIRM_MAXIMUM_AMOUNT = 3000000;
export const AFFIRM_SUPPORTED_CURRENCIES = ['usd', 'cad'];
export const AFFIRM_SUPPORTED_COUNTRIES = ['US', 'CA'];

export const isAffirmEligible = (order: {
  isAffirmFeatureEnabled: boolean;
  amount: number;
  currency?: string | null;
}): boolean =>
  order.isAffirmFeatureEnabled &&
  order.amount >= AFFIRM_MINIMUM_AMOUNT &&
  order.amount <= AFFIRM_MAXIMUM_AMOUNT &&
  AFFIRM_SUPPORTED_CURRENCIES.includes((order.currency ?? 'USD').toLowerCase());
