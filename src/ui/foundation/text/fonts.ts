import { loadAsync, useFonts } from 'expo-font';
import { useEffect, useState } from 'react';
import { kitFaces } from './kitFaces';
import { requireCustomEventPageFonts } from './titleFamilies';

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

export function useDesignKitFonts() {
  const [loaded, error] = useFonts(kitFaces);
  if (error) console.error('Design Kit Fonts loading error:', error);
  return { loaded, error };
}

/** The families of event titles: nothing waits for them. */
export const useCustomEventPageFonts = () => useLoadFonts(() => loadAsync(requireCustomEventPageFonts()));
