import { randomUUID } from 'node:crypto';
import { getWebOrigins, type ImageType, ImageTypeToFileSizeLimitMb, newObjectId } from '@/domain';
import type { Id } from '../ids';
import type { World } from '../world';

/** A map around this point, in the look of the page. */
export const mapPicture = ({ lat, lng, isLightMode }: { lat: number; lng: number; isLightMode: boolean }) =>
  `${getWebOrigins().production}/pictures/maps/${lat.toFixed(5)},${lng.toFixed(5)}/${isLightMode ? 'light' : 'dark'}.png`;

/** The stock pictures are the posters of public events. */
export function searchPictures(world: World, text = '') {
  const words = text.toLowerCase().split(/\s+/).filter(Boolean);
  const found = [...world.events.values()].filter((event) => {
    const told = `${event.name} ${event.shortDescription} ${event.subCategory}`.toLowerCase();
    return (
      event.flyer &&
      event.status === 'live' &&
      event.displayOnThirdPartySites &&
      words.every((word) => told.includes(word))
    );
  });
  return [...new Map(found.map((event) => [event.flyer, event])).values()].map((event) => ({
    image: event.flyer,
    photographer: world.groups.get(event.groupId)?.name ?? '',
  }));
}

/** The colours of a flyer are known since it was put up. */
export const colorsOfPicture = (world: World, imageUrl: string): { vibrant?: string; lightVibrant?: string } =>
  [...world.events.values()].find(({ flyer }) => flyer === imageUrl)?.flyerPalette ?? {};

const MEGABYTE = 1024 * 1024;

/** Opens a place for one picture. Whoever knows its key may fill it, once. */
export function openUpload(world: World, accountId: Id, imageType: ImageType) {
  const id = newObjectId();
  const key = randomUUID();
  world.uploads.set(id, { accountId, key, maxBytes: ImageTypeToFileSizeLimitMb[imageType] * MEGABYTE });
  const url = `${getWebOrigins().production}/pictures/uploads/${id}`;
  return { id, presignedUrl: `${url}?key=${key}`, url };
}
