import { CENTRE, HEIGHT, WIDTH } from '../canvas';
import { around, circle, path, placed, rect, stroke, times } from './shapes';

/** A pattern in one colour, behind a picture whose middle is at height `y`. */
type Backdrop = (colour: string, y: number) => string[];

const grid = (step: number, draw: (x: number, y: number, isOdd: boolean) => string) => {
  const columns = Math.ceil(WIDTH / step) + 1;
  return times(columns * (Math.ceil(HEIGHT / step) + 1), (index) => {
    const [column, row] = [index % columns, Math.floor(index / columns)];
    return draw(column * step, row * step, (column + row) % 2 === 1);
  });
};

export const backdrops = {
  plain: () => [],
  disc: (colour, y) => [circle(CENTRE, y, 430, colour)],
  rays: (colour, y) => [
    placed(
      CENTRE,
      y,
      0,
      1,
      around(16, () => path('M0 0L-140 -1400H140Z', colour)),
    ),
  ],
  rings: (colour, y) =>
    times(9, (index) => circle(CENTRE, y, 200 + index * 110, 'none', { stroke: colour, 'stroke-width': 55 })),
  arch: (colour, y) => [path(`M110 ${HEIGHT}V${y}a430 430 0 0 1 860 0V${HEIGHT}Z`, colour)],
  awning: (colour) => times(5, (index) => rect(index * 240, 0, 120, HEIGHT, colour)),
  waves: (colour) => times(15, (row) => stroke(`M-60 ${row * 100}${'q45 -44 90 0t90 0'.repeat(7)}`, colour, 22)),
  checks: (colour) => grid(135, (x, y, isOdd) => (isOdd ? rect(x, y, 135, 135, colour) : '')),
  dots: (colour) => grid(90, (x, y, isOdd) => (isOdd ? circle(x, y, 24, colour) : '')),
  diamonds: (colour) => grid(180, (x, y) => path(`M${x} ${y - 90}l90 90l-90 90l-90 -90Z`, colour)),
  stars: (colour) =>
    times(90, (index) => circle((index * index * 97) % WIDTH, (index * 577) % HEIGHT, 2 + (index % 4), colour)),
  horizon: (colour, y) => [rect(0, y + 170, WIDTH, HEIGHT, colour)],
  spotlight: (colour, y) => [path(`M420 0H660L1040 ${y + 370}Q${CENTRE} ${y + 470} 40 ${y + 370}Z`, colour)],
  frame: (colour) =>
    [30, 48].map((inset) =>
      rect(inset, inset, WIDTH - 2 * inset, HEIGHT - 2 * inset, 'none', { stroke: colour, 'stroke-width': 4 }),
    ),
} satisfies Record<string, Backdrop>;
