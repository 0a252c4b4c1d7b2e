import { line } from './lettering';
import type { Drawing } from './render';
import { circle, defs, linear, path, rect } from './svg';

/** A cake with one piece cut, beside the name. */
export const drawSharecutBanner = (): Drawing => ({
  width: 600,
  height: 120,
  svg: [
    defs(
      linear('cake', [
        [0, '#00ccff'],
        [1, '#aa00ff'],
      ]),
    ),
    rect(0, 0, 600, 120, '#000'),
    circle(60, 60, 54, 'url(#cake)'),
    path('M118 60H60L89 10', 'none', { stroke: '#000', 'stroke-width': 10, 'stroke-linejoin': 'round' }),
    line('wide', 'Sharecut', { x: 136, y: 94, width: 460, fill: '#fff', tracking: -0.02 }),
  ].join(''),
});
