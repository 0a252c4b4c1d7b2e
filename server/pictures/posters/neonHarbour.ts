import { letters, line } from '../lettering';
import type { Random } from '../random';
import { blur, circle, defs, element, filter, group, linear, path, rect, times } from '../svg';
import { CENTRE, HEIGHT, MARGIN, WIDTH } from './canvas';

const HORIZON = 790;
const PINK = '#ff2e88';
const CYAN = '#27e0ff';
const AMBER = '#ffb03a';

function skyline(random: Random) {
  const houses: string[] = [];
  const streaks: string[] = [];
  for (let x = -20; x < WIDTH; ) {
    const width = random.between(34, 88);
    const distance = Math.abs(x + width / 2 - CENTRE) / CENTRE;
    const height = random.between(60, 150) + distance * random.between(60, 220);
    houses.push(rect(x, HORIZON - height, width, height, '#080716'));
    if (random.chance(0.3)) houses.push(rect(x + width / 2 - 2, HORIZON - height - 34, 4, 34, '#080716'));
    for (let row = HORIZON - height + 12; row < HORIZON - 12; row += 13) {
      for (let column = x + 7; column < x + width - 8; column += 11) {
        if (!random.chance(0.34)) continue;
        const colour = random.pick([AMBER, '#ffd9a0', '#ffd9a0', CYAN, PINK]);
        houses.push(rect(column, row, 5, 7, colour, { opacity: random.between(0.35, 0.95) }));
      }
    }
    if (random.chance(0.8)) {
      const colour = random.pick([PINK, CYAN, AMBER, '#8b5cff']);
      streaks.push(
        rect(x + 6, HORIZON, width * 0.5, random.between(160, 480), colour, { opacity: random.between(0.12, 0.4) }),
      );
    }
    x += width + random.between(0, 5);
  }
  return { houses: houses.join(''), streaks: streaks.join('') };
}

const ripples = (random: Random) =>
  times(90, () => {
    const y = HORIZON + random.between(0, 1) ** 1.6 * (HEIGHT - HORIZON);
    const near = (y - HORIZON) / (HEIGHT - HORIZON);
    const width = random.between(30, 120) * (0.5 + near * 2);
    return element('ellipse', {
      cx: random.between(0, WIDTH),
      cy: y,
      rx: width,
      ry: 1 + near * 2.4,
      fill: random.pick(['#04030c', '#04030c', '#ffffff', PINK, CYAN]),
      opacity: random.between(0.05, 0.3),
    });
  }).join('');

export function neonHarbour(random: Random) {
  const { houses, streaks } = skyline(random);
  const neon = letters('wide', 'NEON', { x: CENTRE, y: 596, width: WIDTH - 2 * MARGIN, align: 'middle' }).outline;
  const harbour = letters('wide', 'HARBOUR', { x: CENTRE, y: 742, width: WIDTH - 2 * MARGIN, align: 'middle' }).outline;
  const sign = (colour: string) =>
    [
      path(neon, 'none', { stroke: colour, 'stroke-width': 7 }),
      path(harbour, 'none', { stroke: colour, 'stroke-width': 5 }),
    ].join('');
  const ring = (more: object) => circle(CENTRE, 470, 330, 'none', { stroke: 'url(#tube)', ...more });
  const scene = group(
    {},
    ring({ 'stroke-width': 60, filter: 'url(#haze)', opacity: 0.55 }),
    ring({ 'stroke-width': 20, filter: 'url(#glow)' }),
    ring({ 'stroke-width': 9 }),
    ring({ 'stroke-width': 3, stroke: '#fff' }),
  );

  return [
    defs(
      linear('sky', [
        [0, '#04040d'],
        [0.45, '#120a2c'],
        [0.62, '#3d0f4d'],
      ]),
      linear('water', [
        [0, '#24093a'],
        [0.5, '#0b0719'],
        [1, '#040309'],
      ]),
      linear('tube', [
        [0, CYAN],
        [0.5, '#a45cff'],
        [1, PINK],
      ]),
      linear('sink', [
        [0, '#fff', 0.9],
        [0.45, '#fff', 0.3],
        [0.62, '#fff', 0],
      ]),
      blur('glow', 14),
      blur('haze', 46),
      blur('streak', '5 18'),
      filter(
        'waves',
        '<feTurbulence type="fractalNoise" baseFrequency="0.004 0.045" numOctaves="2" seed="4"/>',
        '<feDisplacementMap in="SourceGraphic" scale="46" xChannelSelector="R" yChannelSelector="G"/>',
        '<feGaussianBlur stdDeviation="2.4 1.2"/>',
      ),
      `<mask id="fade">${rect(0, HORIZON, WIDTH, HEIGHT - HORIZON, 'url(#sink)')}</mask>`,
      `<clipPath id="above"><rect width="${WIDTH}" height="${HORIZON}"/></clipPath>`,
    ),
    rect(0, 0, WIDTH, HORIZON, 'url(#sky)'),
    times(70, () =>
      circle(random.between(0, WIDTH), random.between(0, 460), random.between(0.6, 1.8), '#fff', {
        opacity: random.between(0.15, 0.7),
      }),
    ).join(''),
    group({ 'clip-path': 'url(#above)' }, scene),
    houses,
    rect(0, HORIZON, WIDTH, HEIGHT - HORIZON, 'url(#water)'),
    group({ filter: 'url(#streak)' }, streaks),
    group(
      { mask: 'url(#fade)' },
      group(
        { filter: 'url(#waves)' },
        group(
          { transform: `translate(0 ${HORIZON * 2 - 20}) scale(1 -1)` },
          scene,
          group({ opacity: 0.9 }, sign(PINK), path(harbour, '#ff8fc0'), path(neon, '#ff8fc0')),
        ),
      ),
    ),
    ripples(random),
    group({ filter: 'url(#haze)', opacity: 0.8 }, sign(PINK), path(neon, PINK, { opacity: 0.5 })),
    group({ filter: 'url(#glow)' }, sign(PINK)),
    path(neon, '#fff'),
    path(harbour, '#fff'),
    line('text', 'SATURDAY  9 PM TO LATE', { x: MARGIN, y: 112, size: 27, tracking: 0.12, fill: '#fff' }),
    line('text', 'THE BOATHOUSE', { x: WIDTH - MARGIN, y: 112, size: 27, tracking: 0.12, align: 'end', fill: '#fff' }),
    line('condensed', 'MARISOL VEY', { x: CENTRE, y: 1160, size: 72, tracking: 0.04, align: 'middle', fill: '#fff' }),
    line('condensed', 'DJ PONTOON   +   INES CALDER', {
      x: CENTRE,
      y: 1228,
      size: 40,
      tracking: 0.06,
      align: 'middle',
      fill: '#fff',
    }),
    line('text', 'HARBOUR NIGHTS PRESENTS TWO ROOMS OF HOUSE AND DISCO', {
      x: CENTRE,
      y: 1286,
      size: 19,
      tracking: 0.16,
      align: 'middle',
      fill: '#ffffffb0',
    }),
  ].join('');
}
