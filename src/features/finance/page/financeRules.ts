import { getCurrencySymbol } from '@/domain/money/currencySymbols';
import { canTransferInstantly, INSTANT_TRANSFER_MAX_AMOUNT } from '@/domain/money/instantTransfers';
import type { GroupFinance } from '../data/useGetGroupFinance';
import type { GroupFinancials } from '../data/useGetGroupForFinancials';
import type { TransferTerms } from '../transfer/transferTerms';

export const hasBankAccount = ({ payoutMethods }: GroupFinance) =>
  payoutMethods.some(({ type, object }) => type === 'bank_account' || object === 'bank_account');

export const canTransfer = (finance: GroupFinance, { canInitiatePayouts, manualPayouts }: GroupFinancials) =>
  canInitiatePayouts && manualPayouts && !!(finance.balanceNumber || finance.instantAvailableBalanceNumber);

export function transferTerms(finance: GroupFinance, financials: GroupFinancials): TransferTerms {
  const defaultMethod = finance.payoutMethods.find(({ isDefault }) => isDefault);
  return {
    maxStandardBalance: Math.max(0, finance.balanceNumber),
    maxInstantBalance: Math.min(Math.max(0, finance.instantAvailableBalanceNumber), INSTANT_TRANSFER_MAX_AMOUNT),
    canTransferBalanceInstantly: canTransferInstantly(financials),
    currencySymbol: getCurrencySymbol(financials.currency),
    defaultBank: [defaultMethod?.name, defaultMethod?.last4].join(' ').trim(),
    customInstantPayoutFee: financials.instantPayoutFee,
  };
}
