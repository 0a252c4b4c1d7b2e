import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { onLeaving } from '@/platform/input/onLeaving';
import { snappingPage } from '@/platform/input/scrollSnap';
import { VexoLoader } from '@/ui/foundation/loading/VexoLoader';
import { Colors } from '@/ui/foundation/tokens/colors';
import { useExplorePageContext } from '../filters/ExplorePageContext';
import { ExploreEventCardComponent } from './ExploreEventCardComponent';
import { ExploreEventCardWithVideoComponent } from './ExploreEventCardWithVideoComponent';
import { type ExploreCardProps, useExploreEventCardDimensions } from './useExploreCard';

/** One event, on a page of its own. */
export function ExploreEventCard(card: ExploreCardProps) {
  const { height } = useExploreEventCardDimensions();
  const { isExploreVideoFeatureFlagEnabled } = useExplorePageContext();
  const { id, exploreVideoInformation: video } = card.event;
  return (
    // Rows are recycled: the keys keep a flyer's shape, its bubbles and a player from passing to the next event.
    <View style={[styles.card, snappingPage, { height }]}>
      {isExploreVideoFeatureFlagEnabled && video ? (
        <ExploreEventCardWithVideoComponent key={id} card={card} videoUrl={video.videoUrl} />
      ) : (
        <ExploreEventCardComponent key={id} card={card} />
      )}
    </View>
  );
}

export const ExploreEventCardSkeleton = () => (
  <Animated.View entering={FadeIn.delay(100)} exiting={onLeaving(FadeOut.delay(200))} style={styles.skeleton}>
    <VexoLoader />
  </Animated.View>
);

const styles = StyleSheet.create({
  card: { backgroundColor: Colors.black, overflow: 'hidden' },
  skeleton: { flex: 1, justifyContent: 'center' },
});
