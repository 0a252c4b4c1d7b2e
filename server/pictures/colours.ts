import { encode } from 'blurhash';
import sharp from 'sharp';

const HUES = 24;

/** The colour that a picture is remembered by: the strongest hue, as it appears in the picture. */
export async function vibrantColourOf(picture: Buffer): Promise<string | undefined> {
  const { data } = await sharp(picture).resize(48, 60, { fit: 'fill' }).removeAlpha().raw().toBuffer({
    resolveWithObject: true,
  });
  const sums = Array.from({ length: HUES }, () => ({ weight: 0, colour: [0, 0, 0] }));
  for (let index = 0; index < data.length; index += 3) {
    const pixel = [...data.subarray(index, index + 3)];
    const { hue, strength } = describe(pixel);
    const sum = sums[Math.floor(hue * HUES) % HUES];
    sum.weight += strength;
    sum.colour = sum.colour.map((value, channel) => value + pixel[channel] * strength);
  }
  const { weight, colour } = sums.reduce((best, sum) => (sum.weight > best.weight ? sum : best));
  if (weight < 1) return undefined;
  return `#${colour
    .map((value) =>
      Math.round(value / weight)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}

/** A colour's place on the colour wheel, 0 to 1, and how far it is from black, white and grey. */
function describe([red, green, blue]: number[]) {
  const [most, least] = [Math.max(red, green, blue), Math.min(red, green, blue)];
  const range = most - least;
  if (range === 0) return { hue: 0, strength: 0 };
  const sector =
    most === red ? (green - blue) / range + 6 : most === green ? (blue - red) / range + 2 : (red - green) / range + 4;
  return { hue: (sector / 6) % 1, strength: (range / 255) ** 2 };
}

/** The few colours that stand for a picture while it loads. */
export async function blurHashOf(picture: Buffer): Promise<string> {
  const { data, info } = await sharp(picture)
    .resize(64, 80, { fit: 'fill' })
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  return encode(new Uint8ClampedArray(data), info.width, info.height, 4, 5);
}
