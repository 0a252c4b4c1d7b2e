import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { YouTube } from '@/platform/views/youtube';
import type { YouTubeProps } from '@/platform/views/youtubeProps';
import { YouTubeLogo } from '@/ui/foundation/icons/brandGlyphs';
import { Skeleton } from '@/ui/foundation/media/skeletons';
import { Colors } from '@/ui/foundation/tokens/colors';

const REVEAL = { duration: 400, easing: Easing.bezier(0.4, 0, 0.2, 1) };

type Props = Omit<YouTubeProps, 'onReady'>;

/** A YouTube player. Until it has come, which without a connection is never, its place says what belongs there. */
export function YouTubePlayer(player: Props) {
  const { height, cornerRadius } = player;
  const reveal = useSharedValue(0);
  const playerStyle = useAnimatedStyle(() => ({ opacity: reveal.get() }));
  const placeStyle = useAnimatedStyle(() => ({ opacity: 1 - reveal.get() }));

  return (
    <View style={{ height, borderRadius: cornerRadius, overflow: 'hidden' }}>
      <Animated.View style={playerStyle}>
        <YouTube {...player} onReady={() => reveal.set(withTiming(1, REVEAL))} />
      </Animated.View>
      <Animated.View style={[styles.cover, placeStyle]}>
        <Skeleton width="100%" height={height} />
        <View style={styles.cover}>
          <YouTubeLogo size={56} strokeWidth={1.25} color={Colors.grey} />
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
