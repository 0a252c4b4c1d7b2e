import { cancelRefetches } from '@/services/api/cancelRefetches';
import { queryClient, type RouterOutputs, trpc } from '@/services/api/trpc';
import { type SaveChoices, savedLists, useSave, withLiked } from './saving/useSave';

type EventPlaylist = RouterOutputs['events']['playlists']['getEventPlaylist']['playlist'];

/** Saves an event of a playlist, or takes it back; the playlist's own record shows it at once, for every place. */
export function useToggleEventLikeForPlaylist(slug: string, choices: SaveChoices = {}) {
  const playlists = trpc.events.playlists.getEventPlaylist.queryFilter({ slug });
  return useSave('eventSavedOnCard', {
    ...choices,
    prepare: () => cancelRefetches(playlists, ...savedLists),
    show: (wish) =>
      queryClient.setQueriesData<{ playlist: EventPlaylist }>(
        playlists,
        (held) => held && { playlist: { ...held.playlist, events: withLiked(held.playlist.events, wish) } },
      ),
  });
}
