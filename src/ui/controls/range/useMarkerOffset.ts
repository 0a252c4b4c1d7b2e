import { useEffect, useRef } from 'react';
import { useSharedValue } from 'react-native-reanimated';

/** Where a marker stands. It jumps to a new resting place, unless `headFor` has told that it is on the way there. */
export function useMarkerOffset(resting: number) {
  const offset = useSharedValue(resting);
  const headingRef = useRef(resting);

  useEffect(() => {
    // The caller answers a marker that was let go with the stop to which it still springs: leave that spring alone.
    if (headingRef.current !== resting) offset.set(resting);
    headingRef.current = resting;
  }, [offset, resting]);

  function headFor(stop: number) {
    headingRef.current = stop;
  }
  return { offset, headFor };
}
