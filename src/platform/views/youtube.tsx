import Player from 'react-native-youtube-iframe';
import type { YouTubeProps } from './youtubeProps';

/** A video that starts when somebody presses it. */
export const YouTube = ({ videoId, height, cornerRadius, onReady }: YouTubeProps) => (
  <Player
    videoId={videoId}
    height={height}
    play={false}
    initialPlayerParams={{ controls: true, loop: false, preventFullScreen: false }}
    webViewStyle={{ height, borderRadius: cornerRadius, overflow: 'hidden' }}
    webViewProps={{ scrollEnabled: false, bounces: false, overScrollMode: 'never', scalesPageToFit: false }}
    onReady={onReady}
  />
);
