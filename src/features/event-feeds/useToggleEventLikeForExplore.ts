import type { InfiniteData, QueryKey } from '@tanstack/react-query';
import { cancelRefetches } from '@/services/api/cancelRefetches';
import { queryClient, type RouterOutputs, trpc } from '@/services/api/trpc';
import { writeHeld } from '@/services/api/writeHeld';
import { type ExploreFilterParams, processExploreParams } from './processExploreParams';
import { type SaveChoices, savedLists, useSave, type Wish, withLiked } from './saving/useSave';

const feeds = [trpc.events.getExploreEvents, trpc.events.getRecommendedExploreEvents];

type FeedKey = ReturnType<(typeof feeds)[number]['infiniteQueryKey']>;
type Feed = InfiniteData<RouterOutputs['events']['getExploreEvents'], string | null>;

/** Saves the event of an explore card, or takes it back; the feeds of these filters show it at once. */
export function useToggleEventLikeForExplore(params: ExploreFilterParams, { onSuccess, onError }: SaveChoices = {}) {
  function feedKeys() {
    const input = { ...processExploreParams(params), isEnabled: true };
    return feeds.map((feed) => feed.infiniteQueryKey(input));
  }

  function show(wish: Wish, shown: FeedKey[] = []) {
    for (const feed of shown) queryClient.setQueryData(feed, (held) => held && markIn(held, wish));
  }

  return useSave('eventSavedOnCard', {
    async prepare() {
      await cancelRefetches(...savedLists, ...feeds.map((feed) => feed.pathFilter()));
      // A feed that comes later never shows the save, so it has nothing to take back.
      return feedKeys().filter((feed) => queryClient.getQueryData(feed));
    },
    show,
    onSuccess({ liked }, { eventId }, isLast) {
      // A sign-in, which this save may have waited for, loads the feeds anew.
      if (isLast) for (const feed of feedKeys()) void firstLoad(feed).then(() => show({ eventId, liked }, [feed]));
      onSuccess?.({ liked });
    },
    onError,
  });
}

/** Ends with a first load that is under way, if there is one. Its answer may be older than a save. */
async function firstLoad(queryKey: QueryKey) {
  const query = queryClient.getQueryCache().find({ queryKey });
  if (query?.state.data === undefined) await query?.promise?.catch(() => {});
}

/** Explore stays open in its tab, and each of its cards holds its own bookmark. */
export function markOnExplore(wish: Wish) {
  for (const feed of feeds) {
    for (const query of queryClient.getQueryCache().findAll({ queryKey: feed.infiniteQueryKey() })) {
      const held = query.state.data as Feed | undefined;
      if (held) writeHeld(query, markIn(held, wish));
    }
  }
}

const markIn = (feed: Feed, wish: Wish) => ({
  ...feed,
  pages: feed.pages.map((page) => ({ ...page, events: withLiked(page.events, wish) })),
});
