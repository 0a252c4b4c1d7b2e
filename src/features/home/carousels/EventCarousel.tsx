import { FlatList, StyleSheet } from 'react-native';
import type { EventSummary } from '@/features/event-feeds/EventSummary';
import { HomeTabSection } from '../feed/HomeTabSection';
import { SIDE_INSET } from '../feed/measures';
import { EVENT_CAROUSEL_ITEM_MARGIN, EVENT_CAROUSEL_ITEM_WIDTH, EventCarouselItem } from './EventCarouselItem';
import { EventCarouselsSectionEmpty } from './placeholders';
import type { HomeTabCarousel } from './useGetHomeTabCarousel';

interface Props {
  carousel: HomeTabCarousel;
  onEventPress?: (event: EventSummary, flyerAspectRatio: number) => void;
  onAllPress?: () => void;
}

const STEP = EVENT_CAROUSEL_ITEM_WIDTH + EVENT_CAROUSEL_ITEM_MARGIN;

export function EventCarousel({ carousel, onEventPress, onAllPress }: Props) {
  const { displayName, description, events } = carousel;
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

const styles = StyleSheet.create({
  // The cards scroll out to the edges of the screen.
  row: { marginHorizontal: -SIDE_INSET },
  cards: { paddingLeft: SIDE_INSET },
});
