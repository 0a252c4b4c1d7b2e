import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

export type MultiSessionEvent = RouterOutputs['multiSessionEvents']['getMultiSessionEvent'];
export type MultiSessionChildEvent = MultiSessionEvent['events'][number];

/** A series with its dates: by an address, or by its ids for the people who run it. */
export const useGetMultiSessionEvent = (
  input: RouterInputs['multiSessionEvents']['getMultiSessionEvent'],
  options?: QueryChoices,
) => useQuery(trpc.multiSessionEvents.getMultiSessionEvent.queryOptions(input, options));

export type MultiSessionEventResponse = Pick<
  ReturnType<typeof useGetMultiSessionEvent>,
  'data' | 'error' | 'isPending' | 'refetch'
>;
