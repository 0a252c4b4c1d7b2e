import { reloadAppAsync } from 'expo';
import { useState } from 'react';
import { alert } from '@/platform/dialogs/alert';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { captureError, captureException } from '@/services/telemetry/sentry';

const BACK = { name: 'back', label: 'Go back' } as const;
const PLACES = [
  { name: '/', label: 'Go to Home' },
  { name: 'welcome', label: 'Go to Welcome' },
  { name: 'account', label: 'Go to Profile' },
] as const;

/** The failed screen takes a moment to leave, and the second tap of a hurried person isn't meant for the next one. */
const LEAVING_MS = 500;

/** The ways out of a failed screen, one for each press: back, then the safe places, then a restart. */
export function useRecovery() {
  const router = useSafeRouter();
  const [tried, setTried] = useState<string[]>([]);
  const [isBusy, setIsBusy] = useState(false);

  const steps = router.canGoBack() ? [BACK, ...PLACES] : PLACES;
  const next = steps.find(({ name }) => !tried.includes(name));

  const recover = () => {
    if (isBusy) return;
    if (!next) return offerRestart();
    if (next === BACK) router.back();
    else router.replace(next.name);
    setTried([...tried, next.name]);
    setIsBusy(true);
    setTimeout(() => setIsBusy(false), LEAVING_MS);
  };

  return { label: isBusy ? 'Navigating...' : (next?.label ?? 'Restart App'), tried, isBusy, recover };
}

function offerRestart() {
  captureError('[Fallback] All navigation attempts failed');
  alert('Navigation Error', 'Unable to navigate to any safe route. Would you like to restart the app?', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Restart App', style: 'destructive', onPress: restart },
  ]);
}

async function restart() {
  try {
    await reloadAppAsync();
  } catch (error) {
    captureError('[Fallback] Failed to restart app');
    captureException(error);
    alert('Restart Required', 'Please close and reopen the app manually.', [{ text: 'OK' }]);
  }
}
