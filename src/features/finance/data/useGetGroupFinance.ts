import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

export type GroupFinance = RouterOutputs['groups']['getGroupFinance'];
export type PayoutMethod = GroupFinance['payoutMethods'][number];
export type Payout = GroupFinance['payouts'][number];

/** An organization's balances, payouts and payout methods. */
export const useGetGroupFinance = (input: RouterInputs['groups']['getGroupFinance'], options?: QueryChoices) =>
  useQuery(trpc.groups.getGroupFinance.queryOptions(input, options));
