import AsyncStorage from '@react-native-async-storage/async-storage';
import { z } from 'zod';
import { Time } from '@/domain/dates/Time';

const KEY = 'sync-contacts-modal-state';

const storedState = z.object({ lastSeen: z.number(), timesSeen: z.int().min(0) });
type SyncContactsCTAStoredState = z.output<typeof storedState>;

const BACKOFF_DELAYS = [0, new Time('1 weeks').toMilliseconds(), new Time('1 months').toMilliseconds()];

/** The offer never comes again after the third time. */
const getBackoffDelay = (timesSeen: number) => BACKOFF_DELAYS[timesSeen] ?? Number.POSITIVE_INFINITY;

async function getSyncContactsCTAState(): Promise<SyncContactsCTAStoredState> {
  try {
    return storedState.parse(JSON.parse((await AsyncStorage.getItem(KEY)) ?? ''));
  } catch {
    return { lastSeen: 0, timesSeen: 0 };
  }
}

export async function isSyncContactsCTADelayMet() {
  const { lastSeen, timesSeen } = await getSyncContactsCTAState();
  return Date.now() >= lastSeen + getBackoffDelay(timesSeen);
}

export async function updateSyncContactsCTACounter() {
  const { timesSeen } = await getSyncContactsCTAState();
  await AsyncStorage.setItem(KEY, JSON.stringify({ lastSeen: Date.now(), timesSeen: timesSeen + 1 }));
}
