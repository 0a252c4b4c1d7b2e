import { queryClient, trpc } from '@/services/api/trpc';
import { type ExploreFilterParams, processExploreParams } from './processExploreParams';
import { cancelRefetches, firstLoad, isLastSave, savedLists, withLiked } from './saving/cache';
import { type SaveChoices, useSave, type Wish } from './saving/useSave';

const feeds = [trpc.events.getExploreEvents, trpc.events.getRecommendedExploreEvents];

type FeedKey = ReturnType<(typeof feeds)[number]['infiniteQueryKey']>;

const show = (feed: FeedKey, { eventId, liked }: Wish) =>
  queryClient.setQueryData(
    feed,
    (held) =>
      held && {
        ...held,
        pages: held.pages.map((page) => ({ ...page, events: withLiked(page.events, eventId, liked) })),
      },
  );

/** Saves the event of an explore card, or takes it back; the feeds of these filters show it at once. */
export function useToggleEventLikeForExplore(params: ExploreFilterParams, { onSuccess, onError }: SaveChoices = {}) {
  function feedKeys() {
    const input = { ...processExploreParams(params), isEnabled: true };
    return feeds.map((feed) => feed.infiniteQueryKey(input));
  }

  return useSave('eventSavedOnCard', {
    async onMutate(wish) {
      await cancelRefetches(...savedLists, ...feeds.map((feed) => feed.pathFilter()));
      const held = feedKeys().filter((feed) => queryClient.getQueryData(feed));
      for (const feed of held) show(feed, wish);
      return { held };
    },
    onSuccess({ liked }, { eventId }) {
      // A sign-in, which this save may have waited for, loads the feeds anew.
      if (isLastSave()) for (const feed of feedKeys()) void firstLoad(feed).then(() => show(feed, { eventId, liked }));
      onSuccess?.({ liked });
    },
    onError(_error, { eventId, liked }, context) {
      onError?.();
      // A feed that has come since never showed the save, so only the others take it back.
      if (isLastSave()) for (const feed of context?.held ?? []) show(feed, { eventId, liked: !liked });
    },
  });
}
