import { MINUTE_MS } from '@/domain/units';
import { useWhenInSight } from './useWhenInSight';

type Read = { isStale: boolean; dataUpdatedAt: number; refetch: (options: { cancelRefetch: boolean }) => unknown };

/** How old a record may be when somebody comes back to it. */
export const MAX_AGE_MS = 5 * MINUTE_MS;

/** For what sales, check-ins and edits make stale, also on others' phones: it is read anew for who comes back to it. */
export function useFreshOnReturn({ isStale, dataUpdatedAt, refetch }: Read) {
  useWhenInSight(() => {
    // TanStack Query calls a record stale by a timer, and a phone's timers stand still in a pocket.
    if (isStale || Date.now() - dataUpdatedAt >= MAX_AGE_MS) void refetch({ cancelRefetch: false });
  });
}
