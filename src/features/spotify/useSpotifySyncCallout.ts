import AsyncStorage from '@react-native-async-storage/async-storage';
import { useEffect, useState } from 'react';
import { z } from 'zod';
import { DAY_MS } from '@/domain/units';
import { useNow } from '@/platform/device/useNow';
import { useSession } from '@/services/session/SessionContext';
import { accountIdOf } from '@/services/session/session';
import { useCanConnectSpotify, useCheckSpotifyAuthStatus } from './useCheckSpotifyAuthStatus';

/** Whether to invite this person to connect Spotify. */
export function useSpotifySyncCallout() {
  const now = useNow();
  const { auth } = useSession();
  const userId = accountIdOf(auth);
  const canConnect = useCanConnectSpotify();
  const status = useCheckSpotifyAuthStatus({ enabled: canConnect });
  const [read, setRead] = useState<{ userId: string; state: SpotifyCalloutDismissalState }>();
  const dismissals = read?.userId === userId ? read?.state : undefined;

  useEffect(() => {
    if (userId) void getDismissalState(userId).then((state) => setRead({ userId, state }));
  }, [userId]);

  const isDue = !!dismissals && isDismissalCooldownMet(dismissals, now);
  return {
    shouldShow: canConnect && isDue && status.isSuccess && !status.data.isConnected,
    isLoading: !dismissals || status.isLoading,
    refetchStatus: status.refetch,
    async dismiss() {
      if (userId) setRead({ userId, state: await addDismissal(userId) });
    },
  };
}

const COOLDOWN_MS = 7 * DAY_MS;

const schema = z.object({ dismissCount: z.number(), lastDismissedAt: z.number() });
type SpotifyCalloutDismissalState = z.output<typeof schema>;

const getStorageKey = (userId: string) => `spotify-sync-callout-state-${userId}`;

const getDismissalState = (userId: string): Promise<SpotifyCalloutDismissalState> =>
  AsyncStorage.getItem(getStorageKey(userId))
    .then((text) => schema.parse(JSON.parse(text ?? '')))
    .catch(() => ({ dismissCount: 0, lastDismissedAt: 0 }));

async function addDismissal(userId: string) {
  const { dismissCount } = await getDismissalState(userId);
  const state = { dismissCount: dismissCount + 1, lastDismissedAt: Date.now() };
  // A store that is full must not keep the call-out open.
  await AsyncStorage.setItem(getStorageKey(userId), JSON.stringify(state)).catch(() => {});
  return state;
}

/** Dismissed once, the call-out returns after a week; dismissed twice, never. */
const isDismissalCooldownMet = ({ dismissCount, lastDismissedAt }: SpotifyCalloutDismissalState, now: Date) =>
  dismissCount === 0 || (dismissCount === 1 && +now - lastDismissedAt >= COOLDOWN_MS);

export const resetSpotifySyncCallout = (userId: string) => AsyncStorage.removeItem(getStorageKey(userId));
