import AsyncStorage from '@react-native-async-storage/async-storage';
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { z } from 'zod';
import { Time } from '@/domain/dates/Time';
import { useSession } from '@/services/session/SessionContext';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { loadedWhenOpened } from '@/ui/foundation/loading/loadedWhenOpened';
import { useContactsPermission } from './useContactsPermission';

const ContactsModalWrapper = loadedWhenOpened(
  async () => (await import('./ContactsModalWrapper')).ContactsModalWrapper,
);

/** Offers, now and then, to find friends among the phone's contacts. It stands last in its screen, which it covers. */
export function SyncContactsCTA({ location }: { location: string }) {
  const { showModal, onClose } = useSyncContactsModal(location);
  return showModal && <ContactsModalWrapper isOpen onClose={onClose} />;
}

/** When the offer comes: a moment after its screen, once for each screen, and ever more rarely for a signed-in person. */
function useSyncContactsModal(location: string) {
  const [stage, setStage] = useState<'waiting' | 'shown' | 'closed'>('waiting');
  const { permissionStatus } = useContactsPermission();
  const { trackEvent } = useMixpanel();
  const isSignedIn = !!useSession().auth;
  const isDue = useIsFocused() && stage === 'waiting' && permissionStatus !== 'granted';

  const show = useEffectEvent(() => {
    void trackEvent({
      eventName: 'Mobile- Sync Contact Modal Pop-up - Sync Contact Modal',
      mixpanelEventParams: { location },
    });
    setStage('shown');
  });

  useEffect(() => {
    if (!isDue) return;
    let hasLeft = false;
    async function offer() {
      if (isSignedIn) {
        // Storage takes its time, and the sheet must not open over the next screen.
        if (!(await isSyncContactsCTADelayMet()) || hasLeft) return;
        await updateSyncContactsCTACounter();
      }
      if (!hasLeft) show();
    }
    // An offer that can't be counted would come at every visit, so it stays away.
    const timer = setTimeout(() => offer().catch(() => {}), isSignedIn ? 3000 : 1000);
    return () => {
      hasLeft = true;
      clearTimeout(timer);
    };
  }, [isDue, isSignedIn]);

  return { showModal: stage === 'shown', onClose: () => setStage('closed') };
}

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

async function isSyncContactsCTADelayMet() {
  const { lastSeen, timesSeen } = await getSyncContactsCTAState();
  return Date.now() >= lastSeen + getBackoffDelay(timesSeen);
}

async function updateSyncContactsCTACounter() {
  const { timesSeen } = await getSyncContactsCTAState();
  await AsyncStorage.setItem(KEY, JSON.stringify({ lastSeen: Date.now(), timesSeen: timesSeen + 1 }));
}
