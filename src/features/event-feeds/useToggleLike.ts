import { queryClient, trpc } from '@/services/api/trpc';
import { isLastSave, markOnExplore } from './saving/cache';
import { type SaveChoices, useSave, type Wish } from './saving/useSave';

/** Saves an event of a discover list, or takes it back. `cacheScope` is the account's id. */
export function useToggleLike(cacheScope: string | undefined, { onSuccess }: Pick<SaveChoices, 'onSuccess'> = {}) {
  const queryKey = trpc.events.getLikedEventIds.queryKey({ cacheScope });
  const show = ({ eventId, liked }: Wish) =>
    queryClient.setQueryData(queryKey, (saved) => {
      const others = saved?.ids.filter((id) => id !== eventId) ?? [];
      return { ids: liked ? [...others, eventId] : others };
    });

  return useSave('eventSavedOnCard', {
    async onMutate(wish) {
      await queryClient.cancelQueries({ queryKey });
      show(wish);
    },
    onSuccess(result, { eventId }) {
      markOnExplore(eventId, result.liked);
      onSuccess?.(result);
    },
    onError(_error, { eventId, liked }) {
      if (isLastSave()) show({ eventId, liked: !liked });
    },
  });
}
