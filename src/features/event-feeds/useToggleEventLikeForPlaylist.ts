import { useMutation } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { queryClient, type RouterOutputs, trpc } from '@/services/api/trpc';
import { cancelRefetches, flip, type SaveChoices, savedLists, withLiked } from './saving/cache';

type EventPlaylist = RouterOutputs['events']['playlists']['getEventPlaylist']['playlist'];

/** Saves an event of a playlist, or takes it back; the playlist's own record shows it at once, for every place. */
export function useToggleEventLikeForPlaylist(slug: string, { onSuccess, onError }: SaveChoices = {}) {
  const playlists = trpc.events.playlists.getEventPlaylist.queryFilter({ slug });
  const flipLiked = (eventId: string) =>
    queryClient.setQueriesData<{ playlist: EventPlaylist }>(
      playlists,
      (held) => held && { playlist: { ...held.playlist, events: withLiked(held.playlist.events, eventId, flip) } },
    );

  return useMutation(
    trpc.events.toggleEventLike.mutationOptions({
      async onMutate({ eventId }) {
        await cancelRefetches(playlists, ...savedLists);
        flipLiked(eventId);
      },
      onSuccess(result) {
        onSuccess?.(result);
        void happened('eventSavedOnCard');
      },
      onError(_error, { eventId }) {
        onError?.();
        flipLiked(eventId);
      },
    }),
  );
}
