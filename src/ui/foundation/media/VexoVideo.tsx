import { useEvent } from 'expo';
import { type AudioMixingMode, useVideoPlayer, type VideoSource, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { onAppReturns } from '@/platform/device/onAppReturns';
import '@/platform/media/interruptedPlay';

export type PlaybackStatus = {
  isPlaying: boolean;
  positionMillis: number;
  durationMillis: number;
  isLoaded: boolean;
  isBuffering: boolean;
};

type VexoVideoProps = {
  source: VideoSource;
  style?: StyleProp<ViewStyle>;
  shouldPlay?: boolean;
  isLooping?: boolean;
  isMuted?: boolean;
  contentFit?: 'contain' | 'cover';
  /** By default the video leaves other sound alone. */
  audioMixingMode?: AudioMixingMode;
  onLoadStart?: () => void;
  onPlaybackStatusUpdate?: (status: PlaybackStatus) => void;
};

const RETRY_MS = 3000;

/** A video with a player of its own and without controls. After a failure another player tries again. */
export function VexoVideo({ style, onLoadStart, ...film }: VexoVideoProps) {
  const [failures, setFailures] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the view is first shown
  useEffect(() => void onLoadStart?.(), []);

  return (
    <View style={style}>
      <Film key={failures} {...film} onRetry={() => setFailures(failures + 1)} />
    </View>
  );
}

type FilmProps = Omit<VexoVideoProps, 'style' | 'onLoadStart'> & { onRetry: () => void };

function Film({
  source,
  shouldPlay = false,
  isLooping = false,
  isMuted = false,
  contentFit = 'contain',
  audioMixingMode = 'mixWithOthers',
  onPlaybackStatusUpdate,
  onRetry,
}: FilmProps) {
  const player = useVideoPlayer(source, (created) => {
    created.audioMixingMode = audioMixingMode;
    created.keepScreenOnWhilePlaying = false; // a phone that is laid down would never go dark
  });
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing });

  useEffect(() => {
    player.loop = isLooping;
    player.muted = isMuted;
  }, [player, isLooping, isMuted]);

  useEffect(() => {
    if (!shouldPlay) return void player.pause();
    player.play();
    return onAppReturns(() => player.play()); // expo-video pauses it when the app is left
  }, [player, shouldPlay]);

  const retry = useEffectEvent(onRetry);
  const isMissed = shouldPlay && status === 'error';
  useEffect(() => {
    if (!isMissed) return;
    const timer = setTimeout(() => retry(), RETRY_MS);
    return () => clearTimeout(timer);
  }, [isMissed]);

  useEffect(() => {
    onPlaybackStatusUpdate?.({
      isPlaying,
      positionMillis: player.currentTime * 1000,
      durationMillis: (player.duration || 0) * 1000,
      isLoaded: status === 'readyToPlay' || status === 'idle',
      isBuffering: status === 'loading',
    });
  }, [player, status, isPlaying, onPlaybackStatusUpdate]);

  return (
    <VideoView
      player={player}
      contentFit={contentFit}
      nativeControls={false}
      playsInline
      // Android's own kind of surface shows beyond its frame, over the neighbours.
      surfaceType="textureView"
      style={FILL}
    />
  );
}

const FILL = { width: '100%', height: '100%' } as const;
