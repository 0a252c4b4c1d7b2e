import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

/** Lets the server read the account's listening taste anew. */
export const useSyncSpotifyAccount = () =>
  useWrite(trpc.spotifyOAuth.syncSpotifyAccount.mutationOptions(), { changes: 'spotifyChanged' });
