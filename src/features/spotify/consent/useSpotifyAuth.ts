import { type AuthRequest, loadAsync } from 'expo-auth-session';
import { maybeCompleteAuthSession } from 'expo-web-browser';
import { useEffect, useState } from 'react';
import { settings } from '@/platform/device/settings';
import { buildSpotifyRedirectUri, hasSpotifyApp } from '@/platform/vendors/spotify';
import { askSpotifyApp, SPOTIFY_ACCOUNTS, type SpotifyAuthResponse } from './askSpotifyApp';

// In a browser this page may be the pop-up that Spotify has just come back to.
maybeCompleteAuthSession();

// A build that isn't registered with Spotify asks the stand-in of its own server.
const accounts = settings.spotifyClientId ? SPOTIFY_ACCOUNTS : `${settings.apiUrl}/stand-ins/spotify`;
const endpoints = { authorizationEndpoint: `${accounts}/authorize`, tokenEndpoint: `${accounts}/api/token` };

/** The request is built ahead: a browser opens a pop-up only right after a press. */
export function useSpotifyAuth(redirectPath: string) {
  const redirectUri = buildSpotifyRedirectUri(redirectPath);
  const [request, setRequest] = useState<AuthRequest>();

  useEffect(() => {
    const scopes = ['user-top-read', 'user-follow-read'];
    loadAsync({ clientId: settings.spotifyClientId, scopes, usePKCE: true, redirectUri }, endpoints).then(
      setRequest,
      (error) => console.warn('[Spotify] No request could be built:', error),
    );
  }, [redirectUri]);

  async function promptAsync(): Promise<SpotifyAuthResponse> {
    if (!request?.url) return { type: 'dismiss' };
    if (settings.spotifyClientId && (await hasSpotifyApp())) {
      return askSpotifyApp({ url: request.url, redirectUri, state: request.state });
    }
    const result = await request.promptAsync(endpoints, { createTask: false });
    return 'params' in result ? result : { type: 'dismiss' };
  }

  return { promptAsync, redirectUri, codeVerifier: request?.codeVerifier, isReady: !!request };
}
