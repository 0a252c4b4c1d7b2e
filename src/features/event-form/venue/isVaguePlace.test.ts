import { isVaguePlace } from './vexoLocationDataFromGooglePlaceDetail';

test.each([
  ['a club in Dubai', ['night_club', 'establishment'], ['route', 'locality', 'country'], false],
  ['Dubai', ['locality', 'political'], ['locality', 'country'], true],
  ['a hall in New York', ['establishment'], ['route', 'postal_code', 'country'], false],
  ['South Street', ['route'], ['route', 'locality', 'country'], true],
])('%s as a venue', (name, types, parts, isVague) => {
  const address_components = parts.map((type) => ({ types: [type], short_name: type, long_name: type }));
  const geometry = { location: { lat: 25.2, lng: 55.3 } };
  const place = { place_id: name, name, formatted_address: name, geometry, utc_offset: 240, types, address_components };
  expect(isVaguePlace(place)).toBe(isVague);
});
