import { settings } from '../device/settings';

/** The pop-up comes back to a page of the app itself, which hands the answer to the window that opened it. */
export const buildSpotifyRedirectUri = (path: string) => `${globalThis.location?.origin ?? settings.apiUrl}/${path}`;

/** A browser claims to open every link, even without Spotify's app, and then no answer would come back. */
export const hasSpotifyApp = async () => false;
