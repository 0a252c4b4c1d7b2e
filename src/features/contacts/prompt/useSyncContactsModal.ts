import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSession } from '@/services/session/SessionContext';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { isSyncContactsCTADelayMet, updateSyncContactsCTACounter } from './syncContactsCTAState';
import { useContactsPermission } from './useContactsPermission';

/** When the offer comes: a moment after its screen, once for each screen, and ever more rarely for a signed-in person. */
export function useSyncContactsModal(location: string) {
  const [stage, setStage] = useState<'waiting' | 'shown' | 'closed'>('waiting');
  const { permissionStatus } = useContactsPermission();
  const { trackEvent } = useMixpanel();
  const isSignedIn = !!useSession().auth;
  const isDue = useIsFocused() && stage === 'waiting' && permissionStatus !== 'granted';

  const offer = useEffectEvent(async () => {
    if (isSignedIn) {
      if (!(await isSyncContactsCTADelayMet())) return;
      await updateSyncContactsCTACounter();
    }
    void trackEvent({
      eventName: 'Mobile- Sync Contact Modal Pop-up - Sync Contact Modal',
      mixpanelEventParams: { location },
    });
    setStage('shown');
  });

  useEffect(() => {
    if (!isDue) return;
    // An offer that can't be counted would come at every visit, so it stays away.
    const timer = setTimeout(() => offer().catch(() => {}), isSignedIn ? 3000 : 1000);
    return () => clearTimeout(timer);
  }, [isDue, isSignedIn]);

  return { showModal: stage === 'shown', onClose: () => setStage('closed') };
}
