import {
  getInstantTransferAmounts,
  getInstantTransferFee,
  INSTANT_TRANSFER_MIN_AMOUNT,
  type TransferType,
} from '@/domain/money/instantTransfers';

/** What an organization may transfer, where to, and at what price. */
export type TransferTerms = {
  maxStandardBalance: number;
  maxInstantBalance: number;
  canTransferBalanceInstantly: boolean;
  currencySymbol: string;
  defaultBank: string;
  customInstantPayoutFee?: number;
};

/** The amount is the gross one. */
export type TransferWish = { type: TransferType; amount: number };

export const maxOf = (terms: TransferTerms, type: TransferType) =>
  type === 'instant' ? terms.maxInstantBalance : terms.maxStandardBalance;

export function openingWish(terms: TransferTerms): TransferWish {
  const type = terms.maxStandardBalance === 0 ? 'instant' : 'standard';
  return { type, amount: maxOf(terms, type) };
}

/** Changes the type of a transfer. The whole balance stays the whole balance; a typed amount stays as it is. */
export const withType = (terms: TransferTerms, wish: TransferWish, type: TransferType): TransferWish => ({
  type,
  amount: wish.amount === maxOf(terms, wish.type) ? maxOf(terms, type) : wish.amount,
});

export function isAllowed(terms: TransferTerms, { type, amount }: TransferWish) {
  if (amount > maxOf(terms, type)) return false;
  return type === 'standard' ? amount > 0 : terms.canTransferBalanceInstantly && amount >= INSTANT_TRANSFER_MIN_AMOUNT;
}

export function priceOf(terms: TransferTerms, { type, amount }: TransferWish) {
  const rate = getInstantTransferFee(terms.customInstantPayoutFee);
  const { feeAmount, transferAmount } = getInstantTransferAmounts(amount, type === 'instant' ? rate : 0);
  return { rate, fee: feeAmount.number, net: transferAmount.number };
}
