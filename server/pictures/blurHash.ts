import { encode } from 'blurhash';
import sharp from 'sharp';

/** The few colours that stand for a picture while it loads. */
export async function blurHashOf(picture: Buffer): Promise<string> {
  const { data, info } = await sharp(picture)
    .resize(64, 80, { fit: 'fill' })
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  return encode(new Uint8ClampedArray(data), info.width, info.height, 4, 5);
}
