import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { getNextPageParam } from '@/services/api/getNextPageParam';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

export type GroupProfile = RouterOutputs['groups']['getGroupProfile'];
type GroupIdentifier = RouterInputs['groups']['getGroupProfile'];

const PAGE_SIZE = 10;

export const useGetGroupProfile = (input: GroupIdentifier, options?: QueryChoices) =>
  useQuery(trpc.groups.getGroupProfile.queryOptions(input, options));

export function useGetGroupProfileEvents(input: GroupIdentifier) {
  const query = useInfiniteQuery(
    trpc.groups.getGroupProfileEvents.infiniteQueryOptions({ ...input, limit: PAGE_SIZE }, { getNextPageParam }),
  );
  return { ...query, groupProfileEvents: query.data?.pages.flatMap(({ events }) => events) ?? [] };
}
