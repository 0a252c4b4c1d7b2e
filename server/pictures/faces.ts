import { colord, extend } from 'colord';
import mixPlugin from 'colord/plugins/mix';
import { lookOf } from '../world/sample/crowd';
import { backHair, frontHair, type Hair } from './hair';
import { type Random, randomFor } from './random';
import type { Drawing } from './render';
import { blur, circle, defs, element, group, linear, path, radial, rect, times } from './svg';

extend([mixPlugin]);

const SIZE = 480;
const X = SIZE / 2;

const SKIN = ['#f5d2bd', '#e9bd9c', '#d39f78', '#b27850', '#85543a', '#5c3a2b'];
const LIGHTS = [
  ['#ff4f9a', '#3aa0ff'],
  ['#ff8a3d', '#7a4dff'],
  ['#ffc46b', '#ff5470'],
  ['#35e0c2', '#ff5fa2'],
  ['#9b7bff', '#ffb45c'],
  ['#ffe0a8', '#6fb7ff'],
];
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

const tint = (colour: string, other: string, share: number) => colord(colour).mix(other, share).toHex();

function background(random: Random, [warm, cold]: string[]) {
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

type Head = { width: number; chin: number; jaw: number };

const outline = ({ width: w, chin, jaw }: Head) =>
  `M${X} 104C${X + w * 0.72} 104 ${X + w} 150 ${X + w} 208C${X + w} 262 ${X + w * jaw} 296 ${X + w * 0.34} ${chin - 6}` +
  `Q${X} ${chin + 9} ${X - w * 0.34} ${chin - 6}C${X - w * jaw} 296 ${X - w} 262 ${X - w} 208C${X - w} 150 ${X - w * 0.72} 104 ${X} 104Z`;

function body(random: Random, skin: string, clothes: string, isFeminine: boolean) {
  const shoulder = isFeminine ? 150 : 178;
  const neck = isFeminine ? 38 : 48;
  const shadow = tint(skin, '#2a0f1c', 0.42);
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

function eye(side: 1 | -1, random: { iris: string; lid: string; skin: string; open: number; lashes: boolean }) {
  const { iris, lid, skin, open, lashes } = random;
  const x = X + side * 37;
  const y = 212;
  const almond = `M${x - 17} ${y + 2}Q${x} ${y - open * 1.5} ${x + 17} ${y + (side > 0 ? -1 : 2)}Q${x} ${y + open * 1.05} ${x - 17} ${y + 2}Z`;
  const id = side > 0 ? 'right' : 'left';
  return [
    defs(`<clipPath id="${id}"><path d="${almond}"/></clipPath>`),
    element('ellipse', {
      cx: x,
      cy: y - 2,
      rx: 25,
      ry: 15,
      fill: tint(skin, '#35101c', 0.34),
      filter: 'url(#soft)',
      opacity: 0.55,
    }),
    path(almond, '#f3ece6'),
    group(
      { 'clip-path': `url(#${id})` },
      circle(x, y - 1, 9.4, iris),
      circle(x, y - 1, 4.6, '#120c0c'),
      circle(x + 3.4, y - 4.6, 2.3, '#fff'),
      rect(x - 20, y - 18, 40, 10, '#00000040'),
    ),
    path(`M${x - 18} ${y + 2}Q${x} ${y - open * 1.6} ${x + 18} ${y}`, 'none', {
      stroke: lid,
      'stroke-width': lashes ? 4.4 : 3,
      'stroke-linecap': 'round',
    }),
    lashes
      ? path(`M${x + side * 16} ${y - 1}l${side * 8} -6`, 'none', {
          stroke: lid,
          'stroke-width': 3,
          'stroke-linecap': 'round',
        })
      : '',
  ].join('');
}

const brow = (side: 1 | -1, colour: string, heavy: number, lift: number) => {
  const x = X + side * 38;
  const inner = x - side * 20;
  const outer = x + side * 23;
  const y = 189 - lift;
  return path(
    `M${inner} ${y + 4}Q${x + side * 4} ${y - 9} ${outer} ${y + 4}Q${x + side * 2} ${y - 9 + heavy} ${inner} ${y + 4 + heavy}Z`,
    colour,
    { opacity: 0.92 },
  );
};

function nose(skin: string, width: number) {
  const dark = tint(skin, '#3a0f18', 0.4);
  return [
    path(`M${X - 5} 204Q${X - 13} 240 ${X - width} 250Q${X} 266 ${X + width} 250`, 'none', {
      stroke: dark,
      'stroke-width': 7,
      filter: 'url(#soft)',
      opacity: 0.5,
    }),
    path(
      `M${X - width} 248Q${X - width - 3} 257 ${X - 7} 256Q${X} 262 ${X + 7} 256Q${X + width + 3} 257 ${X + width} 248`,
      'none',
      { stroke: dark, 'stroke-width': 2.6, 'stroke-linecap': 'round', opacity: 0.85 },
    ),
    element('ellipse', { cx: X + 1, cy: 240, rx: 5, ry: 10, fill: '#fff', opacity: 0.22, filter: 'url(#soft)' }),
  ].join('');
}

function mouth(random: Random, skin: string, isFeminine: boolean) {
  const lips =
    isFeminine && random.chance(0.5) ? random.pick(['#b3304a', '#a23b52', '#c4525f']) : tint(skin, '#8e2d3c', 0.42);
  const wide = random.between(25, 33);
  const y = 284;
  if (random.chance(0.62)) {
    const laugh = random.between(15, 23);
    return [
      path(
        `M${X - wide} ${y - 4}Q${X} ${y + 3} ${X + wide} ${y - 4}Q${X} ${y + laugh * 1.9} ${X - wide} ${y - 4}Z`,
        '#5b1a24',
      ),
      path(
        `M${X - wide + 4} ${y - 2}Q${X} ${y + 4} ${X + wide - 4} ${y - 2}Q${X} ${y + laugh * 0.95} ${X - wide + 4} ${y - 2}Z`,
        '#fbf6f0',
      ),
      path(
        `M${X - wide} ${y - 4}Q${X} ${y + 3} ${X + wide} ${y - 4}Q${X} ${y + laugh * 1.9} ${X - wide} ${y - 4}Z`,
        'none',
        { stroke: lips, 'stroke-width': 5, 'stroke-linejoin': 'round' },
      ),
    ].join('');
  }
  return [
    path(
      `M${X - wide} ${y}Q${X - 9} ${y - 9} ${X} ${y - 4}Q${X + 9} ${y - 9} ${X + wide} ${y}Q${X} ${y + 19} ${X - wide} ${y}Z`,
      lips,
    ),
    path(`M${X - wide - 2} ${y - 1}Q${X} ${y + 9} ${X + wide + 2} ${y - 2}`, 'none', {
      stroke: tint(lips, '#2a0710', 0.6),
      'stroke-width': 2.6,
      'stroke-linecap': 'round',
    }),
  ].join('');
}

function beard(random: Random, face: string, colour: string) {
  const kind = random.pick(['full', 'stubble', 'moustache', 'none', 'none', 'stubble']);
  if (kind === 'none') return '';
  const moustache = path(
    `M${X - 33} 279Q${X - 16} 261 ${X} 267Q${X + 16} 261 ${X + 33} 279Q${X + 14} 273 ${X} 275Q${X - 14} 273 ${X - 33} 279Z`,
    colour,
  );
  if (kind === 'moustache') return moustache;
  const cover = `M${X - 90} 226Q${X - 62} 262 ${X - 40} 266Q${X} 252 ${X + 40} 266Q${X + 62} 262 ${X + 90} 226V352H${X - 90}Z M${X - 30} 284Q${X} 272 ${X + 30} 284Q${X} 314 ${X - 30} 284Z`;
  return group(
    { 'clip-path': 'url(#face)' },
    path(cover, colour, { 'fill-rule': 'evenodd', filter: 'url(#soft)', opacity: kind === 'full' ? 0.95 : 0.34 }),
    kind === 'full' ? moustache : '',
    path(face, 'none'),
  );
}

function glasses(random: Random) {
  const frame = random.pick(['#18151a', '#18151a', '#7a4a24', '#c8a24a']);
  const round = random.chance(0.5);
  const lens = (side: 1 | -1) =>
    rect(X + side * 38 - 27, 190, 54, round ? 50 : 42, '#ffffff18', {
      rx: round ? 25 : 11,
      stroke: frame,
      'stroke-width': 4.5,
    });
  return [
    lens(-1),
    lens(1),
    path(`M${X - 11} 207Q${X} 200 ${X + 11} 207M${X - 65} 206L${X - 84} 201M${X + 65} 206L${X + 84} 201`, 'none', {
      stroke: frame,
      'stroke-width': 4.5,
    }),
  ].join('');
}

function chooseHair(random: Random, isFeminine: boolean, tone: number): Hair {
  const natural =
    tone >= 4 ? ['#17110f', '#1f1512', '#2b1a14'] : ['#17110f', '#3a241a', '#5c3a24', '#8a5a34', '#c79a58', '#a54c26'];
  const colour = random.chance(0.08)
    ? random.pick(['#e06c9f', '#d9d4cf', '#4f8fd6'])
    : random.pick(natural.slice(0, tone <= 1 ? 6 : 4));
  const curly = tone >= 4;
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
  const { isFeminine, tone } = lookOf(name) ?? { isFeminine: random.chance(0.5), tone: random.whole(0, 5) };
  const skin = SKIN[tone];
  const lights = random.pick(LIGHTS);
  const hair = chooseHair(random, isFeminine, tone);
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
  const ear = (side: 1 | -1) =>
    element('ellipse', { cx: X + side * (head.width + 3), cy: 226, rx: 12, ry: 22, fill: tint(skin, '#4a1a20', 0.16) });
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
