/** @jest-environment node */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { TextDecoder } from 'node:util';
import sharp from 'sharp';
import { createApp } from '../../app';
import { createRecent } from '../../pictures/recent';
import { callAs, refusalOf } from '../../test/callAs';
import { isOwnPicture } from '../../world/pictures/pictures';

// The app's own decoder, which tests get, knows too few encodings for the reader of HEIC.
Object.defineProperty(globalThis, 'TextDecoder', { value: TextDecoder });

const app = createApp({ secret: 'test' });
const visitor = callAs(app);
const fetchOwn = (address: string, init?: RequestInit) => app.handle(new Request(address, init));
const put = async (address: string, body: Buffer | string) =>
  (await fetchOwn(address, { method: 'PUT', body: new Uint8Array(Buffer.from(body)) })).status;
const openAddress = () => visitor.images.getImageUploadIntent.mutate({ imageType: 'lineup-photo' });

const red = (width = 40, height = 40) => sharp({ create: { width, height, channels: 3, background: '#e01030' } });
const noisy = () =>
  sharp({
    create: { width: 300, height: 300, channels: 3, background: '#000', noise: { type: 'gaussian', sigma: 50 } },
  });

afterEach(() => jest.restoreAllMocks());

test.each([
  ['jpeg', () => red().jpeg().toBuffer(), 'image/jpeg'],
  ['png', () => red().png().toBuffer(), 'image/png'],
  ['webp', () => red().webp().toBuffer(), 'image/webp'],
  ['gif', () => red().gif().toBuffer(), 'image/gif'],
  ['heic', async () => readFileSync(path.join(__dirname, '../../test/red.heic')), 'image/jpeg'],
])('a visitor uploads a %s, which is then served as a picture and has colours', async (_, make, type) => {
  const { presignedUrl, url } = await openAddress();
  expect(isOwnPicture(app.world, url)).toBe(false);
  expect(await put(presignedUrl, await make())).toBe(200);
  expect((await fetchOwn(url)).headers.get('content-type')).toBe(type);
  const { vibrant, lightVibrant } = await visitor.utils.getImageColors.query({ imageUrl: url });
  expect([vibrant, lightVibrant]).toEqual([expect.stringMatching(/^#[de].[01]/), expect.stringMatching(/^#[ef]/)]);
});

test.each([
  ['a web page', async () => '<html><script>alert(1)</script></html>', 415],
  ['a drawing', async () => '<svg xmlns="http://www.w3.org/2000/svg" width="9000" height="9000"/>', 415],
  ['a JPEG that is cut off', async () => (await noisy().jpeg().toBuffer()).subarray(0, 5000), 415],
  ['too many pixels', () => red(7200, 7200).png({ compressionLevel: 1 }).toBuffer(), 415],
  ['one byte too much', async () => Buffer.alloc(5 * 1024 * 1024 + 1), 413],
])('%s is refused, and nothing is served', async (_, make, status) => {
  const { presignedUrl, url } = await openAddress();
  expect(await put(presignedUrl, await make())).toBe(status);
  expect((await fetchOwn(url)).status).toBe(404);
});

test('an address works once, with its key, for ten minutes', async () => {
  const picture = await red().png().toBuffer();
  const first = await openAddress();
  expect(await put(`${first.url}?key=guessed`, picture)).toBe(403);
  expect(await Promise.all([put(first.presignedUrl, picture), put(first.presignedUrl, picture)])).toEqual([200, 403]);

  const late = await openAddress();
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10 * 60 * 1000);
  expect(await put(late.presignedUrl, picture)).toBe(403);
});

test('a picture loses the notes of its camera', async () => {
  const { presignedUrl, url } = await openAddress();
  await put(
    presignedUrl,
    await red()
      .withExif({ IFD0: { Artist: 'Olivia' } })
      .jpeg()
      .toBuffer(),
  );
  expect((await sharp(await (await fetchOwn(url)).arrayBuffer()).metadata()).exif).toBeUndefined();
});

test('visitors get no address for a profile, and no colours of a foreign picture', async () => {
  expect(await refusalOf(visitor.images.getImageUploadIntent.mutate({ imageType: 'account-avi' }))).toBe('FORBIDDEN');
  expect(await refusalOf(visitor.utils.getImageColors.query({ imageUrl: 'https://example.org/a.jpg' }))).toBe(
    'BAD_REQUEST',
  );
});

test.each(['quality=50.5', 'fit=constructor,width=20,height=20', 'width=-1,format=exe', 'x'])(
  'the resizer ignores what it cannot do: %s',
  async (options) => {
    const { presignedUrl, url } = await openAddress();
    await put(presignedUrl, await red().png().toBuffer());
    expect((await fetchOwn(`${new URL(url).origin}/cdn-cgi/image/${options}/${url}`)).status).toBe(200);
  },
);

test('the store of painted pictures forgets what was not asked for longest, and what failed', async () => {
  const store = createRecent<string>(4, ({ length }) => length);
  await store.keep('a', Promise.resolve('aa'));
  await store.keep('b', Promise.resolve('bb'));
  store.get('a');
  await store.keep('c', Promise.resolve('cc'));
  await store.keep('d', Promise.reject(new Error())).catch(() => {});
  expect(['a', 'b', 'c', 'd'].filter(store.get)).toEqual(['a', 'c']);
});

test('visitors find songs, films, stock pictures and the zone of a place', async () => {
  const { songs } = await visitor.utils.getSpotifySongs.query({ search: 'Harbour' });
  expect(songs.map(({ albumCover }) => !!albumCover)).toEqual([true, true, false]);
  expect((await visitor.utils.getYoutubeVideos.query({ search: 'harbour' })).videos).toHaveLength(3);
  expect(await visitor.utils.getSpotifySongs.query({ search: 'zzz' })).toEqual({ songs: [] });

  const { images } = await visitor.utils.searchImages.query({ selectedApi: 'unsplash', query: 'neon harbour' });
  expect(images.map(({ image }) => isOwnPicture(app.world, image))).toEqual([true]);
  expect(await visitor.utils.getTimezoneMutation.mutate({ lat: 34.09, lon: -118.3 })).toEqual({
    timezone: 'America/Los_Angeles',
  });
});
