import { AppState, Linking, Platform } from 'react-native';

export const SPOTIFY_ACCOUNTS = 'https://accounts.spotify.com';

/** The link that brings the answer may arrive a moment after the app is back in front. */
const PATIENCE_MS = 2000;

export type SpotifyAuthResponse =
  | { type: 'dismiss' }
  | { type: 'success' | 'error'; params: Record<string, string>; url: string; errorCode?: string | null };

export const buildNativeSpotifyAuthUrl = (url: string, isAndroid: boolean) =>
  isAndroid ? url.replace('/authorize', '/inapp-authorize') : url.replace(SPOTIFY_ACCOUNTS, 'spotify-action:/');

function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** `URLSearchParams` would read the plus signs of a code as blanks. */
export function parseRedirectParams(url: string): Record<string, string> {
  const pieces = (url.split('?')[1] ?? '').split('&').map((piece) => piece.split('='));
  return Object.fromEntries(pieces.flatMap(([key, ...value]) => (key ? [[key, decode(value.join('='))]] : [])));
}

type Request = { url: string; redirectUri: string; state: string };

/** Hands the request to the Spotify app, and waits until it answers or the person comes back without an answer. */
export const askSpotifyApp = ({ url, redirectUri, state }: Request) =>
  new Promise<SpotifyAuthResponse>((resolve) => {
    const end = (outcome: SpotifyAuthResponse) => {
      links.remove();
      returns.remove();
      resolve(outcome);
    };
    const links = Linking.addEventListener('url', ({ url: link }) => {
      const params = parseRedirectParams(link);
      // Any app or page can open such a link; only Spotify knows the state.
      if (!link.toLowerCase().startsWith(redirectUri.toLowerCase()) || params.state !== state) return;
      end({ type: params.code ? 'success' : 'error', params, url: link, errorCode: params.error ?? null });
    });
    const returns = AppState.addEventListener('change', (appState) => {
      if (appState === 'active') setTimeout(() => end({ type: 'dismiss' }), PATIENCE_MS);
    });
    Linking.openURL(buildNativeSpotifyAuthUrl(url, Platform.OS === 'android')).catch(() => end({ type: 'dismiss' }));
  });
