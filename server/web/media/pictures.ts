import type { Wish } from '../../pictures/library';
import { createRecent } from '../../pictures/recent';
import { claimUpload, fillUpload } from '../../world/pictures/uploads';
import { get, type Route, route, type Site } from '../site';

// Most tests never need a picture, so the library is loaded with the first one.
const library = () => import('../../pictures/library');

const HEADERS = { 'access-control-allow-origin': '*', 'cache-control': 'public, max-age=86400' };

const uploadAt = (site: Site, path: string) => {
  const id = /^\/pictures\/uploads\/(\w+)$/.exec(path)?.[1];
  return id ? site.world.uploads.get(id)?.picture : undefined;
};

const packed = createRecent<{ body: Buffer; type: string }>(100 * 1024 * 1024, ({ body }) => body.length);

const send = (body: Uint8Array, type: string) =>
  new Response(new Uint8Array(body), {
    headers: { ...HEADERS, 'content-type': type, 'x-content-type-options': 'nosniff' },
  });

const notFound = () =>
  new Response('No such picture', { status: 404, headers: { 'access-control-allow-origin': '*' } });

async function picture(site: Site, path: string, wish: Wish) {
  const key = JSON.stringify([path, wish]);
  let packing = packed.get(key);
  if (!packing) {
    const { pack, paintingAt } = await library();
    const source = uploadAt(site, path)?.body ?? (await paintingAt(path));
    if (!source) return notFound();
    packing = packed.keep(key, pack(source, { ...wish, isAnimated: extension(path) === 'gif' }));
  }
  const { body, type } = await packing;
  return send(body, type);
}

const inPixels = (text?: string) => {
  const pixels = Math.round(Number(text));
  return pixels >= 1 && pixels <= 4000 ? pixels : undefined;
};

/** "width=100,fit=cover" as a record. What can't be done is left out. */
function readWish(text: string): Wish {
  const options = Object.fromEntries(text.split(',').map((option) => option.split('=')));
  const quality = Math.round(Number(options.quality));
  return {
    width: inPixels(options.width),
    height: inPixels(options.height),
    quality: quality >= 1 && quality <= 100 ? quality : undefined,
    format: options.format,
    fit: options.fit,
    isGrey: options.saturation === '0',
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
  route('PUT', '/pictures/uploads/:id', async ({ request, url, params: [id], site: { world } }) => {
    const upload = claimUpload(world, id, url.searchParams.get('key'));
    if (!upload) return new Response('This address is not open', { status: 403 });
    const bytes = Buffer.from(await request.arrayBuffer());
    if (bytes.length > upload.maxBytes) return new Response('The picture is too large', { status: 413 });
    const { decodeUpload } = await import('../../pictures/decodeUpload');
    const decoded = await decodeUpload(bytes);
    if (!decoded) return new Response('This is not a picture that we can read', { status: 415 });
    fillUpload(world, id, upload, decoded);
    return new Response(null, { status: 200 });
  }),
  get('/pictures/uploads/:id', ({ url, site }) => {
    const stored = uploadAt(site, url.pathname);
    return stored ? send(stored.body, `image/${stored.format}`) : notFound();
  }),
  pictureRoute('/pictures/*'),
  pictureRoute('/sample-guests/:file'),
  pictureRoute('/default-avi.jpg'),
  pictureRoute('/BlankEvent.png'),
  pictureRoute('/b2/:file'),
  pictureRoute('/create-event-flyer-placeholders/:file'),
  pictureRoute('/create-event-default-flyers/:file'),
  pictureRoute('/home-tab/*'),
];
