import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

export type GroupFinance = RouterOutputs['groups']['getGroupFinance'];
export type PayoutMethod = GroupFinance['payoutMethods'][number];
export type Payout = GroupFinance['payouts'][number];

/** An organization's balances, payouts and payout methods. */
export const useGetGroupFinance = (input: RouterInputs['groups']['getGroupFinance'], options?: QueryChoices) =>
  useQuery(trpc.groups.getGroupFinance.queryOptions(input, options));

export const hasBankAccount = ({ payoutMethods }: GroupFinance) =>
  payoutMethods.some(({ type, object }) => type === 'bank_account' || object === 'bank_account');

export type GroupFinancials = RouterOutputs['groups']['getGroupForFinancials'];

/** Whether an organization may sell and pay out. */
export const useGetGroupForFinancials = (
  input: RouterInputs['groups']['getGroupForFinancials'],
  options?: QueryChoices,
) => useQuery(trpc.groups.getGroupForFinancials.queryOptions(input, options));
