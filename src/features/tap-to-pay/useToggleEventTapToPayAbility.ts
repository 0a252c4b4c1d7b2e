import { useMutation, useQueryClient } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** Switches In-Person Payments for one event. Quick flips reach the server one after the other. */
export function useToggleEventTapToPayAbility() {
  const client = useQueryClient();
  const { showFailure } = useToast();
  const show = (eventId: string, enabled: boolean) =>
    client.setQueryData(
      trpc.events.getEvent.queryKey({ eventId }),
      (event) => event && { ...event, isTapToPayDisabled: !enabled },
    );

  return useMutation(
    trpc.tapToPay.toggleEventTapToPayAbility.mutationOptions({
      scope: { id: 'toggleEventTapToPayAbility' },
      meta: { endsRefusedSession: true },
      onMutate: ({ eventId, enabled }) => void show(eventId, enabled),
      onError(error, { eventId, enabled }) {
        // Without a network no new answer would put the switch back.
        show(eventId, !enabled);
        showFailure(error);
      },
      onSettled(result) {
        if (!result?.success) void happened('eventChanged');
      },
    }),
  );
}
