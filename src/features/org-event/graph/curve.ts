import { curveMonotoneX, line } from 'd3-shape';
import { Spacing } from '@/ui/foundation/tokens/measures';

export type Accessor<Item> = (point: { item: Item; index: number }) => number;
type Point = { x: number; y: number };
type Scales = ReturnType<typeof createScales>;

export const CHART_HEIGHT = 180;
/** The height of the curve's area with the room below it, from which the labels hang. */
export const FADE_HEIGHT = CHART_HEIGHT - Spacing.M;
const INNER_HEIGHT = FADE_HEIGHT - Spacing.L;
const SIDE_INSET = Spacing.XL;
const HEADROOM = 1.1;

export const maxOfData = <Item>(data: readonly Item[], accessor: Accessor<Item>) =>
  Math.max(...data.map((item, index) => accessor({ item, index })));

const sortByX = (points: Point[]) => [...points].sort((a, b) => a.x - b.x);

function createScales(points: Point[], width: number, yMax: number) {
  const x0 = points[0].x;
  const xSpan = points[points.length - 1].x - x0 || 1;
  return {
    toX: (x: number) => SIDE_INSET + ((x - x0) / xSpan) * (width - 2 * SIDE_INSET),
    toY: (y: number) => INNER_HEIGHT - (y / (yMax || 1)) * INNER_HEIGHT,
  };
}

const generatePath = (points: Point[], { toX, toY }: Scales) =>
  line<Point>(
    ({ x }) => toX(x),
    ({ y }) => toY(y),
  ).curve(curveMonotoneX)(points) ?? '';

const generateLabels = (points: Point[], { toX }: Scales, xLabel: (x: number) => string) =>
  points.map(({ x }) => ({ x: toX(x), text: xLabel(x) }));

export interface Series<Item> {
  data: readonly Item[];
  xAccessor: Accessor<Item>;
  yAccessor: Accessor<Item>;
  xLabel: (x: number) => string;
}

/** The path through the points, and a label for each, on a chart of this width. */
export function layOutCurve<Item>({ data, xAccessor, yAccessor, xLabel }: Series<Item>, width: number) {
  if (width === 0 || data.length === 0) return { path: '', labels: [] };
  // A day of refunds only would leave the chart at its bottom.
  const heightOf: Accessor<Item> = (point) => Math.max(yAccessor(point), 0);
  const points = sortByX(data.map((item, index) => ({ x: xAccessor({ item, index }), y: heightOf({ item, index }) })));
  const scales = createScales(points, width, maxOfData(data, heightOf) * HEADROOM);
  return { path: generatePath(points, scales), labels: generateLabels(points, scales, xLabel) };
}
