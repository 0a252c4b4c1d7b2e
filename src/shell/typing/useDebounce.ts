import { useEffect, useEffectEvent } from 'react';

/** Runs the callback once the watched values have stayed unchanged for a while, and once after the first draw. */
export function useDebounce(delayMs: number, callback: () => void, watchedValues: readonly unknown[]) {
  const run = useEffectEvent(callback);

  useEffect(() => {
    const timer = setTimeout(() => run(), delayMs);
    return () => clearTimeout(timer);
  }, [delayMs, ...watchedValues]);
}
