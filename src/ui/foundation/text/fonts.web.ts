import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';
import { kitFaces } from './kitFaces';
import { requireCustomEventPageFonts } from './titleFamilies';

// As style rules, so that a picture of the page can take them along. The browser fetches a face when a text first uses it.
const sheet = new CSSStyleSheet();
document.adoptedStyleSheets = [...document.adoptedStyleSheets, sheet];

const register = (faces: Record<string, number>) =>
  Object.entries(faces).map(([family, file]) => {
    sheet.insertRule(
      `@font-face { font-family: "${family}"; src: url("${Asset.fromModule(file).uri}"); font-display: swap }`,
    );
    return family;
  });

// Without these the first screen would be laid out twice.
const firstFaces = ['NHGText-Roman', 'NHGText-Medium', 'NHGText-Bold', 'NHGDisplay-Medium'];

const kitLoading = Promise.all(
  register(kitFaces)
    .filter((family) => firstFaces.includes(family))
    .map((family) => document.fonts.load(`1em "${family}"`)),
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
