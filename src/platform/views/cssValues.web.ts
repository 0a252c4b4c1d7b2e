/** Takes the place of uniwind's own (see metro.config.js): what class names give to properties that are no styles. */
export const toWebValue = (value: string | number) => (typeof value === 'number' ? `${value}px` : value);

/** Browsers tell a colour as rgb(), which every component reads, or, where it was mixed, as oklab(). */
export function formatColor(color: string) {
  if (!color.startsWith('oklab(')) return color;
  const parts = color.slice('oklab('.length).split(/[ /)]+/);
  const [lightness, a, b, alpha] = parts.map((part) => Number.parseFloat(part) || 0);
  const long = (lightness + 0.3963377774 * a + 0.2158037573 * b) ** 3;
  const medium = (lightness - 0.1055613458 * a - 0.0638541728 * b) ** 3;
  const short = (lightness - 0.0894841775 * a - 1.291485548 * b) ** 3;
  const channels = [
    4.0767416621 * long - 3.3077115913 * medium + 0.2309699292 * short,
    -1.2684380046 * long + 2.6097574011 * medium - 0.3413193965 * short,
    -0.0041960863 * long - 0.7034186147 * medium + 1.707614701 * short,
  ];
  return `rgba(${channels.map(fromLinear).join(', ')}, ${parts[3] ? alpha : 1})`;
}

const fromLinear = (light: number) => {
  const value = light <= 0.0031308 ? 12.92 * light : 1.055 * light ** (1 / 2.4) - 0.055;
  return Math.round(255 * Math.min(Math.max(value, 0), 1));
};

export const parseCSSValue = formatColor;
