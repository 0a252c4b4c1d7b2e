import { isLocationBasedWhereOption, locationIsInNewYorkCity, priceSchema } from './exploreOptions';

test('places and prices of the search', () => {
  const places = ['Boston', 'Near Me', 'All Locations', 'boston'].map(isLocationBasedWhereOption);
  expect(places).toEqual([true, false, false, false]);
  expect(locationIsInNewYorkCity({ lat: 40.7128, lng: -74.006 })).toBe(true);
  expect(locationIsInNewYorkCity({ lat: 40.917577, lng: -73.700272 })).toBe(true);
  expect(locationIsInNewYorkCity({ lat: 0, lng: -74.006 })).toBe(false);
  expect([30, 'infinity'].map((price) => priceSchema.safeParse(price).success)).toEqual([false, true]);
});
