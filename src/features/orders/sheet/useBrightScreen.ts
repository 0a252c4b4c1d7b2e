import { useEffect } from 'react';
import { brightenScreen } from '@/platform/brightness';
import { useIsAppActive } from '@/shell/navigation/useIsAppActive';

/** Scanners read a code best from a bright screen. Other apps get the screen back as it was. */
export function useBrightScreen(isWanted: boolean) {
  const isActive = useIsAppActive();
  useEffect(() => (isWanted && isActive ? brightenScreen() : undefined), [isWanted, isActive]);
}
