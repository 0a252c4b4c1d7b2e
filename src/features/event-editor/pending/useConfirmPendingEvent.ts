import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useFailureFeedback } from '../form/useFailureFeedback';
import { pendingEventOf } from './useUpdatePendingEvent';

export type LaunchStatus = RouterInputs['pendingEvents']['confirmPendingEvent']['status'];

/** Turns a pending event into an event, or into a series. */
export const useConfirmPendingEvent = (options?: { onError: (error: unknown) => void }) =>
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
