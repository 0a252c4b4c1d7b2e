import { googlePlacesKey } from '../../settings';
import { get, type Route } from '../site';
import { placeDetails, predictPlaces } from './samplePlaces';

type StandIn = (query: URLSearchParams) => object;

/** Browsers may not call the service themselves. With a key their question is passed on; without, we answer it. */
const placesRoute = (service: string, standIn: StandIn) => {
  const path = `/maps/api/place/${service}/json`;
  return get(path, async ({ url }) => {
    if (!googlePlacesKey) return Response.json(standIn(url.searchParams));
    const query = new URLSearchParams(url.searchParams);
    query.set('key', googlePlacesKey);
    const answer = await fetch(`https://maps.googleapis.com${path}?${query}`).then(
      (response) => response.json(),
      () => undefined,
    );
    return Response.json(answer ?? { status: 'UNKNOWN_ERROR' }, { status: answer ? 200 : 502 });
  });
};

export const placeRoutes: Route[] = [
  placesRoute('autocomplete', (query) => {
    const predictions = predictPlaces(query.get('input') ?? '', query.get('types') ?? '');
    return { predictions, status: predictions.length ? 'OK' : 'ZERO_RESULTS' };
  }),
  placesRoute('details', (query) => {
    const place = placeDetails(query.get('place_id') ?? '');
    if (!place) return { status: 'NOT_FOUND' };
    const fields = query.get('fields')?.split(',');
    const asked = Object.entries(place).filter(([field]) => !fields || fields.includes(field));
    return { result: Object.fromEntries(asked), status: 'OK' };
  }),
];
