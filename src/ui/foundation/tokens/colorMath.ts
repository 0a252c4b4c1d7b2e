import { colord, getFormat as detectFormat } from 'colord';
import { Colors } from './colors';

const TEXT_CONTRAST = 4.5;
const MAX_MIXING_STEPS = 10;

/** The notation of a colour text, or nothing when the text is no colour. */
export const getFormat = (color: string) => detectFormat(color);

export function validateFormat(color: string, expected?: string) {
  const format = getFormat(color);
  if (!format) throw new Error(`Invalid color format: ${color}`);
  if (expected && format !== expected) {
    throw new Error(`Invalid color format, expected ${expected} but got ${format}`);
  }
}

const parse = (color: string) => {
  validateFormat(color);
  return colord(color);
};

export const toHex = (color: string) => parse(color).toHex();

export const toRGB = (color: string, includeAlpha = false) =>
  (includeAlpha ? parse(color) : parse(color).alpha(1)).toRgbString();

/** Replaces the colour's own alpha. */
export function toRGBA(color: string, alpha: number) {
  const { r, g, b } = parse(color).toRgb();
  return `rgba(${r},${g},${b},${alpha})`;
}

export function setOpacity(color: string, alpha: number) {
  const parsed = parse(color);
  return alpha < 0 || alpha > 1 ? color : parsed.alpha(alpha).toHex();
}

const linear = (channel: number) => {
  const part = channel / 255;
  return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
};

/** Relative luminance as WCAG defines it, 0 to 1; with `relative` false, perceived brightness, 0 to 100. */
export function luminance(color: string, relative = true) {
  const parsed = parse(color);
  if (!relative) return parsed.brightness() * 100;
  const { r, g, b } = parsed.toRgb();
  return 0.2126 * linear(r) + 0.7152 * linear(g) + 0.0722 * linear(b);
}

export const checkIfColorIsDark = (color: string, { threshold = 0.5 }: { threshold?: number } = {}) =>
  luminance(color) < threshold;

/** What to draw on a colour taken from a flyer. */
export const getColorInformationFromVibrantColor = (color: string = Colors.palettes.brand[900]) =>
  checkIfColorIsDark(color)
    ? { textColor: Colors.white, buttonBackgroundColor: Colors.backgroundDark, lightMode: false }
    : { textColor: Colors.black, buttonBackgroundColor: Colors.white, lightMode: true };

export const ensureLightColor = (color: string, threshold = 0.5) =>
  luminance(color) > threshold ? color : colord(color).invert().rotate(180).toHex();

type ContrastingTextOptions = {
  textColorLightBackground?: string;
  textColorDarkBackground?: string;
  threshold?: number;
};

export const getContrastingTextColor = (
  color: string,
  {
    textColorLightBackground = Colors.black,
    textColorDarkBackground = Colors.white,
    threshold,
  }: ContrastingTextOptions = {},
) => (checkIfColorIsDark(color, { threshold }) ? textColorDarkBackground : textColorLightBackground);

/** `amount` is a part of 1 or a percentage text. */
export const brighten = (color: string, amount: number | `${number}%`) =>
  parse(color)
    .lighten(typeof amount === 'number' ? amount : Number.parseFloat(amount) / 100)
    .toHex();

/** The colour's tint at another lightness, from 0 (black) to 100 (white). */
export const setLightness = (color: string, lightness: number) =>
  colord({ ...parse(color).toHsl(), l: lightness }).toHex();

/** Contrast ratio of two colours, 1 to 21. */
export function calculateContrast(one: string, other: string) {
  const [darker, lighter] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (lighter + 0.05) / (darker + 0.05);
}

/** Moves a colour a tenth of the way to the target. */
export function mixColors(color: string, target: string) {
  const from = parse(color).toRgb();
  const to = parse(target).toRgb();
  const [r, g, b] = (['r', 'g', 'b'] as const).map((channel) =>
    Math.round(from[channel] + (to[channel] - from[channel]) / 10),
  );
  return toHex(`rgb(${r}, ${g}, ${b})`);
}

/** The colour, or the nearest darker or lighter one on which the text can be read. */
export function adjustForContrastBehindText(color: string, textColor: string) {
  const target = textColor === '#ffffff' ? '#000000' : '#ffffff';
  let current = color;
  for (let step = 0; step < MAX_MIXING_STEPS && calculateContrast(current, textColor) < TEXT_CONTRAST; step += 1) {
    const mixed = mixColors(current, target);
    if (mixed === current) break;
    current = mixed;
  }
  return current;
}
