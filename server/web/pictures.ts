import type { Wish } from '../pictures/library';
import { get, type Route, route, type Site } from './site';

// Loaded with the first picture: most tests never need it.
const library = () => import('../pictures/library');

const HEADERS = { 'access-control-allow-origin': '*', 'cache-control': 'public, max-age=86400' };

async function sourceAt(site: Site, path: string): Promise<Uint8Array | undefined> {
  const upload = /^\/pictures\/uploads\/(\w+)$/.exec(path);
  return upload ? site.world.uploads.get(upload[1])?.body : (await library()).paintingAt(path);
}

const MAX_KEPT = 2000;
const kept = new Map<string, Promise<{ body: Buffer; type: string }>>();

async function picture(site: Site, path: string, wish: Wish) {
  const key = JSON.stringify([path, wish]);
  let packed = kept.get(key);
  if (!packed) {
    const source = await sourceAt(site, path);
    if (!source)
      return new Response('No such picture', { status: 404, headers: { 'access-control-allow-origin': '*' } });
    packed = library().then(({ pack }) => pack(source, wish));
    kept.set(key, packed);
    if (kept.size > MAX_KEPT) kept.delete(kept.keys().next().value ?? '');
  }
  const { body, type } = await packed;
  return new Response(new Uint8Array(body), { headers: { ...HEADERS, 'content-type': type } });
}

const inPixels = (text?: string) => {
  const pixels = Math.round(Number(text));
  return pixels >= 1 && pixels <= 4000 ? pixels : undefined;
};

/** "width=100,fit=cover" as a record. */
function readWish(text: string): Wish {
  const options = Object.fromEntries(text.split(',').map((option) => option.split('=')));
  const quality = Number(options.quality);
  return {
    width: inPixels(options.width),
    height: inPixels(options.height),
    quality: quality >= 1 && quality <= 100 ? quality : undefined,
    format: options.format,
    fit: options.fit,
  };
}

const extension = (path: string) => /\.(\w+)$/.exec(path)?.[1];

/** The path of a picture of our own. Nothing is ever fetched from elsewhere. */
function ownPath(site: Site, address: string): string | undefined {
  const url = URL.canParse(address) ? new URL(address) : undefined;
  if (!url) return address.startsWith('/') ? address : `/${address}`;
  return site.ownOrigins.includes(url.origin) ? url.pathname : undefined;
}

const pictureRoute = (address: string) =>
  get(address, ({ url, site }) => picture(site, url.pathname, { format: extension(url.pathname) }));

export const pictureRoutes: Route[] = [
  get('/cdn-cgi/image/:options/*', ({ params: [options, address], site }) => {
    const path = ownPath(site, address);
    if (!path) return new Response('Only pictures of this site', { status: 403, headers: HEADERS });
    return picture(site, path, readWish(options));
  }),
  route('PUT', '/pictures/uploads/:id', async ({ request, url, params: [id], site }) => {
    const upload = site.world.uploads.get(id);
    if (!upload || upload.body || url.searchParams.get('key') !== upload.key)
      return new Response(null, { status: 403 });
    const body = new Uint8Array(await request.arrayBuffer());
    if (body.length > upload.maxBytes) return new Response('The picture is too large', { status: 413 });
    const { isPicture } = await library();
    if (!(await isPicture(body))) return new Response('This is not a picture', { status: 415 });
    upload.body = body;
    return new Response(null, { status: 200 });
  }),
  pictureRoute('/pictures/*'),
  pictureRoute('/sample-guests/:file'),
  pictureRoute('/default-avi.jpg'),
  pictureRoute('/BlankEvent.png'),
  pictureRoute('/b2/BlankGroup.png'),
  pictureRoute('/create-event-flyer-placeholders/:file'),
  pictureRoute('/create-event-default-flyers/:file'),
  pictureRoute('/home-tab/*'),
];
