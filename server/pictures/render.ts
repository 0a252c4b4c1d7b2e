import { createHash, randomUUID } from 'node:crypto';
import { mkdir, readdir, readFile, rename, writeFile } from 'node:fs/promises';
import path from 'node:path';
import sharp from 'sharp';
import { randomFor } from './random';

/** `grain` is the strength of the film grain, 0 to 1. */
export type Drawing = { width: number; height: number; svg: string; grain?: number };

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

function render(document: string, grain: number) {
  const picture = sharp(Buffer.from(document));
  if (grain) {
    const raw = { width: TILE, height: TILE, channels: 4 } as const;
    picture.composite([{ input: grainTile(grain), raw, tile: true, blend: 'overlay' }]);
  }
  return picture.flatten().jpeg({ quality: 94, chromaSubsampling: '4:4:4' }).toBuffer();
}

// Glow and blur take seconds, so a finished picture also outlives the server.
const CACHE = path.join(__dirname, '../../node_modules/.cache/vexo-pictures');
/** Strangers can ask for ever new pictures, which would fill the disk. The sample world has far fewer than this. */
const MAX_FILES = 2000;

/** The drawing as a picture of full quality, still to be sized and packed. */
export async function paint({ width, height, svg, grain = 0 }: Drawing): Promise<Buffer> {
  const document = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${svg}</svg>`;
  const file = path.join(CACHE, `${createHash('sha256').update(`${grain}${document}`).digest('hex').slice(0, 32)}.jpg`);
  const known = await readFile(file).catch(() => undefined);
  if (known) return known;
  const picture = await render(document, grain);
  await mkdir(CACHE, { recursive: true });
  if ((await readdir(CACHE)).length >= MAX_FILES) return picture;
  const draft = `${file}.${randomUUID()}`;
  await writeFile(draft, picture);
  await rename(draft, file);
  return picture;
}
