import { useEffect, useState } from 'react';

/** Runs a loader once. `loaded` means that the attempt has ended, not that the faces are there. */
export function useLoadFonts(load: () => Promise<unknown>) {
  const [loaded, setLoaded] = useState(false);
  const [loadOnce] = useState(() => load);
  useEffect(() => {
    loadOnce()
      .catch((error) => console.warn('Fonts failed to load:', error))
      .finally(() => setLoaded(true));
  }, [loadOnce]);
  return { loaded };
}
