/*
 * Builds the input of the discover feeds from the home filters. Two hooks page through tRPC
 * procedures, 20 events at a time, and the input is part of the query key, so other filters read
 * another cache entry. The third only makes an input, which a page hands to the explore feeds' own
 * hooks.
 */
import { useInfiniteQuery } from '@tanstack/react-query';
import type { SortOption } from '@/domain/exploreOptions';
import { processExploreParams } from '@/features/event-feeds/processExploreParams';
import { getNextPageParam } from '@/services/api/getNextPageParam';
import { trpc } from '@/services/api/trpc';
import { useFeedFilters, useHomeTabFiltersContext } from '../filters/HomeTabFiltersContext';

const PAGE_SIZE = 20;

export function useGetEventsForCategoryInfinite(category: string) {
  const input = useFeedFilters({ category, limit: PAGE_SIZE });
  return useInfiniteQuery(trpc.events.getEventsForCategory.infiniteQueryOptions(input, { getNextPageParam }));
}

export function useGetSpotifyCarouselEventsInfinite() {
  const { isDateFilterSelected } = useHomeTabFiltersContext();
  const input = useFeedFilters({ isDateFilterSelected, limit: PAGE_SIZE });
  return useInfiniteQuery(trpc.events.getSpotifyCarouselEvents.infiniteQueryOptions(input, { getNextPageParam }));
}

/** The home filters as the explore feeds take them. */
export function useExploreInput(sort: SortOption) {
  const { from, to, min, max, coordinates } = useHomeTabFiltersContext();
  // The coordinates are a pair in the order longitude, latitude. Without them no city location is
  // made.
  return processExploreParams({
    sort,
    where: '',
    from,
    to,
    minRadius: 0,
    maxRadius: 20,
    minPrice: min,
    maxPrice: max,
    neighborhoods: [],
    customCityLocation: coordinates && { lng: coordinates[0], lat: coordinates[1] },
  });
}
