/*
 * Draws an invented city map for a pair of coordinates. Two lists of parallel streets, columns and
 * rows, form a grid around (0, 0), and the blocks, street lines and names are all derived from the
 * same lists so that they line up. The grid is turned and moved to the middle of the picture as
 * one group. The river is laid over it with a turn of its own. All choices come from one
 * generator, so the order of the calls shapes the map.
 */
import { letters } from './lettering';
import { type Random, randomFor } from './random';
import type { Drawing } from './render';
import { curve, group, path, rect, times } from './svg';

const WIDTH = 1280;
const HEIGHT = 800;
/**
 * Half the picture's diagonal is about 755, so streets of this reach fill the corners at any turn.
 */
const REACH = 1100;

const looks = {
  light: {
    land: '#f3f1ec',
    block: '#eae7e0',
    water: '#a9cfe4',
    park: '#cfe3c0',
    street: '#ffffff',
    edge: '#dcd8cf',
    avenue: '#ffe9b0',
    ink: '#6d6a64',
    halo: '#f7f5f1',
  },
  dark: {
    land: '#1b1d22',
    block: '#22252b',
    water: '#0e1826',
    park: '#1d2a24',
    street: '#33373f',
    edge: '#15171b',
    avenue: '#454a55',
    ink: '#9aa0ab',
    halo: '#1b1d22',
  },
};
type Look = (typeof looks)['light'];

const NAMES = [
  'Water',
  'Front',
  'Plymouth',
  'Furman',
  'Hicks',
  'Willow',
  'Cranberry',
  'Dock',
  'Pearl',
  'Bridge',
  'Gold',
  'Jay',
  'Van Dyke',
  'Columbia',
  'Harbor',
  'Mill',
  'Clinton',
  'Orange',
  'Juniper',
  'Market',
];

/**
 * `at` is the middle line of the street, so half of `width` lies on either side.
 */
type Street = { at: number; width: number };

/** Parallel streets on both sides of the middle, each a block apart. */
function streets(random: Random, [low, high]: [number, number]): Street[] {
  const found: Street[] = [];
  for (let at = -REACH; at < REACH; at += random.between(low, high)) {
    // The third street and every fourth after it is a wide avenue. Only the others spend a draw on
    // their width.
    found.push({ at, width: found.length % 4 === 2 ? 26 : random.pick([11, 13, 15]) });
  }
  return found;
}

function drawBlocks(random: Random, columns: Street[], rows: Street[], look: Look) {
  const blocks: string[] = [];
  // The last column and row only close the blocks before them, as `column + 1` and `row + 1` have
  // to exist.
  for (const [column, left] of columns.slice(0, -1).entries()) {
    for (const [row, top] of rows.slice(0, -1).entries()) {
      // Keeps 3 clear of the street's edge. A street at 0 of width 26 and the next at 150 of width
      // 11 give x 16 and a width of 125.5.
      const x = left.at + left.width / 2 + 3;
      const y = top.at + top.width / 2 + 3;
      const width = columns[column + 1].at - columns[column + 1].width / 2 - 3 - x;
      const height = rows[row + 1].at - rows[row + 1].width / 2 - 3 - y;
      if (random.chance(0.07)) {
        blocks.push(rect(x, y, width, height, look.park, { rx: 6 }));
        continue;
      }
      // Houses come in pairs, one on the upper and one on the lower edge, with a gap of 3 to the
      // next pair. The loop stops once 12 or less is left, so the last house, cut to end 4 before
      // the edge, is still wider than 8.
      for (let house = x + 4; house < x + width - 12; ) {
        const wide = Math.min(random.between(14, 44), x + width - 4 - house);
        const deep = random.between(height * 0.25, height * 0.46);
        blocks.push(
          rect(house, y + 4, wide, deep, look.block),
          rect(house, y + height - 4 - deep, wide, deep, look.block),
        );
        house += wide + 3;
      }
    }
  }
  return blocks.join('');
}

/**
 * All edges are painted before all surfaces. Going street by street would draw edges across the
 * crossings. The edge layer is 4 wider and so shows 2 on each side.
 */
const drawStreets = (columns: Street[], rows: Street[], look: Look) =>
  [look.edge, look.street]
    .flatMap((colour, layer) =>
      [
        ...columns.map((street) => ({ ...street, upright: true })),
        ...rows.map((street) => ({ ...street, upright: false })),
      ].map(({ at, width, upright }) => {
        const stroke = layer && width > 20 ? look.avenue : colour;
        return path(upright ? `M${at} ${-REACH}V${REACH}` : `M${-REACH} ${at}H${REACH}`, 'none', {
          stroke,
          'stroke-width': width + (layer ? 0 : 4),
        });
      }),
    )
    .join('');

function drawNames(random: Random, columns: Street[], rows: Street[], look: Look) {
  const name = (text: string, x: number, y: number, turn: number) => {
    // Set around the origin with the baseline 5 below it, so the text sits on the street's middle
    // line and turns around its own centre.
    const { outline } = letters('text', text, { x: 0, y: 5, size: 17, align: 'middle', tracking: 0.02 });
    return path(outline, look.ink, {
      transform: `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn})`,
      stroke: look.halo,
      'stroke-width': 5,
      'stroke-linejoin': 'round',
      'paint-order': 'stroke',
    });
  };
  const start = random.whole(0, NAMES.length - 1);
  // Rows are named first and columns carry on after them, wrapping at the end of the list: start
  // 18 and index 3 give 21 % 20 = 1, `Front St`. With more than 20 names in use they repeat.
  const street = (index: number) => `${NAMES[(start + index) % NAMES.length]} St`;
  return [
    ...rows.map(({ at }, index) => name(street(index), random.pick([-260, 180, 330]), at, 0)),
    ...columns
      .filter((_, index) => index % 2 === 0)
      .map(({ at }, index) => name(street(index + rows.length), at, random.pick([-160, 150]), -90)),
  ].join('');
}

/** A river on one side, with a quay that follows it. */
function drawWater(random: Random, look: Look) {
  const shore = random.between(270, 400);
  // The points run from -1000 to 19 × 140 − 1000 = 1660 along the bank. The closing line below
  // uses these two ends and has to change with the count or the step.
  const bank = times(20, (index): [number, number] => [shore + random.between(-36, 36), index * 140 - 1000]);
  const upright = bank.map(([x, y]): [number, number] => [y, x]);
  const river = `${curve(upright)}L1660 2000L-1000 2000Z`;
  // Read from right to left: slide along the bank, turn, move to the middle. Neither of the first
  // two steps brings the bank closer, so its points stay at least 270 − 36 = 234 from the centre,
  // where the marker goes.
  return group(
    {
      transform: `translate(${WIDTH / 2} ${HEIGHT / 2}) rotate(${random.pick([-68, -14, 20, 112, 158])}) translate(-480 0)`,
    },
    path(river, look.water, { stroke: look.edge, 'stroke-width': 6 }),
  );
}

/** A city around a point. The streets are made up; the point is in the middle, where the app puts its marker. */
export function drawMap(lat: string, lng: string, mode: string): Drawing {
  const look = looks[mode === 'light' ? 'light' : 'dark'];
  // The mode is not part of the key, so light and dark show the same city. The coordinates count
  // as text: `40.7` and `40.70` have different keys.
  const random = randomFor(`map ${lat} ${lng}`);
  const columns = streets(random, [120, 190]);
  const rows = streets(random, [84, 128]);
  const turn = random.between(-32, 32);
  const svg = [
    rect(0, 0, WIDTH, HEIGHT, look.land),
    group(
      { transform: `translate(${WIDTH / 2} ${HEIGHT / 2}) rotate(${turn.toFixed(1)})` },
      drawBlocks(random, columns, rows, look),
      drawStreets(columns, rows, look),
      drawNames(random, columns, rows, look),
    ),
    drawWater(random, look),
  ];
  return { width: WIDTH, height: HEIGHT, svg: svg.join('') };
}
