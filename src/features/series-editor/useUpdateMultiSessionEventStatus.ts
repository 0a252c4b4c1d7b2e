import {
  cancelMultiSessionEvents,
  optimisticUpdateCanChangeMultiSessionEventStatus,
  optimisticUpdateMultiSessionEvent,
  type SeriesIds,
  type SeriesStatus,
  takeMultiSessionEventSnapshot,
} from './series-cache/seriesCache';
import { type SeriesUpdateOptions, useUpdateMultiSessionEvent } from './useUpdateMultiSessionEvent';

type StatusChange = SeriesIds & { status: SeriesStatus };

/** Publishes a series with all its events, or takes it back. The change shows at once. */
export function useUpdateMultiSessionEventStatus({
  onSuccess,
  onError,
}: Pick<SeriesUpdateOptions, 'onSuccess' | 'onError'> = {}) {
  const { mutate, ...mutation } = useUpdateMultiSessionEvent({
    async onMutate({ id, groupId, status }) {
      const series = { id, groupId };
      await cancelMultiSessionEvents();
      const restore = takeMultiSessionEventSnapshot(series);
      if (status) optimisticUpdateMultiSessionEvent(series, status);
      await optimisticUpdateCanChangeMultiSessionEventStatus(series);
      return restore;
    },
    onError(error, change, restore) {
      restore?.();
      onError?.(error, change);
    },
    onSuccess,
  });
  return { ...mutation, mutate: (change: StatusChange) => mutate(change) };
}
