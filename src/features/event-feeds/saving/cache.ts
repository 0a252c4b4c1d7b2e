import type { InfiniteData, QueryFilters, QueryKey } from '@tanstack/react-query';
import { queryClient, type RouterOutputs, trpc } from '@/services/api/trpc';
import { writeHeld } from '@/services/api/writeHeld';

/** No answer from before a save may land after it. A first load is left alone: nothing would start it again. */
export const cancelRefetches = (...reads: QueryFilters[]) =>
  Promise.all(
    reads.map((read) => queryClient.cancelQueries({ ...read, predicate: ({ state }) => state.data !== undefined })),
  );

/** Ends with a first load that is under way, if there is one. Its answer may be older than a save. */
export async function firstLoad(queryKey: QueryKey) {
  const query = queryClient.getQueryCache().find({ queryKey });
  if (query?.state.data === undefined) await query?.promise?.catch(() => {});
}

export const savedLists = [trpc.events.getLikedEvents.pathFilter(), trpc.events.getLikedEventIds.pathFilter()];

/** An answer is already old while another press is under way. */
export const isLastSave = () =>
  queryClient.isMutating({ mutationKey: trpc.events.toggleEventLike.mutationKey() }) === 1;

export const withLiked = <Event extends { id: string; liked: boolean }>(events: Event[], id: string, liked: boolean) =>
  events.map((event) => (event.id === id ? { ...event, liked } : event));

type Feed = InfiniteData<RouterOutputs['events']['getExploreEvents']>;

/** Explore stays open in its tab, and each of its cards holds its own bookmark. */
export function markOnExplore(eventId: string, liked: boolean) {
  for (const feed of [trpc.events.getExploreEvents, trpc.events.getRecommendedExploreEvents]) {
    for (const query of queryClient.getQueryCache().findAll({ queryKey: feed.infiniteQueryKey() })) {
      const held = query.state.data as Feed | undefined;
      const marked = held?.pages.map((page) => ({ ...page, events: withLiked(page.events, eventId, liked) }));
      if (marked) writeHeld(query, { ...held, pages: marked });
    }
  }
}
