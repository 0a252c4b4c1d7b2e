/** What the app reads from a session token. Only the server can judge whether the token is genuine. */
export type SessionTokenClaims = {
  id?: string;
  type?: string;
  payload?: { operator?: string };
  /** When it runs out, in seconds. */
  exp?: number;
};

/** The claims of a session token, or null when it has none that can be read. */
export function readTokenClaims(token: string): SessionTokenClaims | null {
  try {
    const claims = JSON.parse(decodeBase64Url(token.split('.')[1]));
    return claims && typeof claims === 'object' ? claims : null;
  } catch {
    return null;
  }
}

/** `atob` knows neither the alphabet of tokens nor UTF-8. */
function decodeBase64Url(text: string) {
  const bytes = atob(text.replaceAll('-', '+').replaceAll('_', '/'));
  const escaped = Array.from(bytes, (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`);
  return decodeURIComponent(escaped.join(''));
}
