import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

type Read = { isStale: boolean; refetch: (options: { cancelRefetch: boolean }) => unknown };

/** Each sale and check-in makes the organizer's events stale, but only who comes back to their cards asks for them. */
export function useFreshOnReturn({ isStale, refetch }: Read) {
  const isInFront = useIsFocused();
  const readAnew = useEffectEvent(() => isStale && refetch({ cancelRefetch: false }));
  useEffect(() => {
    if (isInFront) void readAnew();
  }, [isInFront]);
}
