import { colord } from 'colord';
import { type Face, letters, line } from '../lettering';
import type { Random } from '../random';
import { circle, curve, defs, group, linear, path, radial, rect, times } from '../svg';
import { tint } from '../tint';
import { CENTRE, HEIGHT, MARGIN, WIDTH } from './canvas';

type Notice = { title: string; subtitle: string; accent: string; place: string };
type Composition = (notice: Notice, random: Random) => string;

const FULL = WIDTH - 2 * MARGIN;

/** Words broken into lines of about equal length. */
function breakLines(text: string, count: number): string[] {
  const words = text.split(' ');
  const target = text.length / Math.min(count, words.length);
  const lines = [''];
  for (const word of words) {
    const last = lines[lines.length - 1];
    if (last && last.length + word.length / 2 > target && lines.length < count) lines.push(word);
    else lines[lines.length - 1] = last ? `${last} ${word}` : word;
  }
  return lines;
}

/** A title whose lines all fill the measure, standing on the baseline `bottom`. */
function block(face: Face, lines: string[], { bottom, fill, width = FULL, leading = 0.78, most = 300 }: Block) {
  let y = bottom;
  const drawn = [...lines].reverse().map((text) => {
    const { outline, size } = letters(face, text, { x: MARGIN, y, width, size: most });
    y -= size * leading;
    return path(outline, fill);
  });
  return { drawn: drawn.join(''), top: y };
}
type Block = { bottom: number; fill: string; width?: number; leading?: number; most?: number };

const shades = (accent: string) => {
  const colour = colord(colord(accent).isValid() ? accent : '#8d99ae');
  return {
    accent: colour.toHex(),
    deep: colour.darken(0.42).saturate(0.1).toHex(),
    night: colord({ ...colour.toHsl(), s: 38, l: 8 }).toHex(),
    pale: colour.lighten(0.3).toHex(),
    other: colour.rotate(150).saturate(0.2).toHex(),
    near: colour.rotate(38).toHex(),
  };
};

const smallPrint = ({ subtitle, place }: Notice, y: number, fill: string) =>
  line('text', subtitle.toUpperCase(), { x: MARGIN, y, size: 24, width: FULL, tracking: 0.08, fill }) +
  line('text', place.toUpperCase(), { x: MARGIN, y: y + 40, size: 24, tracking: 0.08, fill });

/** Rings around two centres that disturb each other. */
const rings: Composition = (notice, random) => {
  const { accent, night, near, pale } = shades(notice.accent);
  const x = random.between(300, 780);
  const y = random.between(340, 560);
  const around = (cx: number, cy: number, colour: string) =>
    times(26, (index) => circle(cx, cy, 14 + index * 30, 'none', { stroke: colour, 'stroke-width': 15 })).join('');
  const lines = breakLines(notice.title.toUpperCase(), 2);
  return [
    rect(0, 0, WIDTH, HEIGHT, night),
    group({ style: 'mix-blend-mode:screen' }, around(x, y, accent)),
    group(
      { style: 'mix-blend-mode:difference' },
      around(x + random.between(90, 170), y + random.between(-70, 120), near),
    ),
    defs(
      linear('shade', [
        [0, night, 0],
        [0.35, night, 0.96],
        [1, night],
      ]),
    ),
    rect(0, 760, WIDTH, HEIGHT - 760, 'url(#shade)'),
    block('grotesk', lines, { bottom: 1200, fill: '#fff', leading: 0.84, most: 210 }).drawn,
    smallPrint(notice, 1252, pale),
  ].join('');
};

/** A low sun over hills that fade into the distance. */
const hills: Composition = (notice, random) => {
  const { accent, pale, deep, night, near } = shades(notice.accent);
  const sun = { x: random.between(260, 820), y: random.between(540, 600), r: random.between(120, 170) };
  const ridge = (depth: number) => {
    const base = 690 + depth * 122;
    const points = times(8, (index): [number, number] => [index * 160 - 20, base + random.between(-70, 60)]);
    return path(`${curve(points)}L1100 1400L-20 1400Z`, tint(pale, night, 0.16 + depth * 0.2));
  };
  const title = letters('serifItalic', notice.title, { x: CENTRE, y: 250, width: FULL, size: 170, align: 'middle' });
  return [
    defs(
      linear('air', [
        [0, deep],
        [0.3, accent],
        [0.55, pale],
      ]),
      radial('halo', [
        [0, '#fff', 0.75],
        [0.35, '#fff', 0.18],
        [1, '#fff', 0],
      ]),
    ),
    rect(0, 0, WIDTH, HEIGHT, 'url(#air)'),
    circle(sun.x, sun.y, sun.r * 3.2, 'url(#halo)'),
    circle(sun.x, sun.y, sun.r, colord(near).lighten(0.34).toHex()),
    times(5, ridge).join(''),
    times(9, () => {
      const [x, y] = [random.between(120, 960), random.between(330, 560)];
      return path(`M${x} ${y}q9 -10 18 0q9 -10 18 0`, 'none', {
        stroke: night,
        'stroke-width': 3,
        'stroke-linecap': 'round',
      });
    }).join(''),
    path(title.outline, '#fff'),
    line('text', notice.subtitle.toUpperCase(), {
      x: CENTRE,
      y: 318,
      size: 23,
      width: FULL,
      tracking: 0.16,
      align: 'middle',
      fill: '#fff',
    }),
    line('text', notice.place.toUpperCase(), {
      x: CENTRE,
      y: 1278,
      size: 24,
      tracking: 0.2,
      align: 'middle',
      fill: pale,
    }),
  ].join('');
};

/** Quarter circles, dots and bars on a grid. */
const tiles: Composition = (notice, random) => {
  const { accent, night, pale, near, other } = shades(notice.accent);
  const colours = [accent, accent, near, other, pale, night];
  const SIZE = 180;
  const tile = (x: number, y: number) => {
    const ground = random.pick(colours);
    const figure = random.pick(colours.filter((colour) => colour !== ground));
    const turn = `rotate(${random.whole(0, 3) * 90} ${x + SIZE / 2} ${y + SIZE / 2})`;
    const shapes = [
      () => path(`M${x} ${y}h${SIZE}a${SIZE} ${SIZE} 0 0 1 ${-SIZE} ${SIZE}z`, figure),
      () => circle(x + SIZE / 2, y + SIZE / 2, SIZE * 0.34, figure),
      () => path(`M${x} ${y}h${SIZE}l${-SIZE} ${SIZE}z`, figure),
      () => times(4, (index) => rect(x, y + index * 45, SIZE, 22.5, figure)).join(''),
      () => path(`M${x} ${y + SIZE}a${SIZE / 2} ${SIZE / 2} 0 0 1 ${SIZE} 0z`, figure),
    ];
    return rect(x, y, SIZE + 0.5, SIZE + 0.5, ground) + group({ transform: turn }, random.pick(shapes)());
  };
  const cells = times(30, (index) => tile((index % 6) * SIZE, Math.floor(index / 6) * SIZE));
  const lines = breakLines(notice.title.toUpperCase(), 2);
  return [
    rect(0, 0, WIDTH, HEIGHT, '#f4efe4'),
    cells.join(''),
    block('condensed', lines, { bottom: 1210, fill: '#17141a', leading: 0.92, most: lines.length > 1 ? 150 : 230 })
      .drawn,
    smallPrint(notice, 1258, '#17141a'),
  ].join('');
};

/** The title again and again, until it is heard. */
const echo: Composition = (notice, random) => {
  const { accent, night } = shades(notice.accent);
  const text = notice.title.toUpperCase();
  const width = FULL - 60;
  const { size } = letters('slanted', text, { x: MARGIN, y: 0, width });
  const step = Math.max(64, size * 0.82);
  const count = Math.floor(980 / step);
  const loud = random.whole(1, Math.max(1, count - 2));
  const rows = times(count, (index) => {
    const shift = Math.sin(index * 0.9) * 40;
    const { outline } = letters('slanted', text, {
      x: CENTRE + shift,
      y: 110 + size * 0.6 + index * step,
      width,
      align: 'middle',
    });
    return index === loud
      ? path(outline, night)
      : path(outline, 'none', { stroke: night, 'stroke-width': 2.5, opacity: 1 - Math.abs(index - loud) * 0.06 });
  });
  return [rect(0, 0, WIDTH, HEIGHT, accent), rows.join(''), smallPrint(notice, 1240, night)].join('');
};

/** Paper cut with a loose hand. */
const paper: Composition = (notice, random) => {
  const { accent, near, other, pale, night } = shades(notice.accent);
  const shape = (cx: number, cy: number, r: number) => {
    const corners = times(9, (index) => {
      const angle = (index / 9) * Math.PI * 2;
      const reach = r * random.between(0.62, 1.12);
      return [cx + Math.cos(angle) * reach, cy + Math.sin(angle) * reach];
    });
    const middle = ([ax, ay]: number[], [bx, by]: number[]) =>
      `${((ax + bx) / 2).toFixed(1)} ${((ay + by) / 2).toFixed(1)}`;
    const arcs = corners.map(
      ([x, y], index) => `Q${x.toFixed(1)} ${y.toFixed(1)} ${middle(corners[index], corners[(index + 1) % 9])}`,
    );
    return `M${middle(corners[8], corners[0])}${arcs.join('')}Z`;
  };
  const cuts = [accent, other, near, pale, accent, night].map((colour, index) => {
    const d = shape(random.between(140, 940), random.between(160, 820), 300 - index * 38);
    return path(d, '#00000030', { transform: 'translate(8 12)' }) + path(d, colour);
  });
  const lines = breakLines(notice.title, 2);
  return [
    rect(0, 0, WIDTH, HEIGHT, '#fbf3e6'),
    cuts.join(''),
    rect(0, 900, WIDTH, 450, '#fbf3e6'),
    block('round', lines, { bottom: 1174, fill: night, leading: 0.92, most: lines.length > 1 ? 150 : 190 }).drawn,
    smallPrint(notice, 1248, night),
  ].join('');
};

const compositions = [rings, tiles, hills, echo, paper];

export const drawNotice = (notice: Notice, index: number, random: Random) =>
  compositions[index % compositions.length](notice, random);
