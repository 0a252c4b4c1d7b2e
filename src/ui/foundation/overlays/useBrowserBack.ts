import { useEffect, useEffectEvent } from 'react';
import { onBrowserBack } from '@/platform/input/browserBack';

/** For a sheet that doesn't go with its page, as those of the root and of a tab: it would stay over the next one. */
export function useBrowserBack(onBack: () => void) {
  const goBack = useEffectEvent(onBack);
  useEffect(() => onBrowserBack(() => goBack()), []);
}
