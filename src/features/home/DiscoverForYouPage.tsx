import { useGetRecommendedExploreEvents } from '@/features/event-feeds/useGetExploreEvents';
import { DiscoverFrame } from './discover/DiscoverFrame';
import { EventList } from './discover/EventList';
import { useExploreInput } from './discover/feeds';
import { useTrackCategoryView } from './discover/useTrackCategoryView';

export const DiscoverForYouPage = () => (
  <DiscoverFrame title="for you">
    <DiscoverForYouContent />
  </DiscoverFrame>
);

function DiscoverForYouContent() {
  useTrackCategoryView('for-you');
  const feed = useGetRecommendedExploreEvents(useExploreInput('Newest'));
  return <EventList feed={feed} trackingContext={{ from: 'discover-for-you' }} />;
}
