import AsyncStorage from '@react-native-async-storage/async-storage';
import { z } from 'zod';
import { DAY_MS } from '@/domain/units';

const COOLDOWN_MS = 7 * DAY_MS;

const schema = z.object({ dismissCount: z.number(), lastDismissedAt: z.number() });
export type SpotifyCalloutDismissalState = z.output<typeof schema>;

const getStorageKey = (userId: string) => `spotify-sync-callout-state-${userId}`;

export const getDismissalState = (userId: string): Promise<SpotifyCalloutDismissalState> =>
  AsyncStorage.getItem(getStorageKey(userId))
    .then((text) => schema.parse(JSON.parse(text ?? '')))
    .catch(() => ({ dismissCount: 0, lastDismissedAt: 0 }));

export async function addDismissal(userId: string) {
  const { dismissCount } = await getDismissalState(userId);
  const state = { dismissCount: dismissCount + 1, lastDismissedAt: Date.now() };
  // A store that is full must not keep the call-out open.
  await AsyncStorage.setItem(getStorageKey(userId), JSON.stringify(state)).catch(() => {});
  return state;
}

/** Dismissed once, the call-out returns after a week; dismissed twice, never. */
export const isDismissalCooldownMet = ({ dismissCount, lastDismissedAt }: SpotifyCalloutDismissalState, now: Date) =>
  dismissCount === 0 || (dismissCount === 1 && +now - lastDismissedAt >= COOLDOWN_MS);

export const resetSpotifySyncCallout = (userId: string) => AsyncStorage.removeItem(getStorageKey(userId));
