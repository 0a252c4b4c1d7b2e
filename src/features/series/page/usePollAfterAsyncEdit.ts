import { useEffect, useEffectEvent, useState } from 'react';

const FIRST_DELAY = 1000;
const LAST_DELAY = 10_000;

/**
 * The server works on a changed series for a while after it has answered. Once told of a change, this asks again and
 * again, ever more slowly, and starts anew when the screen comes back.
 */
export function usePollAfterAsyncEdit(refetch: () => unknown, isPaused: boolean) {
  const [hasAsyncEdited, setHasAsyncEdited] = useState(false);
  const ask = useEffectEvent(refetch);

  useEffect(() => {
    if (!hasAsyncEdited || isPaused) return;
    let timer: ReturnType<typeof setTimeout>;
    const askIn = (delay: number) => {
      timer = setTimeout(() => {
        ask();
        if (delay < LAST_DELAY) askIn(Math.min(Math.round(delay * 1.1), LAST_DELAY));
        else setHasAsyncEdited(false);
      }, delay);
    };
    askIn(FIRST_DELAY);
    return () => clearTimeout(timer);
  }, [hasAsyncEdited, isPaused]);

  return { setHasAsyncEdited };
}
