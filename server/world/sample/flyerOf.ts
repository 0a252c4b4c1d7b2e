import type { Event } from '../events/records';
import { paletteOf } from '../pictures/pictures';
import flyerLooks from './flyerLooks.json';
import { poster } from './pictures';

const looks: Record<string, { blurHash: string; vibrant?: string } | undefined> = flyerLooks;

/** A poster, with the colours that stand for it. */
export function flyerOf(name: string): Pick<Event, 'flyer' | 'flyerBlurHash' | 'flyerPalette'> {
  const { blurHash = '', vibrant } = looks[name] ?? {};
  return { flyer: poster(name), flyerBlurHash: blurHash, flyerPalette: paletteOf(vibrant) };
}
