import { useLayoutEffect, useRef } from 'react';

/** For what comes late, such as an answer or the close of a sheet: whether its component is still there. */
export function useIsMounted() {
  const isMounted = useRef(true);
  useLayoutEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return () => isMounted.current;
}
