import { useGetExploreEvents } from '@/features/event-feeds/useGetExploreEvents';
import { DiscoverFrame } from './discover/DiscoverFrame';
import { EventList } from './discover/EventList';
import { useExploreInput } from './discover/feeds';
import { useTrackCategoryView } from './discover/useTrackCategoryView';

export const DiscoverTrendingPage = () => (
  <DiscoverFrame title="trending">
    <DiscoverTrendingContent />
  </DiscoverFrame>
);

function DiscoverTrendingContent() {
  useTrackCategoryView('trending');
  const feed = useGetExploreEvents(useExploreInput('Trending'));
  return <EventList feed={feed} trackingContext={{ from: 'discover-trending' }} />;
}
