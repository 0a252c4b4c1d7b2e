import { useQuery } from '@tanstack/react-query';
import { queryClient, trpc } from '@/services/api/trpc';
import { type SaveChoices, useSave } from './saving/useSave';
import { markOnExplore } from './useToggleEventLikeForExplore';

/** `cacheScope` is the account's id: each account has its own entry, and a visitor has none. */
const likedEventIds = (cacheScope = '') =>
  trpc.events.getLikedEventIds.queryOptions({ cacheScope }, { enabled: !!cacheScope });

export const useLikedEventIds = (cacheScope?: string) => useQuery(likedEventIds(cacheScope));

/** Draws a card again only when its own event is saved or unsaved. */
export function useIsEventLiked(eventId: string, cacheScope?: string) {
  const { data } = useQuery({
    ...likedEventIds(cacheScope),
    select: ({ ids }) => ids.includes(eventId),
  });
  return { isLiked: !!data, isKnown: data !== undefined };
}

/** Saves an event of a discover list, or takes it back. */
export function useToggleLike(cacheScope: string | undefined, { onSuccess }: Pick<SaveChoices, 'onSuccess'> = {}) {
  const queryKey = trpc.events.getLikedEventIds.queryKey({ cacheScope });
  return useSave('eventSavedOnCard', {
    prepare: () => queryClient.cancelQueries({ queryKey }),
    show: ({ eventId, liked }) =>
      queryClient.setQueryData(queryKey, (saved) => {
        const others = saved?.ids.filter((id) => id !== eventId) ?? [];
        return { ids: liked ? [...others, eventId] : others };
      }),
    onSuccess(result, { eventId }) {
      markOnExplore({ eventId, liked: result.liked });
      onSuccess?.(result);
    },
  });
}
