import { line } from '../lettering';
import type { Random } from '../random';
import { blur, circle, defs, element, filter, group, linear, path, radial, rect, times } from '../svg';
import { CENTRE, HEIGHT, WIDTH } from './canvas';

const SHORE = 940;

/** A folded paper lantern with its light inside. */
function lantern(x: number, y: number, size: number, colour: string) {
  const w = size * 0.5;
  const h = size * 0.62;
  const ribs = times(7, (index) => {
    const at = y - h + ((index + 0.5) / 7) * h * 2;
    const half = w * Math.sqrt(Math.max(0, 1 - ((at - y) / (h * 1.06)) ** 2));
    return path(`M${x - half} ${at}Q${x} ${at + size * 0.06} ${x + half} ${at}`, 'none', {
      stroke: '#b3541e',
      'stroke-width': size * 0.012,
      opacity: 0.45,
    });
  });
  return [
    element('ellipse', { cx: x, cy: y, rx: w, ry: h, fill: colour }),
    element('ellipse', { cx: x, cy: y + h * 0.12, rx: w, ry: h * 0.86, fill: 'url(#candle)' }),
    ribs.join(''),
    rect(x - w * 0.42, y - h - size * 0.03, w * 0.84, size * 0.07, '#7a3a16', { rx: 3 }),
    rect(x - w * 0.36, y + h - size * 0.04, w * 0.72, size * 0.06, '#7a3a16', { rx: 3 }),
  ].join('');
}

export function paperLanterns(random: Random) {
  const colours = ['#ffcc00', '#ffb52e', '#ffe27a', '#ff9d4d', '#fff0b8'];
  const flying = [
    [256, 560, 250],
    [800, 545, 290],
    [540, 760, 200],
    [118, 806, 120],
    [944, 792, 150],
    [470, 470, 96],
    [620, 560, 74],
    [966, 560, 64],
    [96, 600, 58],
    [716, 800, 92],
  ].map(([x, y, size], index) => ({ x, y, size, colour: colours[index % colours.length] }));
  const all = flying.map(({ x, y, size, colour }) => lantern(x, y, size, colour)).join('');

  return [
    defs(
      linear('dusk', [
        [0, '#fdf4dc'],
        [0.42, '#ffe1a6'],
        [0.7, '#ffb98a'],
      ]),
      linear('lake', [
        [0, '#f0a07e'],
        [0.35, '#9c7fa0'],
        [1, '#3f4a78'],
      ]),
      radial(
        'candle',
        [
          [0, '#fffdf0', 0.95],
          [0.5, '#fff2b0', 0.5],
          [1, '#ff8a1f', 0.28],
        ],
        { y: 0.68, r: 0.62 },
      ),
      linear('sink', [
        [0, '#fff', 0.72],
        [1, '#fff', 0],
      ]),
      blur('halo', 34),
      filter(
        'waves',
        '<feTurbulence type="fractalNoise" baseFrequency="0.006 0.06" numOctaves="2" seed="9"/>',
        '<feDisplacementMap in="SourceGraphic" scale="44" xChannelSelector="R" yChannelSelector="G"/>',
        '<feGaussianBlur stdDeviation="3 1.4"/>',
      ),
      `<mask id="fade">${rect(0, SHORE, WIDTH, HEIGHT - SHORE, 'url(#sink)')}</mask>`,
    ),
    rect(0, 0, WIDTH, SHORE, 'url(#dusk)'),
    path(`M0 ${SHORE}V880Q120 842 260 872T540 866T820 884T1080 850V${SHORE}Z`, '#c9836f', { opacity: 0.55 }),
    path(`M0 ${SHORE}V906Q160 880 330 908T700 900T1080 896V${SHORE}Z`, '#8a5a63', { opacity: 0.7 }),
    rect(0, SHORE, WIDTH, HEIGHT - SHORE, 'url(#lake)'),
    group(
      { mask: 'url(#fade)' },
      group({ filter: 'url(#waves)' }, group({ transform: `translate(0 ${SHORE * 1.62}) scale(1 -0.62)` }, all)),
    ),
    times(46, () => {
      const y = SHORE + random.between(4, 400);
      return element('ellipse', {
        cx: random.between(0, WIDTH),
        cy: y,
        rx: random.between(20, 110),
        ry: 1.6,
        fill: random.pick(['#ffe9b8', '#2f3763']),
        opacity: random.between(0.12, 0.42),
      });
    }).join(''),
    group(
      { filter: 'url(#halo)', opacity: 0.85 },
      ...flying.map(({ x, y, size }) => circle(x, y + size * 0.1, size * 0.6, '#ffd257')),
    ),
    all,
    line('serif', 'Paper Lanterns', { x: CENTRE, y: 206, width: 900, align: 'middle', fill: '#4a2a1a' }),
    line('serifItalic', 'two days by the lake', { x: CENTRE, y: 276, size: 58, align: 'middle', fill: '#8a4b22' }),
    line('text', 'ECHO PARK LAKESIDE', {
      x: CENTRE,
      y: 1262,
      size: 25,
      tracking: 0.24,
      align: 'middle',
      fill: '#fff3d6',
    }),
    line('text', 'FREE FOR EVERYBODY', {
      x: CENTRE,
      y: 1302,
      size: 19,
      tracking: 0.24,
      align: 'middle',
      fill: '#ffe1a6',
    }),
  ].join('');
}
