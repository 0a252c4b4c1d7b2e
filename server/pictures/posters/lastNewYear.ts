import { line } from '../lettering';
import type { Random } from '../random';
import { blur, circle, defs, group, linear, path, rect, times } from '../svg';
import { CENTRE, HEIGHT, WIDTH } from './canvas';

const GOLD = '#f2c14e';

const fireworks: [number, number, number, string][] = [
  [290, 240, 200, GOLD],
  [800, 180, 150, '#ff9f7a'],
  [930, 430, 120, '#fff0b8'],
  [110, 470, 100, '#ff7aa8'],
];

/** Fans of gold, and fireworks over them. */
export function lastNewYear(random: Random) {
  const firework = (x: number, y: number, r: number, colour: string) => {
    const rays = times(34, (index) => {
      const angle = (index / 34) * Math.PI * 2;
      const reach = r * random.between(0.72, 1.04);
      const from = r * 0.2;
      const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
      return (
        path(
          `M${x + cos * from} ${y + sin * from}Q${x + cos * reach * 0.7} ${y + sin * reach * 0.7} ${x + cos * reach} ${y + sin * reach + r * 0.07}`,
          'none',
          { stroke: colour, 'stroke-width': 3.4, 'stroke-linecap': 'round', opacity: random.between(0.5, 1) },
        ) + circle(x + cos * reach, y + sin * reach + r * 0.07, random.between(2.5, 6), '#fff8dc')
      );
    });
    return rays.join('');
  };
  const fan = (x: number, y: number, r: number) =>
    times(7, (index) =>
      path(
        `M${x - r + index * r * 0.135} ${y}A${r * (1 - index * 0.135)} ${r * (1 - index * 0.135)} 0 0 1 ${x + r - index * r * 0.135} ${y}`,
        index === 0 ? '#0d0b14' : 'none',
        { stroke: 'url(#gold)', 'stroke-width': index === 0 ? 8 : 3.5 },
      ),
    ).join('');
  const rows = times(5, (row) =>
    times(8, (column) => fan(column * 180 - (row % 2) * 90, 1010 + row * 92, 90)).join(''),
  );
  return [
    defs(
      linear('night', [
        [0, '#0a0912'],
        [0.6, '#1d1730'],
      ]),
      linear('gold', [
        [0, '#fff0b8'],
        [0.5, GOLD],
        [1, '#a87716'],
      ]),
      blur('glow', 34),
    ),
    rect(0, 0, WIDTH, HEIGHT, 'url(#night)'),
    group(
      { filter: 'url(#glow)', opacity: 0.4 },
      ...fireworks.map(([x, y, r, colour]) => circle(x, y, r * 0.5, colour)),
    ),
    ...fireworks.map(([x, y, r, colour]) => firework(x, y, r, colour)),
    group({}, ...rows),
    rect(0, 950, WIDTH, 10, 'url(#gold)'),
    line('deco', 'LAST', { x: CENTRE, y: 610, size: 170, tracking: 0.1, align: 'middle', fill: 'url(#gold)' }),
    line('deco', 'NEW YEAR', { x: CENTRE, y: 782, width: 900, tracking: 0.04, align: 'middle', fill: 'url(#gold)' }),
    line('text', 'TWELVE HOURS   ONE COUNTDOWN   BREAKFAST INCLUDED', {
      x: CENTRE,
      y: 866,
      size: 23,
      tracking: 0.12,
      align: 'middle',
      fill: '#fff0b8',
    }),
  ].join('');
}
