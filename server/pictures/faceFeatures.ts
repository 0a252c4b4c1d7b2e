/*
 * Draws the parts of a face as SVG strings around a fixed middle at x 240. `side` is 1 or -1 and
 * mirrors a part, so -1 lies left in the picture. The functions keep no state, but their markup
 * refers by id to a `soft` filter and a `face` clip path that the surrounding SVG has to define.
 * Those that take a `Random` use up draws from it, so an added or moved draw changes the choices
 * made after it.
 */
import type { Random } from './random';
import { circle, defs, element, group, path, rect } from './svg';
import { tint } from './tint';

/** The middle of the head. */
const X = 240;

type EyeLook = { iris: string; lid: string; skin: string; open: number; lashes: boolean };

/**
 * Paints from back to front: a blurred shadow, the white, the iris and pupil clipped to the white,
 * then the lid line over the clipped edge. The clip ids `left` and `right` hold for the whole
 * document, so one SVG has room for one pair of eyes.
 */
export function eye(side: 1 | -1, look: EyeLook) {
  const { iris, lid, skin, open, lashes } = look;
  const x = X + side * 37;
  const y = 212;
  // The curves reach only half way to their control points. With `open` 10 the left eye has its
  // corners at y 214 and its upper control at 197, so the lid peaks at 205.5.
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

/**
 * `side` keeps the thick end towards the nose: for 1 the brow runs from x 258 to 301, for -1 from
 * 222 to 179. Both edges meet at the outer end, which makes it a point, while `heavy` pushes the
 * lower edge down elsewhere. `lift` is subtracted because y grows downwards.
 */
export const brow = (side: 1 | -1, colour: string, heavy: number, lift: number) => {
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

/**
 * `width` is half the distance between the wings: 15 spans x 225 to 255. It should stay above 7,
 * since the nostril curves turn at fixed points 7 from the middle.
 */
export function nose(skin: string, width: number) {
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

export function mouth(random: Random, skin: string, isFeminine: boolean) {
  // `&&` stops early, so a masculine face spends no draw here, and a feminine one spends a second
  // only when lipstick wins.
  const lips =
    isFeminine && random.chance(0.5) ? random.pick(['#b3304a', '#a23b52', '#c4525f']) : tint(skin, '#8e2d3c', 0.42);
  const wide = random.between(25, 33);
  const y = 284;
  // The open mouth is layered: dark inside, teeth, then the lip line over both edges. With `laugh`
  // 20 the dark shape reaches y 301 in the middle and the teeth 292.5, which leaves a dark strip
  // below them.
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

export function beard(random: Random, face: string, colour: string) {
  // Repeated entries weigh more: `none` and `stubble` have two chances in six, the others one.
  const kind = random.pick(['full', 'stubble', 'moustache', 'none', 'none', 'stubble']);
  if (kind === 'none') return '';
  const moustache = path(
    `M${X - 33} 279Q${X - 16} 261 ${X} 267Q${X + 16} 261 ${X + 33} 279Q${X + 14} 273 ${X} 275Q${X - 14} 273 ${X - 33} 279Z`,
    colour,
  );
  if (kind === 'moustache') return moustache;
  // The second loop is the opening for the mouth, and it stays open only because of the `evenodd`
  // rule below. The first loop is deliberately larger than the face and relies on the `face` clip
  // to trim it.
  const cover = `M${X - 90} 226Q${X - 62} 262 ${X - 40} 266Q${X} 252 ${X + 40} 266Q${X + 62} 262 ${X + 90} 226V352H${X - 90}Z M${X - 30} 284Q${X} 272 ${X + 30} 284Q${X} 314 ${X - 30} 284Z`;
  return group(
    { 'clip-path': 'url(#face)' },
    path(cover, colour, { 'fill-rule': 'evenodd', filter: 'url(#soft)', opacity: kind === 'full' ? 0.95 : 0.34 }),
    kind === 'full' ? moustache : '',
    path(face, 'none'),
  );
}

export function glasses(random: Random) {
  const frame = random.pick(['#18151a', '#18151a', '#7a4a24', '#c8a24a']);
  const round = random.chance(0.5);
  // A lens is 54 wide around X ± 38, so its edges lie 11 and 65 from the middle. The bridge and
  // the arms below start at exactly those distances and have to move with the lens.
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
