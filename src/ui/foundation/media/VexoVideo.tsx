import { useEvent } from 'expo';
import { type AudioMixingMode, useVideoPlayer, type VideoSource, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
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

/** A video with a player of its own and without controls. */
export function VexoVideo({
  source,
  style,
  shouldPlay = false,
  isLooping = false,
  isMuted = false,
  contentFit = 'contain',
  audioMixingMode = 'mixWithOthers',
  onLoadStart,
  onPlaybackStatusUpdate,
}: VexoVideoProps) {
  const player = useVideoPlayer(source, (created) => {
    created.audioMixingMode = audioMixingMode;
  });
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing });

  useEffect(() => {
    player.loop = isLooping;
    player.muted = isMuted;
  }, [player, isLooping, isMuted]);

  useEffect(() => {
    if (shouldPlay) player.play();
    else player.pause();
  }, [player, shouldPlay]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the view is first shown
  useEffect(() => void onLoadStart?.(), []);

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
    <View style={style}>
      <VideoView
        player={player}
        contentFit={contentFit}
        nativeControls={false}
        playsInline
        // Android's own kind of surface shows beyond its frame, over the neighbours.
        surfaceType="textureView"
        style={FILL}
      />
    </View>
  );
}

const FILL = { width: '100%', height: '100%' } as const;
