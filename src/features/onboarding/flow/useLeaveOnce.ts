import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useRef } from 'react';

/**
 * Runs the way out of a screen once for each visit, and only while the screen is in front: a second press, or an
 * answer that comes after "Not now", must not open another step.
 */
export function useLeaveOnce() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const hasLeft = useRef(false);

  useEffect(() => {
    if (!isFocused) return;
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, [isFocused]);

  return (leave: () => void) => {
    if (hasLeft.current || !navigation.isFocused()) return;
    hasLeft.current = true;
    leave();
  };
}
