import { useRef } from 'react';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useSpotifyAuth } from './consent/useSpotifyAuth';

interface Options {
  /** The screen that Spotify comes back to. */
  redirectPath: 'home' | 'account/accountSettings' | 'spotifySync';
  onSuccess?: () => void;
  /** Called also when the person said no. */
  onError?: () => void;
}

const useExchangeSpotifyCode = () =>
  useWrite(trpc.spotifyOAuth.exchangeSpotifyCode.mutationOptions(), {
    // After a success the taste is read next, and home is asked for anew once for both.
    changes: (_, result) => (result ? 'nothing' : 'spotifyChanged'),
  });

/** Asks for Spotify's consent, hands it to the server, and has the taste read for the first time. */
export function useConnectSpotify({ redirectPath, onSuccess, onError }: Options) {
  const { promptAsync: askForConsent, redirectUri, codeVerifier, isReady } = useSpotifyAuth(redirectPath);
  const exchange = useExchangeSpotifyCode();
  const sync = useSyncSpotifyAccount();
  const isRunning = useRef(false);

  async function connect() {
    const outcome = await askForConsent();
    const code = outcome.type === 'success' && outcome.params.code;
    if (!code || !codeVerifier) return false;
    await exchange.mutateAsync({ code, redirectUri, codeVerifier });
    await sync.mutateAsync();
    return true;
  }

  async function promptAsync() {
    if (isRunning.current) return;
    isRunning.current = true;
    const isConnected = await connect().catch(() => false);
    isRunning.current = false;
    if (isConnected) onSuccess?.();
    else onError?.();
  }

  return { promptAsync, isReady, isConnecting: exchange.isPending || sync.isPending };
}

/** Lets the server read the account's listening taste anew. */
export const useSyncSpotifyAccount = () =>
  useWrite(trpc.spotifyOAuth.syncSpotifyAccount.mutationOptions(), { changes: 'spotifyChanged' });
