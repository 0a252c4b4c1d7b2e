import { useState } from 'react';
import { alert } from '@/platform/alert';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { captureError, captureException } from '@/services/telemetry/sentry';

const targets = [
  { path: '/', label: 'Go to Home' },
  { path: 'welcome', label: 'Go to Welcome' },
  { path: 'account', label: 'Go to Profile' },
] as const;

/** The ways out of a failed screen, one for each press: back, then the safe places, then a restart. */
export function useRecovery() {
  const router = useSafeRouter();
  const [tried, setTried] = useState<string[]>([]);
  const [isBusy, setIsBusy] = useState(false);

  const canGoBack = router.canGoBack() && !tried.includes('back');
  const next = targets.find(({ path }) => !tried.includes(path));
  const label = isBusy ? 'Navigating...' : canGoBack ? 'Go back' : (next?.label ?? 'Restart App');

  const restart = () => {
    try {
      router.reload();
    } catch (error) {
      captureError('[Fallback] Failed to restart app');
      captureException(error);
      alert('Restart Required', 'Please close and reopen the app manually.', [{ text: 'OK' }]);
    }
  };

  const recover = () => {
    if (isBusy) return;
    setIsBusy(true);
    if (canGoBack) {
      router.back();
      setTried([...tried, 'back']);
    } else if (next) {
      router.replace(next.path);
      setTried([...tried, next.path]);
    } else {
      captureError('[Fallback] All navigation attempts failed');
      alert('Navigation Error', 'Unable to navigate to any safe route. Would you like to restart the app?', [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Restart App', style: 'destructive', onPress: restart },
      ]);
    }
    setIsBusy(false);
  };

  return { label, tried, isBusy, recover };
}
