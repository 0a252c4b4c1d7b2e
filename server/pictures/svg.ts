/** Colour stops: `[0, '#000']`, or with an opacity `[0, '#000', 0.5]`. */
type Stop = [offset: number, colour: string, opacity?: number];
const stops = (list: Stop[]) =>
  list
    .map(
      ([offset, colour, opacity = 1]) => `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
    )
    .join('');

/** A gradient from top to bottom, or by `angle` degrees turned. */
export const linear = (id: string, list: Stop[], angle = 0) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1" gradientTransform="rotate(${angle} 0.5 0.5)">${stops(list)}</linearGradient>`;

export const radial = (id: string, list: Stop[], { x = 0.5, y = 0.5, r = 0.5 } = {}) =>
  `<radialGradient id="${id}" cx="${x}" cy="${y}" r="${r}">${stops(list)}</radialGradient>`;

/** Covers the sheet and a little more: a blur is paid by the area it works on. */
const AREA =
  'filterUnits="userSpaceOnUse" x="-4%" y="-4%" width="108%" height="108%" color-interpolation-filters="sRGB"';

export const filter = (id: string, ...steps: string[]) => `<filter id="${id}" ${AREA}>${steps.join('')}</filter>`;
export const blur = (id: string, deviation: number | string) =>
  filter(id, `<feGaussianBlur stdDeviation="${deviation}"/>`);

export const defs = (...definitions: string[]) => `<defs>${definitions.join('')}</defs>`;

type Attributes = Record<string, string | number | undefined>;
const write = (attributes: Attributes) =>
  Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}="${typeof value === 'number' ? Number(value.toFixed(2)) : value}"`)
    .join(' ');

export const element = (name: string, attributes: Attributes, content = '') =>
  `<${name} ${write(attributes)}>${content}</${name}>`;

export const rect = (x: number, y: number, width: number, height: number, fill: string, more: Attributes = {}) =>
  element('rect', { x, y, width, height, fill, ...more });
export const circle = (cx: number, cy: number, r: number, fill: string, more: Attributes = {}) =>
  element('circle', { cx, cy, r, fill, ...more });
export const path = (d: string, fill: string, more: Attributes = {}) => element('path', { d, fill, ...more });
export const group = (more: Attributes, ...content: string[]) => element('g', more, content.join(''));

export const times = <Item>(count: number, make: (index: number) => Item): Item[] =>
  Array.from({ length: count }, (_, index) => make(index));

/** A smooth line through these points. */
export function curve(points: [number, number][]): string {
  const [first, ...rest] = points;
  let [lastX, lastY] = first;
  return rest.reduce(
    (data, [x, y]) => {
      const middle = (lastX + x) / 2;
      const part = `C${middle.toFixed(1)} ${lastY.toFixed(1)} ${middle.toFixed(1)} ${y.toFixed(1)} ${x.toFixed(1)} ${y.toFixed(1)}`;
      [lastX, lastY] = [x, y];
      return data + part;
    },
    `M${lastX.toFixed(1)} ${lastY.toFixed(1)}`,
  );
}

/** A line with round ends. */
export const stroke = (d: string, colour: string, width: number) =>
  path(d, 'none', { stroke: colour, 'stroke-width': width, 'stroke-linecap': 'round', 'stroke-linejoin': 'round' });
