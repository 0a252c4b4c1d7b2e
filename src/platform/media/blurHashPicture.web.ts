import { decode } from 'blurhash';

const SIDE = 16;
const MAX_KEPT = 200;
const HEADER_BYTES = 26;

const kept = new Map<string, string>();

/** A bitmap file needs no canvas and no packing, so it is there in the same frame as the rest of the screen. */
function toBitmap(pixels: Uint8ClampedArray) {
  const file = new Uint8Array(HEADER_BYTES + 3 * SIDE * SIDE);
  file.set([66, 77, file.length & 255, file.length >> 8, 0, 0, 0, 0, 0, 0, HEADER_BYTES, 0, 0, 0]);
  file.set([12, 0, 0, 0, SIDE, 0, SIDE, 0, 1, 0, 24, 0], 14);
  // A bitmap's rows go from the bottom up, its colours from blue to red.
  for (let at = 0; at < SIDE * SIDE; at++) {
    const from = 4 * ((SIDE - 1 - Math.floor(at / SIDE)) * SIDE + (at % SIDE));
    file.set([pixels[from + 2], pixels[from + 1], pixels[from]], HEADER_BYTES + 3 * at);
  }
  return `data:image/bmp;base64,${btoa(String.fromCharCode(...file))}`;
}

/** The address of a small picture of a blur hash. */
export function blurHashPicture(hash: string) {
  if (kept.size > MAX_KEPT) kept.clear();
  const picture = kept.get(hash) ?? toBitmap(decode(hash, SIDE, SIDE));
  kept.set(hash, picture);
  return picture;
}
