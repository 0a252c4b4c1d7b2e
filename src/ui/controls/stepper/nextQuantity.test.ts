import { nextQuantity } from './nextQuantity';

const pairs = { minValue: 2, maxValue: 5, increment: 2, restingValue: 0 };

test.each([
  ['the first plus reaches the minimum', 0, 1, { ...pairs, minValue: 3 }, 3],
  ['a step that would pass the maximum stops there', 4, 1, pairs, 5],
  ['at the maximum', 5, 1, pairs, null],
  ['below the minimum there is only rest', 2, -1, pairs, 0],
  ['at rest', 0, -1, pairs, null],
  ['without a place to rest, the minimum holds', 3, -1, { minValue: 2, increment: 4 }, 2],
  ['at that minimum', 2, -1, { minValue: 2 }, null],
  ['never below rest', 3, -1, { minValue: 0, increment: 2, restingValue: 2 }, 2],
  ['no bounds up', 900, 1, { maxValue: Number.POSITIVE_INFINITY }, 901],
  ['no bounds down', 0, -1, {}, -1],
] as const)('%s', (_, quantity, direction, bounds, next) => {
  expect(nextQuantity(quantity, direction, bounds)).toBe(next);
});
