import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useCreateEventSearchParams } from '@/shell/navigation/params/organizer';
import { useFailureFeedback } from '../form/useFailureFeedback';

/** Writes to one pending event go one after the other: an older one that arrived last would undo the newer. */
export const pendingEventOf = ({ _id }: { _id: string }) => `pendingEvent ${_id}`;

export const useUpdatePendingEvent = (options?: { onError: (error: unknown) => void }) =>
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
