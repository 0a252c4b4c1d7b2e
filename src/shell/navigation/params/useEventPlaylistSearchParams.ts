import { z } from 'zod';
import { locationSchema } from '@/domain';
import { readStrictly, useRouteParams } from './routeParams';

const EVERYWHERE = JSON.stringify({ type: 'all', location: 'All Locations' });

const read = readStrictly(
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

export const useEventPlaylistSearchParams = () => useRouteParams(read);
