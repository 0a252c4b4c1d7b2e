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
  function feedKeys() {
    const input = { ...processExploreParams(params), isEnabled: true };
    return feeds.map((feed) => feed.infiniteQueryKey(input));
  }

  return useMutation(
    trpc.events.toggleEventLike.mutationOptions({
      async onMutate({ eventId }) {
        await cancelRefetches(...savedLists, ...feeds.map((feed) => feed.pathFilter()));
        const held = feedKeys().filter((feed) => queryClient.getQueryData(feed));
        for (const feed of held) setLiked(feed, eventId, flip);
        return { held };
      },
      onSuccess(result, { eventId }) {
        // A sign-in, which this save may have waited for, loads the feeds anew.
        if (isLastSave()) {
          for (const feed of feedKeys()) void firstLoad(feed).then(() => setLiked(feed, eventId, () => result.liked));
        }
        onSuccess?.(result);
        void happened('eventSavedOnCard');
      },
      onError(_error, { eventId }, context) {
        onError?.();
        // Not a feed that has come since: it never showed the save.
        for (const feed of context?.held ?? []) setLiked(feed, eventId, flip);
      },
    }),
  );
}
