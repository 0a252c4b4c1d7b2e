import { line } from '../lettering';
import type { Random } from '../random';
import { blur, circle, defs, group, linear, path, radial, rect, times } from '../svg';
import { CENTRE, HEIGHT, WIDTH } from './canvas';

/** A palm leaf that grows upwards from its stem. */
function frond(random: Random, x: number, y: number, length: number, turn: number, colour: string) {
  const leaves = times(15, (index) => {
    const at = -length * (0.14 + (index / 15) * 0.86);
    const reach = length * 0.36 * Math.sin(((index + 2.4) / 17.4) * Math.PI) * random.between(0.86, 1.06);
    const width = length * 0.021;
    return [-1, 1].map((side) =>
      path(
        `M0 ${at}Q${side * reach * 0.5} ${at - reach * 0.5 - width} ${side * reach} ${at - reach * 0.24}Q${side * reach * 0.5} ${at - reach * 0.2 + width} 0 ${at + width}Z`,
        colour,
      ),
    );
  });
  const stem = path(`M-4 0Q-3 ${-length / 2} 0 ${-length}Q3 ${-length / 2} 4 0Z`, colour);
  return group({ transform: `translate(${x} ${y}) rotate(${turn})` }, stem, ...leaves.flat());
}

/** A broad leaf with its veins. */
function blade(x: number, y: number, length: number, turn: number, colour: string, vein: string) {
  const w = length * 0.3;
  const veins = times(7, (index) => {
    const at = -length * (0.16 + index * 0.105);
    const reach = w * Math.sin(((index + 1.6) / 8.6) * Math.PI) * 0.86;
    return `M0 ${at}Q${reach * 0.5} ${at - 8} ${reach} ${at - length * 0.075}M0 ${at}Q${-reach * 0.5} ${at - 8} ${-reach} ${at - length * 0.075}`;
  });
  return group(
    { transform: `translate(${x} ${y}) rotate(${turn})` },
    path(
      `M0 0C${w * 1.3} ${-length * 0.25} ${w} ${-length * 0.8} 0 ${-length}C${-w} ${-length * 0.8} ${-w * 1.3} ${-length * 0.25} 0 0Z`,
      colour,
    ),
    path(`M0 0V${-length * 0.96}${veins.join('')}`, 'none', { stroke: vein, 'stroke-width': 3, opacity: 0.55 }),
  );
}

export function secretGarden(random: Random) {
  const greens = ['#0d2b20', '#12392a', '#1c5239', '#2c7048', '#4b8f55'];
  const flower = (x: number, y: number, size: number) =>
    group(
      { transform: `translate(${x} ${y}) rotate(${random.between(0, 72)})` },
      ...times(5, (index) =>
        path(
          `M0 0C${size * 0.7} ${-size * 0.4} ${size * 0.6} ${-size * 1.2} 0 ${-size * 1.25}C${-size * 0.6} ${-size * 1.2} ${-size * 0.7} ${-size * 0.4} 0 0Z`,
          index % 2 ? '#fbeff2' : '#f3d6df',
          { transform: `rotate(${index * 72})` },
        ),
      ),
      circle(0, 0, size * 0.24, '#e5b33f'),
    );
  const corner = (side: 1 | -1) => {
    const x = side < 0 ? 0 : WIDTH;
    const lean = (degrees: number) => -side * degrees;
    return [
      frond(random, x - side * 30, HEIGHT + 40, 760, lean(5), greens[2]),
      frond(random, x + side * 30, HEIGHT - 120, 620, lean(24), greens[1]),
      blade(x + side * 10, HEIGHT + 20, 470, lean(26), greens[2], greens[4]),
      blade(x - side * 150, HEIGHT + 70, 400, lean(10), greens[3], '#8fc57f'),
      blade(x + side * 20, HEIGHT - 300, 300, lean(50), greens[3], '#8fc57f'),
      frond(random, x - side * 330, HEIGHT + 70, 380, lean(-10), greens[4]),
      frond(random, x + side * 20, -60, 560, 180 + side * 24, greens[1]),
      frond(random, x - side * 190, -60, 380, 180 + side * 4, greens[2]),
      blade(x + side * 20, 60, 330, 180 + side * 56, greens[2], greens[4]),
      blade(x - side * 70, -60, 330, 180 + side * 20, greens[3], '#8fc57f'),
    ].join('');
  };
  return [
    defs(
      linear('air', [
        [0, '#06140f'],
        [1, '#113324'],
      ]),
      radial('moon', [
        [0, '#fffdf0'],
        [0.75, '#f6ecc4'],
        [1, '#e7d693'],
      ]),
      blur('glow', 40),
    ),
    rect(0, 0, WIDTH, HEIGHT, 'url(#air)'),
    circle(CENTRE, 640, 372, '#dfe8a4', { filter: 'url(#glow)', opacity: 0.5 }),
    circle(CENTRE, 640, 350, 'url(#moon)'),
    [
      [430, 520, 34],
      [640, 770, 48],
      [690, 560, 22],
      [410, 760, 20],
      [560, 450, 16],
    ]
      .map(([x, y, r]) => circle(x, y, r, '#d8c57c', { opacity: 0.35 }))
      .join(''),
    corner(-1),
    corner(1),
    flower(214, 1120, 62),
    flower(886, 1040, 74),
    flower(770, 1216, 46),
    flower(150, 262, 44),
    flower(948, 300, 36),
    line('serifItalic', 'the', { x: CENTRE, y: 520, size: 74, align: 'middle', fill: '#1c4a34' }),
    line('serif', 'Secret', { x: CENTRE, y: 656, size: 172, align: 'middle', fill: '#12392a' }),
    line('serif', 'Garden', { x: CENTRE, y: 790, size: 172, align: 'middle', fill: '#12392a' }),
    line('text', 'YOU KNOW THE WORD', {
      x: CENTRE,
      y: 862,
      size: 21,
      tracking: 0.24,
      align: 'middle',
      fill: '#2c7048',
    }),
    times(26, () =>
      circle(random.between(120, 960), random.between(260, 1160), random.between(2, 5), '#fff6a8', {
        opacity: random.between(0.4, 1),
      }),
    ).join(''),
  ].join('');
}
