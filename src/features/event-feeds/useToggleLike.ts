import { useMutation } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { queryClient, trpc } from '@/services/api/trpc';
import { isLastSave, markOnExplore, type SaveChoices } from './saving/cache';

/** Saves an event of a discover list, or takes it back. `cacheScope` is the account's id. */
export function useToggleLike(cacheScope: string | undefined, { onSuccess }: Pick<SaveChoices, 'onSuccess'> = {}) {
  const queryKey = trpc.events.getLikedEventIds.queryKey({ cacheScope });
  const flip = (eventId: string) =>
    queryClient.setQueryData(queryKey, (saved) => {
      const ids = saved?.ids ?? [];
      return { ids: ids.includes(eventId) ? ids.filter((id) => id !== eventId) : [...ids, eventId] };
    });

  return useMutation(
    trpc.events.toggleEventLike.mutationOptions({
      async onMutate({ eventId }) {
        await queryClient.cancelQueries({ queryKey });
        flip(eventId);
      },
      onSuccess(result, { eventId }) {
        markOnExplore(eventId, result.liked);
        onSuccess?.(result);
      },
      onError: (_error, { eventId }) => void flip(eventId),
      onSettled() {
        void happened('eventSavedOnCard');
        // The answer may not know yet of a save that is under way. That one asks again at its end.
        if (!isLastSave()) void queryClient.cancelQueries({ queryKey });
      },
    }),
  );
}
