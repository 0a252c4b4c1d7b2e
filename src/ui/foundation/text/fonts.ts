import { loadAsync, useFonts } from 'expo-font';
import { kitFaces } from './kitFaces';
import { requireCustomEventPageFonts } from './titleFamilies';
import { useLoadFonts } from './useLoadFonts';

export function useDesignKitFonts() {
  const [loaded, error] = useFonts(kitFaces);
  if (error) console.error('Design Kit Fonts loading error:', error);
  return { loaded, error };
}

/** The families of event titles: nothing waits for them. */
export const useCustomEventPageFonts = () => useLoadFonts(() => loadAsync(requireCustomEventPageFonts()));
