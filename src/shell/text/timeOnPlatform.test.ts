import { timeOnPlatformFormatter } from './timeOnPlatform';

test.each([
  [0, 'New to Vexo'],
  [1, '1 month'],
  [11, '11 months'],
  [17, '1 year on Vexo'],
  [18, '1.5 years on Vexo'],
  [59, '4.5 years on Vexo'],
  [60, '5+ years on Vexo'],
  [Number.NaN, ''],
])('%d months read "%s"', (months, label) => {
  expect(timeOnPlatformFormatter(new Date(2030, 5 - months, 10), new Date(2030, 5, 15))).toBe(label);
});
