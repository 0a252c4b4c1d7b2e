import { useMutation } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useFailureFeedback } from '../form/useFailureFeedback';
import { inTurn } from './useUpdatePendingEvent';

export type LaunchStatus = RouterInputs['pendingEvents']['confirmPendingEvent']['status'];

/** Turns a pending event into an event, or into a series. A failure may have done so too: its answer can get lost. */
export const useConfirmPendingEvent = (pendingEventId: string, options?: { onError: (error: unknown) => void }) =>
  useMutation(
    trpc.pendingEvents.confirmPendingEvent.mutationOptions({
      ...inTurn(pendingEventId),
      ...options,
      onSettled: (_made, _error, { groupId }) => void happened('eventCreated', { groupId }),
    }),
  );

export function useConfirmPendingEventForCreateEvent(pendingEventId: string) {
  const onError = useFailureFeedback('Error creating event');
  const { mutateAsync } = useConfirmPendingEvent(pendingEventId, { onError });
  /** Resolves to nothing after a failure, which has been told. */
  return (groupId: string, status: LaunchStatus) =>
    mutateAsync({ _id: pendingEventId, groupId, status }).catch(() => undefined);
}
