import { FlatList, StyleSheet } from 'react-native';
import { DEFAULT_VEXO_TRACKING_LINK, VEXO_CAROUSEL_SPOTIFY_TRACKING_LINK } from '@/domain/links/trackingLinks';
import { type EventSummary, previewOf } from '@/features/event-feeds/EventSummary';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToDiscoverPage } from '@/shell/navigation/go/discover';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { HomeTabSection } from '../feed/HomeTabSection';
import { SIDE_INSET } from '../feed/measures';
import { EVENT_CAROUSEL_ITEM_MARGIN, EVENT_CAROUSEL_ITEM_WIDTH, EventCarouselItem } from './EventCarouselItem';
import { EventCarouselsSectionEmpty } from './placeholders';
import { type HomeTabCarousel, SPOTIFY_TASTE } from './useGetHomeTabCarousel';

interface Props {
  carousel: HomeTabCarousel;
  onEventPress?: (event: EventSummary, flyerAspectRatio: number) => void;
  onAllPress?: () => void;
}

const STEP = EVENT_CAROUSEL_ITEM_WIDTH + EVENT_CAROUSEL_ITEM_MARGIN;

export function EventCarousel({ carousel, onEventPress, onAllPress }: Props) {
  const { displayName, description, events = [] } = carousel;
  if (!events.length) return <EventCarouselsSectionEmpty previousCarousels={[carousel]} />;
  return (
    <HomeTabSection
      title={displayName}
      description={description}
      buttonText="all"
      showButton={events.length > 9}
      onPress={() => onAllPress?.()}
    >
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={styles.cards}
        data={events}
        keyExtractor={({ url }, position) => `${url}-${position}`}
        renderItem={({ item }) => <EventCarouselItem event={item} onPress={onEventPress} />}
        // Two cards are in sight: the others, and their flyers, can wait.
        initialNumToRender={2}
        windowSize={5}
        getItemLayout={(_, index) => ({ index, length: STEP, offset: SIDE_INSET + index * STEP })}
      />
    </HomeTabSection>
  );
}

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

const styles = StyleSheet.create({
  // The cards scroll out to the edges of the screen.
  row: { marginHorizontal: -SIDE_INSET },
  cards: { paddingLeft: SIDE_INSET },
});
