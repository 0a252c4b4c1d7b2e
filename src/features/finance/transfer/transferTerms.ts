import { countryCanInstantPayout } from '@/domain/countries';
import { getCurrencySymbol } from '@/domain/money/currencySymbols';
import {
  canTransferInstantly,
  getInstantTransferAmounts,
  getInstantTransferFee,
  INSTANT_TRANSFER_MAX_AMOUNT,
  INSTANT_TRANSFER_MIN_AMOUNT,
  payableIn,
  type TransferType,
} from '@/domain/money/instantTransfers';
import type { GroupFinance, GroupFinancials } from '../page/financeRecords';

export const canTransfer = (finance: GroupFinance, { canInitiatePayouts, manualPayouts }: GroupFinancials) =>
  canInitiatePayouts && manualPayouts && !!(finance.balanceNumber || finance.instantAvailableBalanceNumber);

/** What an organization may transfer, where to, and at what price. */
export type TransferTerms = {
  maxStandardBalance: number;
  maxInstantBalance: number;
  canTransferBalanceInstantly: boolean;
  currency: string;
  currencySymbol: string;
  defaultBank: string;
  customInstantPayoutFee?: number;
};

export function transferTerms(finance: GroupFinance, financials: GroupFinancials): TransferTerms {
  const defaultMethod = finance.payoutMethods.find(({ isDefault }) => isDefault);
  return {
    maxStandardBalance: Math.max(0, payableIn(financials.currency, finance.balanceNumber)),
    maxInstantBalance: Math.min(Math.max(0, finance.instantAvailableBalanceNumber), INSTANT_TRANSFER_MAX_AMOUNT),
    canTransferBalanceInstantly: canTransferInstantly(financials),
    currency: financials.currency,
    currencySymbol: getCurrencySymbol(financials.currency),
    defaultBank: [defaultMethod?.name, defaultMethod?.last4].join(' ').trim(),
    customInstantPayoutFee: financials.instantPayoutFee,
  };
}

/** The amount is the gross one. */
export type TransferWish = { type: TransferType; amount: number };

export const maxOf = (terms: TransferTerms, type: TransferType) =>
  type === 'instant' ? terms.maxInstantBalance : terms.maxStandardBalance;

export const openingType = (terms: TransferTerms): TransferType =>
  terms.maxStandardBalance === 0 && countryCanInstantPayout(terms.currency) ? 'instant' : 'standard';

export const isPayable = ({ currency }: TransferTerms, amount: number) => amount === payableIn(currency, amount);

export function isAllowed(terms: TransferTerms, { type, amount }: TransferWish) {
  if (amount > maxOf(terms, type) || !isPayable(terms, amount)) return false;
  return type === 'standard' ? amount > 0 : terms.canTransferBalanceInstantly && amount >= INSTANT_TRANSFER_MIN_AMOUNT;
}

export function priceOf(terms: TransferTerms, { type, amount }: TransferWish) {
  const rate = getInstantTransferFee(terms.customInstantPayoutFee);
  const { feeAmount, transferAmount } = getInstantTransferAmounts(amount, type === 'instant' ? rate : 0);
  return { rate, fee: feeAmount.number, net: transferAmount.number };
}
