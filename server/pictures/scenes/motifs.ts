import type { Random } from '../random';
import { circle, curve, element, group, path, rect, times } from '../svg';

/** Motifs fill a square of this side, and any strip through its middle has to look whole. */
export const SIDE = 1200;
const MIDDLE = SIDE / 2;

export type Motif = (random: Random, inks: string[]) => string[];

const stroke = (colour: string, width: number, opacity = 1) => ({
  stroke: colour,
  'stroke-width': width,
  'stroke-linecap': 'round',
  opacity,
});

/** The places of a honeycomb, each a little off. */
const scattered = (random: Random, step: number) =>
  times(Math.ceil(SIDE / step) + 2, (row) =>
    times(Math.ceil(SIDE / step) + 1, (column) => [
      (column + (row % 2) / 2) * step + random.between(-step / 6, step / 6),
      row * step * 0.87 + random.between(-step / 6, step / 6),
    ]),
  ).flat();

const placed = ([x, y]: number[], turn: number, scale: number, ...content: string[]) =>
  group({ transform: `translate(${x} ${y}) rotate(${turn}) scale(${scale})` }, ...content);

export const citrus: Motif = (random, inks) =>
  scattered(random, 215).map((place) => {
    const ink = random.pick(inks);
    const wedges = times(9, (index) =>
      path('M14 0L76 -22A79 79 0 0 1 76 22Z', ink, { transform: `rotate(${index * 40})` }),
    );
    return placed(
      place,
      random.between(0, 40),
      random.between(0.6, 1.05),
      circle(0, 0, 100, ink),
      circle(0, 0, 89, '#ffe9c4'),
      ...wedges,
    );
  });

export const lights: Motif = (random, inks) => [
  ...times(16, (index) => {
    const x = index * 80;
    const lean = random.between(-700, 700);
    return path(`M${x} 0L${x + lean - 90} ${SIDE}h180Z`, random.pick(inks), { opacity: random.between(0.14, 0.36) });
  }),
  ...times(150, () =>
    circle(random.between(0, SIDE), random.between(0, SIDE), random.between(5, 46), random.pick(inks), {
      opacity: random.between(0.15, 0.7),
    }),
  ),
];

export const signal: Motif = (_random, inks) =>
  times(64, (row) => {
    const points = times(61, (index) => {
      const swell = Math.sin(index / 5 + row / 7) * Math.sin(index / 13 - row / 11);
      return `${index * 20} ${(row * 22 - 100 + swell * 95).toFixed(1)}`;
    });
    return path(`M${points.join('L')}`, 'none', stroke(inks[Math.floor(row / 4) % inks.length], 4, 0.85));
  });

export const records: Motif = (random, inks) =>
  scattered(random, 330).map((place) =>
    placed(
      place,
      random.between(0, 180),
      1,
      circle(0, 0, 158, '#120609'),
      ...times(8, (groove) => circle(0, 0, 70 + groove * 11, 'none', stroke('#fff', 1.5, 0.14))),
      path('M0 0L150 -40A156 156 0 0 1 150 40ZM0 0L-150 -40A156 156 0 0 0 -150 40Z', '#fff', { opacity: 0.1 }),
      circle(0, 0, 54, random.pick(inks)),
      circle(0, 0, 6, '#120609'),
    ),
  );

export const bricks: Motif = (random, inks) => [
  ...times(24, (row) =>
    times(11, (column) =>
      rect((column - (row % 2) / 2) * 124, row * 52, 116, 44, random.pick(inks), {
        rx: 4,
        opacity: random.between(0.35, 0.8),
      }),
    ),
  ).flat(),
  circle(230, MIDDLE, 190, '#ffe2a8', { opacity: 0.4 }),
  placed(
    [230, MIDDLE - 50],
    38,
    1,
    path('M-19 30L-11 150H11L19 30Z', '#140807'),
    rect(-32, -50, 64, 76, '#140807', { rx: 30 }),
    path('M-30 -8H30', 'none', stroke('#d9a77a', 5)),
  ),
  path(`M175 ${MIDDLE + 20}L200 ${MIDDLE + 70}V${SIDE}`, 'none', stroke('#140807', 11)),
];

const TILES = [
  'M-75 -75H75A150 150 0 0 1 -75 75Z',
  'M-75 0A75 75 0 0 1 75 0Z',
  'M-75 -75H75L-75 75Z',
  'M-75 0a75 75 0 1 0 150 0a75 75 0 1 0 -150 0',
];

export const tiles: Motif = (random, inks) =>
  times(64, (index) =>
    placed(
      [(index % 8) * 150 + 75, Math.floor(index / 8) * 150 + 75],
      90 * random.whole(0, 3),
      1,
      path(random.pick(TILES), random.pick(inks)),
    ),
  );

export const hills: Motif = (random, [sun, ...ridges]) => [
  circle(950, 560, 150, sun, { opacity: 0.25 }),
  circle(950, 560, 90, sun),
  ...ridges.map((ink, index) => {
    const points = times(7, (at): [number, number] => [at * 220 - 60, 600 + index * 75 + random.between(-55, 55)]);
    return path(`${curve(points)}V${SIDE}H-60Z`, ink);
  }),
];

export const hearts: Motif = (random, inks) =>
  scattered(random, 150).map((place) =>
    placed(
      place,
      random.between(-30, 30),
      random.between(0.5, 1.2),
      path('M0 48C-90 -10 -36 -78 0 -28C36 -78 90 -10 0 48Z', random.pick(inks), { opacity: random.between(0.5, 1) }),
    ),
  );

export const weave: Motif = (random, inks) =>
  times(144, (index) => {
    const [column, row] = [index % 12, Math.floor(index / 12)];
    const ink = random.pick(inks);
    const threads = times(3, (thread) => rect(-46, -46 + thread * 33, 92, 26, ink, { rx: 13, opacity: 0.8 }));
    return placed([column * 100 + 50, row * 100 + 50], ((column + row) % 2) * 90, 1, ...threads);
  });

export const ripples: Motif = (_random, inks) =>
  [
    [190, 560],
    [1010, 690],
    [700, 130],
    [420, 1120],
  ].flatMap(([x, y], drop) =>
    times(14, (ring) =>
      circle(x, y, 20 + ring ** 1.35 * 16, 'none', stroke(inks[drop % inks.length], 9 - ring / 2, 0.9 - ring / 16)),
    ),
  );

export const constellation: Motif = (random, inks) => {
  const stars = scattered(random, 135).map(([x, y]) => [x + random.between(-30, 30), y + random.between(-30, 30)]);
  const links = stars.flatMap(([x1, y1], index) =>
    stars
      .slice(index + 1)
      .filter(([x2, y2]) => Math.hypot(x2 - x1, y2 - y1) < 160)
      .map(([x2, y2]) => element('line', { x1, y1, x2, y2, ...stroke(inks[0], 2.5, 0.45) })),
  );
  return [...links, ...stars.map(([x, y]) => circle(x, y, random.between(5, 15), random.pick(inks)))];
};

export const bunting: Motif = (random, inks) =>
  times(9, (row) => {
    const heightAt = (x: number) => row * 150 - 60 + 55 * Math.sin(x / 230 + row * 1.7);
    return times(17, (index) => {
      const x = index * 76 - 30;
      const [left, right] = [heightAt(x), heightAt(x + 76)];
      return (
        path(`M${x + 5} ${left}L${x + 71} ${right}L${x + 38} ${(left + right) / 2 + 80}Z`, random.pick(inks)) +
        path(`M${x} ${left}L${x + 76} ${right}`, 'none', stroke('#fff', 3, 0.7))
      );
    });
  }).flat();

export const skyline: Motif = (random, [sun, ...rows]) => [
  circle(820, 560, 300, sun, { opacity: 0.22 }),
  circle(820, 560, 210, sun),
  ...rows.flatMap((ink, row) => {
    const houses: string[] = [];
    for (let x = -20; x < SIDE; ) {
      const [width, top] = [random.between(70, 160), 620 + row * 110 + random.between(-70, 70)];
      houses.push(rect(x, top, width + 1, SIDE, ink));
      for (let lit = 0; lit < row * 3; lit++) {
        houses.push(
          rect(x + 12 + 22 * random.whole(0, 2), top + 24 + 34 * random.whole(0, 6), 10, 16, sun, { opacity: 0.8 }),
        );
      }
      x += width;
    }
    return houses;
  }),
];
