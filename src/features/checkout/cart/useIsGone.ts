import { useEffect, useRef } from 'react';

/** Tells a late answer whether what has asked for it is still there. */
export function useIsGone() {
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);
  return () => isGone.current;
}
