import { useEffect, useEffectEvent, useRef } from 'react';

/** Acts when the component appears, and not again when React repeats its effects. */
export function useOnce(action: () => void) {
  const hasActed = useRef(false);
  const act = useEffectEvent(action);
  useEffect(() => {
    if (!hasActed.current) act();
    hasActed.current = true;
  }, []);
}
