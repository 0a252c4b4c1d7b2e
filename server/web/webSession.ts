import type { Site } from './site';

const COOKIE = 'vexo_session';

/** Only the dashboard's pages get this cookie, and no script. */
export const sessionCookie = (token: string, { protocol }: URL) =>
  `${COOKIE}=${encodeURIComponent(token)}; Path=/dashboard; HttpOnly; SameSite=Lax${protocol === 'https:' ? '; Secure' : ''}`;

export function signedInAccountId({ sessions }: Site, request: Request) {
  const token = new RegExp(`(?:^|; )${COOKIE}=([^;]+)`).exec(request.headers.get('cookie') ?? '')?.[1];
  const claims = token && sessions.read(token);
  return claims && claims.type === 'account' ? claims.id : undefined;
}

/** The page that "r" names, if it is one of this site. Its path stands there as it is, with its own query. */
export function returnAddress(url: URL, fallback?: string) {
  const path = /[?&]r=(.*)$/.exec(url.search)?.[1] ?? fallback;
  const target = path !== undefined && URL.canParse(path, url) ? new URL(path, url) : undefined;
  return target?.origin === url.origin ? target : undefined;
}
