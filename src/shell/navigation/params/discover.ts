import { z } from 'zod';
import { type DiscoveryLocation, locationSchema } from '@/domain/locations';
import { assetUrl } from '@/domain/origins';
import { useOwnPath } from '../useOwnPath';
import { type RawParams, readStrictly, strictParams, useRouteParams } from './routeParams';

/** What a discover page without a picture of its own shows. */
export const discoverPageSearchParamsFallback = {
  imageUrl: assetUrl('/home-tab/categories/tall-v2/trending.webp'),
  blurHash: 'eI7-mhDgO_wHavI7x|Vqbbj^elXBngW?oLkZaIkDa$jXWYj;bJjXbI',
  categoryIndex: '01',
};

const textOr = (fallback: string) =>
  z
    .string()
    .optional()
    .transform((text) => text || fallback);

const readDiscoverParams = readStrictly(
  z.object({
    slug: z.string(),
    title: z.string().optional(),
    imageUrl: textOr(discoverPageSearchParamsFallback.imageUrl),
    blurHash: textOr(discoverPageSearchParamsFallback.blurHash),
    categoryIndex: z.string().optional(),
    gradientColor: z.string().optional(),
    trackingContext: z.enum(['carousels', 'discover-more', 'deeplink']).optional(),
  }),
  'Invalid expanded home tab search params',
);

// Pages such as discover/trending are named by their address alone.
const readDiscoverPage = (raw: RawParams, path: string) => readDiscoverParams({ slug: path.split('/').pop(), ...raw });

export const useDiscoverPageSearchParams = () => useRouteParams(readDiscoverPage, useOwnPath());

const EVERYWHERE = JSON.stringify({ type: 'all', location: 'All Locations' });

export const useEventPlaylistSearchParams = strictParams(
  z.object({
    slug: z.string(),
    location: z
      .string()
      .optional()
      .transform((text) => JSON.parse(text || EVERYWHERE))
      .pipe(locationSchema),
    trackingContext: z.enum(['home-tab', 'search-page']).optional(),
    // Shown until the playlist has loaded.
    initialTitle: z.string().optional(),
    initialImage: z.string().optional(),
    initialImageColor: z.string().optional(),
    initialDescription: z.string().optional(),
    initialTotalAttending: z.coerce.number().optional(),
  }),
  'Invalid event playlist search params',
);

const toAboutAKilometre = (degrees: number) => Math.round(degrees * 100) / 100;

/** People copy the address and analytics read it, so it never tells exactly where somebody stands. */
export const writePlaylistLocation = (place: DiscoveryLocation) =>
  JSON.stringify(
    place.type === 'custom'
      ? { ...place, lat: toAboutAKilometre(place.lat), long: toAboutAKilometre(place.long) }
      : place,
  );

export const useSearchPageSearchParams = strictParams(
  z.object({ q: z.string().default('') }).transform(({ q }) => ({ searchQuery: q })),
  'Invalid search page search params',
);
