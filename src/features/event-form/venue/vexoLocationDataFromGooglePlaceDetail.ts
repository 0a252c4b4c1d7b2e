import type { PlaceDetails } from '@/services/places/googlePlaces';

const componentOf = ({ address_components = [] }: PlaceDetails, type: string) =>
  address_components.find(({ types }) => types.includes(type));

export const vexoLocationDataFromGooglePlaceDetail = (place: PlaceDetails) => ({
  name: place.name,
  address: place.formatted_address,
  country: componentOf(place, 'country')?.short_name ?? '',
  utc_offset: place.utc_offset,
  location: { type: 'Point' as const, coordinates: [place.geometry.location.lng, place.geometry.location.lat] },
});

const LARGE = ['country', 'administrative_area_level_1', 'administrative_area_level_2', 'locality', 'route'];

/** Whether a place is too large to find a venue by, such as a whole city. In Dubai no address has a postal code. */
export const isVaguePlace = (place: PlaceDetails) =>
  !componentOf(place, 'country') ||
  (!componentOf(place, 'postal_code') && (place.types ?? LARGE).some((type) => LARGE.includes(type)));
