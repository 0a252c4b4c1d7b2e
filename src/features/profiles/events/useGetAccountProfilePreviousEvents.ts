import { useInfiniteQuery } from '@tanstack/react-query';
import type { ProfileIdentifier } from '@/services/api/data/useGetAccountPublicProfile';
import { getNextPageParam } from '@/services/api/getNextPageParam';
import { type RouterOutputs, trpc } from '@/services/api/trpc';

export type ProfilePreviousEvent = RouterOutputs['accounts']['getAccountProfilePreviousEvents']['events'][number];

const PAGE_SIZE = 15;

export function useGetAccountProfilePreviousEvents(identifier: ProfileIdentifier, { enabled }: { enabled: boolean }) {
  const query = useInfiniteQuery(
    trpc.accounts.getAccountProfilePreviousEvents.infiniteQueryOptions(
      { ...identifier, limit: PAGE_SIZE },
      { enabled, getNextPageParam },
    ),
  );
  return { ...query, previousEvents: query.data?.pages.flatMap(({ events = [] }) => events) ?? [] };
}
