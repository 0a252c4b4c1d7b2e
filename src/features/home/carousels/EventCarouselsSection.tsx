import { useState } from 'react';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { onLeaving } from '@/platform/input/onLeaving';
import { EventCarousel, useCarouselNavigation } from './EventCarousel';
import { EventCarouselsSectionEmpty, EventCarouselsSectionError, EventCarouselsSectionLoading } from './placeholders';
import type { HomeTabCarousel } from './useGetHomeTabCarousel';

interface Props {
  carousels: HomeTabCarousel[];
  isFetching: boolean;
  error: boolean;
  onRetry: () => void;
}

const APPEAR = FadeIn.duration(300);
const VANISH = onLeaving(FadeOut.duration(300));

const idsOf = (carousels: HomeTabCarousel[]) => carousels.map(({ id }) => id).join();

export function EventCarouselsSection({ carousels, isFetching, error, onRetry }: Props) {
  const { handleEventPress, handleAllPress } = useCarouselNavigation();
  // The carousels' headings stay in place while those of other filters load.
  const [previousCarousels, setPreviousCarousels] = useState(carousels);
  if (carousels.length && idsOf(carousels) !== idsOf(previousCarousels)) setPreviousCarousels(carousels);

  if (isFetching) {
    return (
      <Animated.View key="loading" entering={APPEAR} exiting={VANISH}>
        <EventCarouselsSectionLoading previousCarousels={previousCarousels} />
      </Animated.View>
    );
  }
  if (error) {
    return (
      <Animated.View key="error" entering={APPEAR}>
        <EventCarouselsSectionError previousCarousels={previousCarousels} onRetry={onRetry} />
      </Animated.View>
    );
  }
  if (!carousels.length) {
    return (
      <Animated.View key="empty" entering={APPEAR}>
        <EventCarouselsSectionEmpty previousCarousels={previousCarousels} />
      </Animated.View>
    );
  }
  return (
    <Animated.View key="content" entering={APPEAR}>
      {carousels.map((carousel) => (
        <EventCarousel
          key={carousel.id}
          carousel={carousel}
          onEventPress={(event, flyerAspectRatio) => handleEventPress(carousel, event, flyerAspectRatio)}
          onAllPress={() => handleAllPress(carousel)}
        />
      ))}
    </Animated.View>
  );
}
