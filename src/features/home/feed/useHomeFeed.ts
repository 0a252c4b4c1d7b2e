import { useGetFeaturedEventPlaylists } from '@/features/event-feeds/useGetFeaturedEventPlaylists';
import { useListCategories } from '@/features/event-feeds/useListCategories';
import { useGetHomeTabCarousel } from '../carousels/useGetHomeTabCarousel';
import { useHomeTabFiltersContext } from '../filters/HomeTabFiltersContext';
import { useFeedFilters } from '../filters/useFeedFilters';

/** The three reads of the home feed. */
export function useHomeFeed() {
  const { coordinates, currentLocation, isDateFilterSelected } = useHomeTabFiltersContext();
  const carousels = useGetHomeTabCarousel(useFeedFilters({ limit: 10, isDateFilterSelected }));
  const categories = useListCategories();
  const playlists = useGetFeaturedEventPlaylists(currentLocation, { enabled: !!coordinates });

  // `refetch` runs even a query that is switched off because it waits for the place.
  const running = coordinates ? [carousels, categories, playlists] : [categories];
  const refetchAll = () => Promise.allSettled(running.map(({ refetch }) => refetch()));

  return { carousels, categories, playlists, refetchAll };
}
