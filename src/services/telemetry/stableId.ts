import { randomUUID } from 'expo-crypto';
import { STATSIG_STABLE_ID_KEY } from '@/domain/featureFlags';
import { VexoSecureStore } from '../session/secureStore';

const ONE_YEAR_S = 365 * 24 * 60 * 60;

let stableId: Promise<string> | undefined;

/** The random id by which gates, analytics and the server know this device, whoever is signed in. */
export function getStableIDSingleton() {
  stableId ??= readOrCreate();
  return stableId;
}

async function readOrCreate() {
  try {
    const stored = await VexoSecureStore.getItem(STATSIG_STABLE_ID_KEY);
    if (typeof stored === 'string') return stored;
    const created = randomUUID();
    await VexoSecureStore.setItem(STATSIG_STABLE_ID_KEY, created, ONE_YEAR_S);
    return created;
  } catch (error) {
    console.warn('[getStableIDSingleton] SecureStore unavailable, using temporary ID:', error);
    return randomUUID();
  }
}
