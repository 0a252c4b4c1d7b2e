import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useUpdateEvent } from '@/features/event-data/useUpdateEvent';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { shownIn } from '@/services/api/wishes';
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
export function useUpdateMultiSessionEventStatus(options?: SeriesUpdateOptions) {
  const { mutate, ...mutation } = useUpdateMultiSessionEvent(options, ({ id, groupId, status }) => {
    if (!status) return [];
    const series = { id, groupId };
    return [
      shownIn(getMultiSessionEvent.queryKey(series), (held) => ({
        ...held,
        status,
        events: held.events.map((event) => ({ ...event, status })),
      })),
      // The series may go both ways until the server answers again.
      shownIn(canChangeMultiSessionEventStatus.queryKey(series), () => true),
    ];
  });
  return { ...mutation, mutate: (change: SeriesIds & { status: SeriesStatus }) => mutate(change) };
}

/** Publishes one event of a series, or takes it back. The change shows at once. */
export function useUpdateEventStatusForMultiSession(
  { mseId, groupId }: { mseId: string; groupId: string },
  { onError }: { onError?: (error: unknown) => void } = {},
) {
  const { mutate, ...mutation } = useUpdateEvent(
    { onError: (error) => onError?.(error) },
    ({ _id: eventId, status }) => {
      if (status !== 'live' && status !== 'draft') return [];
      return [
        shownIn(getEvent.queryKey({ eventId }), (event) => ({ ...event, status })),
        shownIn(getMultiSessionEvent.queryKey({ id: mseId, groupId }), (series) => ({
          ...series,
          events: series.events.map((event) => (event._id === eventId ? { ...event, status } : event)),
        })),
      ];
    },
  );
  return { ...mutation, mutate: (change: { _id: string; status: SeriesStatus }) => mutate(change) };
}
