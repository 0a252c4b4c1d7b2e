import { type Face, letters, line } from '../../lettering';
import { CENTRE, HEIGHT, MARGIN, WIDTH } from '../canvas';
import { placed } from './shapes';

export type Words = { lines: string[]; subtitle: string; place: string; face: Face; ink: string };
/** Where the picture stands, how large it is, and the words around it. */
type Layout = { x?: number; y: number; scale: number; set: (words: Words) => string[] };

const FULL = WIDTH - 2 * MARGIN - 20;

/** All lines in the size at which the longest fills the measure. */
const sizeOf = ({ face, lines }: Words, most: number, width = FULL) =>
  Math.min(...lines.map((text) => letters(face, text, { x: 0, y: 0, size: most, width }).size));

const centred = ({ face, ink }: Words, text: string, y: number, size: number) =>
  line(face, text, { x: CENTRE, y, size, align: 'middle', fill: ink });

const small = ({ ink }: Words, text: string, y: number, x = CENTRE, align: 'start' | 'middle' | 'end' = 'middle') =>
  line('text', text.toUpperCase(), { x, y, size: 27, width: FULL, tracking: 0.12, align, fill: ink });

function stacked(words: Words, middle: number) {
  const size = sizeOf(words, words.lines.length > 1 ? 150 : 220);
  const first = middle - ((words.lines.length - 1) * size * 0.98) / 2 + size * 0.35;
  return words.lines.map((text, index) => centred(words, text, first + index * size * 0.98, size));
}

/** The title along the top of a circle around the picture. */
function arched(words: Words, y: number, radius: number) {
  const text = words.lines.join(' ');
  const { size, width } = letters(words.face, text, { x: 0, y: 0, size: 190, width: radius * 2, tracking: 0.03 });
  const widthOf = (part: string) => letters(words.face, part, { x: 0, y: 0, size, tracking: 0.03 }).width;
  return [...text].map((letter, index) => {
    const along = widthOf(text.slice(0, index + 1)) - widthOf(letter) / 2 - width / 2;
    const glyph = line(words.face, letter, { x: 0, y: -radius, size, align: 'middle', fill: words.ink });
    return placed(CENTRE, y, (along / radius) * (180 / Math.PI), 1, glyph);
  });
}

export const layouts = {
  above: {
    y: 790,
    scale: 1.18,
    set: (words) => [...stacked(words, 225), small(words, words.subtitle, 1238), small(words, words.place, 1280)],
  },
  below: {
    y: 510,
    scale: 1.18,
    set: (words) => [small(words, words.place, 100), ...stacked(words, 1075), small(words, words.subtitle, 1278)],
  },
  around: {
    y: 660,
    scale: 1.12,
    set(words) {
      const size = sizeOf(words, 215);
      const [first, second] = words.lines;
      return [
        centred(words, first, 165 + size * 0.36, size),
        centred(words, second, 1130 + size * 0.34, size),
        small(words, words.subtitle, 1288),
      ];
    },
  },
  arched: {
    y: 740,
    scale: 1.12,
    set: (words) => [...arched(words, 740, 480), small(words, words.subtitle, 1228), small(words, words.place, 1272)],
  },
  beside: {
    x: 690,
    y: 650,
    scale: 1.08,
    set(words) {
      const title = words.lines.join(' ');
      const setting = { x: 0, y: 0, size: 230, width: HEIGHT - 2 * MARGIN, fill: words.ink };
      const right = WIDTH - MARGIN;
      return [
        placed(
          MARGIN + letters(words.face, title, setting).size * 0.78,
          HEIGHT - MARGIN,
          -90,
          1,
          line(words.face, title, setting),
        ),
        small(words, words.place, 104, right, 'end'),
        line('text', words.subtitle, { x: right, y: 1276, size: 34, width: 680, align: 'end', fill: words.ink }),
      ];
    },
  },
} satisfies Record<string, Layout> as Record<'above' | 'below' | 'around' | 'arched' | 'beside', Layout>;
