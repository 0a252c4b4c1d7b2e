import { HEIGHT, WIDTH } from './posters/canvas';
import type { Drawing } from './render';
import { circle, defs, linear, path, radial, rect, times } from './svg';

const onGrey = (...figures: string[]): Drawing => ({
  width: 400,
  height: 400,
  svg: [
    defs(
      linear('ground', [
        [0, '#4a4d57'],
        [1, '#2b2d34'],
      ]),
    ),
    rect(0, 0, 400, 400, 'url(#ground)'),
    ...figures,
  ].join(''),
});

export const drawDefaultAvatar = () =>
  onGrey(circle(200, 158, 66, '#8b8f9b'), path('M60 420C60 300 130 256 200 256S340 300 340 420Z', '#8b8f9b'));

export const drawDefaultGroup = () =>
  onGrey(
    ...[
      [122, 178, 40],
      [278, 178, 40],
    ].map(([x, y, r]) => circle(x, y, r, '#6d717d')),
    path('M40 400C40 300 80 240 122 240S200 290 200 400ZM200 400C200 290 236 240 278 240S360 300 360 400Z', '#6d717d'),
    circle(200, 160, 52, '#a3a7b3'),
    path('M100 420C100 300 146 236 200 236S300 300 300 420Z', '#a3a7b3'),
  );

/** Soft light in the shape of a poster, for an event that has none yet. */
export function drawDefaultFlyer(mode: 'dark' | 'light'): Drawing {
  const [ground, ring, glow] = mode === 'dark' ? ['#101014', '#ffffff', '#6d5bd0'] : ['#f1efe9', '#1b1b20', '#ffc76b'];
  return {
    width: WIDTH,
    height: HEIGHT,
    grain: 0.1,
    svg: [
      defs(
        radial('glow', [
          [0, glow, 0.75],
          [1, glow, 0],
        ]),
        radial('low', [
          [0, '#ff5d8f', 0.5],
          [1, '#ff5d8f', 0],
        ]),
      ),
      rect(0, 0, WIDTH, HEIGHT, ground),
      circle(760, 420, 720, 'url(#glow)'),
      circle(240, 1080, 620, 'url(#low)'),
      ...times(9, (index) =>
        circle(540, 675, 80 + index * 56, 'none', { stroke: ring, 'stroke-width': 2, opacity: 0.34 - index * 0.034 }),
      ),
    ].join(''),
  };
}

export const drawTrending = (): Drawing => ({
  width: 720,
  height: 1080,
  grain: 0.12,
  svg: [
    defs(
      linear(
        'ground',
        [
          [0, '#ff7a45'],
          [0.55, '#ff2e7e'],
          [1, '#5a1fb8'],
        ],
        -16,
      ),
    ),
    rect(0, 0, 720, 1080, 'url(#ground)'),
    ...times(8, (index) =>
      path(
        `M-40 ${980 - index * 96}C160 ${960 - index * 96} 300 ${860 - index * 110} 430 ${760 - index * 112}S640 ${470 - index * 98} 780 ${400 - index * 98}`,
        'none',
        {
          stroke: '#fff',
          'stroke-width': 26 - index * 2.8,
          opacity: 0.62 - index * 0.07,
        },
      ),
    ),
  ].join(''),
});
