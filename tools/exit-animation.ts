// Draws the closing animation of onboarding: the logo's arcs part, and "your world is waiting" rises between them.
//   npx tsx tools/exit-animation.ts
import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { type PathCommand, parse } from 'opentype.js';
import { monogram } from '../src/ui/foundation/icons/markOutlines';

type Point = [x: number, y: number];
type Key = [frame: number, value: number | Point];
type Motion = Partial<Record<'opacity' | 'shift' | 'scale' | 'pivot', Key[]>>;
type Layer = Record<string, unknown>;

const [WIDTH, HEIGHT, FRAMES] = [393, 852, 240];
const CENTRE: Point = [WIDTH / 2, HEIGHT / 2];
const [WHITE, NEAR_WHITE, BLACK] = [1, 0.96, 0];

const FONT_SIZE = 56;
const LINE_HEIGHT = 56;
/** The logo's 25 x 16 points, enlarged. */
const LOGO_SCALE = 5;
/** How far each arc travels, and between which frames. */
const REACH = 100;
const [OPENS, IS_OPEN, LEAVES] = [38, 92, 176];

const assetsFolder = path.join(__dirname, '../assets');
const font = parse(new Uint8Array(readFileSync(`${assetsFolder}/fonts/Display-Medium.ttf`)).buffer);

const fixed = (k: unknown) => ({ a: 0, k });
const EASE = { o: { x: 0.4, y: 0 }, i: { x: 0.1, y: 1 } };

function animated(keys: Key[] | undefined, still: number | Point, toValue: (value: Point) => number[]) {
  const numbersOf = (value: number | Point) => toValue(typeof value === 'number' ? [value, value] : value);
  if (keys) return { a: 1, k: keys.map(([t, value]) => ({ t, s: numbersOf(value), ...EASE })) };
  const value = numbersOf(still);
  return fixed(value.length > 1 ? value : value[0]);
}

const fromCentre = ([x, y]: Point) => [CENTRE[0] + x, CENTRE[1] + y, 0];

const transform = ({ opacity, shift, scale, pivot }: Motion) => ({
  o: animated(opacity, 100, ([value]) => [value]),
  r: fixed(0),
  p: animated(shift, 0, fromCentre),
  a: animated(pivot, 0, fromCentre),
  s: animated(scale, 100, ([x, y]) => [x, y, 100]),
});

const assets: { id: string; layers: Layer[] }[] = [];

/** The first layer lies on top. `parent` counts the layers from 1. */
const numbered = (layers: Layer[]) =>
  layers.map((layer, index) => ({ ddd: 0, ind: index + 1, sr: 1, ip: 0, op: FRAMES, st: 0, ...layer }));

const pivotLayer = (motion: Motion, more?: Layer): Layer => ({ ty: 3, ks: transform(motion), ...more });

function group(layers: Layer[], motion: Motion = {}, more?: Layer): Layer {
  const id = String(assets.length);
  assets.push({ id, layers: numbered(layers) });
  return { ty: 0, refId: id, w: WIDTH, h: HEIGHT, ks: transform(motion), ...more };
}

const filled = (shapes: object[], grey: number, motion: Motion = {}, more?: Layer): Layer => ({
  ty: 4,
  ks: transform(motion),
  shapes: [...shapes, { ty: 'fl', c: fixed([grey, grey, grey, 1]), o: fixed(100), r: 1 }],
  ...more,
});

/** Outlines as closed curves, whose handles are given from their own corner. */
function curves(commands: PathCommand[]) {
  const outlines: { v: Point[]; i: Point[]; o: Point[] }[] = [];
  const towards = ([x, y]: Point, toX: number, toY: number, share: number): Point => [
    (toX - x) * share,
    (toY - y) * share,
  ];
  for (const command of commands) {
    if (command.type === 'Z') continue;
    if (command.type === 'M') outlines.push({ v: [], i: [], o: [] });
    const { v, i, o } = outlines[outlines.length - 1];
    const [last, corner] = [v.length - 1, [command.x, command.y] as Point];
    let incoming: Point = [0, 0];
    if (command.type === 'Q' || command.type === 'C') {
      const isCubic = command.type === 'C';
      const share = isCubic ? 1 : 2 / 3;
      o[last] = towards(v[last], command.x1, command.y1, share);
      incoming = towards(corner, isCubic ? command.x2 : command.x1, isCubic ? command.y2 : command.y1, share);
    }
    v.push(corner);
    i.push(incoming);
    o.push([0, 0]);
  }
  return outlines.map((outline) => ({ ty: 'sh', ks: fixed({ ...outline, c: true }) }));
}

/** One of the logo's outlines, with the logo in the middle of the picture. */
function logoPart(outline: string) {
  const commands: PathCommand[] = [];
  for (const [, type, numbers] of outline.matchAll(/([A-Y])([^A-Z]*)/g)) {
    const placed = numbers
      .split(' ')
      .map((text, index) => (Number(text) - (index % 2 ? 7.15 : 12.5)) * LOGO_SCALE + CENTRE[index % 2]);
    const [x, y] = placed.slice(-2);
    const [x1, y1, x2, y2] = placed;
    const before = commands[commands.length - 1];
    if (type === 'S' && before.type === 'C') {
      commands.push({ type: 'C', x1: 2 * before.x - before.x2, y1: 2 * before.y - before.y2, x2: x1, y2: y1, x, y });
    } else commands.push({ type, x1, y1, x2, y2, x, y } as PathCommand);
  }
  return curves(commands);
}

/** `side` is -1 for the left arc. Two echoes of it run on outwards. */
function arc(side: number, parent: number) {
  const outline = logoPart(monogram.arcs[side < 0 ? 0 : 1]);
  const own: Point = [side * 51, 0];
  const at = (distance: number): Point => [own[0] + side * distance, 0];
  const opening: Motion = {
    pivot: [
      [0, own],
      [FRAMES, own],
    ],
    shift: [
      [OPENS, at(0)],
      [IS_OPEN, at(REACH)],
      [LEAVES, at(REACH)],
      [FRAMES, at(REACH + 90)],
    ],
    scale: [
      [OPENS, 100],
      [IS_OPEN, [100, 205]],
    ],
  };
  const echo = (start: number) =>
    filled(
      outline,
      NEAR_WHITE,
      {
        pivot: opening.pivot,
        shift: [
          [start, at(0)],
          [start + 80, at(46)],
        ],
        scale: [
          [start, 100],
          [start + 80, [80, 170]],
        ],
        opacity: [
          [start, 0],
          [start + 8, 45],
          [start + 80, 0],
        ],
      },
      { parent: 3 },
    );
  const echoes = group([echo(IS_OPEN - 12), echo(IS_OPEN + 22), pivotLayer(opening)]);
  return group([filled(outline, WHITE, opening), echoes], {}, { parent });
}

// Letter by letter: the library can't read this font's rules for whole words.
const widthOf = (text: string) =>
  [...text].reduce((sum, letter) => sum + (font.charToGlyph(letter).advanceWidth ?? 0) / font.unitsPerEm - 0.02, 0) *
  FONT_SIZE;

const lettering = (text: string, x: number, y: number) =>
  [...text].flatMap((letter, place) =>
    curves(font.charToGlyph(letter).getPath(x + widthOf(text.slice(0, place)), y, FONT_SIZE).commands),
  );

function line(words: [string, string], row: number) {
  const left = CENTRE[0] - widthOf(words.join(' ')) / 2;
  const baseline = CENTRE[1] + (row - 0.5) * LINE_HEIGHT + FONT_SIZE * 0.26;

  const word = (text: string, place: number) => {
    const x = left + (place ? widthOf(`${words[0]} `) : 0);
    const start = OPENS + 14 + (row * 2 + place) * 11;
    return group(
      [
        filled(lettering(text, x, baseline), NEAR_WHITE, {}, { parent: 2 }),
        pivotLayer({
          shift: [
            [start, [0, 24]],
            [start + 34, [0, 0]],
          ],
        }),
      ],
      {
        opacity: [
          [start, 0],
          [start + 26, 100],
        ],
      },
      { parent: 3 },
    );
  };
  return group([
    ...words.map(word),
    pivotLayer({
      shift: [
        [LEAVES, [0, 0]],
        [FRAMES, [0, (row - 0.5) * 24]],
      ],
    }),
  ]);
}

const gap = { ty: 'rc', p: fixed(CENTRE), s: fixed([2 * (REACH + 45), HEIGHT]), r: fixed(0) };
const [LOGO, WORDS, STAGE] = [6, 7, 8];

const layers = numbered([
  arc(-1, LOGO),
  arc(1, LOGO),
  group(
    [filled(logoPart(monogram.letter), WHITE)],
    {
      scale: [
        [OPENS - 4, 100],
        [OPENS + 16, 40],
      ],
      opacity: [
        [0, 0],
        [16, 100],
        [OPENS - 4, 100],
        [OPENS + 12, 0],
      ],
    },
    { parent: LOGO },
  ),
  // The words show only in the gap between the arcs.
  group(
    [
      filled([gap], BLACK, {
        scale: [
          [OPENS, [28, 100]],
          [IS_OPEN, 100],
        ],
      }),
    ],
    {},
    { parent: STAGE, td: 1 },
  ),
  group([line(['your', 'world'], 0), line(['is', 'waiting'], 1)], {}, { parent: WORDS, tt: 1 }),
  pivotLayer(
    {
      scale: [
        [0, 70],
        [30, 100],
      ],
    },
    { parent: STAGE },
  ),
  pivotLayer(
    {
      scale: [
        [OPENS, 92],
        [IS_OPEN + 30, 100],
      ],
    },
    { parent: STAGE },
  ),
  pivotLayer({
    scale: [
      [LEAVES, 100],
      [FRAMES, 150],
    ],
  }),
]);

const animation = { v: '5.7.4', fr: 60, ip: 0, op: FRAMES, w: WIDTH, h: HEIGHT, ddd: 0, assets, layers };
const rounded = (_: string, value: unknown) => (typeof value === 'number' ? Math.round(value * 100) / 100 : value);
writeFileSync(`${assetsFolder}/onboarding/your-world-is-waiting.json`, `${JSON.stringify(animation, rounded)}\n`);
