import sharp from 'sharp';
import { randomFor } from './random';

export type Drawing = {
  width: number;
  height: number;
  svg: string /** Strength of the film grain, 0 to 1. */;
  grain?: number;
};

const TILE = 256;
const tiles = new Map<number, Buffer>();

/** A repeating tile of grey noise around the middle, which "overlay" turns into grain. */
function grainTile(strength: number) {
  const known = tiles.get(strength);
  if (known) return known;
  const random = randomFor('grain');
  const pixels = Buffer.alloc(TILE * TILE * 4);
  for (let index = 0; index < pixels.length; index += 4) {
    const value = 128 + (random.between(-1, 1) + random.between(-1, 1)) * 127 * strength;
    pixels.fill(Math.max(0, Math.min(255, value)), index, index + 3);
    pixels[index + 3] = 255;
  }
  tiles.set(strength, pixels);
  return pixels;
}

/** The drawing as a picture of full quality, still to be sized and packed. */
export async function paint({ width, height, svg, grain = 0 }: Drawing): Promise<Buffer> {
  const document = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${svg}</svg>`;
  const picture = sharp(Buffer.from(document));
  if (grain) {
    const input = grainTile(grain);
    picture.composite([{ input, raw: { width: TILE, height: TILE, channels: 4 }, tile: true, blend: 'overlay' }]);
  }
  return picture.png({ compressionLevel: 2 }).toBuffer();
}
