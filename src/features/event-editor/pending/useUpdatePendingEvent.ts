import { useMutation } from '@tanstack/react-query';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';
import { useCreateEventSearchParams } from '@/shell/navigation/params/organizer/useCreateEventSearchParams';
import { useFailureFeedback } from '../form/useFailureFeedback';

/** Writes to one pending event go one after the other: an older one that arrived last would undo the newer. */
export const inTurn = (pendingEventId: string) => ({ scope: { id: `pendingEvent ${pendingEventId}` } });

export const useUpdatePendingEvent = (pendingEventId: string, options?: { onError: (error: unknown) => void }) =>
  useMutation(
    trpc.pendingEvents.updatePendingEvent.mutationOptions({
      ...inTurn(pendingEventId),
      ...options,
      onSuccess: ({ _id }) => void happened('pendingEventChanged', { _id }),
    }),
  );

export function useUpdatePendingEventForCreateEvent(pendingEventId: string) {
  const { groupId } = useCreateEventSearchParams();
  const onError = useFailureFeedback('Error updating event');
  const { mutateAsync, isPending } = useUpdatePendingEvent(pendingEventId, { onError });
  return {
    /** Resolves to nothing after a failure, which has been told. */
    updatePendingEvent: (values: EventVisualsFormValues) =>
      mutateAsync({ ...values, _id: pendingEventId, groupId: values.groupId ?? groupId }).catch(() => undefined),
    isUpdatingPendingEvent: isPending,
  };
}
