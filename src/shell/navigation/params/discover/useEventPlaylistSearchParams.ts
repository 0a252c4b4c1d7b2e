import { z } from 'zod';
import { type DiscoveryLocation, locationSchema } from '@/domain/locations';
import { strictParams } from '../routeParams';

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
