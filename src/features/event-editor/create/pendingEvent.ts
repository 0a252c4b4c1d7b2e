import { keepPreviousData, useQuery } from '@tanstack/react-query';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useCreateEventSearchParams } from '@/shell/navigation/params/eventEditor';
import { useFailureFeedback } from '../form/useFailureFeedback';

export type PendingEvent = RouterOutputs['pendingEvents']['getPendingEvent']['pendingEvent'];

/** An event that is still being made. One in a layout that this app can't edit fails the screen. */
function useGetPendingEvent(input: { _id: string; groupId?: string }, options?: QueryChoices) {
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

/** Writes to one pending event go one after the other: an older one that arrived last would undo the newer. */
const pendingEventOf = ({ _id }: { _id: string }) => `pendingEvent ${_id}`;

const useUpdatePendingEvent = (options?: { onError: (error: unknown) => void }) =>
  useWrite(trpc.pendingEvents.updatePendingEvent.mutationOptions(options), {
    changes: ({ _id }) => ({ pendingEventChanged: { _id } }),
    thing: pendingEventOf,
  });

export function useUpdatePendingEventForCreateEvent(pendingEventId: string) {
  const { groupId } = useCreateEventSearchParams();
  const onError = useFailureFeedback('Error updating event');
  const { mutateAsync, isPending } = useUpdatePendingEvent({ onError });
  return {
    /** Resolves to nothing after a failure, which has been told. */
    updatePendingEvent: (values: EventVisualsFormValues) =>
      mutateAsync({ ...values, _id: pendingEventId, groupId: values.groupId ?? groupId }).catch(() => undefined),
    isUpdatingPendingEvent: isPending,
  };
}

export type LaunchStatus = RouterInputs['pendingEvents']['confirmPendingEvent']['status'];

/** Turns a pending event into an event, or into a series. */
const useConfirmPendingEvent = (options?: { onError: (error: unknown) => void }) =>
  useWrite(trpc.pendingEvents.confirmPendingEvent.mutationOptions(options), {
    changes: ({ groupId }) => ({ eventCreated: { groupId } }),
    thing: pendingEventOf,
  });

export function useConfirmPendingEventForCreateEvent(pendingEventId: string) {
  const onError = useFailureFeedback('Error creating event');
  const { mutateAsync } = useConfirmPendingEvent({ onError });
  /** Resolves to nothing after a failure, which has been told. */
  return (groupId: string, status: LaunchStatus) =>
    mutateAsync({ _id: pendingEventId, groupId, status }).catch(() => undefined);
}
