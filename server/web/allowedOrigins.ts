import { CALL_ID_HEADER_KEY } from '@/domain';
import type { Site } from './site';

const LOCAL = /^http:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/** Whether pages of this origin are the browser app. */
export const isAppOrigin = ({ appOrigins, isDevelopment }: Site, origin: string) =>
  appOrigins.includes(origin) || (isDevelopment && LOCAL.test(origin));

/**
 * The controls under /dev sign in as anybody, so they obey this machine only, and no page but the app and their own.
 * The host's name counts too: a stranger's name can be made to point here.
 */
export function mayUseControls(site: Site, request: Request, isRemote: boolean) {
  const origin = request.headers.get('origin');
  return !isRemote && LOCAL.test(new URL(request.url).origin) && (!origin || isAppOrigin(site, origin));
}

export const crossOriginHeaders = (request: Request, origin: string): Record<string, string> => ({
  'access-control-allow-origin': origin,
  'access-control-allow-methods': 'GET, POST, PUT, OPTIONS',
  'access-control-allow-headers': request.headers.get('access-control-request-headers') ?? '*',
  'access-control-expose-headers': `X-Renewed-JWT-Token, ${CALL_ID_HEADER_KEY}`,
  'access-control-max-age': '7200',
  vary: 'origin',
});
