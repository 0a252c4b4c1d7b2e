import { keepPreviousData, useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterOutputs, trpc } from '@/services/api/trpc';
import { useCreateEventSearchParams } from '@/shell/navigation/params/organizer';

export type PendingEvent = RouterOutputs['pendingEvents']['getPendingEvent']['pendingEvent'];

/** An event that is still being made. One in a layout that this app can't edit fails the screen. */
export function useGetPendingEvent(input: { _id: string; groupId?: string }, options?: QueryChoices) {
  const { data, error, refetch, isFetchedAfterMount } = useQuery(
    trpc.pendingEvents.getPendingEvent.queryOptions(
      { ...input, useCreateEventThreeSchema: true },
      // A form filled with an old answer would save it over the newer one, so none is kept for a later visit.
      { gcTime: 0, placeholderData: keepPreviousData, ...options },
    ),
  );
  if (data && !('isNewSchema' in data))
    throw new Error('useGetPendingEvent: data is not compatible with the new schema');
  return { data: data?.pendingEvent, error, refetch, isFetchedAfterMount };
}

export function useGetPendingEventForCreateEvent(options?: QueryChoices) {
  const { pendingEventId, groupId } = useCreateEventSearchParams();
  return useGetPendingEvent({ _id: pendingEventId ?? '', groupId }, { enabled: !!pendingEventId, ...options });
}
