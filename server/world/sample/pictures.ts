/*
 * Turns the names of sample pictures and songs into full addresses on the production web origin,
 * whatever environment the server runs in, and gives posters their blur hash and palette.
 */
import { getWebOrigins } from '@/domain';
import type { Event } from '../events/records';
import { paletteOf } from '../pictures/pictures';
import flyerLooks from './flyerLooks.json';

const picture = (path: string) => `${getWebOrigins().production}/pictures/${path}`;

// A flyer's name tells its size, so that pages keep room for it.
export const poster = (name: string) => picture(`posters/${name}/1080x1350.jpg`);
export const face = (name: string) => picture(`faces/${name}.jpg`);
export const emblem = (name: string) => picture(`emblems/${name}.jpg`);
export const panorama = (name: string) => picture(`panoramas/${name}.jpg`);
export const songFile = (name: string) => `${getWebOrigins().production}/songs/${name}.wav`;
export const scene = (name: string, shape: 'short' | 'tall' | 'square') => picture(`scenes/${name}/${shape}.jpg`);

/**
 * The `undefined` in the type makes callers reckon with a name that the JSON doesn't list.
 */
const looks: Record<string, { blurHash: string; vibrant?: string } | undefined> = flyerLooks;

/** A poster, with the colours that stand for it. */
export function flyerOf(name: string): Pick<Event, 'flyer' | 'flyerBlurHash' | 'flyerPalette'> {
  // Such a name still gives a flyer: its blur hash is empty, and `paletteOf` gets undefined.
  const { blurHash = '', vibrant } = looks[name] ?? {};
  return { flyer: poster(name), flyerBlurHash: blurHash, flyerPalette: paletteOf(vibrant) };
}
