import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSession } from '@/services/session/SessionContext';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useContactsPermission } from '../useContactsPermission';
import { isSyncContactsCTADelayMet, updateSyncContactsCTACounter } from './syncContactsCTAState';

/** When the offer comes: a moment after its screen, once for each screen, and ever more rarely for a signed-in person. */
export function useSyncContactsModal(location: string) {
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
