import { useInfiniteQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useCheckRole } from '@/features/permissions/useCheckRole';
import { getMultiSessionGroupedGroupEvents } from '@/services/api/data/getMultiSessionGroupedGroupEvents';
import type { OrgEvent } from '@/services/api/data/useGetEvent';
import { getNextPageParam } from '@/services/api/getNextPageParam';
import { trpc } from '@/services/api/trpc';
import { useFreshOnReturn } from '@/shell/page/useFreshOnReturn';

export type EventStatusTab = 'active' | 'past';
export type Item = ReturnType<typeof getMultiSessionGroupedGroupEvents<OrgEvent>>[number];
export type SeriesItem = Extract<Item, { isMultiSessionGroup: true }>;

const FILLS_A_SCREEN = 8;
/** The list's end and the filling ask for the same page at the same moment. */
const JOIN_A_RUNNING_CALL = { cancelRefetch: false };

export const keyOf = (item: Item) => (item.isMultiSessionGroup ? item.multiSessionEvent.id : item._id);

/** An organization's events, page by page. Who belongs to the whole organization sees each series as one item. */
export function useEventItems({
  groupId,
  status,
  search,
}: {
  groupId: string;
  status: EventStatusTab;
  search: string;
}) {
  const query = useInfiniteQuery(
    trpc.groups.getGroupEvents.infiniteQueryOptions({ groupId, status, search, limit: 24 }, { getNextPageParam }),
  );
  useFreshOnReturn(query);
  const role = useCheckRole(['owner', 'admin', 'host', 'doorman'], groupId);

  const events = query.data?.pages.flatMap((page) => page.events) ?? [];
  const items: Item[] =
    !role.isKnown || role.hasRole
      ? getMultiSessionGroupedGroupEvents(events)
      : events.map((event) => ({ ...event, isMultiSessionGroup: false }));

  // A page of one long series is a single card, and a list that can't scroll never asks for more.
  const { hasNextPage, isFetching, isError, fetchNextPage } = query;
  const isShort = !search && items.length > 0 && items.length < FILLS_A_SCREEN;
  const pageToFollow = isShort && hasNextPage && !isFetching && !isError && query.data?.pages.length;
  useEffect(() => {
    if (pageToFollow) void fetchNextPage(JOIN_A_RUNNING_CALL);
  }, [pageToFollow, fetchNextPage]);

  return { query, items };
}
