import { queryClient, type RouterInputs, trpc } from '@/services/api/trpc';

/** The organizer's copy of a series is known by both ids. */
export type SeriesIds = { id: string; groupId: string };
export type SeriesStatus = RouterInputs['multiSessionEvents']['canChangeMultiSessionEventStatus']['status'];

const { getMultiSessionEvent, canChangeMultiSessionEventStatus } = trpc.multiSessionEvents;

// Callers hand over whole changes, whose other fields are no part of a key.
const seriesKey = ({ id, groupId }: SeriesIds) => getMultiSessionEvent.queryKey({ id, groupId });
const changeKeys = ({ id, groupId }: SeriesIds) =>
  (['draft', 'live'] as const).map((status) => canChangeMultiSessionEventStatus.queryKey({ id, groupId, status }));

export const cancelMultiSessionEvents = () => queryClient.cancelQueries(getMultiSessionEvent.pathFilter());

/** Remembers the series as it is, and gives back what restores it. */
export function takeMultiSessionEventSnapshot(ids: SeriesIds) {
  const key = seriesKey(ids);
  const snapshot = queryClient.getQueryData(key);
  return () => snapshot && queryClient.setQueryData(key, snapshot);
}

export const optimisticUpdateMultiSessionEvent = (ids: SeriesIds, status: SeriesStatus) =>
  queryClient.setQueryData(
    seriesKey(ids),
    (series) => series && { ...series, status, events: series.events.map((event) => ({ ...event, status })) },
  );

export const optimisticUpdateSpecificEventStatusInMultiSessionEvent = (
  ids: SeriesIds,
  { eventId, status }: { eventId: string; status: SeriesStatus },
) =>
  queryClient.setQueryData(
    seriesKey(ids),
    (series) =>
      series && {
        ...series,
        events: series.events.map((event) => (event._id === eventId ? { ...event, status } : event)),
      },
  );

/** Lets a series go both ways until the server answers again. */
export async function optimisticUpdateCanChangeMultiSessionEventStatus(ids: SeriesIds) {
  await queryClient.cancelQueries(canChangeMultiSessionEventStatus.pathFilter());
  for (const key of changeKeys(ids)) queryClient.setQueryData(key, true);
}
