/*
 * Draws hair in two layers, one for behind the head and one for on top of it; the caller paints
 * the head in between. Both layers take the same hair and the same `w`, half the width of the
 * head, so that they meet at the sides. There is no randomness here: curls get their irregularity
 * from sines of their index, so equal input gives equal markup. Small helpers return either path
 * data or finished elements, and the two exported functions join them by style.
 */
import { colord } from 'colord';
import { circle, group, path, times } from './svg';

/**
 * A new style also needs a case in `frontHair`. `hat` is required for every style but read only
 * for a beanie.
 */
export type Hair = {
  style:
    | 'long'
    | 'waves'
    | 'bob'
    | 'bun'
    | 'fringe'
    | 'cloud'
    | 'braids'
    | 'quiff'
    | 'crop'
    | 'curls'
    | 'swept'
    | 'buzz'
    | 'beanie';
  colour: string;
  /** The colour of a beanie. */
  hat: string;
};

const X = 240;
/**
 * Moves the lightness by a fixed 12 points instead of a proportion, so near-black hair gets a
 * visible shine too: `#17110f` goes from about 7% to 19%.
 */
const shine = (colour: string) => colord(colour).lighten(0.12).toHex();
const depth = (colour: string) => colord(colour).darken(0.06).toHex();

/** Curls are many small circles along an arc around the head. */
const curls = (colour: string, { count, from, to, rx, ry, size, y = 200 }: Arc) =>
  times(count, (index) => {
    // Angles are in degrees, with 0 at the right and 90 at the top, hence the minus for y below.
    // Both ends are included, which needs a `count` of at least 2, as 1 would divide by zero. From
    // 12 to 168 with 19 curls, index 9 lands on 90.
    const angle = ((from + ((to - from) * index) / (count - 1)) * Math.PI) / 180;
    // Shifts each curl by up to 5% of its distance from the centre. The radius below varies by up
    // to 18% in the same way: a size of 17 gives about 14 to 20.
    const wobble = 1 + Math.sin(index * 5.1) * 0.05;
    const [x, top] = [X + Math.cos(angle) * rx * wobble, y - Math.sin(angle) * ry * wobble];
    const radius = size + Math.sin(index * 2.3) * size * 0.18;
    const light = path(
      `M${x - radius * 0.5} ${top - radius * 0.2}q${radius * 0.4} ${-radius * 0.6} ${radius} ${-radius * 0.1}`,
      'none',
      {
        stroke: shine(colour),
        'stroke-width': 2.5,
        'stroke-linecap': 'round',
        opacity: 0.5,
      },
    );
    // Each light follows its own circle directly, so where curls overlap the next one covers it
    // too.
    return circle(x, top, radius, colour) + light;
  }).join('');
type Arc = { count: number; from: number; to: number; rx: number; ry: number; size: number; y?: number };

/** What hangs or stands behind the head. */
export function backHair({ style, colour }: Hair, w: number): string {
  const dark = depth(colour);
  // `bottom` is where the sides end; the lower edge sags 13 further in the middle. `fall(430, 30)`
  // with `w` 80 ends at x 142 and 338 and reaches y 443.
  const fall = (bottom: number, spread: number) =>
    path(
      `M${X} 78C${X + w + 34} 78 ${X + w + 34} 160 ${X + w + 24} 230C${X + w + spread} 310 ${X + w + spread} 360 ${X + w + spread - 12} ${bottom}Q${X} ${bottom + 26} ${X - w - spread + 12} ${bottom}C${X - w - spread} 360 ${X - w - spread} 310 ${X - w - 24} 230C${X - w - 34} 160 ${X - w - 34} 78 ${X} 78Z`,
      dark,
    );
  switch (style) {
    case 'long':
    case 'fringe':
      return fall(430, 30);
    case 'waves':
      // The second arc mirrors the first: 192 is 180 + 12 and 242 is 180 + 62. Both hang below y
      // 230 because the sine is negative there.
      return (
        fall(410, 46) +
        curls(dark, { count: 15, from: -62, to: -12, rx: w + 42, ry: 150, size: 20, y: 230 }) +
        curls(dark, { count: 15, from: 192, to: 242, rx: w + 42, ry: 150, size: 20, y: 230 })
      );
    case 'bob':
      return fall(310, 20);
    case 'bun':
      return (
        circle(X + 6, 74, 38, dark) +
        path(`M${X - 16} 52q20 -14 44 4`, 'none', {
          stroke: shine(colour),
          'stroke-width': 5,
          'stroke-linecap': 'round',
          opacity: 0.5,
        })
      );
    case 'cloud':
      // A disc fills the middle and the curls break up its rim. They run from -40 over the top to
      // 220, leaving the 100 degrees underneath bare.
      return (
        circle(X, 178, w + 62, dark) +
        curls(dark, { count: 34, from: -40, to: 220, rx: w + 56, ry: w + 58, size: 22, y: 182 })
      );
    case 'braids':
      // Braids 0 to 4 hang on the left, 5 to 9 on the right. Each further one starts 9 out and 7
      // lower. The knots of a braid drift outwards 3 at a time up to the fifth and then hang
      // straight, apart from a small sway. Alternating colours make them readable as plaits.
      return times(10, (index) => {
        const side = index < 5 ? -1 : 1;
        const turn = index % 5;
        return times(17, (knot) => {
          const x = X + side * (w - 22 + turn * 9 + Math.min(knot, 5) * 3);
          return circle(x + Math.sin(knot + turn) * 2, 128 + turn * 7 + knot * 15, 9, knot % 2 ? dark : colour);
        }).join('');
      }).join('');
    default:
      return '';
  }
}

/** The part that frames the forehead. `line` is how far down it comes. */
const cap = (w: number, { top, line, part }: { top: number; line: number; part: number }) =>
  `M${X - w - 7} 214C${X - w - 16} 120 ${X - w * 0.7} ${top} ${X} ${top}C${X + w * 0.7} ${top} ${X + w + 16} 120 ${X + w + 7} 214` +
  `C${X + w - 3} 176 ${X + w * 0.72} ${line + 14} ${X + part} ${line}C${X - w * 0.5} ${line + 8} ${X - w + 3} 176 ${X - w - 7} 214Z`;

/**
 * A half transparent highlight that fills nothing, so the hair below it has to be painted first.
 */
const strand = (d: string, colour: string, width = 5) =>
  path(d, 'none', { stroke: shine(colour), 'stroke-width': width, 'stroke-linecap': 'round', opacity: 0.45 });

/** What lies on the head and falls into the face. */
export function frontHair({ style, colour, hat }: Hair, w: number): string {
  // Covers every style and has no default, so a style added without a case would come out as
  // undefined. `backHair` gives an empty string instead.
  switch (style) {
    case 'long':
    case 'waves':
      // Two locks share a parting 14 left of the middle and hang to y 300 on both sides, over the
      // edges of the face.
      return [
        path(
          `M${X - 14} 92C${X - w - 30} 96 ${X - w - 26} 190 ${X - w - 20} 300Q${X - w + 2} 240 ${X - w + 8} 196Q${X - 34} 158 ${X - 14} 92Z`,
          colour,
        ),
        path(
          `M${X - 14} 92C${X + w + 30} 92 ${X + w + 28} 190 ${X + w + 20} 300Q${X + w + 1} 240 ${X + w - 4} 186Q${X + 30} 150 ${X - 14} 92Z`,
          colour,
        ),
        strand(`M${X - 40} 110Q${X - w - 8} 150 ${X - w - 9} 236`, colour),
        strand(`M${X + 30} 106Q${X + w + 4} 140 ${X + w + 10} 230`, colour),
      ].join('');
    case 'fringe':
    case 'bob':
      // These two differ only in the back layer, which ends at 430 for `fringe` and 310 for `bob`.
      // The hairline at 168 is the lowest here; the other caps stop between 126 and 140.
      return [
        path(`${cap(w, { top: 86, line: 168, part: 0 })}`, colour),
        path(
          `M${X - w - 10} 190Q${X - w - 20} 260 ${X - w - 12} 306Q${X - w + 12} 262 ${X - w + 6} 190ZM${X + w + 10} 190Q${X + w + 20} 260 ${X + w + 12} 306Q${X + w - 12} 262 ${X + w - 6} 190Z`,
          colour,
        ),
        times(6, (index) => strand(`M${X - 52 + index * 21} 112L${X - 56 + index * 22} 160`, colour, 3.5)).join(''),
      ].join('');
    case 'bun':
      return (
        path(cap(w, { top: 92, line: 128, part: 8 }), colour) +
        strand(`M${X - 40} 108Q${X - 6} 96 ${X + 46} 112`, colour)
      );
    case 'braids':
      return (
        path(cap(w, { top: 90, line: 126, part: 0 }), colour) +
        times(7, (index) =>
          strand(`M${X - 48 + index * 16} 126Q${X - 30 + index * 10} 104 ${X - 18 + index * 6} 92`, colour, 3),
        ).join('')
      );
    case 'cloud':
      return (
        path(cap(w, { top: 88, line: 134, part: 0 }), colour) +
        curls(colour, { count: 19, from: 12, to: 168, rx: w - 2, ry: 74, size: 17, y: 196 })
      );
    case 'curls':
      // The second, narrower row lies lower on the forehead and is painted over the first, which
      // hides the smooth edge of the cap.
      return (
        path(cap(w, { top: 94, line: 136, part: 0 }), colour) +
        curls(colour, { count: 17, from: 18, to: 162, rx: w - 6, ry: 88, size: 19, y: 196 }) +
        curls(colour, { count: 11, from: 30, to: 150, rx: w * 0.6, ry: 52, size: 17, y: 178 })
      );
    case 'quiff':
      return [
        path(cap(w, { top: 92, line: 134, part: -20 }), colour),
        path(
          `M${X - w + 4} 150C${X - w - 4} 80 ${X - 10} 58 ${X + 46} 76Q${X + w} 92 ${X + w - 2} 142Q${X + 20} 104 ${X - w + 4} 150Z`,
          colour,
        ),
        strand(`M${X - 48} 116Q${X - 14} 82 ${X + 44} 94`, colour),
        strand(`M${X - 30} 126Q${X + 4} 100 ${X + 54} 112`, colour, 4),
      ].join('');
    case 'swept':
      return [
        path(cap(w, { top: 84, line: 140, part: 30 }), colour),
        path(`M${X + 34} 96C${X - 40} 88 ${X - w - 14} 130 ${X - w - 8} 226Q${X - w + 22} 158 ${X + 34} 134Z`, colour),
        strand(`M${X + 20} 106Q${X - 50} 112 ${X - w + 4} 176`, colour),
      ].join('');
    case 'crop':
      return (
        path(cap(w, { top: 95, line: 138, part: 0 }), colour) +
        strand(`M${X - 44} 112Q${X} 98 ${X + 44} 112`, colour, 4)
      );
    case 'buzz':
      // The cap is 3 narrower than `w` and peaks at 101, just above the crown at 104, so it hugs
      // the skull. The opacity lets the skin show through.
      return group({ opacity: 0.72 }, path(cap(w - 3, { top: 101, line: 136, part: 0 }), colour));
    case 'beanie':
      // Uses `hat` and ignores `colour`; no hair shows, as the back layer is empty too. The ribs
      // follow the bend of the band by a half sine: they start at y 142 at both ends and at 129 in
      // the middle, for index 6.
      return [
        path(`M${X - w - 10} 168C${X - w - 14} 70 ${X + w + 14} 70 ${X + w + 10} 168Z`, hat),
        path(`M${X - w - 14} 146Q${X} 116 ${X + w + 14} 146L${X + w + 12} 182Q${X} 150 ${X - w - 12} 182Z`, depth(hat)),
        times(13, (index) =>
          path(`M${X - 78 + index * 13} ${142 - Math.sin((index / 12) * Math.PI) * 13}v30`, 'none', {
            stroke: '#00000026',
            'stroke-width': 3,
          }),
        ).join(''),
      ].join('');
  }
}
