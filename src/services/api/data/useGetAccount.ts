import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '../queryChoices';
import { type RouterOutputs, trpc } from '../trpc';

export type OwnAccount = RouterOutputs['accounts']['getAccount']['account'];

/** The signed-in account. Callers turn it on only for an account session. */
export const useGetAccount = (options?: QueryChoices) =>
  useQuery(trpc.accounts.getAccount.queryOptions(undefined, options));
