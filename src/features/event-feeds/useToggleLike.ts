import { useQuery } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';
import { type SaveChoices, useSave } from './saving/useSave';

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

/** Saves an event from one of its cards, or takes it back. */
export const useToggleLike = (choices?: SaveChoices) => useSave('eventSavedOnCard', choices);

export { useToggleLike as useToggleEventLikeForExplore, useToggleLike as useToggleEventLikeForPlaylist };

/** Saves an event from its own page, or takes it back. */
export const useToggleEventLikeForEventPage = (choices?: SaveChoices) => useSave('eventSavedOnItsPage', choices);
