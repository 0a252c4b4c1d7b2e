import { Decimal } from 'decimal.js';
import { countryCanInstantPayout } from '../countries';

export const TRANSFER_TYPES = ['standard', 'instant'] as const;
export type TransferType = (typeof TRANSFER_TYPES)[number];

export const MIN_GMV_FOR_INSTANT_PAYOUT = 2000;
export const VEXO_FEE_FOR_INSTANT_TRANSFER = 0.05;
export const INSTANT_TRANSFER_MIN_AMOUNT = 20;
export const INSTANT_TRANSFER_MAX_AMOUNT = 9999;

const roundToCents = (amount: Decimal) => amount.toDecimalPlaces(2, Decimal.ROUND_HALF_UP);

/** An amount in the forms in which it is sent, counted with and shown. */
export function getAmount(amount: Decimal.Value) {
  const decimal = new Decimal(amount);
  return {
    cents: decimal.times(100).toNumber(),
    number: decimal.toNumber(),
    string: decimal.toFixed(2, Decimal.ROUND_HALF_UP),
  };
}

export const WHOLE_AMOUNTS_ONLY = 'Payouts in this currency are made in whole amounts.';

/** What a bank takes of an amount: forints are paid out whole. */
export const payableIn = (currency: string, amount: number) => (currency === 'HUF' ? Math.floor(amount) : amount);

/** An organization's own rate, if it has a usable one. */
export const getInstantTransferFee = (customFee?: number | null): number =>
  typeof customFee === 'number' && customFee >= 0 && customFee <= 1 ? customFee : VEXO_FEE_FOR_INSTANT_TRANSFER;

export function getInstantTransferAmounts(amount: Decimal.Value, rate: Decimal.Value) {
  const fee = roundToCents(new Decimal(amount).times(rate));
  const transfer = roundToCents(new Decimal(amount).minus(fee));
  return { transferAmount: getAmount(transfer), feeAmount: getAmount(fee) };
}

/** Instant transfers exist in some countries only, for organizations that are known or have sold enough. */
export const canTransferInstantly = ({
  currency,
  verified,
  gmv = 0,
}: {
  currency: string;
  verified: boolean;
  gmv?: number;
}) => countryCanInstantPayout(currency) && (verified || gmv >= MIN_GMV_FOR_INSTANT_PAYOUT);
