import { skipToken } from '@tanstack/react-query';
import { useHomeTabFiltersContext } from './HomeTabFiltersContext';

/** The filters as a read's input, with the read's own fields. The read waits until the place is known. */
export function useFeedFilters<Own extends object>(own: Own) {
  const { from, to, min, max, coordinates } = useHomeTabFiltersContext();
  if (!coordinates) return skipToken;
  return { start: from.toISOString(), end: to.toISOString(), minPrice: min, maxPrice: max, coordinates, ...own };
}
