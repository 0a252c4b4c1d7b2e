import { useMutation } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { queryClient, trpc } from '@/services/api/trpc';
import { type ExploreFilterParams, processExploreParams } from './processExploreParams';
import {
  type Change,
  cancelRefetches,
  firstLoad,
  flip,
  isLastSave,
  type SaveChoices,
  savedLists,
  withLiked,
} from './saving/cache';

const feeds = [trpc.events.getExploreEvents, trpc.events.getRecommendedExploreEvents];

type FeedKey = ReturnType<(typeof feeds)[number]['infiniteQueryKey']>;

const setLiked = (feed: FeedKey, eventId: string, change: Change) =>
  queryClient.setQueryData(
    feed,
    (held) =>
      held && {
        ...held,
        pages: held.pages.map((page) => ({ ...page, events: withLiked(page.events, eventId, change) })),
      },
  );

/** Saves the event of an explore card, or takes it back; the feeds of these filters show it at once. */
export function useToggleEventLikeForExplore(params: ExploreFilterParams, { onSuccess, onError }: SaveChoices = {}) {
  function forEachFeed(change: (feed: FeedKey) => unknown) {
    const input = { ...processExploreParams(params), isEnabled: true };
    for (const feed of feeds) change(feed.infiniteQueryKey(input));
  }

  return useMutation(
    trpc.events.toggleEventLike.mutationOptions({
      async onMutate({ eventId }) {
        await cancelRefetches(...savedLists, ...feeds.map((feed) => feed.pathFilter()));
        forEachFeed((feed) => setLiked(feed, eventId, flip));
      },
      onSuccess(result, { eventId }) {
        // A sign-in, which this save may have waited for, loads the feeds anew.
        if (isLastSave())
          forEachFeed((feed) => firstLoad(feed).then(() => setLiked(feed, eventId, () => result.liked)));
        onSuccess?.(result);
        void happened('eventSavedOnCard');
      },
      onError(_error, { eventId }) {
        onError?.();
        forEachFeed((feed) => setLiked(feed, eventId, flip));
      },
    }),
  );
}
