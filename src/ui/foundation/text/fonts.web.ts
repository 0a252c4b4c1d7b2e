import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';
import { settleWithin } from '@/services/settleWithin';
import { requireCustomEventPageFonts } from './titleFamilies';

// The page itself registers the faces of the interface (public/fonts), and fetches them while the scripts arrive.

// Faces of a style sheet can go along into a picture of the page. The browser fetches one when a text first uses it.
const sheet = new CSSStyleSheet();
document.adoptedStyleSheets = [...document.adoptedStyleSheets, sheet];

function register(faces: Record<string, number>) {
  for (const [family, file] of Object.entries(faces))
    sheet.insertRule(
      `@font-face { font-family: "${family}"; src: url("${Asset.fromModule(file).uri}"); font-display: swap }`,
    );
}

register({
  'IBMPlexMono-Regular': require('@expo-google-fonts/ibm-plex-mono/400Regular/IBMPlexMono_400Regular.ttf'),
});

// The first screen waits for these faces, or it would be laid out twice. One that doesn't come is no reason to show none.
const PATIENCE_MS = 3000;
const firstFaces = ['NHGText-Roman', 'NHGText-Medium', 'NHGText-Bold', 'NHGDisplay-Medium'];

const kitLoading = settleWithin(
  PATIENCE_MS,
  Promise.all(firstFaces.map((family) => document.fonts.load(`1em "${family}"`))),
);

export function useDesignKitFonts() {
  const [state, setState] = useState<{ loaded: boolean; error: Error | null }>({ loaded: false, error: null });
  useEffect(() => {
    void kitLoading.then(() => setState({ loaded: true, error: null }));
  }, []);
  return state;
}

export function useCustomEventPageFonts() {
  useState(() => register(requireCustomEventPageFonts()));
  return { loaded: true };
}
