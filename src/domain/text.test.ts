import { hasEveryWord, plain } from './text';

test.each([
  ['Vey ', 'vey'],
  ['O’Connor', "o'connor"],
  ['Tomás  Rivera', 'tomas  rivera'],
  ['Pia Sørensen', 'pia sorensen'],
  ['STRASSE', plain('Straße')],
  ['İstanbul', 'istanbul'],
  [' @Ada', 'ada'],
  ['#1001', '1001'],
  ['ada@example.com', 'ada@example.com'],
  ['Привет', 'привет'],
  ['@', ''],
])('a search reads "%s" as "%s"', (typed, read) => expect(plain(typed)).toBe(read));

test.each([
  ['vey marisol ', true],
  ['@marisol', true],
  ['#1001', true],
  ['marisol #1001', true],
  ['', true],
  ['marisol ve x', false],
])('"%s" finds "Marisol Vey #1001": %s', (search, isFound) =>
  expect(hasEveryWord('Marisol Vey #1001', search)).toBe(isFound),
);
