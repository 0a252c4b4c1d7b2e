import { useRef, useState } from 'react';

/** Ignores actions while one is running: a second press can come before any loading state is on the screen. */
export function useOneAtATime() {
  const isBusy = useRef(false);
  const [isRunning, setRunning] = useState(false);

  const run = async (action: () => Promise<unknown>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setRunning(true);
    try {
      await action();
    } finally {
      isBusy.current = false;
      setRunning(false);
    }
  };
  return { isRunning, run };
}
