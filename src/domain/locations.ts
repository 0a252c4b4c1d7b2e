import { z } from 'zod';

export const LOCATION_PRESETS = [
  'New York City',
  'Miami',
  'Los Angeles',
  'Washington DC',
  'Boston',
  'Atlanta',
] as const;
type LocationPreset = (typeof LOCATION_PRESETS)[number];

export const LOCATION_PRESETS_REGIONS: Record<LocationPreset, string> = {
  'New York City': 'NY',
  Miami: 'FL',
  'Los Angeles': 'CA',
  'Washington DC': 'DC',
  Boston: 'MA',
  Atlanta: 'GA',
};

// Links carry numbers as texts.
const coordinates = { lat: z.coerce.number(), long: z.coerce.number() };

/** Where people look for events. */
export const locationSchema = z.discriminatedUnion('type', [
  z.object({ type: z.literal('all'), location: z.literal('All Locations') }),
  z.object({ type: z.literal('custom'), location: z.string(), ...coordinates }),
  z.object({ type: z.literal('preset'), location: z.enum(LOCATION_PRESETS), ...coordinates }),
]);
export type DiscoveryLocation = z.output<typeof locationSchema>;
