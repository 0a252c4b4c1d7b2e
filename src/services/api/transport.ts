import { CALL_ID_HEADER_KEY } from '@/domain/headers';
import { settings } from '@/platform/device/settings';
import { getFormattedEnvironment } from '../environment';
import { getSession, loadSession, renewToken, type Session } from '../session/session';
import { describeDevice, describeSession } from './requestHeaders';

/** Check-ins made by hand are sent as their page closes. A browser would end them with it, without `keepalive`. */
const SENT_WHILE_LEAVING = '/scan.scanItems';
/** Each new token sets off this call. The token that comes with its answer would set off the next one, for ever. */
const SET_OFF_BY_TOKENS = '/notifications.updatePushNotificationToken';

let isOurs = true;
/**
 * False for a server that makes none of the promises beyond the procedures' own: it would carry out a repeated write once
 * more. Its last answer tells; a proxy's errors don't.
 */
export const keepsOurRules = () => isOurs;

/** The address and the headers are those of the moment when the request leaves. */
export async function fetchFromServer(path: unknown, init: RequestInit = {}) {
  await loadSession();
  const deviceHeaders = await describeDevice();
  const sender = getSession();
  const response = await fetch(getApiUrl(sender) + path, {
    ...init,
    keepalive: String(path).endsWith(SENT_WHILE_LEAVING),
    headers: { ...(init.headers as Record<string, string>), ...describeSession(sender), ...deviceHeaders },
  });

  if (response.ok) isOurs = response.headers.has(CALL_ID_HEADER_KEY);
  const renewedToken = response.headers.get('X-Renewed-JWT-Token');
  if (renewedToken && !String(path).endsWith(SET_OFF_BY_TOKENS)) renewToken(sender, renewedToken);
  // A refusal that comes late was meant for an earlier session and must not end this one.
  if (response.status === 401 && sender.generation !== getSession().generation) throw new Error('Outdated session');
  return response;
}

/** The debug screens may point the app at another server, but never a production build: it would send tokens there. */
export function getApiUrl({ devApiUrl }: Pick<Session, 'devApiUrl'>) {
  const address = (getFormattedEnvironment() !== 'production' && devApiUrl) || settings.apiUrl;
  return address.replace(/\/$/, ''); // a typed address often ends in one, and the paths begin with one
}
