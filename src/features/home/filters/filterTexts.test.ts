import { endOfDay } from 'date-fns';
import { DateFilterMetadata } from '@/domain/dates/filters';
import { getDateRangeText } from './dateWindow';
import { getPriceRangeText, type Price } from './getPriceRangeText';
import { getLocationText, placeOf } from './place';

test.each<[Price | undefined, Price | undefined, string]>([
  [undefined, undefined, 'Price'],
  [0, undefined, 'Free+'],
  [20, undefined, '$20+'],
  [undefined, 'infinity', 'Any Price'],
  [undefined, 0, 'Free'],
  [undefined, 50, 'Up to $50'],
  [0, 'infinity', 'Any Price'],
  [50, 'infinity', '$50+'],
  [0, 0, 'Free'],
  [0, 200, 'Free - $200'],
  [20, 100, '$20 - $100'],
])('prices from %s to %s read "%s"', (min, max, text) => expect(getPriceRangeText({ min, max })).toBe(text));

test('days read as their preset, else as dates', () => {
  const now = new Date(2026, 5, 10, 12);
  const { tonight } = DateFilterMetadata;
  const [first, last] = [new Date(2026, 11, 20), new Date(2026, 11, 22)];
  expect(getDateRangeText({ from: tonight.from(now), to: tonight.to(now) }, now)).toBe('Tonight');
  expect(getDateRangeText({ from: first, to: endOfDay(first) }, now)).toBe('Dec 20');
  expect(getDateRangeText({ from: first, to: endOfDay(last) }, now)).toBe('Dec 20 - Dec 22');
});

test.each([
  ['Boston', undefined, 'Boston', [-71.0589, 42.3601]],
  ['Chico, CA, USA', [-121.8, 39.7], 'Chico', [-121.8, 39.7]],
  ['Atlantis', undefined, 'Nearby', undefined],
])('a link to %s at %j is "%s" at %j', (where, given, text, coordinates) => {
  const place = placeOf(where, given as [number, number] | undefined);
  expect([getLocationText(place.where), place.coordinates]).toEqual([text, coordinates]);
});
