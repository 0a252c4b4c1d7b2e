import { element, group, path, times } from '../../svg';

export { circle, group, path, rect, stroke, times } from '../../svg';

/** A picture around the origin, reaching about 300 to each side. */
export type Motif = () => (string | string[])[];

export const oval = (cx: number, cy: number, rx: number, ry: number, fill: string, turn = 0) =>
  element('ellipse', { cx, cy, rx, ry, fill, transform: `rotate(${turn} ${cx} ${cy})` });

type Content = (string | string[])[];

export const placed = (x: number, y: number, turn: number, scale: number, ...content: Content) =>
  group({ transform: `translate(${x} ${y}) rotate(${turn}) scale(${scale})` }, ...content.flat());

export const turned = (turn: number, ...content: Content) => placed(0, 0, turn, 1, ...content);

/** The left half and its reflection. */
export const mirrored = (...half: Content) =>
  half.flat().join('') + group({ transform: 'scale(-1 1)' }, ...half.flat());

export const around = (count: number, draw: (index: number) => string) =>
  times(count, (index) => turned((index * 360) / count, draw(index)));

/** Draws at each point of a list such as "10,20 30,40". */
export const at = (points: string, draw: (x: number, y: number, index: number) => string) =>
  points.split(' ').map((point, index) => {
    const [x, y] = point.split(',').map(Number);
    return draw(x, y, index);
  });

export const sparkle = (x: number, y: number, size: number, colour: string) =>
  placed(x, y, 0, size, path('M0 -1Q.1 -.1 1 0Q.1 .1 0 1Q-.1 .1 -1 0Q-.1 -.1 0 -1Z', colour));
