import { type DecimalSign, editAmount, readAmount, writeAmount } from './amountText';

test.each<[DecimalSign, string, string | undefined, number | undefined]>([
  ['.', '12345.5', '12,345.5', 12345.5],
  ['.', '1,2345', '12,345', 12345],
  ['.', '12.', '12.', 12],
  ['.', '', '', 0],
  ['.', '-1234', '-1,234', -1234],
  ['.', '1.234', undefined, undefined],
  ['.', '1x', undefined, undefined],
  ['.', '.5', undefined, undefined],
  ['.', '1,234,5678', undefined, undefined],
  [',', '12,5', '12,5', 12.5],
  [',', '1.2345,', '12.345,', 12345],
  [',', '1,2,3', undefined, undefined],
])('with "%s" for decimals, "%s" shows as "%s"', (sign, typed, shown, amount) => {
  expect(editAmount('1', typed, sign)).toBe(shown);
  if (shown !== undefined) expect(readAmount(shown, sign)).toBe(amount);
});

test('a balance that is longer than what may be typed can be shortened', () => {
  const whole = writeAmount(1234567.89, ',');
  expect(whole).toBe('1.234.567,89');
  expect(editAmount(whole, whole.slice(0, -1), ',')).toBe('1.234.567,8');
});
