import { skipToken } from '@tanstack/react-query';
import { useGlobalSearchParams } from 'expo-router';
import { createContext, type PropsWithChildren, use, useState } from 'react';
import { type DateFilter, DEFAULT_DATE_FILTER } from '@/domain/dates/filters';
import type { DiscoveryLocation } from '@/domain/locations';
import { useDateFilter } from '@/features/event-feeds/useDateFilter';
import { useLocation } from '@/features/event-feeds/useLocation';
import { getLocalTimezone } from '@/platform/device/locale';
import {
  DEFAULT_HOME_TAB_FROM,
  DEFAULT_HOME_TAB_MAX_PRICE,
  DEFAULT_HOME_TAB_MIN_PRICE,
  DEFAULT_HOME_TAB_TO,
  getParsedHomeTabParams,
  type HomeTabParams,
} from '@/shell/navigation/params/filters/homeTabParams';
import type { Price } from './getPriceRangeText';
import { getLocationText, placeOf, tLocationToWhereParam, whereParamToTLocation } from './place';

function usePlaceFilter(seed: HomeTabParams) {
  const { location: position, locationLoading } = useLocation();
  const [{ where, coordinates }, setPlace] = useState(() => placeOf(seed.where, seed.coordinates));
  const [isLocationFilterSelected, setSelected] = useState(false);

  // The place is settled once: a position that comes later, or moves, doesn't take the feed away under the reader.
  if (!coordinates && position) setPlace({ where, coordinates: [position.longitude, position.latitude] });
  else if (!coordinates && !locationLoading) setPlace(placeOf('New York City'));

  return {
    where,
    coordinates,
    locationText: getLocationText(where),
    currentLocation: whereParamToTLocation(where, coordinates),
    isLocationFilterSelected,
    userLocationLoading: locationLoading,
    onSelectLocation(location: DiscoveryLocation, onDone?: () => void) {
      if (location.type === 'all') return;
      setPlace({ where: tLocationToWhereParam(location), coordinates: [location.long, location.lat] });
      setSelected(true);
      onDone?.();
    },
    clearLocationFilter() {
      setPlace(placeOf(position ? 'Near Me' : 'New York City'));
      setSelected(false);
    },
  };
}

function useDaysFilter({ from, to }: HomeTabParams) {
  const { dateRange, setDateFilter } = useDateFilter(
    from === DEFAULT_HOME_TAB_FROM ? DEFAULT_DATE_FILTER : { type: 'custom', from, to },
  );
  const [isDateFilterSelected, setSelected] = useState(false);
  return {
    from: dateRange?.from ?? DEFAULT_HOME_TAB_FROM,
    to: dateRange?.to ?? DEFAULT_HOME_TAB_TO,
    isDateFilterSelected,
    onChangeDateFilter(filter: DateFilter, selected = true) {
      setDateFilter(filter);
      setSelected(selected);
    },
    clearDateFilter() {
      setDateFilter(DEFAULT_DATE_FILTER);
      setSelected(false);
    },
  };
}

function usePriceFilter(seed: HomeTabParams) {
  const [{ min, max, isSelected }, setBand] = useState({ min: seed.min, max: seed.max, isSelected: false });
  return {
    min,
    max,
    isPriceFilterSelected: isSelected,
    onChangePrices: (lowest?: Price, highest?: Price) =>
      setBand({
        min: lowest ?? DEFAULT_HOME_TAB_MIN_PRICE,
        max: highest ?? DEFAULT_HOME_TAB_MAX_PRICE,
        isSelected: true,
      }),
    clearPriceFilter: () =>
      setBand({ min: DEFAULT_HOME_TAB_MIN_PRICE, max: DEFAULT_HOME_TAB_MAX_PRICE, isSelected: false }),
  };
}

function useFilters() {
  // A layout has no parameters of its own: they belong to the screen inside it.
  const params = useGlobalSearchParams();
  const [seed] = useState(() => getParsedHomeTabParams(params));
  const place = usePlaceFilter(seed);
  const dates = useDaysFilter(seed);
  const prices = usePriceFilter(seed);
  return {
    ...place,
    ...dates,
    ...prices,
    hasCustomFilters: place.isLocationFilterSelected || dates.isDateFilterSelected || prices.isPriceFilterSelected,
    clearAllFilters() {
      dates.clearDateFilter();
      prices.clearPriceFilter();
      place.clearLocationFilter();
    },
  };
}

const HomeTabFiltersContext = createContext<ReturnType<typeof useFilters> | undefined>(undefined);

/** Place, days and prices of every feed of the home tab. They start from its address, and are never written back. */
export const HomeTabFiltersProvider = ({ children }: PropsWithChildren) => (
  <HomeTabFiltersContext value={useFilters()}>{children}</HomeTabFiltersContext>
);

export const useOptionalHomeTabFiltersContext = () => use(HomeTabFiltersContext);

export function useHomeTabFiltersContext() {
  const filters = use(HomeTabFiltersContext);
  if (!filters) throw new Error('useHomeTabFiltersContext must be used within a HomeTabFiltersProvider');
  return filters;
}

/** The filters as a read's input, with the read's own fields. The read waits until the place is known. */
export function useFeedFilters<Own extends object>(own: Own) {
  const { from, to, min, max, coordinates } = useHomeTabFiltersContext();
  if (!coordinates) return skipToken;
  const days = { start: from.toISOString(), end: to.toISOString(), timezone: getLocalTimezone() };
  return { ...days, minPrice: min, maxPrice: max, coordinates, ...own };
}
