import { useState } from 'react';
import Player from 'react-native-youtube-iframe';
import type { YouTubeProps } from './youtubeProps';

/** A video that starts when somebody presses it. */
export function YouTube({ videoId, height, cornerRadius, isInSight, onReady }: YouTubeProps) {
  const [isPlaying, setPlaying] = useState(false);
  return (
    <Player
      videoId={videoId}
      height={height}
      play={isPlaying && isInSight}
      initialPlayerParams={{ controls: true, loop: false, preventFullScreen: false }}
      webViewStyle={{ height, borderRadius: cornerRadius, overflow: 'hidden' }}
      webViewProps={{ scrollEnabled: false, bounces: false, overScrollMode: 'never', scalesPageToFit: false }}
      onReady={onReady}
      onChangeState={(state: string) => state !== 'buffering' && setPlaying(state === 'playing')}
    />
  );
}
