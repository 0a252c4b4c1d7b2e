import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '../queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '../trpc';

export type AccountSearchResult = RouterOutputs['search']['searchForAccounts']['accounts'][number];

/** People by their name, or by their whole `phone` number. */
export const useSearchForAccounts = (input: RouterInputs['search']['searchForAccounts'], options?: QueryChoices) =>
  useQuery(trpc.search.searchForAccounts.queryOptions(input, options));
