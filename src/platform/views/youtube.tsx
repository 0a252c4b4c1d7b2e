import { useEffect, useState } from 'react';
import Player from 'react-native-youtube-iframe';
import type { YouTubeProps } from './youtubeProps';

/** A video that starts when somebody presses it, and stops by itself only under another page. */
export function YouTube({ videoId, height, cornerRadius, isInSight, onReady }: YouTubeProps) {
  // Not whether it plays at the moment: each jump along the time line reports a short pause, and `play` would make it last.
  const [startedId, setStartedId] = useState<string>();

  // Also for a video that was pressed before the other page came, and has loaded only since.
  useEffect(() => {
    if (!isInSight && startedId) setStartedId(undefined);
  }, [isInSight, startedId]);

  return (
    <Player
      videoId={videoId}
      height={height}
      play={startedId === videoId}
      initialPlayerParams={{ controls: true, loop: false, preventFullScreen: false }}
      webViewStyle={{ height, borderRadius: cornerRadius, overflow: 'hidden' }}
      webViewProps={{ scrollEnabled: false, bounces: false, overScrollMode: 'never', scalesPageToFit: false }}
      onReady={onReady}
      onChangeState={(state: string) => state === 'playing' && setStartedId(videoId)}
    />
  );
}
