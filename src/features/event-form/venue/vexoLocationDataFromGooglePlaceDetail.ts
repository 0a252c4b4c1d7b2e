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

/** Whether a place is too large to find a venue by, such as a whole city. */
export const isVaguePlace = (place: PlaceDetails) =>
  !componentOf(place, 'postal_code') || !componentOf(place, 'country');
