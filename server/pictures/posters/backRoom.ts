import { line } from '../lettering';
import type { Random } from '../random';
import { blur, circle, defs, group, linear, path, radial, rect, times } from '../svg';
import { HEIGHT, MARGIN, WIDTH } from './canvas';

const GREEN = '#3ddc97';

/** A brick wall, a door that stands ajar, and the light behind it. */
export function backRoom(random: Random) {
  const bricks: string[] = [];
  for (let row = 0; row < 34; row++) {
    for (let column = -1; column < 13; column++) {
      const x = column * 92 + (row % 2) * 46;
      const lit = Math.max(0, 1 - Math.hypot(x - 610, row * 34 - 720) / 640);
      bricks.push(rect(x, row * 34, 88, 30, random.pick(['#14201d', '#121b1a', '#182522']), { rx: 2 }));
      if (lit > 0)
        bricks.push(rect(x, row * 34, 88, 30, GREEN, { rx: 2, opacity: lit ** 2 * random.between(0.12, 0.26) }));
    }
  }
  return [
    defs(
      linear('room', [
        [0, '#eafff5'],
        [0.4, GREEN],
        [1, '#0f7a52'],
      ]),
      linear('floor', [
        [0, '#0b1211'],
        [1, '#050807'],
      ]),
      linear('spill', [
        [0, GREEN, 0.85],
        [1, GREEN, 0],
      ]),
      linear(
        'panel',
        [
          [0, '#1d2f2b'],
          [1, '#0b1412'],
        ],
        -90,
      ),
      radial('lamp', [
        [0, '#fff6d8'],
        [0.3, '#ffd98a', 0.6],
        [1, '#ffd98a', 0],
      ]),
      blur('soft', 22),
      blur('haze', 60),
    ),
    rect(0, 0, WIDTH, HEIGHT, '#080d0c'),
    ...bricks,
    rect(0, 1130, WIDTH, 220, 'url(#floor)'),
    rect(470, 390, 380, 750, GREEN, { filter: 'url(#haze)', opacity: 0.5 }),
    path('M470 1132H850L1010 1350H230Z', 'url(#spill)', { filter: 'url(#soft)', opacity: 0.8 }),
    rect(456, 376, 408, 756, '#060a09'),
    rect(480, 400, 360, 732, 'url(#room)'),
    group(
      { opacity: 0.85 },
      circle(590, 800, 30, '#0b3b2a'),
      path('M536 1132V900Q536 838 590 838T644 900V1132Z', '#0b3b2a'),
      circle(668, 770, 28, '#0d4a34'),
      path('M620 1132V868Q620 806 668 806T716 868V1132Z', '#0d4a34'),
      path('M700 880L770 760', 'none', { stroke: '#0d4a34', 'stroke-width': 20, 'stroke-linecap': 'round' }),
    ),
    path('M840 400L654 446V1186L840 1132Z', 'url(#panel)'),
    path('M812 470L692 498V760L812 746ZM812 800L692 816V1110L812 1082Z', 'none', {
      stroke: '#2b453f',
      'stroke-width': 5,
    }),
    circle(682, 806, 13, '#d7b46a'),
    circle(660, 300, 170, 'url(#lamp)', { opacity: 0.75 }),
    path('M610 306Q660 236 710 306Z', '#d7b46a'),
    times(24, () =>
      circle(random.between(480, 860), random.between(420, 1100), random.between(1, 3), '#fff', {
        opacity: random.between(0.1, 0.6),
      }),
    ).join(''),
    line('mono', 'THE', { x: MARGIN, y: 190, size: 118, fill: '#fff' }),
    line('mono', 'BACK', { x: MARGIN, y: 300, size: 118, fill: '#fff' }),
    line('mono', 'ROOM', { x: MARGIN, y: 410, size: 118, fill: GREEN }),
    line('mono', 'KNOCK TWICE.', { x: MARGIN, y: 1238, size: 34, fill: '#fff' }),
    line('mono', 'SOMEBODY KNOWS THE WORD.', { x: MARGIN, y: 1284, size: 34, fill: '#fff' }),
  ].join('');
}
