import { useQuery } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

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
