import { addDays } from 'date-fns';
import { type FOLLOWING_STATUS, isWhereOption, type Neighborhood, type SortOption } from '@/domain/exploreOptions';
import { getLocalTimezone } from '@/platform/device/locale';
import type { DeviceCoordinates } from '@/platform/device/location';
import type { LatLng } from '@/services/places/googlePlaces';
import type { SelectorKey } from '@/ui/controls/range/stops';

export type ExploreFilterParams = {
  sort: SortOption;
  /** One of `WHERE_OPTIONS`, or the name of a city that was searched for. */
  where: string;
  from?: Date;
  to?: Date;
  minRadius: SelectorKey;
  maxRadius: SelectorKey;
  minPrice: SelectorKey;
  maxPrice: SelectorKey;
  neighborhoods: Neighborhood[];
  location?: DeviceCoordinates;
  customCityLocation?: LatLng;
  following?: (typeof FOLLOWING_STATUS)[number];
};

export type ExploreQueryInput = ReturnType<typeof processExploreParams>;

const PAGE_SIZE = 5;

export const isCustomCitySelected = (where: string) => !isWhereOption(where);

/** A date that is read in a zone of its own would write itself with that zone's offset. A plain one doesn't. */
const inUtc = (date?: Date) => date && new Date(+date).toISOString();

/** The server knows the listed cities by their names. */
function coordinatesOf({
  where,
  location,
  customCityLocation: city,
}: ExploreFilterParams): [number, number] | undefined {
  if (where === 'Near Me') return location && [location.longitude, location.latitude];
  return isCustomCitySelected(where) && city ? [city.lng, city.lat] : undefined;
}

/** The filters as the explore feeds take them. */
export function processExploreParams(params: ExploreFilterParams) {
  const { from, to, location, customCityLocation, ...filters } = params;
  const { where, neighborhoods } = filters;
  const coordinates = coordinatesOf(params);
  const needsCoordinates = where === 'Near Me' || isCustomCitySelected(where);
  return {
    ...filters,
    start: inUtc(from),
    end: inUtc(to ?? (from && addDays(from, 1))),
    timezone: getLocalTimezone(),
    coordinates,
    secondaryFilters: neighborhoods.length ? [{ name: 'Neighborhood', chosenValues: neighborhoods }] : [],
    limit: PAGE_SIZE,
    isEnabled: !needsCoordinates || !!coordinates,
  };
}
