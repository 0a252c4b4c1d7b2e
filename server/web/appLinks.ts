import { isPublic } from '../world/discover/findEvents';
import { hasEnded } from '../world/events/events';
import { html } from './html';
import { page } from './page';
import { get, type Route, type Site } from './site';
import { returnAddress, sessionCookie } from './webSession';

const toApp: Route['handle'] = ({ site, url }) =>
  Response.redirect(site.appOrigins[0] + url.pathname + url.search, 302);

const EXPLORE_STYLE = `
main { max-width: 1080px; margin: 0 auto; padding: 56px 20px 80px }
ul { display: grid; grid-template-columns: repeat(auto-fill, minmax(158px, 1fr)); gap: 28px 16px; padding: 0; margin-top: 28px; list-style: none }
li a { text-decoration: none; display: block }
img { width: 100%; aspect-ratio: 4 / 5; object-fit: cover; border-radius: 14px; background: #16161a; display: block }
b { display: block; margin-top: 10px; line-height: 1.25 }
small { color: #9a9aa4 }
`;

function explorePage(site: Site) {
  const events = [...site.world.events.values()]
    .filter((event) => isPublic(event) && !hasEnded(event))
    .sort((a, b) => a.startUtc.localeCompare(b.startUtc));
  const day = (startUtc: string, timeZone: string) =>
    new Date(startUtc).toLocaleDateString('en-US', { weekday: 'short', month: 'short', day: 'numeric', timeZone });
  return page(site, {
    title: 'Explore · Vexo',
    style: EXPLORE_STYLE,
    body: html`<main><h1>What's on</h1><ul>${events.map(
      (event) => html`<li><a href="/e/${event.url}">
<img loading="lazy" alt="" src="/cdn-cgi/image/width=400,format=webp/${event.flyer && new URL(event.flyer).pathname.slice(1)}">
<b>${event.name}</b><small>${day(event.startUtc, event.timezone)}</small></a></li>`,
    )}</ul></main>`,
  });
}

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
  get('/explore', ({ site }) => explorePage(site)),
  get('/magic/:token', magic),
  ...['/e/*', '/f/*', '/s/*', '/series/*', '/p/*', '/g/*', '/c/*', '/orders', '/waitlist/*'].map((address) =>
    get(address, toApp),
  ),
];
