/*
 * Composes a portrait from a name. Nearly all choices come from one generator keyed by that name,
 * so the order of the calls is part of the result. The figure is put together first and the
 * background after it, though the background is painted first. One head outline serves as skin, as
 * the `face` clip and as input for the beard. Filters, gradients and clips are shared by id across
 * the pieces, so these belong in a single SVG.
 */
import { lookOf } from '../world/sample/crowd';
import { beard, brow, eye, glasses, mouth, nose } from './faceFeatures';
import { backHair, frontHair, type Hair } from './hair';
import { type Random, randomFor } from './random';
import type { Drawing } from './render';
import { blur, circle, defs, element, group, linear, path, radial, rect, times } from './svg';
import { tint } from './tint';

const SIZE = 480;
/**
 * The feature and hair modules hold the same middle as a fixed 240. A new `SIZE` would move the
 * head away from them.
 */
const X = SIZE / 2;

/**
 * Ordered from light to dark and indexed by `tone`, 0 to 5. The thresholds for hair and iris
 * colours depend on this order.
 */
const SKIN = ['#f5d2bd', '#e9bd9c', '#d39f78', '#b27850', '#85543a', '#5c3a2b'];
/**
 * The first colour of a pair lights the picture from the left edge, the second from the right.
 */
const LIGHTS = [
  ['#ff4f9a', '#3aa0ff'],
  ['#ff8a3d', '#7a4dff'],
  ['#ffc46b', '#ff5470'],
  ['#35e0c2', '#ff5fa2'],
  ['#9b7bff', '#ffb45c'],
  ['#ffe0a8', '#6fb7ff'],
];
const HATS = ['#c8553d', '#d9a441', '#2f5d62', '#3d4b6e', '#7a8450', '#54323f'];
const CLOTHES = [
  '#16161b',
  '#f2eee6',
  '#2b3a67',
  '#7b2d43',
  '#c9a13b',
  '#3c5a4a',
  '#d96c4a',
  '#8d99ae',
  '#4b3f72',
  '#e7b7c8',
];

function background(random: Random, [warm, cold]: string[]) {
  // `warm` is listed twice, so about half of the lights take it. Centres may lie up to 20 outside
  // the picture, which lets lights be cut off at the sides.
  const lights = times(16, () =>
    circle(
      random.between(-20, 500),
      random.between(-20, 360),
      random.between(10, 52),
      random.pick([warm, cold, '#ffffff', warm]),
      {
        opacity: random.between(0.12, 0.5),
      },
    ),
  );
  // `soft` and `softer` are not used by the background itself. The figure needs them, so they
  // can't be dropped here.
  return (
    defs(
      linear(
        'room',
        [
          [0, tint(cold, '#0b0a14', 0.72)],
          [1, tint(warm, '#120b18', 0.7)],
        ],
        25,
      ),
      blur('far', 9),
      blur('soft', 5),
      blur('softer', 14),
    ) +
    rect(0, 0, SIZE, SIZE, 'url(#room)') +
    group({ filter: 'url(#far)' }, ...lights)
  );
}

/**
 * `width` is half the width of the head, `chin` a y position, and `jaw` the share of `width` that
 * the lower cheek keeps: nearer 1 is squarer.
 */
type Head = { width: number; chin: number; jaw: number };

/**
 * Runs clockwise from the crown at y 104 and is widest at y 208. The chin curve ends 6 above
 * `chin` and has its control 9 below it, so its lowest point is 1.5 below: 331.5 for a chin of
 * 330.
 */
const outline = ({ width: w, chin, jaw }: Head) =>
  `M${X} 104C${X + w * 0.72} 104 ${X + w} 150 ${X + w} 208C${X + w} 262 ${X + w * jaw} 296 ${X + w * 0.34} ${chin - 6}` +
  `Q${X} ${chin + 9} ${X - w * 0.34} ${chin - 6}C${X - w * jaw} 296 ${X - w} 262 ${X - w} 208C${X - w} 150 ${X - w * 0.72} 104 ${X} 104Z`;

function body(random: Random, skin: string, clothes: string, isFeminine: boolean) {
  const shoulder = isFeminine ? 150 : 178;
  const neck = isFeminine ? 38 : 48;
  const shadow = tint(skin, '#2a0f1c', 0.42);
  // The picked number is the control point of the neckline, which dips half way to it from y 372:
  // 430 gives a lowest point at 401. The pick happens for everybody, whatever the build.
  const torso = `M${X - neck - 12} 372C${X - shoulder * 0.7} 386 ${X - shoulder} 400 ${X - shoulder - 14} 500H${X + shoulder + 14}C${X + shoulder} 400 ${X + shoulder * 0.7} 386 ${X + neck + 12} 372Q${X} ${random.pick([404, 430, 392])} ${X - neck - 12} 372Z`;
  return [
    path(`M${X - neck} 270V372Q${X} 450 ${X + neck} 372V270Z`, skin),
    path(`M${X - neck} 296Q${X} 372 ${X + neck} 296V340Q${X} 392 ${X - neck} 322Z`, shadow, {
      filter: 'url(#soft)',
      opacity: 0.75,
    }),
    path(`M${X - shoulder * 0.8} 410Q${X} 372 ${X + shoulder * 0.8} 410V500H${X - shoulder * 0.8}Z`, skin, {
      opacity: isFeminine ? 1 : 0,
    }),
    path(torso, clothes),
    path(torso, 'url(#fold)'),
  ].join('');
}

/**
 * Leaves out `hat`, which the caller adds from a generator of its own.
 */
function chooseHair(random: Random, isFeminine: boolean, tone: number): Omit<Hair, 'hat'> {
  const natural =
    tone >= 4 ? ['#17110f', '#1f1512', '#2b1a14'] : ['#17110f', '#3a241a', '#5c3a24', '#8a5a34', '#c79a58', '#a54c26'];
  // Eight in a hundred get a dyed colour. Otherwise tones 0 and 1 choose from all six natural
  // colours and tones 2 and 3 from the first four. The dark list has three entries, so the slice
  // to 4 keeps it whole.
  const colour = random.chance(0.08)
    ? random.pick(['#e06c9f', '#d9d4cf', '#4f8fd6'])
    : random.pick(natural.slice(0, tone <= 1 ? 6 : 4));
  const curly = tone >= 4;
  // Styles listed twice are twice as likely. `as const` keeps the entries as literal style names;
  // plain strings would not fit `Hair['style']`.
  const feminine = curly
    ? (['cloud', 'braids', 'bun', 'long', 'cloud'] as const)
    : (['long', 'waves', 'bob', 'bun', 'fringe', 'long'] as const);
  const masculine = curly
    ? (['crop', 'curls', 'buzz', 'curls', 'beanie'] as const)
    : (['quiff', 'crop', 'curls', 'quiff', 'swept', 'beanie'] as const);
  return { style: random.pick<Hair['style']>(isFeminine ? feminine : masculine), colour };
}

/** Somebody on a night out, in the light of the place. */
export function drawFace(name: string): Drawing {
  const random = randomFor(`face ${name}`);
  // The two fallback draws happen only for a name without a known look. `tone` has to be a whole
  // number from 0 to 5, or `SKIN[tone]` is undefined.
  const { isFeminine, tone } = lookOf(name) ?? { isFeminine: random.chance(0.5), tone: random.whole(0, 5) };
  const skin = SKIN[tone];
  const lights = random.pick(LIGHTS);
  // The hat has its own key and takes no draw from the face's generator, so changing `HATS` leaves
  // the rest of the portrait as it was. It is picked even when the style is not a beanie.
  const hair = { ...chooseHair(random, isFeminine, tone), hat: randomFor(`hat ${name}`).pick(HATS) };
  const head = {
    width: random.between(isFeminine ? 73 : 78, isFeminine ? 80 : 87),
    chin: random.between(322, 334),
    jaw: isFeminine ? random.between(0.74, 0.82) : random.between(0.86, 0.97),
  };
  const face = outline(head);
  const dark = tint(hair.colour, '#120b0b', 0.35);
  const eyes = {
    iris: tone >= 3 ? random.pick(['#3b2416', '#2a1a12']) : random.pick(['#3b2416', '#5c7a52', '#4d7a9c', '#6b4a2a']),
    lid: '#1c1213',
    skin,
    open: random.between(8.5, 11.5),
    lashes: isFeminine,
  };
  // The ear's centre is 3 outside the edge of the head and its radius 12, so about 15 stays
  // visible once the face is painted over it.
  const ear = (side: 1 | -1) =>
    element('ellipse', { cx: X + side * (head.width + 3), cy: 226, rx: 12, ry: 22, fill: tint(skin, '#4a1a20', 0.16) });
  // The order counts twice. Later entries cover earlier ones: back hair lies behind everything,
  // front hair covers the brows, and glasses lie on top. The entries are also evaluated in this
  // order, so swapping two that draw from `random` changes the portrait.
  const figure = [
    backHair(hair, head.width),
    group({ transform: 'translate(0 -34)' }, body(random, skin, random.pick(CLOTHES), isFeminine)),
    ear(-1),
    ear(1),
    path(face, skin),
    group(
      { 'clip-path': 'url(#face)' },
      path(face, 'url(#form)'),
      circle(X - 48, 258, 24, '#e0485a', { filter: 'url(#softer)', opacity: 0.26 }),
      circle(X + 48, 258, 24, '#e0485a', { filter: 'url(#softer)', opacity: 0.26 }),
      element('ellipse', { cx: X - 10, cy: 146, rx: 42, ry: 20, fill: '#fff', opacity: 0.16, filter: 'url(#softer)' }),
    ),
    isFeminine ? '' : beard(random, face, dark),
    eye(-1, eyes),
    eye(1, eyes),
    brow(-1, dark, isFeminine ? 5 : 8, random.between(0, 4)),
    brow(1, dark, isFeminine ? 5 : 8, random.between(0, 4)),
    nose(skin, isFeminine ? random.between(12, 15) : random.between(14, 18)),
    mouth(random, skin, isFeminine),
    frontHair(hair, head.width),
    random.chance(0.2) ? glasses(random) : '',
  ];
  // The figure's transform works from right to left: a tilt around (240, 420), then the scale,
  // then the shift. The shift keeps the middle in place, as 240 × 1.32 − 77 is 239.8. The body
  // ends at 500 − 34 = 466, which lands near y 571, well below the picture's edge, so a tilt shows
  // no gap.
  const svg = [
    background(random, lights),
    defs(
      `<clipPath id="face"><path d="${face}"/></clipPath>`,
      linear(
        'form',
        [
          [0, '#2a0d1c', 0.5],
          [0.3, '#2a0d1c', 0],
          [0.7, '#fff', 0],
          [1, '#fff', 0.14],
        ],
        90,
      ),
      linear('fold', [
        [0, '#000', 0.1],
        [1, '#000', 0.42],
      ]),
      radial(
        'warm',
        [
          [0, lights[0], 0.75],
          [1, lights[0], 0],
        ],
        { x: 0.04, y: 0.3, r: 0.62 },
      ),
      radial(
        'cold',
        [
          [0, lights[1], 0.8],
          [1, lights[1], 0],
        ],
        { x: 0.98, y: 0.42, r: 0.62 },
      ),
    ),
    group(
      { transform: `translate(-77 -44) scale(1.32) rotate(${random.between(-6, 6).toFixed(1)} ${X} 420)` },
      ...figure,
    ),
    rect(0, 0, SIZE, SIZE, 'url(#warm)', { style: 'mix-blend-mode:soft-light' }),
    rect(0, 0, SIZE, SIZE, 'url(#cold)', { style: 'mix-blend-mode:soft-light' }),
    rect(0, 0, SIZE, SIZE, 'url(#cold)', { style: 'mix-blend-mode:screen', opacity: 0.22 }),
  ];
  return { width: SIZE, height: SIZE, svg: svg.join(''), grain: 0.1 };
}
