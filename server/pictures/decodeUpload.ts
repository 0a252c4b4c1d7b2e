import sharp from 'sharp';
import type { StoredPicture } from '../world/pictures/records';
import type { DecodedPicture } from '../world/pictures/uploads';
import { blurHashOf, vibrantColourOf } from './colours';

/** A phone's camera makes up to 48 million. */
const MAX_PIXELS = 50_000_000;
const LONGEST_SIDE = 2560;

// A file's first bytes tell its format, so that no reader of another one ever sees it.
const signatures: [RegExp, StoredPicture['format'] | 'heic'][] = [
  [/^\xff\xd8\xff/, 'jpeg'],
  [/^\x89PNG/, 'png'],
  [/^GIF8[79]a/, 'gif'],
  [/^RIFF.{4}WEBP/s, 'webp'],
  [/^.{4}ftyp(hei[cx]|hev[cx]|m[is]f1)/s, 'heic'],
];

type HeicImages = { width: number; height: number; decode: () => Promise<{ data: Uint8ClampedArray }> }[] & {
  dispose: () => void;
};

/** sharp comes without a reader for the pictures that iPhones take. */
async function openHeic(buffer: Buffer) {
  const { default: decode } = await import('heic-decode');
  const images = (await decode.all({ buffer })) as unknown as HeicImages;
  try {
    const [{ width, height }] = images;
    if (width * height > MAX_PIXELS) throw new Error('Too many pixels');
    return sharp((await images[0].decode()).data, { raw: { width, height, channels: 4 } });
  } finally {
    images.dispose();
  }
}

async function decode(bytes: Buffer): Promise<DecodedPicture | undefined> {
  const kind = signatures.find(([signature]) => signature.test(bytes.toString('latin1', 0, 12)))?.[1];
  if (!kind) return undefined;
  const format = kind === 'heic' ? 'jpeg' : kind;
  const source = kind === 'heic' ? await openHeic(bytes) : sharp(bytes, { limitInputPixels: MAX_PIXELS });
  const body = await source
    .rotate()
    .resize(LONGEST_SIDE, LONGEST_SIDE, { fit: 'inside', withoutEnlargement: true })
    .toFormat(format, format === 'jpeg' || format === 'webp' ? { quality: 92 } : {})
    .toBuffer();
  const colours = await sharp(body).resize(64, 80, { fit: 'fill' }).toColourspace('srgb').png().toBuffer();
  return { body, format, blurHash: await blurHashOf(colours), vibrant: await vibrantColourOf(colours) };
}

/**
 * The picture read to its end and written anew, without the camera's notes, such as where it was taken.
 * Nothing for what is no picture, is cut off or has too many pixels.
 */
export const decodeUpload = (bytes: Buffer) => decode(bytes).catch(() => undefined);
