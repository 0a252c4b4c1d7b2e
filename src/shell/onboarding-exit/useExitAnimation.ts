import { useEffect, useState } from 'react';

type Code = typeof import('./ExitAnimation');

const load = () => import('./ExitAnimation');

/** The closing animation, once its player has come. A last step calls this too, so that it is there in time. */
export function useExitAnimation() {
  const [code, setCode] = useState<Code>();
  useEffect(() => {
    // Without it the cover is plain black, and lifts all the same.
    load().then(setCode, () => {});
  }, []);
  return code?.ExitAnimation;
}
