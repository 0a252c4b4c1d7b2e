import { useEffect } from 'react';
import { useIsAppActiveAndFocused } from '@/shell/navigation/useIsAppActiveAndFocused';

/** Asks anew whenever the screen comes to the front: also from the browser, where a card gets connected. */
export function useRefetchOnReturn(refetch: (options: { cancelRefetch: boolean }) => unknown, enabled = true) {
  const isDue = useIsAppActiveAndFocused() && enabled;
  useEffect(() => {
    if (isDue) refetch({ cancelRefetch: false });
  }, [isDue, refetch]);
}
