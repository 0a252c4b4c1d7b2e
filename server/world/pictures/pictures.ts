import { colord } from 'colord';
import { getWebOrigins, hasEveryWord } from '@/domain';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { ImageColors } from './records';

/** A map around this point, in the look of the page. */
export const mapPicture = ({ lat, lng, isLightMode }: { lat: number; lng: number; isLightMode: boolean }) =>
  `${getWebOrigins().production}/pictures/maps/${lat.toFixed(5)},${lng.toFixed(5)}/${isLightMode ? 'light' : 'dark'}.png`;

export const searchPictures = (world: World, text = '') =>
  world.stockPictures
    .filter(({ words }) => hasEveryWord(words, text))
    .map(({ image, photographer }) => ({ image, photographer }));

/** Whether this server has drawn the picture, or holds it since an upload that was finished. */
export function isOwnPicture(world: World, address: string): boolean {
  const { production } = getWebOrigins();
  if (!address.startsWith(`${production}/`)) return false;
  const path = address.slice(production.length);
  const uploadId = /^\/pictures\/uploads\/(.*)$/.exec(path)?.[1];
  if (uploadId !== undefined) return !!world.uploads.get(uploadId)?.picture;
  return /^(\/[\w-]+)+\.(jpg|png|webp)$/.test(path);
}

export function checkOwnPicture(world: World, address: string) {
  if (!isOwnPicture(world, address)) throw new Refusal('BAD_REQUEST', 'Please upload that picture first.');
}

/** What an event keeps of its flyer, for the time before it has loaded and for the things drawn in its colour. */
export function lookOfPicture(world: World, address: string) {
  const look = world.pictureLooks.get(address);
  return { flyerBlurHash: look?.blurHash ?? '', flyerPalette: look?.palette };
}

export function colorsOfPicture(world: World, address: string): Partial<ImageColors> {
  if (!isOwnPicture(world, address)) throw new Refusal('BAD_REQUEST', 'This is not one of our pictures.');
  return world.pictureLooks.get(address)?.palette ?? {};
}

export function paletteOf(vibrant: string | undefined): ImageColors | undefined {
  if (!vibrant) return undefined;
  const { h, s } = colord(vibrant).toHsl();
  const shade = (saturation: number, l: number) => colord({ h, s: saturation, l }).toHex();
  const strong = Math.max(s, 70);
  return {
    vibrant,
    lightVibrant: shade(strong, 68),
    darkVibrant: shade(strong, 26),
    muted: shade(Math.min(s, 25), 50),
  };
}
