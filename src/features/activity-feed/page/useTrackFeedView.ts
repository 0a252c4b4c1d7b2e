import { useIsFocused } from 'expo-router';
import { useEffect, useRef } from 'react';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { type FeedViewer, trackedFacts } from './feedViewer';

/** Counts a view each time that the screen comes to the front, as soon as the feed is ready. */
export function useTrackFeedView(viewer: FeedViewer, isReady: boolean) {
  const { trackActivityFeedViewed } = useTrackRudderStackEvent();
  const isFocused = useIsFocused();
  const isRecorded = useRef(false);

  useEffect(() => {
    if (!isFocused) isRecorded.current = false;
    if (!isFocused || !isReady || isRecorded.current) return;
    isRecorded.current = true;
    void trackActivityFeedViewed({ params: { ...trackedFacts(viewer), canInteract: viewer.canInteract } });
  }, [isFocused, isReady, viewer, trackActivityFeedViewed]);
}
