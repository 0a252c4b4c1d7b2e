import { interpolatePosition, snapToNearest, WHEEL_POSITIONS } from './wheel';

test.each([
  [0.5, 0.9],
  [7.5, 0.9],
  [-1, 0.8],
  [20, 0.47],
])('at the position %d a card has the scale %d', (position, scale) => {
  expect(interpolatePosition(WHEEL_POSITIONS, position, 'scale')).toBeCloseTo(scale);
});

test.each([
  [0.4, 0, 0],
  [0.5, 0, 1],
  [0.4, 20, 1],
  [-0.4, -60, -3],
])('let go at %d with the speed %d, the ring settles on %d', (current, velocity, card) => {
  expect(snapToNearest(current, velocity)).toBe(card);
});
