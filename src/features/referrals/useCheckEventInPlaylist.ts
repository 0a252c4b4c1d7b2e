import { useQuery } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

type Options = { enabled: boolean; gcTime?: number; refetchOnMount?: boolean };

/** Switched off, the query asks about nothing, and so has no answer, not even one that it was given before. */
export const useCheckEventInPlaylist = (input: { eventId: string; slug: string }, options: Options) =>
  useQuery(
    trpc.events.playlists.checkEventInPlaylist.queryOptions(options.enabled ? input : { eventId: '', slug: '' }, {
      ...options,
      meta: { handlesErrors: true },
    }),
  );
