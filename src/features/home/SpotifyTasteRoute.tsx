import { VEXO_CAROUSEL_SPOTIFY_TRACKING_LINK } from '@/domain/links/trackingLinks';
import { SPOTIFY_TASTE } from './carousels/useGetHomeTabCarousel';
import { DiscoverFrame } from './discover/DiscoverFrame';
import { EventList } from './discover/EventList';
import { useGetSpotifyCarouselEventsInfinite } from './discover/feeds';

export const SpotifyTasteRoute = () => (
  <DiscoverFrame title="music you love">
    <SpotifyTasteContent />
  </DiscoverFrame>
);

function SpotifyTasteContent() {
  const feed = useGetSpotifyCarouselEventsInfinite();
  return (
    <EventList
      feed={feed}
      trackingLink={VEXO_CAROUSEL_SPOTIFY_TRACKING_LINK}
      trackingContext={{ from: 'discover-category', slug: SPOTIFY_TASTE }}
    />
  );
}
