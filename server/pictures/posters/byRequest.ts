import { line } from '../lettering';
import type { Random } from '../random';
import { circle, defs, group, linear, path, rect, times } from '../svg';
import { CENTRE, HEIGHT, MARGIN, WIDTH } from './canvas';

/** A record, seen so close that its grooves begin to dance. */
export function byRequest(random: Random) {
  const y = 560;
  const grooves = times(44, (index) => {
    const r = 130 + index * 9.6;
    const length = 2 * Math.PI * r;
    const dash = random.between(0.08, 0.5) * length;
    return circle(CENTRE, y, r, 'none', {
      stroke: random.pick(['#8a7cff', '#b9b0ff', '#5b4ae0', '#ff6fae', '#8a7cff', '#ffffff']),
      'stroke-width': random.pick([2.5, 4.5, 6.5]),
      'stroke-dasharray': `${dash.toFixed(0)} ${(length - dash).toFixed(0)}`,
      'stroke-linecap': 'round',
      transform: `rotate(${random.between(0, 360).toFixed(0)} ${CENTRE} ${y})`,
    });
  });
  return [
    defs(
      linear('ground', [
        [0, '#141033'],
        [1, '#241a5e'],
      ]),
      linear(
        'label',
        [
          [0, '#ff8fbf'],
          [1, '#8a7cff'],
        ],
        30,
      ),
    ),
    rect(0, 0, WIDTH, HEIGHT, 'url(#ground)'),
    circle(CENTRE, y, 566, '#0c0922'),
    group({}, ...grooves),
    circle(CENTRE, y, 116, 'url(#label)'),
    circle(CENTRE, y, 15, '#0c0922'),
    line('odd', '30', { x: CENTRE, y: y - 34, size: 52, align: 'middle', fill: '#0c0922' }),
    line('text', 'SONGS', { x: CENTRE, y: y + 62, size: 22, tracking: 0.2, align: 'middle', fill: '#0c0922' }),
    path('M958 96L906 372L706 508', 'none', {
      stroke: '#e9e5ff',
      'stroke-width': 15,
      'stroke-linejoin': 'round',
      'stroke-linecap': 'round',
    }),
    circle(960, 92, 44, '#e9e5ff'),
    circle(960, 92, 18, '#5b4ae0'),
    path('M722 476L680 510L704 542L748 510Z', '#ff6fae'),
    rect(0, 1010, WIDTH, 340, '#f3f0ff'),
    line('odd', 'BY REQUEST', { x: MARGIN, y: 1128, width: WIDTH - 2 * MARGIN, fill: '#17123f' }),
    line('odd', 'ONLY', { x: MARGIN, y: 1240, size: 110, fill: '#5b4ae0' }),
    line('text', 'YOU SEND A SONG.', {
      x: WIDTH - MARGIN,
      y: 1200,
      size: 26,
      tracking: 0.06,
      align: 'end',
      fill: '#17123f',
    }),
    line('text', 'WE BUILD THE NIGHT.', {
      x: WIDTH - MARGIN,
      y: 1238,
      size: 26,
      tracking: 0.06,
      align: 'end',
      fill: '#17123f',
    }),
  ].join('');
}
