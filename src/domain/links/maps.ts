type Point = { latitude: number; longitude: number };

/** A map search for an address, near a place that tells equal addresses apart. */
export function buildAppleMapsUrl(search: { query: string; displayAddress: string; near: Point }): URL {
  const { latitude, longitude } = search.near;
  return withQuery('https://maps.apple.com/', {
    q: search.query,
    address: search.displayAddress,
    near: `${latitude},${longitude}`,
  });
}

export function buildGoogleMapsUrl({ action, query }: { action: 'search'; query: Point }): URL {
  return withQuery(`https://www.google.com/maps/${action}/`, {
    api: '1',
    query: `${query.latitude},${query.longitude}`,
  });
}

function withQuery(address: string, query: Record<string, string>): URL {
  return new URL(`${address}?${new URLSearchParams(query)}`);
}
