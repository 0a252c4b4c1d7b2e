import { z } from 'zod';
import { LOCATION_PRESETS } from './locations';

export const SORT_OPTIONS = ['Trending', 'Newest', 'Largest'] as const;
export type SortOption = (typeof SORT_OPTIONS)[number];
export const sortOptionsSchema = z.enum(SORT_OPTIONS);
export const isSortOption = (text: string): text is SortOption => sortOptionsSchema.safeParse(text).success;

export const WHEN_OPTIONS = ['Today', 'This Week', 'This Month', 'Right Now'] as const;
type WhenOption = (typeof WHEN_OPTIONS)[number];
export const whenOptionsSchema = z.enum(WHEN_OPTIONS);
export const isWhenOption = (text: string): text is WhenOption => whenOptionsSchema.safeParse(text).success;

export const WHERE_OPTIONS = ['All Locations', 'Near Me', ...LOCATION_PRESETS] as const;
export type WhereOption = (typeof WHERE_OPTIONS)[number];
type LocationBasedWhereOption = Exclude<WhereOption, 'All Locations' | 'Near Me'>;
export const whereOptionsSchema = z.enum(WHERE_OPTIONS);
export const isWhereOption = (text: string): text is WhereOption => whereOptionsSchema.safeParse(text).success;
export const isIgnoredWhereLocation = (text: string) => text === 'All Locations';
export const isLocationBasedWhereOption = (text: string): text is LocationBasedWhereOption =>
  isWhereOption(text) && text !== 'Near Me' && text !== 'All Locations';

/** [longitude, latitude] */
export const CENTER_COORDINATES_OF_WHERE_OPTIONS: Record<LocationBasedWhereOption, readonly [number, number]> = {
  'New York City': [-74.006, 40.7128],
  Miami: [-80.1917902, 25.7616798],
  'Los Angeles': [-118.2437, 34.0522],
  'Washington DC': [-77.0369, 38.9072],
  Boston: [-71.0589, 42.3601],
  Atlanta: [-84.388, 33.749],
};

export const FOLLOWING_STATUS = ['Accounts', 'Groups', 'All'] as const;
export const followingStatusSchema = z.enum(FOLLOWING_STATUS);

export const NEIGHBORHOOD_VALUES = [
  'bronx',
  'brooklyn',
  'downtown',
  'midtown',
  'queens',
  'staten-island',
  'uptown',
] as const;
export type Neighborhood = (typeof NEIGHBORHOOD_VALUES)[number];
export const neighborhoodSchema = z.array(z.enum(NEIGHBORHOOD_VALUES));
export const neighborhoodLabel: Record<Neighborhood, string> = {
  bronx: 'Bronx',
  brooklyn: 'Brooklyn',
  downtown: 'Downtown Manhattan',
  midtown: 'Midtown Manhattan',
  queens: 'Queens',
  'staten-island': 'Staten Island',
  uptown: 'Uptown Manhattan',
};

export const priceSchema = z.literal([0, 20, 50, 100, 200, 'infinity']);
export const searchRadiusSchema = z.literal([0, 5, 10, 15, 20, 'infinity']);
export const selectedSecondaryFiltersSchema = z.object({ name: z.string(), chosenValues: z.array(z.string()) });

export const NYC_BOUNDS = { north: 40.917577, south: 40.477399, east: -73.700272, west: -74.25909 } as const;

/** A coordinate of 0 counts as missing. */
export function locationIsInNewYorkCity({ lat, lng }: { lat?: number | null; lng?: number | null }) {
  if (!lat || !lng) return false;
  const { north, south, east, west } = NYC_BOUNDS;
  return south <= lat && lat <= north && west <= lng && lng <= east;
}

export const milesToMeters = (miles: number) => miles * 1609.34;
export const milesToDegrees = (miles: number) => miles / 69;
export const milesToRadians = (miles: number) => miles / 3959;

export const MIN_ATTENDANCE = 5;
export const MAX_MILES = 20;
export const MAX_METERS = milesToMeters(MAX_MILES);
export const DESCENDING = -1;
export const EVENT_SEARCH_INDEX = 'event-marketplace-search';
export const EVENT_SEARCH_FIELDS = [
  'name',
  'venue.name',
  'venue.address',
  'displayGroupName',
  'lineup.name',
  'description',
  'shortDescription',
] as const;

export const SPOTIFY_AUTO_APPROVE_POPULARITY_THRESHOLD = 40;
export const isTopSpotifyArtist = (popularity?: number | null) =>
  popularity != null && popularity > SPOTIFY_AUTO_APPROVE_POPULARITY_THRESHOLD;
