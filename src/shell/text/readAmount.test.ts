import { readAmount } from './readAmount';

test.each([
  ['1250', 1250],
  ['12,5', 12.5],
  [' 12.50 ', 12.5],
  ['12.', 12],
  ['.5', 0.5],
  ['-3', -3],
  ['1,250', undefined],
  ['1.250', undefined],
  ['1,250.00', undefined],
  ['1e3', undefined],
  ['', undefined],
])('"%s" is typed for %s', (text, amount) => expect(readAmount(text)).toBe(amount));
