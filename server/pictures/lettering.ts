import { readFileSync } from 'node:fs';
import { type Font, type Path, parse } from 'opentype.js';

const FILES = {
  wide: 'montserrat/900Black/Montserrat_900Black',
  odd: 'unbounded/900Black/Unbounded_900Black',
  wideLight: 'unbounded/300Light/Unbounded_300Light',
  condensed: 'oswald/700Bold/Oswald_700Bold',
  condensedLight: 'oswald/400Regular/Oswald_400Regular',
  grotesk: 'libre-franklin/900Black/LibreFranklin_900Black',
  text: 'libre-franklin/600SemiBold/LibreFranklin_600SemiBold',
  serif: 'cormorant/600SemiBold/Cormorant_600SemiBold',
  serifItalic: 'cormorant/500Medium_Italic/Cormorant_500Medium_Italic',
  round: 'caprasimo/400Regular/Caprasimo_400Regular',
  mono: 'space-mono/700Bold/SpaceMono_700Bold',
  deco: 'josefin-sans/700Bold/JosefinSans_700Bold',
  slanted: 'kanit/900Black_Italic/Kanit_900Black_Italic',
} as const;
export type Face = keyof typeof FILES;

const faces = new Map<Face, Font>();

function load(face: Face): Font {
  const known = faces.get(face);
  if (known) return known;
  const bytes = readFileSync(require.resolve(`@expo-google-fonts/${FILES[face]}.ttf`));
  const font = parse(bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.length) as ArrayBuffer);
  faces.set(face, font);
  return font;
}

type Setting = {
  x: number;
  /** The baseline. */
  y: number;
  size?: number;
  /** Chooses the size, or lowers the given one, so that the line is this wide. */
  width?: number;
  align?: 'start' | 'middle' | 'end';
  /** Extra room between letters, in ems. */
  tracking?: number;
};

/** Each glyph with its place, in ems. Kerning matters at these sizes; ligatures are left out. */
function lay(font: Font, text: string, tracking: number) {
  const glyphs = [...text].map((character) => font.charToGlyph(character));
  let place = 0;
  const placed = glyphs.map((glyph, index) => {
    const at = place;
    const kerning = index + 1 < glyphs.length ? font.getKerningValue(glyph, glyphs[index + 1]) : 0;
    place += ((glyph.advanceWidth ?? 0) + kerning) / font.unitsPerEm + tracking;
    return { glyph, at };
  });
  return { placed, length: place - tracking };
}

const toData = ({ commands }: Path) =>
  commands
    .map((command) => {
      const { type, ...points } = command as {
        type: string;
        x1?: number;
        y1?: number;
        x2?: number;
        y2?: number;
        x?: number;
        y?: number;
      };
      return (
        type +
        [points.x1, points.y1, points.x2, points.y2, points.x, points.y].flatMap((n) => n?.toFixed(1) ?? []).join(' ')
      );
    })
    .join('');

/** The outlines of a line of text. Outlines look the same on machines without these fonts. */
export function letters(face: Face, text: string, { x, y, size, width, align = 'start', tracking = 0 }: Setting) {
  const { placed, length } = lay(load(face), text, tracking);
  const used = Math.min(size ?? Number.POSITIVE_INFINITY, width ? width / length : Number.POSITIVE_INFINITY);
  const taken = length * used;
  const left = align === 'start' ? x : align === 'middle' ? x - taken / 2 : x - taken;
  const outline = placed.map(({ glyph, at }) => toData(glyph.getPath(left + at * used, y, used))).join('');
  return { outline, size: used, width: taken, left };
}

/** A line of text as an SVG path. */
export const line = (face: Face, text: string, setting: Setting & { fill: string; more?: string }) =>
  `<path d="${letters(face, text, setting).outline}" fill="${setting.fill}" ${setting.more ?? ''}/>`;
