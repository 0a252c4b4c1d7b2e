import { useLayoutEffect, useRef } from 'react';

/** Whether the component is still there when something comes late, such as an answer or the close of a sheet. */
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
