import type { Happening } from '@/services/api/happened';
import { type RouterOutputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { type Drawing, shownIn } from '@/services/api/wishes';
import { accountIdOf, getSession } from '@/services/session/session';

/** The bookmark as it shall be: a press sends what the person then sees, however often it arrives. */
export type Wish = { eventId: string; liked: boolean };
type Saved = RouterOutputs['events']['toggleEventLike'];

export type SaveChoices = { onSuccess?: (result: Saved) => void; onError?: () => void };

const { getEventByUrl, getExploreEvents, getLikedEventIds, getRecommendedExploreEvents, playlists } = trpc.events;
const { mutationFn, mutationKey } = trpc.events.toggleEventLike.mutationOptions();

/** Every bookmark saves through here, and shows in every place from the press on. */
export const useSave = (happening: Happening, choices?: SaveChoices) =>
  useWrite<Saved, unknown, Wish, unknown>(
    { ...choices, mutationFn, mutationKey },
    {
      // A save that failed may have arrived, and its own page shows it.
      changes: (_wish, result) => (result ? happening : [happening, 'eventSavedOnCard']),
      shows: ({ eventId, liked }, result) => showBookmark({ eventId, liked: result?.liked ?? liked }),
      thing: ({ eventId }) => `save of ${eventId}`,
    },
  );

/** Every read that tells of a bookmark, but for the saved list: an event leaves that with its next answer. */
function showBookmark({ eventId, liked }: Wish): Drawing[] {
  const marked = <List extends { events: { id: string; liked: boolean }[] }>(list: List) => ({
    ...list,
    events: list.events.map((event) => (event.id === eventId ? { ...event, liked } : event)),
  });
  return [
    shownIn(
      getLikedEventIds.queryKey({ cacheScope: accountIdOf(getSession().auth) }),
      ({ ids }) => ({ ids: liked ? [...new Set([...ids, eventId])] : ids.filter((id) => id !== eventId) }),
      { ids: [] },
    ),
    ...[getExploreEvents, getRecommendedExploreEvents].map((feed) =>
      shownIn(feed.infiniteQueryKey(), (held) => ({ ...held, pages: held.pages.map(marked) })),
    ),
    shownIn(playlists.getEventPlaylist.queryKey(), ({ playlist }) => ({ playlist: marked(playlist) })),
    shownIn(getEventByUrl.queryKey(), (page) => {
      if (!page.passwordUnlocked || !page.attendeeData || page.eventData.eventId !== eventId) return page;
      return { ...page, attendeeData: { ...page.attendeeData, isLiked: liked } };
    }),
  ];
}
