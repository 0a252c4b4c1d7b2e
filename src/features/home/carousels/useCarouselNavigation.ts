import { DEFAULT_VEXO_TRACKING_LINK, VEXO_CAROUSEL_SPOTIFY_TRACKING_LINK } from '@/domain/links/trackingLinks';
import { type EventSummary, previewOf } from '@/features/event-feeds/EventSummary';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToDiscoverPage } from '@/shell/navigation/go/discover';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { type HomeTabCarousel, SPOTIFY_TASTE } from './useGetHomeTabCarousel';

export function useCarouselNavigation() {
  const navigateToEvent = useNavigateToEvent();
  const navigateToDiscoverPage = useNavigateToDiscoverPage();
  const { trackEventCardClick } = useTrackRudderStackEvent();

  return {
    handleEventPress({ id: slug }: HomeTabCarousel, event: EventSummary, flyerAspectRatio: number) {
      void trackEventCardClick(event.id, { params: { from: 'carousels', eventId: event.id, slug } });
      navigateToEvent({
        url: event.url,
        trackingLink: slug === SPOTIFY_TASTE ? VEXO_CAROUSEL_SPOTIFY_TRACKING_LINK : DEFAULT_VEXO_TRACKING_LINK,
        flyerAspectRatio,
        preRenderedEventDetails: {
          ...previewOf(event),
          groupName: event.groupName || 'No Group Name',
          venueName: event.location,
        },
      });
    },
    handleAllPress: ({ route, displayName, headerImage, headerImageBlurHash }: HomeTabCarousel) =>
      navigateToDiscoverPage({
        slug: route,
        title: displayName.toLowerCase(),
        imageUrl: headerImage,
        blurHash: headerImageBlurHash,
        trackingContext: 'carousels',
      }),
  };
}
