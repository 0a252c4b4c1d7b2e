import { queryClient, trpc } from '@/services/api/trpc';
import {
  cancelMultiSessionEvents,
  optimisticUpdateSpecificEventStatusInMultiSessionEvent,
  type SeriesStatus,
  takeMultiSessionEventSnapshot,
} from './series-cache/seriesCache';
import { useUpdateEvent } from './useUpdateEvent';

const { getEvent } = trpc.events;

async function showEventStatus(eventId: string, status: SeriesStatus) {
  await queryClient.cancelQueries(getEvent.pathFilter());
  const key = getEvent.queryKey({ eventId });
  const snapshot = queryClient.getQueryData(key);
  queryClient.setQueryData(key, (event) => event && { ...event, status });
  return () => snapshot && queryClient.setQueryData(key, snapshot);
}

/** Publishes one event of a series, or takes it back. The change shows at once. */
export function useUpdateEventStatusForMultiSession(
  { mseId, groupId }: { mseId: string; groupId: string },
  { onError }: { onError?: (error: unknown) => void } = {},
) {
  const series = { id: mseId, groupId };
  const { mutate, ...mutation } = useUpdateEvent({
    async onMutate({ _id: eventId, status }) {
      if (status !== 'live' && status !== 'draft') return;
      const restoreEvent = await showEventStatus(eventId, status);
      await cancelMultiSessionEvents();
      const restoreSeries = takeMultiSessionEventSnapshot(series);
      optimisticUpdateSpecificEventStatusInMultiSessionEvent(series, { eventId, status });
      return { restoreEvent, restoreSeries };
    },
    onError(error, _change, shown) {
      shown?.restoreEvent();
      shown?.restoreSeries();
      onError?.(error);
    },
  });
  return { ...mutation, mutate: (change: { _id: string; status: SeriesStatus }) => mutate(change) };
}
