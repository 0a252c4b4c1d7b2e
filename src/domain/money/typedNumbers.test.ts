import { readAmount, readWholeNumber } from './typedNumbers';

test.each([
  ['1250', 1250],
  ['12,5', 12.5],
  [' 12.50 ', 12.5],
  ['12.', 12],
  ['.5', 0.5],
  [',5', 0.5],
  ['-3', -3],
  ['1.234,56', 1234.56],
  ['1,234.56', 1234.56],
  ['1,234.', 1234],
  ['1 000', 1000],
  ['1\u202f234,5', 1234.5],
  ['1’234.50', 1234.5],
  ['1,250,000', 1_250_000],
  ['-1.250,00', -1250],
  ['1,250', undefined],
  ['1.250', undefined],
  ['12.505', undefined],
  ['1,234,56', undefined],
  ['1.234 567', undefined],
  ['12 50', undefined],
  ['1e3', undefined],
  ['.', undefined],
  ['', undefined],
])('"%s" is typed for %s', (text, amount) => expect(readAmount(text)).toBe(amount));

test.each([
  ['120', 120],
  [' 1 000', 1000],
  ['1.000', 1000],
  ['12.50', 12],
  ['x', undefined],
])('"%s" counts %s', (text, count) => expect(readWholeNumber(text)).toBe(count));
