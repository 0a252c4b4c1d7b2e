import { line } from '../lettering';
import type { Random } from '../random';
import { blur, circle, defs, group, linear, path, rect, times } from '../svg';
import { CENTRE, HEIGHT, MARGIN, WIDTH } from './canvas';

const waterTower = (x: number, y: number, size: number, colour: string) =>
  [
    path(`M${x - size} ${y}V${y - size * 1.5}L${x} ${y - size * 2.1}L${x + size} ${y - size * 1.5}V${y}Z`, colour),
    path(
      `M${x - size * 0.8} ${y}L${x - size} ${y + size * 1.5}M${x + size * 0.8} ${y}L${x + size} ${y + size * 1.5}M${x} ${y}V${y + size * 1.5}M${x - size * 0.9} ${y + size * 0.7}H${x + size * 0.9}`,
      'none',
      { stroke: colour, 'stroke-width': size * 0.14 },
    ),
  ].join('');

/** A large sun sinks behind the water towers, under a string of lamps. */
export function rooftop(random: Random) {
  const row = (base: number, colour: string, low: number, high: number) => {
    const houses: string[] = [];
    for (let x = -20; x < WIDTH; ) {
      const width = random.between(70, 170);
      const height = random.between(low, high);
      houses.push(rect(x, base - height, width + 1, height + 400, colour));
      if (random.chance(0.4)) houses.push(waterTower(x + width / 2, base - height - 34, 23, colour));
      x += width;
    }
    return houses.join('');
  };
  const slits = times(9, (index) => rect(0, 600 + index * 44, WIDTH, 6 + index * 3.4, 'url(#sky)'));
  const string = (y: number, sag: number) => {
    const bulbs = times(12, (index) => {
      const t = (index + 0.5) / 12;
      return [t * WIDTH, y + 4 * sag * t * (1 - t) + 18];
    });
    return [
      path(`M0 ${y}Q${CENTRE} ${y + sag * 2} ${WIDTH} ${y}`, 'none', { stroke: '#3d1635', 'stroke-width': 4 }),
      group({ filter: 'url(#glow)', opacity: 0.8 }, ...bulbs.map(([x, at]) => circle(x, at, 26, '#fff1b8'))),
      ...bulbs.map(([x, at]) => circle(x, at, 10, '#fffbe6')),
    ].join('');
  };
  const person = (x: number, arm: string) =>
    [
      circle(x, 1010, 22, '#1d0b26'),
      path(`M${x - 32} 1150V1072Q${x - 32} 1038 ${x} 1038T${x + 32} 1072V1150Z`, '#1d0b26'),
      path(arm, 'none', {
        stroke: '#1d0b26',
        'stroke-width': 15,
        'stroke-linecap': 'round',
        'stroke-linejoin': 'round',
      }),
    ].join('');
  return [
    defs(
      linear('sky', [
        [0, '#4b2a7b'],
        [0.3, '#c2417c'],
        [0.55, '#ff8552'],
        [0.8, '#ffd27a'],
      ]),
      linear('sun', [
        [0, '#fff3b0'],
        [0.6, '#ffb14a'],
        [1, '#ff5f6d'],
      ]),
      blur('glow', 10),
      blur('wide', 50),
      `<clipPath id="disc"><circle cx="${CENTRE}" cy="700" r="300"/></clipPath>`,
    ),
    rect(0, 0, WIDTH, HEIGHT, 'url(#sky)'),
    circle(CENTRE, 700, 320, '#ffe08a', { filter: 'url(#wide)', opacity: 0.6 }),
    circle(CENTRE, 700, 300, 'url(#sun)'),
    group({ 'clip-path': 'url(#disc)' }, ...slits),
    row(960, '#8d3a72', 40, 190),
    row(1030, '#5a2357', 20, 130),
    rect(0, 1110, WIDTH, 240, '#1d0b26'),
    path('M0 1060H1080M0 1084H1080', 'none', { stroke: '#1d0b26', 'stroke-width': 6 }),
    times(28, (index) => rect(index * 40, 1060, 5, 60, '#1d0b26')).join(''),
    person(310, 'M334 1070L366 1034L372 1000'),
    person(408, 'M384 1070L356 1040L368 1006'),
    person(706, 'M682 1074L664 1110L650 1090'),
    person(804, 'M828 1070L868 1050L872 1016'),
    [
      [372, 984],
      [368, 990],
      [874, 1000],
    ]
      .map(([x, y]) => path(`M${x - 9} ${y - 16}h18l-5 18h-8z`, '#ffd27a'))
      .join(''),
    string(330, 70),
    string(250, 120),
    line('slanted', 'ROOFTOP', { x: CENTRE, y: 196, width: WIDTH - 2 * MARGIN, align: 'middle', fill: '#fff7e0' }),
    line('slanted', 'SEASON OPENER', {
      x: CENTRE,
      y: 1232,
      width: WIDTH - 2 * MARGIN,
      align: 'middle',
      fill: '#fff7e0',
    }),
    line('text', 'FREE SPRITZ UNTIL THE SUN IS GONE', {
      x: CENTRE,
      y: 1292,
      size: 27,
      tracking: 0.13,
      align: 'middle',
      fill: '#ffb14a',
    }),
  ].join('');
}
