import { FADE_HEIGHT, layOutCurve } from './curve';

const curveOf = (data: number[][]) =>
  layOutCurve({ data, xAccessor: ({ item }) => item[0], yAccessor: ({ item }) => item[1], xLabel: String }, 300);

test('points are drawn in the order of time, and as far apart as they lie', () => {
  const { labels } = curveOf([
    [4, 1],
    [0, 5],
    [1, 2],
  ]);
  expect(labels.map(({ text }) => text)).toEqual(['0', '1', '4']);
  expect(labels[2].x - labels[0].x).toBeCloseTo(4 * (labels[1].x - labels[0].x));
});

test.each([
  ['nothing', [0, 0, 0]],
  ['refunds only', [-20, -5, -60]],
  ['a refund between two sales', [900, -40, 3]],
])('a week of %s stays on the chart', (_, values) => {
  const numbers = curveOf(values.map((value, day) => [day, value]))
    .path.split(/[MCL,]/)
    .slice(1)
    .map(Number);
  const heights = numbers.filter((_, place) => place % 2);
  expect(Math.min(...heights)).toBeGreaterThanOrEqual(0);
  expect(Math.max(...heights)).toBeLessThanOrEqual(FADE_HEIGHT);
});
