import { zIntegerGteZero, zNullishCleanedString } from './cleanedValues';
import { Time } from './dates/Time';
import { createNewGroupSchema } from './groups/organizations';
import { getRoleDisplayText } from './groups/roles';
import { dateFromObjectId, zOptionalObjectId } from './ids';
import { locationSchema } from './locations';
import { getCurrencySymbol } from './money/currencySymbols';
import { transformNullToUndefined } from './objects';
import { pluralize } from './text';

test('ids', () => {
  const made = [zOptionalObjectId.parse(undefined), zOptionalObjectId.parse(undefined)];
  expect(made[0]).toMatch(/^[0-9a-f]{24}$/);
  expect(made[0]).not.toBe(made[1]);
  expect(zOptionalObjectId.parse('6764823A2C5DB7D012F832B5')).toBe('6764823a2c5db7d012f832b5');
  for (const id of [null, 'twelve bytes', 'g'.repeat(24)]) expect(zOptionalObjectId.safeParse(id).success).toBe(false);
  expect(dateFromObjectId('6764823a2c5db7d012f832b5').toISOString()).toBe('2024-12-19T20:29:46.000Z');
});

test('empty and absent values stay apart', () => {
  expect(['', ' ', null, undefined].map((text) => zNullishCleanedString.parse(text))).toEqual([
    null,
    ' ',
    null,
    undefined,
  ]);
  expect([0, 7].map((number) => zIntegerGteZero.parse(number))).toEqual([null, 7]);
  for (const value of [2.5, -1, null]) expect(zIntegerGteZero.safeParse(value).success).toBe(false);
  const ticket = { name: 'Door', password: null, validity: { validAfter: null, validBefore: 'x' } };
  expect(transformNullToUndefined(ticket)).toStrictEqual({ name: 'Door', validity: { validBefore: 'x' } });
});

test('words', () => {
  const plurals = [
    pluralize('ticket', 0),
    pluralize('pass', 2),
    pluralize('ticket', -1),
    pluralize('person', 3, 'people'),
  ];
  expect(plurals).toEqual(['tickets', 'passes', 'ticket', 'people']);
  expect(['doorman', 'promoter', undefined].map(getRoleDisplayText)).toEqual(['Doorperson', 'promoter', '']);
  expect(['PEN', 'BRL', undefined].map(getCurrencySymbol)).toEqual(['S/.', '$', '$']);
  expect(new Time('24 hours').toMilliseconds()).toBe(86_400_000);
});

test.each([
  [
    { type: 'custom', location: 'Pier 4', lat: '40.7128', long: '-74', zip: 1 },
    { type: 'custom', location: 'Pier 4', lat: 40.7128, long: -74 },
  ],
  [{ type: 'preset', location: 'Chicago', lat: 1, long: 1 }, undefined],
  [{ type: 'all', location: 'Miami' }, undefined],
  [{ type: 'custom', location: 'Pier 4', lat: 'north', long: 1 }, undefined],
])('the location %j', (location, parsed) => {
  expect(locationSchema.safeParse(location).data).toEqual(parsed);
});

test('a new organization', () => {
  const requests = [
    {},
    { organizationType: 'personal' },
    { organizationType: 'Personal' },
    { country: 'FR' },
    { currency: 'BRL' },
  ];
  expect(requests.map((request) => createNewGroupSchema.safeParse(request).success)).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
});
