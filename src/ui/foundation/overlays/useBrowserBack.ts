import { useEffect, useEffectEvent } from 'react';
import { onBrowserBack } from '@/platform/input/browserBack';

/** A sheet of the root or of a tab doesn't go with its page: unless it hears of Back, it stays over the next one. */
export function useBrowserBack(onBack: () => void) {
  const goBack = useEffectEvent(onBack);
  useEffect(() => onBrowserBack(() => goBack()), []);
}
