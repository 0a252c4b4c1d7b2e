import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useUpdateEvent } from '@/features/event-data/useUpdateEvent';
import type { QueryChoices } from '@/services/api/queryChoices';
import { queryClient, type RouterInputs, trpc } from '@/services/api/trpc';
import { type SeriesUpdateOptions, useUpdateMultiSessionEvent } from './useUpdateMultiSessionEvent';

const { getEvent } = trpc.events;
const { getMultiSessionEvent, canChangeMultiSessionEventStatus } = trpc.multiSessionEvents;

type StatusQuestion = RouterInputs['multiSessionEvents']['canChangeMultiSessionEventStatus'];
type SeriesStatus = StatusQuestion['status'];

/** The organizer's copy of a series is known by both ids. */
type SeriesIds = { id: string; groupId: string };

/** Whether a series may go live, or back to a draft. */
export const useGetCanChangeMultiSessionEventStatus = (input: StatusQuestion, options?: QueryChoices) =>
  useQuery(
    canChangeMultiSessionEventStatus.queryOptions(input, {
      placeholderData: keepPreviousData,
      staleTime: 1000,
      ...options,
    }),
  );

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
  return { ...mutation, mutate: (change: SeriesIds & { status: SeriesStatus }) => mutate(change) };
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

async function showEventStatus(eventId: string, status: SeriesStatus) {
  await queryClient.cancelQueries(getEvent.pathFilter());
  const key = getEvent.queryKey({ eventId });
  const snapshot = queryClient.getQueryData(key);
  queryClient.setQueryData(key, (event) => event && { ...event, status });
  return () => snapshot && queryClient.setQueryData(key, snapshot);
}

const cancelMultiSessionEvents = () => queryClient.cancelQueries(getMultiSessionEvent.pathFilter());

/** Remembers the series as it is, and gives back what restores it. */
function takeMultiSessionEventSnapshot(series: SeriesIds) {
  const key = getMultiSessionEvent.queryKey(series);
  const snapshot = queryClient.getQueryData(key);
  return () => snapshot && queryClient.setQueryData(key, snapshot);
}

const optimisticUpdateMultiSessionEvent = (ids: SeriesIds, status: SeriesStatus) =>
  queryClient.setQueryData(
    getMultiSessionEvent.queryKey(ids),
    (series) => series && { ...series, status, events: series.events.map((event) => ({ ...event, status })) },
  );

const optimisticUpdateSpecificEventStatusInMultiSessionEvent = (
  ids: SeriesIds,
  { eventId, status }: { eventId: string; status: SeriesStatus },
) =>
  queryClient.setQueryData(
    getMultiSessionEvent.queryKey(ids),
    (series) =>
      series && {
        ...series,
        events: series.events.map((event) => (event._id === eventId ? { ...event, status } : event)),
      },
  );

/** Lets a series go both ways until the server answers again. */
async function optimisticUpdateCanChangeMultiSessionEventStatus(series: SeriesIds) {
  await queryClient.cancelQueries(canChangeMultiSessionEventStatus.pathFilter());
  for (const status of ['draft', 'live'] as const)
    queryClient.setQueryData(canChangeMultiSessionEventStatus.queryKey({ ...series, status }), true);
}
