import { line } from '../lettering';
import type { Random } from '../random';
import { circle, element, group, path, rect, times } from '../svg';
import { HEIGHT, MARGIN, WIDTH } from './canvas';

const BLUE = '#1c4e8c';
const SKY = '#4ea5d9';
const CREAM = '#f6edd9';
const INK = '#10172a';
const GOLD = '#f0b429';

/** Cut paper on blue, as record sleeves had it. */
export function tuesdayJazz(_random: Random) {
  const keys = times(14, (index) => rect(index * 77.2, 1046, 74, 304, CREAM));
  const blacks = [0, 1, 3, 4, 5, 7, 8, 10, 11, 12].map((index) => rect(index * 77.2 + 52, 1046, 46, 180, INK));
  const valve = (x: number) => [rect(x, 566, 26, 150, GOLD), rect(x - 6, 540, 38, 24, CREAM, { rx: 8 })].join('');
  return [
    rect(0, 0, WIDTH, HEIGHT, BLUE),
    path('M0 0H1080V330L0 560Z', SKY),
    circle(800, 400, 226, CREAM),
    path('M-20 1046L420 420L700 1046Z', '#143a6b'),
    group(
      { transform: 'translate(0 -96) rotate(-17 540 700)' },
      path('M180 640H760C860 640 930 596 1010 500V820C930 722 860 690 760 690H180Z', GOLD),
      path('M1000 490Q1044 660 1000 830Q970 660 1000 490Z', '#c98a12'),
      path('M330 690V770Q330 812 372 812H590Q632 812 632 770V690H590V762H372V690Z', GOLD),
      path('M130 646H196V684H130Q112 665 130 646Z', INK),
      valve(410),
      valve(466),
      valve(522),
      path('M230 654H760', 'none', { stroke: CREAM, 'stroke-width': 7, opacity: 0.7 }),
    ),
    ...[
      [180, 250, 1],
      [326, 176, 0.76],
      [620, 130, 0.9],
    ].map(([x, y, size]) =>
      group(
        { transform: `translate(${x} ${y}) scale(${size})` },
        element('ellipse', { cx: 0, cy: 90, rx: 32, ry: 23, fill: INK, transform: 'rotate(-20 0 90)' }),
        path('M24 86V-40Q70 -20 66 34Q58 -2 32 0V86Z', INK),
      ),
    ),
    ...keys,
    ...blacks,
    rect(0, 1036, WIDTH, 12, INK),
    line('condensed', 'TUESDAY', { x: MARGIN, y: 920, size: 128, fill: CREAM }),
    line('condensed', 'JAZZ NIGHT', { x: MARGIN, y: 1014, size: 96, fill: GOLD }),
    line('text', 'THE BLUE DOOR', { x: WIDTH - MARGIN, y: 972, size: 25, tracking: 0.1, align: 'end', fill: CREAM }),
    line('text', 'A NEW TRIO EVERY WEEK', {
      x: WIDTH - MARGIN,
      y: 1010,
      size: 25,
      tracking: 0.1,
      align: 'end',
      fill: CREAM,
    }),
  ].join('');
}
