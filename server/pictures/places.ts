import { organizations } from '../world/sample/organizations';
import { line } from './lettering';
import { type Random, randomFor } from './random';
import type { Drawing } from './render';
import { blur, circle, curve, defs, element, group, linear, path, radial, rect, times } from './svg';

const SIZE = 600;

const wave = (y: number, height: number, colour: string) => {
  const points = times(9, (index): [number, number] => [index * 80 - 20, y + (index % 2 ? height : 0)]);
  return path(`${curve(points)}V640H-20Z`, colour);
};

const emblems: Record<string, () => string> = {
  'harbour-nights': () =>
    [
      defs(
        linear('night', [
          [0, '#0d0b26'],
          [1, '#3d1760'],
        ]),
        blur('glow', 16),
      ),
      rect(0, 0, SIZE, SIZE, 'url(#night)'),
      circle(300, 268, 128, '#ff4f93', { filter: 'url(#glow)', opacity: 0.7 }),
      circle(300, 268, 118, '#ffd9e7'),
      circle(346, 236, 104, '#1d1040'),
      wave(372, 34, '#ff2e88'),
      wave(412, 34, '#8b2fd0'),
      wave(452, 34, '#0d0b26'),
    ].join(''),
  'low-tide-collective': () =>
    [
      rect(0, 0, SIZE, SIZE, '#f3e9d6'),
      path('M160 300a140 140 0 0 1 280 0Z', '#e4572e'),
      times(5, (index) =>
        rect(110 + index * 34, 322 + index * 40, 380 - index * 68, 22, index % 2 ? '#e4572e' : '#1d5c63', { rx: 11 }),
      ).join(''),
    ].join(''),
};

const HOUSE_COLOURS = [
  ['#ff5a3c', '#ffb45c', '#ffe0c2'],
  ['#2ec4b6', '#3a86ff', '#d7fff9'],
  ['#f72585', '#7b2cbf', '#ffd9ec'],
  ['#ffd23f', '#ee6c4d', '#fff3c4'],
  ['#80ed99', '#22a699', '#e3ffe9'],
  ['#b8b8ff', '#6c63ff', '#f0f0ff'],
];

/** The other sample organizations are known by their initials and their colours. */
function houseStyle(name: string) {
  const index = organizations.findIndex(({ url }) => url === name);
  if (index < 0) return undefined;
  const initials = organizations[index].name.replace(/[^A-Z]/g, '').slice(0, 2);
  return { initials, colours: HOUSE_COLOURS[index % HOUSE_COLOURS.length] };
}

export function drawEmblem(name: string): Drawing | undefined {
  if (Object.hasOwn(emblems, name)) return { width: SIZE, height: SIZE, svg: emblems[name]() };
  const style = houseStyle(name);
  if (!style) return undefined;
  const svg =
    rect(0, 0, SIZE, SIZE, style.colours[0]) +
    wave(450, 34, style.colours[1]) +
    line('serifItalic', style.initials, { x: SIZE / 2, y: 380, size: 290, align: 'middle', fill: '#14101f' });
  return { width: SIZE, height: SIZE, svg };
}

const WIDE = 1600;
const HIGH = 900;

/** Hands in the air, seen from the back of the room. */
function dancers(random: Random, y: number, colour: string, size: number) {
  const people: string[] = [];
  for (let x = -30; x < WIDE + 40; x += random.between(size * 0.7, size * 1.25)) {
    const head = y + random.between(-size * 0.35, size * 0.35);
    const shoulders = head + size * 0.62;
    people.push(
      element('ellipse', { cx: x, cy: head, rx: size * 0.25, ry: size * 0.31, fill: colour }),
      rect(x - size * 0.1, head, size * 0.2, size * 0.6, colour),
      path(
        `M${x - size * 0.6} ${head + 500}V${shoulders}Q${x - size * 0.5} ${head + size * 0.42} ${x} ${head + size * 0.4}Q${x + size * 0.5} ${head + size * 0.42} ${x + size * 0.6} ${shoulders}V${head + 500}Z`,
        colour,
      ),
    );
    for (const side of [-1, 1]) {
      if (!random.chance(0.32)) continue;
      const elbow = [x + side * size * random.between(0.62, 0.86), head - size * random.between(0, 0.25)];
      const hand = [x + side * size * random.between(0.3, 0.7), head - size * random.between(0.75, 1.15)];
      const limb = { stroke: colour, 'stroke-linecap': 'round', 'stroke-linejoin': 'round' };
      people.push(
        path(`M${x + side * size * 0.5} ${shoulders + size * 0.1}L${elbow}L${hand}`, 'none', {
          ...limb,
          'stroke-width': size * 0.15,
        }),
        path(`M${hand}l${side * size * 0.02} ${-size * 0.14}`, 'none', { ...limb, 'stroke-width': size * 0.17 }),
      );
    }
  }
  return people.join('');
}

function danceFloor(random: Random, [first, second, third]: string[]) {
  const beams = times(11, (index) => {
    const x = 90 + index * 142;
    const lean = random.between(-420, 420);
    return path(
      `M${x - 5} 40L${x + 5} 40L${x + lean + 130} 900L${x + lean - 130} 900Z`,
      random.pick([first, second, third]),
      {
        opacity: random.between(0.16, 0.42),
      },
    );
  });
  return [
    defs(
      linear('room', [
        [0, '#07060f'],
        [0.6, '#2a0f3a'],
        [1, '#0b0714'],
      ]),
      radial(
        'stage',
        [
          [0, '#fff', 0.95],
          [0.2, first, 0.65],
          [1, first, 0],
        ],
        { y: 0.55 },
      ),
      blur('beam', 12),
      blur('near', 3),
    ),
    rect(0, 0, WIDE, HIGH, 'url(#room)'),
    group({ filter: 'url(#beam)', style: 'mix-blend-mode:screen' }, ...beams),
    circle(WIDE / 2, 430, 560, 'url(#stage)', { opacity: 0.8 }),
    times(11, (index) => circle(90 + index * 142, 42, 9, '#fff')).join(''),
    times(60, () =>
      circle(random.between(0, WIDE), random.between(80, 700), random.between(1, 4), '#fff', {
        opacity: random.between(0.1, 0.6),
      }),
    ).join(''),
    dancers(random, 560, '#2b1238', 66),
    dancers(random, 650, '#1a0a26', 92),
    group({ filter: 'url(#near)' }, dancers(random, 800, '#07040d', 150)),
  ].join('');
}

const panoramas: Record<string, (random: Random) => string> = {
  'harbour-nights': (random) => danceFloor(random, ['#ff3d8f', '#38c6ff', '#8c5bff']),
  'low-tide-collective': (random) =>
    danceFloor(random, ['#ffb45c', '#ff6a4d', '#ffe0a8']) +
    line('serifItalic', 'come in, the tide is out', { x: WIDE / 2, y: 190, size: 110, align: 'middle', fill: '#fff' }),
};

export function drawPanorama(name: string): Drawing | undefined {
  const random = randomFor(`panorama ${name}`);
  const style = houseStyle(name);
  const svg = Object.hasOwn(panoramas, name) ? panoramas[name](random) : style && danceFloor(random, style.colours);
  return svg ? { width: WIDE, height: HIGH, svg, grain: 0.12 } : undefined;
}
