import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

type Read = { isStale: boolean; refetch: (options: { cancelRefetch: boolean }) => unknown };

/** For a list that each sale, check-in or edit makes stale: it is read anew when somebody comes back to it. */
export function useFreshOnReturn({ isStale, refetch }: Read) {
  const isInFront = useIsFocused();
  const readAnew = useEffectEvent(() => isStale && refetch({ cancelRefetch: false }));
  useEffect(() => {
    if (isInFront) void readAnew();
  }, [isInFront]);
}
