import { letters, line } from '../lettering';
import type { Random } from '../random';
import { circle, group, path, rect, times } from '../svg';
import { CENTRE, HEIGHT, MARGIN, WIDTH } from './canvas';

const PAPER = '#f6ead2';
const RED = '#e4572e';
const INK = '#2b1712';

const bottle = (x: number, base: number, height: number, colour: string, label: string) => {
  const w = height * 0.15;
  const neck = w * 0.36;
  const top = base - height;
  return [
    path(
      `M${x - neck} ${top}H${x + neck}V${top + height * 0.26}C${x + neck} ${top + height * 0.36} ${x + w} ${top + height * 0.36} ${x + w} ${top + height * 0.48}V${base}H${x - w}V${top + height * 0.48}C${x - w} ${top + height * 0.36} ${x - neck} ${top + height * 0.36} ${x - neck} ${top + height * 0.26}Z`,
      colour,
    ),
    rect(x - neck - 3, top - height * 0.02, neck * 2 + 6, height * 0.06, INK),
    rect(x - w, top + height * 0.58, w * 2, height * 0.24, label),
    path(`M${x - w + 9} ${top + height * 0.5}V${base - 14}`, 'none', {
      stroke: PAPER,
      'stroke-width': 6,
      opacity: 0.45,
    }),
  ].join('');
};

/** Rays of a lamp over the bar, and every bottle that has to go. */
export function lastCall(_random: Random) {
  const rays = times(36, (index) => {
    const angle = (index / 36) * Math.PI * 2;
    const next = angle + Math.PI / 36;
    const reach = 1500;
    return path(
      `M${CENTRE} 560L${CENTRE + Math.cos(angle) * reach} ${560 + Math.sin(angle) * reach}L${CENTRE + Math.cos(next) * reach} ${560 + Math.sin(next) * reach}Z`,
      '#f0764f',
    );
  });
  const shelf: [number, string, string][] = [
    [330, '#1f5b52', PAPER],
    [390, INK, '#e9b44c'],
    [300, '#e9b44c', INK],
    [430, '#7c1f26', PAPER],
    [350, '#1f5b52', '#e9b44c'],
    [400, '#2f4858', PAPER],
    [310, INK, RED],
  ];
  const last = letters('grotesk', 'LAST', { x: CENTRE, y: 352, width: WIDTH - 2 * MARGIN, align: 'middle' });
  const call = letters('grotesk', 'CALL', {
    x: CENTRE,
    y: 352 + last.size * 0.78,
    width: WIDTH - 2 * MARGIN,
    align: 'middle',
  });
  return [
    rect(0, 0, WIDTH, HEIGHT, RED),
    group({ opacity: 0.55 }, ...rays),
    circle(CENTRE, 900, 330, '#f3c15f'),
    shelf.map(([height, colour, label], index) => bottle(150 + index * 130, 1110, height, colour, label)).join(''),
    rect(0, 1108, WIDTH, 26, INK),
    rect(0, 1134, WIDTH, HEIGHT - 1134, PAPER),
    path(last.outline, PAPER),
    path(call.outline, PAPER),
    line('condensed', 'AT THE ANCHOR', { x: MARGIN, y: 1236, size: 82, fill: INK }),
    line('text', 'FORTY-ONE YEARS. SIX COURSES. ONE LONG TABLE.', {
      x: MARGIN,
      y: 1286,
      size: 23,
      tracking: 0.06,
      fill: INK,
    }),
    path('M950 1180a26 26 0 1 0 .1 0zM950 1232v78M912 1270q0 40 38 40t38 -40M926 1250h48', 'none', {
      stroke: RED,
      'stroke-width': 12,
      'stroke-linecap': 'round',
    }),
  ].join('');
}
