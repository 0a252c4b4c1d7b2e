import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { onAppReturns } from '@/platform/device/onAppReturns';

/** Tells when this screen opens, and when somebody comes back to it from another screen or another app. */
export function useWhenInSight(listener: () => void) {
  const isInFront = useIsFocused();
  const tell = useEffectEvent(listener);
  useEffect(() => {
    if (!isInFront) return;
    tell();
    return onAppReturns(() => tell());
  }, [isInFront]);
}
