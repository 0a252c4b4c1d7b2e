import { get, type Route } from './site';
import { returnAddress, sessionCookie } from './webSession';

const toApp: Route['handle'] = ({ site, url }) =>
  Response.redirect(site.appOrigins[0] + url.pathname + url.search, 302);

/** Signed-in web pages are opened with the token in the address, and with their own path as it stands behind "r". */
const magic: Route['handle'] = ({ site, url, params: [encoded] }) => {
  const token = Buffer.from(encoded, 'base64').toString();
  const target = returnAddress(url, '/');
  if (!target || !site.sessions.read(token)) return new Response('This link is not valid', { status: 400 });
  return new Response(null, {
    status: 302,
    headers: { location: target.href, 'set-cookie': sessionCookie(token, url) },
  });
};

/** Shared links lead into the app. */
export const appLinkRoutes: Route[] = [
  get('/', ({ site }) => Response.redirect(site.appOrigins[0], 302)),
  get('/magic/:token', magic),
  ...['/explore', '/e/*', '/f/*', '/s/*', '/series/*', '/p/*', '/g/*', '/c/*', '/orders', '/waitlist/*'].map(
    (address) => get(address, toApp),
  ),
];
