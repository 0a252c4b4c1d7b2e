import { line } from '../lettering';
import type { Random } from '../random';
import { blur, circle, defs, element, group, linear, path, radial, rect, times } from '../svg';
import { CENTRE, HEIGHT, WIDTH } from './canvas';

/** A curtain in folds, a lamp, and the singer's microphone. */
export function velvetHour(random: Random) {
  const FOLDS = 15;
  const wide = WIDTH / FOLDS;
  const folds = times(FOLDS, (index) => {
    const x = index * wide;
    const sway = Math.sin(index * 1.7) * 16;
    return path(
      `M${x} 0H${x + wide + 1}Q${x + wide + sway} ${HEIGHT / 2} ${x + wide + 1} ${HEIGHT}H${x}Q${x + sway} ${HEIGHT / 2} ${x} 0Z`,
      `url(#fold${index % 3})`,
    );
  });
  const fold = (id: string, deep: string, lit: string) =>
    linear(
      id,
      [
        [0, deep],
        [0.34, lit],
        [0.52, '#e0709d'],
        [0.66, lit],
        [1, deep],
      ],
      -90,
    );
  const grill = times(9, (index) =>
    path(`M${CENTRE - 74} ${742 + index * 15}H${CENTRE + 74}`, 'none', { stroke: '#241019', 'stroke-width': 6 }),
  );
  return [
    defs(
      fold('fold0', '#2c0718', '#8e2452'),
      fold('fold1', '#36091e', '#a52c61'),
      fold('fold2', '#24051a', '#7c1d4a'),
      radial('lamp', [
        [0, '#ffe2b8', 0.95],
        [0.4, '#ff9fb8', 0.35],
        [1, '#ff9fb8', 0],
      ]),
      linear('dark', [
        [0, '#12030c', 0.55],
        [0.3, '#12030c', 0],
        [0.62, '#12030c', 0.1],
        [1, '#12030c', 0.96],
      ]),
      linear(
        'steel',
        [
          [0, '#5b4550'],
          [0.3, '#f7e4d6'],
          [0.5, '#bba3a6'],
          [0.8, '#6d5560'],
          [1, '#2a1720'],
        ],
        -90,
      ),
      blur('soft', 26),
      `<clipPath id="head"><rect x="${CENTRE - 74}" y="726" width="148" height="196" rx="66"/></clipPath>`,
    ),
    ...folds,
    rect(0, 0, WIDTH, HEIGHT, 'url(#dark)'),
    element('ellipse', {
      cx: CENTRE,
      cy: 700,
      rx: 560,
      ry: 620,
      fill: 'url(#lamp)',
      style: 'mix-blend-mode:soft-light',
    }),
    circle(CENTRE, 810, 210, '#ffd9b0', { filter: 'url(#soft)', opacity: 0.5 }),
    element('ellipse', { cx: CENTRE, cy: 1066, rx: 96, ry: 15, fill: '#0d0309', opacity: 0.6 }),
    path(`M${CENTRE - 84} 1062Q${CENTRE} 1022 ${CENTRE + 84} 1062Q${CENTRE} 1078 ${CENTRE - 84} 1062Z`, 'url(#steel)'),
    rect(CENTRE - 11, 900, 22, 146, 'url(#steel)'),
    rect(CENTRE - 92, 726, 184, 236, '#1a0912', { rx: 80, opacity: 0.35, filter: 'url(#soft)' }),
    rect(CENTRE - 74, 726, 148, 196, 'url(#steel)', { rx: 66 }),
    group(
      { 'clip-path': 'url(#head)' },
      ...grill,
      rect(CENTRE - 80, 808, 160, 20, '#f7e4d6'),
      rect(CENTRE - 8, 720, 16, 210, 'url(#steel)'),
    ),
    path(`M${CENTRE - 88} 850Q${CENTRE - 88} 972 ${CENTRE} 972T${CENTRE + 88} 850`, 'none', {
      stroke: 'url(#steel)',
      'stroke-width': 15,
    }),
    line('round', 'Velvet', { x: CENTRE, y: 336, size: 300, width: 900, align: 'middle', fill: '#ffe9cf' }),
    line('round', 'Hour', { x: CENTRE, y: 566, size: 300, width: 900, align: 'middle', fill: '#ffe9cf' }),
    line('serifItalic', 'Odette Marlowe sings', { x: CENTRE, y: 1172, size: 82, align: 'middle', fill: '#ffe9cf' }),
    line('text', 'VELVET HALL   SIXTY SEATS AND A BALCONY', {
      x: CENTRE,
      y: 1250,
      size: 23,
      tracking: 0.14,
      align: 'middle',
      fill: '#ffb9cf',
    }),
    times(40, () =>
      circle(random.between(60, 1020), random.between(200, 1100), random.between(1, 3), '#ffe9cf', {
        opacity: random.between(0.1, 0.6),
      }),
    ).join(''),
  ].join('');
}
