import { CirclePause } from 'lucide-react-native';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useAudioContext } from '@/features/song/AudioContext';
import { onLeaving } from '@/platform/input/onLeaving';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useTabBarSettings } from '@/ui/foundation/layout/TabBarSettings';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { type PlaybackStatus, VexoVideo } from '@/ui/foundation/media/VexoVideo';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing, Spacing } from '@/ui/foundation/tokens/measures';
import { ExploreEventCardBody } from './body/ExploreEventCardBody';
import { ExploreEventCardGradient } from './ExploreEventCardGradient';
import { type ExploreCardProps, useExploreCard, useIsCardSeen } from './useExploreCard';

const HOLD = 250;

type Props = { card: ExploreCardProps; videoUrl: string };

/** The video flyer fills the page; a finger held on it pauses it. */
export function ExploreEventCardWithVideoComponent({ card, videoUrl }: Props) {
  const { isAndroid } = usePlatform();
  const tabBar = useTabBarSettings({ throwIfNotInTabBarRoute: false });
  const { isPlaying: hasSound, togglePlaying } = useAudioContext();
  const { trackEvent } = useMixpanel();
  const isSeen = useIsCardSeen(card);
  const [isHeld, setIsHeld] = useState(false);
  const { isWaiting, videoLoadTime, onLoadStart, onPlaybackStatusUpdate } = useVideoLoading();
  const actions = useExploreCard({ ...card, isExploreVideoCard: true, videoLoadTime });

  function hold(isHolding: boolean) {
    if (isHolding === isHeld) return;
    setIsHeld(isHolding);
    void trackEvent({
      eventName: 'Mobile-  Video Play/Pause-  Explore Page',
      mixpanelEventParams: { playState: isHolding ? 'Pause' : 'Play', isMuted: !hasSound },
    });
  }

  return (
    <>
      <Pressable
        role="button"
        aria-label={`Video of ${card.event.name}`}
        delayLongPress={HOLD}
        onPress={actions.onPressEventVideo}
        onLongPress={() => hold(true)}
        onPressOut={() => hold(false)}
        style={StyleSheet.absoluteFill}
      >
        {/* The flyer's blur is seen until the video's first frame has come, and when none does. */}
        <VexoImage
          useBlurHashOnly
          placeholder={card.event.flyerBlurHash}
          placeholderContentFit="cover"
          style={styles.layer}
        />
        <VexoVideo
          source={{ uri: videoUrl, useCaching: isAndroid }} // else Android fetches it anew at each repetition
          contentFit="cover"
          isLooping
          shouldPlay={isSeen && !isHeld}
          isMuted={!hasSound}
          onLoadStart={onLoadStart}
          onPlaybackStatusUpdate={onPlaybackStatusUpdate}
          style={styles.layer}
        />
        {isWaiting && (
          <Animated.View
            entering={FadeIn.delay(1000)}
            exiting={onLeaving(FadeOut)}
            style={[styles.layer, styles.centred]}
          >
            <ActivityIndicator color={Colors.white} aria-label="Loading" />
          </Animated.View>
        )}
        {isHeld && !isWaiting && (
          <Animated.View
            role="img"
            aria-label="Paused"
            entering={FadeIn.delay(250)}
            exiting={onLeaving(FadeOut)}
            style={[styles.layer, styles.centred, styles.veil]}
          >
            <CirclePause size={IconSizing.XL} color={Colors.greyLight} />
          </Animated.View>
        )}
        <ExploreEventCardGradient.Video />
      </Pressable>
      <View pointerEvents="box-none" style={[styles.body, { bottom: tabBar.height }]}>
        <ExploreEventCardBody
          card={card}
          videoProps={{ isVideoMuted: !hasSound, onVideoMuteToggle: togglePlaying }}
          onPressEventName={actions.onPressEventName}
          onPressEventCTA={actions.onPressEventCTA}
        />
      </View>
    </>
  );
}

/** Whether a video keeps its viewer waiting, and how long it took to load. */
function useVideoLoading() {
  const [startedAt, setStartedAt] = useState<number>();
  const [loadedAt, setLoadedAt] = useState<number>();
  const [isBuffering, setIsBuffering] = useState(false);
  return {
    isWaiting: (!!startedAt && !loadedAt) || isBuffering,
    videoLoadTime: startedAt && loadedAt && loadedAt - startedAt,
    onLoadStart: () => setStartedAt(Date.now()),
    onPlaybackStatusUpdate(status: PlaybackStatus) {
      setIsBuffering(status.isBuffering);
      // A player that hasn't begun calls itself loaded too, but knows no length yet.
      if (status.isLoaded && status.durationMillis > 0) setLoadedAt((first) => first ?? Date.now());
    },
  };
}

const styles = StyleSheet.create({
  // The video takes no touches: a held finger would open the browser's menu for videos.
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  veil: { backgroundColor: Colors.opacityQuarter },
  body: { position: 'absolute', left: 0, right: 0, padding: Spacing.M, paddingBottom: 0 },
});
