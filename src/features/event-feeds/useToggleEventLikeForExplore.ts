import { useMutation } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { queryClient, trpc } from '@/services/api/trpc';
import { type ExploreFilterParams, processExploreParams } from './processExploreParams';
import {
  type Change,
  cancelRefetches,
  flip,
  isLastSave,
  type SaveChoices,
  savedLists,
  withLiked,
} from './saving/cache';

const feeds = [trpc.events.getExploreEvents, trpc.events.getRecommendedExploreEvents];

/** Saves the event of an explore card, or takes it back; the feeds of these filters show it at once. */
export function useToggleEventLikeForExplore(params: ExploreFilterParams, { onSuccess, onError }: SaveChoices = {}) {
  function setLiked(eventId: string, change: Change) {
    const input = { ...processExploreParams(params), isEnabled: true };
    for (const feed of feeds) {
      queryClient.setQueryData(
        feed.infiniteQueryKey(input),
        (held) =>
          held && {
            ...held,
            pages: held.pages.map((page) => ({ ...page, events: withLiked(page.events, eventId, change) })),
          },
      );
    }
  }

  return useMutation(
    trpc.events.toggleEventLike.mutationOptions({
      async onMutate({ eventId }) {
        await cancelRefetches(...savedLists, ...feeds.map((feed) => feed.pathFilter()));
        setLiked(eventId, flip);
      },
      onSuccess(result, { eventId }) {
        if (isLastSave()) setLiked(eventId, () => result.liked);
        onSuccess?.(result);
        void happened('eventSavedOnCard');
      },
      onError(_error, { eventId }) {
        onError?.();
        setLiked(eventId, flip);
      },
    }),
  );
}
