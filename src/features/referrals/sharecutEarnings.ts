import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';
import { useSession } from '@/services/session/SessionContext';
import { accountIdOf } from '@/services/session/session';

/** Whether somebody can be paid for what their links sell. */
export const useGetSharecutEligibility = (
  input: RouterInputs['sharecuts']['getSharecutEligibility'],
  options?: QueryChoices,
) => useQuery(trpc.sharecuts.getSharecutEligibility.queryOptions(input, options));

/** Whether the own links can earn money. Without an account this stays unanswered. */
export function useOwnSharecutEligibility() {
  const { auth } = useSession();
  const accountId = accountIdOf(auth) ?? '';
  return useGetSharecutEligibility({ accountId }, { enabled: !!accountId });
}

export type SharecutAffiliation = RouterOutputs['sharecuts']['getAffiliations'][number];

export const useFetchAffiliations = (options?: QueryChoices) =>
  useQuery(trpc.sharecuts.getAffiliations.queryOptions(undefined, options));
