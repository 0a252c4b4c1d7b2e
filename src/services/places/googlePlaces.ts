import { settings } from '@/platform/device/settings';
import { PLACES_HOST } from '@/platform/vendors/placesHost';
import { getApiUrl } from '../api/transport';
import { getSession } from '../session/session';

export const GOOGLE_PLACES_API_KEY = settings.googlePlacesApiKey;

export type LatLng = { lat: number; lng: number };
export type PlacePrediction = { place_id: string; description: string; types?: string[] };
export type PlaceDetails = {
  place_id: string;
  name: string;
  formatted_address: string;
  geometry: { location: LatLng };
  /** In minutes. */
  utc_offset: number;
  address_components?: { types: string[]; short_name: string; long_name: string }[];
  types?: string[];
};

async function ask<Answer>(service: string, query: Record<string, string | undefined>): Promise<Answer> {
  const host = (GOOGLE_PLACES_API_KEY && PLACES_HOST) || getApiUrl(getSession());
  const pairs = Object.entries({ ...query, key: GOOGLE_PLACES_API_KEY }).flatMap(([name, value]) =>
    value === undefined ? [] : `${name}=${encodeURIComponent(value)}`,
  );
  const response = await fetch(`${host}/maps/api/place/${service}/json?${pairs.join('&')}`);
  return response.json();
}

/** Without `types`, places of every kind come. */
export const fetchPredictions = async (input: string, options?: { types?: string; language?: string }) =>
  (await ask<{ predictions?: PlacePrediction[] }>('autocomplete', { input, ...options })).predictions;

/** With `fields`, such as "geometry", only those come. */
export const fetchPlaceDetails = async (placeId: string, fields?: string) =>
  (await ask<{ result?: PlaceDetails }>('details', { place_id: placeId, fields })).result;
