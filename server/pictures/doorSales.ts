import { line } from './lettering';
import type { Drawing } from './render';
import { circle, defs, group, linear, radial, rect, stroke } from './svg';

const SIZE = 1000;
const GOLD = '#ffcc00';

const label = (text: string, x: number, y: number, size: number, fill = '#fff', align?: 'middle') =>
  line('text', text, { x, y, size, fill, align });
const centred = (text: string, y: number, size: number, fill?: string) => label(text, 500, y, size, fill, 'middle');
const row = (y: number, height: number, fill: string) => rect(290, y, 420, height, fill, { rx: 22 });

/** The three arcs of a contactless payment. */
const waves = (x: number, y: number, scale: number, color: string) =>
  group(
    { transform: `translate(${x} ${y}) scale(${scale})` },
    stroke('M-16 -12a24 24 0 0 1 0 24M0 -21a42 42 0 0 1 0 42M16 -30a60 60 0 0 1 0 60', color, 7),
  );

const action = (text: string, y: number) => row(y, 96, '#1c1c1f') + label(text, 320, y + 58, 28, '#9a9aa0');

function ticket(name: string, price: string, y: number, count?: string) {
  const ink = count ? '#000' : '#fff';
  return [
    row(y, 112, count ? '#d2d2d7' : '#1c1c1f'),
    label(name, 320, y + 48, 28, ink),
    label(price, 320, y + 86, 24, '#77777c'),
    label(count ? `–   ${count}   +` : '+', count ? 570 : 660, y + 66, 30, ink),
  ].join('');
}

const screens: Record<string, () => string[]> = {
  1: () => [
    centred('Neon Harbour', 310, 42),
    action('Scan Tickets', 370),
    row(484, 96, GOLD),
    label('In-Person Payments', 320, 542, 28, '#000'),
    waves(662, 532, 0.7, '#000'),
    action('Orders', 598),
    action('Guest List', 712),
  ],
  2: () => [
    centred('$44.00', 330, 84),
    ticket('Coat check', '$8.00', 390, '1'),
    ticket('General', '$18.00', 520, '2'),
    ticket('VIP', '$58.00', 650),
  ],
  3: () => [
    waves(490, 560, 2.2, '#fff'),
    centred('$49.00', 740, 84),
    group(
      { transform: 'rotate(-14 620 300)' },
      rect(420, 190, 390, 240, 'url(#card)', { rx: 26 }),
      rect(460, 268, 68, 52, '#00000055', { rx: 10 }),
      waves(570, 294, 0.8, '#00000088'),
      rect(460, 372, 210, 14, '#00000044', { rx: 7 }),
    ),
  ],
  4: () => [
    circle(500, 390, 86, GOLD),
    stroke('M460 392l28 28l54 -58', '#000', 14),
    centred('Order Confirmed', 560, 42),
    row(612, 80, '#1c1c1f'),
    label('+1 212 555 0142', 320, 662, 28, '#9a9aa0'),
    rect(290, 716, 420, 80, '#fff', { rx: 40 }),
    centred('Send Receipt', 766, 28, '#000'),
  ],
};

/** A phone that shows one step of a sale at the door. What matters stands in the middle: the edges are cut off. */
export function drawDoorSalesStep(step: string): Drawing | undefined {
  const screen = screens[step];
  if (!screen) return undefined;
  const glow = radial('glow', [
    [0, '#5c4700'],
    [1, '#121214'],
  ]);
  const card = linear('card', [
    [0, '#ffe27a'],
    [1, '#eda800'],
  ]);
  return {
    width: SIZE,
    height: SIZE,
    svg: [
      defs(glow, card),
      rect(0, 0, SIZE, SIZE, 'url(#glow)'),
      rect(256, 150, 488, 1000, '#000', { rx: 72, stroke: '#48484a', 'stroke-width': 10 }),
      rect(440, 180, 120, 32, '#1c1c1f', { rx: 16 }),
      ...screen(),
    ].join(''),
  };
}
