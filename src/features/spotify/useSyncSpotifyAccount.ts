import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

/** Lets the server read the account's listening taste anew. */
export const useSyncSpotifyAccount = () => useMutation(trpc.spotifyOAuth.syncSpotifyAccount.mutationOptions());
