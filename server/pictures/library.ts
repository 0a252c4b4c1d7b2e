/*
 * Turns an address into a finished picture and packs it for sending. `paintingAt` looks among the
 * kept pictures first, then tries the animated loops, then the table of address patterns, and
 * keeps what it paints. `drawAhead` runs the world's addresses through the same function, so later
 * requests can find the results there. `pack` is a separate step on any picture bytes: it resizes
 * and encodes, and its result is not kept here.
 */
import sharp from 'sharp';
import type { World } from '../world/world';
import { drawDefaultAvatar, drawDefaultFlyer, drawDefaultGroup, drawTrending } from './defaults';
import { drawDoorSalesStep } from './doorSales';
import { drawFace } from './faces';
import { paintLoop } from './loops';
import { drawMap } from './maps';
import { drawEmblem, drawPanorama } from './places';
import { drawPoster } from './posters';
import { createRecent } from './recent';
import { type Drawing, paint } from './render';
import { drawScene } from './scenes/drawScene';
import { drawSharecutBanner } from './sharecut';

/** What the server can draw, by address. */
const drawings: [RegExp, (...names: string[]) => Drawing | undefined][] = [
  [/^\/pictures\/posters\/([\w-]+)\/1080x1350\.jpg$/, drawPoster],
  [/^\/pictures\/faces\/([\w-]+)\.jpg$/, drawFace],
  [/^\/sample-guests\/(\d+)\.jpg$/, (number) => drawFace(`guest-${number}`)],
  [/^\/pictures\/emblems\/([\w-]+)\.jpg$/, drawEmblem],
  [/^\/pictures\/panoramas\/([\w-]+)\.jpg$/, drawPanorama],
  [/^\/pictures\/scenes\/([\w-]+)\/(\w+)\.jpg$/, drawScene],
  [/^\/pictures\/maps\/(-?\d{1,2}(?:\.\d{1,5})?),(-?\d{1,3}(?:\.\d{1,5})?)\/(light|dark)\.png$/, drawMap],
  [/^\/default-avi\.jpg$/, drawDefaultAvatar],
  [/^\/b2\/BlankGroup\.png$/, drawDefaultGroup],
  [/^\/b2\/sharecut\.png$/, drawSharecutBanner],
  [/^\/tap-to-pay-assets\/walkthrough-step-(\d)\.png$/, drawDoorSalesStep],
  [/^\/BlankEvent\.png$/, () => drawDefaultFlyer('dark')],
  [/^\/create-event-flyer-placeholders\/Default_Flyer_Placeholder(_2)?\.webp$/, () => drawDefaultFlyer('dark')],
  [/^\/create-event-default-flyers\/Default_Flyer_Placeholder_light\.webp$/, () => drawDefaultFlyer('light')],
  [/^\/home-tab\/categories\/tall-v2\/trending\.webp$/, drawTrending],
];

/**
 * The first matching pattern decides, even when its drawing function returns nothing. Captured
 * parts arrive as strings: `/pictures/maps/40.7,-73.9/dark.png` calls `drawMap('40.7', '-73.9',
 * 'dark')`.
 */
function find(path: string): Drawing | undefined {
  for (const [address, draw] of drawings) {
    // The patterns carry no `g` flag. With one, `exec` would remember its position and miss every
    // other call.
    const match = address.exec(path);
    if (match) return draw(...match.slice(1));
  }
}

/**
 * Measured by the bytes of each buffer, against 100 MiB.
 */
const painted = createRecent<Buffer>(100 * 1024 * 1024, ({ length }) => length);

/** The picture at this address in full size, or nothing if there is none. */
export function paintingAt(path: string): Promise<Buffer> | undefined {
  const known = painted.get(path);
  if (known) return known;
  // Loops stay out of the table because `paintLoop` returns a finished GIF and not a `Drawing` for
  // `paint`. One digit allows 0 to 9.
  const loop = /^\/pictures\/loops\/(\d)\.gif$/.exec(path);
  if (loop) return painted.keep(path, paintLoop(Number(loop[1])));
  const drawing = find(path);
  // An unknown address gives undefined before anything is painted or kept.
  return drawing && painted.keep(path, paint(drawing));
}

/** Draws the world's pictures before anybody asks for them: light and blur take seconds the first time. */
export async function drawAhead({ events, accounts, groups }: World) {
  // The set drops addresses that several entries share.
  const addresses = new Set([
    ...[...events.values()].map(({ flyer }) => flyer),
    ...[...groups.values()].flatMap(({ aviLocation, header }) => [aviLocation, header]),
    ...[...accounts.values()].map(({ avi }) => avi),
  ]);
  // Works one by one, so pictures don't compete for the processor. `new URL` needs a full address
  // and throws on a relative one, and any failure ends the whole run.
  for (const address of addresses) if (address) await paintingAt(new URL(address).pathname);
}

const FORMATS = {
  jpg: 'jpeg',
  jpeg: 'jpeg',
  png: 'png',
  gif: 'gif',
  webp: 'webp',
  avif: 'avif',
  auto: 'webp',
} as const;
type Format = keyof typeof FORMATS;
/**
 * `hasOwn` looks at the table's own keys. With `in`, a text such as `toString` would pass as a
 * format.
 */
const isFormat = (text: string): text is Format => Object.hasOwn(FORMATS, text);

export type Wish = {
  width?: number;
  height?: number;
  quality?: number;
  format?: string;
  fit?: string;
  isGrey?: boolean;
  isAnimated?: boolean;
};

/**
 * Fits that are not listed, or not given, fall back to `inside` in `pack`: a 1080 by 1350 picture
 * with only width 540 asked becomes 540 by 675.
 */
const fits = new Map<string | undefined, 'cover' | 'contain'>([
  ['cover', 'cover'],
  ['crop', 'cover'],
  ['pad', 'contain'],
]);

/** The picture packed for sending: no larger than asked for, and never blown up. */
export async function pack(picture: Buffer | Uint8Array, wish: Wish) {
  const { width, height, quality = 85, format = 'jpg', fit, isGrey = false, isAnimated = false } = wish;
  // Unknown formats become JPEG, and the returned type follows the format really used, not the
  // wish.
  const type = FORMATS[isFormat(format) ? format : 'jpg'];
  // Frames are read only if the result can hold them; in a still format they would end up stacked
  // in one tall picture. `rotate()` without an angle applies the orientation stored in the photo,
  // which the encoded result no longer carries.
  const body = await sharp(picture, { animated: isAnimated && (type === 'gif' || type === 'webp') })
    .rotate()
    .greyscale(isGrey)
    .resize({
      width,
      height,
      fit: fits.get(fit) ?? 'inside',
      withoutEnlargement: true,
    })
    .toFormat(type, type === 'png' || type === 'gif' ? {} : { quality })
    .toBuffer();
  return { body, type: `image/${type}` };
}
