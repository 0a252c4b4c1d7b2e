import { queryClient, type RouterOutputs, trpc } from '@/services/api/trpc';
import { cancelRefetches, isLastSave, savedLists, withLiked } from './saving/cache';
import { type SaveChoices, useSave, type Wish } from './saving/useSave';

type EventPlaylist = RouterOutputs['events']['playlists']['getEventPlaylist']['playlist'];

/** Saves an event of a playlist, or takes it back; the playlist's own record shows it at once, for every place. */
export function useToggleEventLikeForPlaylist(slug: string, { onSuccess, onError }: SaveChoices = {}) {
  const playlists = trpc.events.playlists.getEventPlaylist.queryFilter({ slug });
  const show = ({ eventId, liked }: Wish) =>
    queryClient.setQueriesData<{ playlist: EventPlaylist }>(
      playlists,
      (held) => held && { playlist: { ...held.playlist, events: withLiked(held.playlist.events, eventId, liked) } },
    );

  return useSave('eventSavedOnCard', {
    async onMutate(wish) {
      await cancelRefetches(playlists, ...savedLists);
      show(wish);
    },
    onSuccess: (result) => onSuccess?.(result),
    onError(_error, { eventId, liked }) {
      onError?.();
      if (isLastSave()) show({ eventId, liked: !liked });
    },
  });
}
