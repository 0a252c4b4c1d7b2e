import { useState } from 'react';
import type { PlaybackStatus } from '@/ui/foundation/media/VexoVideo';

/** Whether a video keeps its viewer waiting, and how long it took to load. */
export function useVideoLoading() {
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
