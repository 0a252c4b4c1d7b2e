import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { YouTube } from '@/platform/views/youtube';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Skeleton } from '@/ui/foundation/media/skeletons';
import { BorderRadius } from '@/ui/foundation/tokens/measures';

const REVEAL = { duration: 400, easing: Easing.bezier(0.4, 0, 0.2, 1) };

/** The event's video. It keeps its place under a skeleton until the player has come. */
export function EventPageYoutubeSection({ youtubeVideoId }: { youtubeVideoId: string }) {
  const { width } = useDimensions();
  const height = (width / 16) * 9 - 13;

  const reveal = useSharedValue(0);
  const playerStyle = useAnimatedStyle(() => ({ opacity: reveal.get() }));
  const skeletonStyle = useAnimatedStyle(() => ({ opacity: 1 - reveal.get() }));

  return (
    <View style={[styles.box, { height }]}>
      <Animated.View style={playerStyle}>
        <YouTube
          videoId={youtubeVideoId}
          height={height}
          cornerRadius={BorderRadius.M}
          onReady={() => reveal.set(withTiming(1, REVEAL))}
        />
      </Animated.View>
      <Animated.View style={[styles.skeleton, skeletonStyle]}>
        <Skeleton width="100%" height={height} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: BorderRadius.M, overflow: 'hidden' },
  skeleton: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
