import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';
import { kitFaces } from './kitFaces';
import { requireCustomEventPageFonts } from './titleFamilies';

// The browser fetches a registered face when a text first uses it.
const register = (faces: Record<string, number>) =>
  Object.entries(faces).map(([family, file]) => {
    const face = new FontFace(family, `url("${Asset.fromModule(file).uri}")`, { display: 'swap' });
    (document.fonts as unknown as Set<FontFace>).add(face);
    return face;
  });

// Without these the first screen would be laid out twice.
const firstFaces = ['NHGText-Roman', 'NHGText-Medium', 'NHGText-Bold', 'NHGDisplay-Medium'];

const kitLoading = Promise.all(
  register(kitFaces).map((face) => firstFaces.includes(face.family.replaceAll('"', '')) && face.load()),
);

export function useDesignKitFonts() {
  const [state, setState] = useState<{ loaded: boolean; error: Error | null }>({ loaded: false, error: null });
  useEffect(() => {
    kitLoading
      .then(() => setState({ loaded: true, error: null }))
      .catch((error) => {
        console.error('Design Kit Fonts loading error:', error);
        setState({ loaded: false, error });
      });
  }, []);
  return state;
}

export function useCustomEventPageFonts() {
  const [loaded] = useState(() => register(requireCustomEventPageFonts()).length > 0);
  return { loaded };
}
