import { queryClient, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** Switches In-Person Payments for one event. `wish` is what was pressed last, until the server has answered. */
export function useToggleEventTapToPayAbility() {
  const { showFailure } = useToast();
  const { mutate, isPending, variables } = useWrite(
    trpc.tapToPay.toggleEventTapToPayAbility.mutationOptions({
      meta: { endsRefusedSession: true },
      onSuccess: (_answer, { eventId, enabled }) =>
        void queryClient.setQueryData(
          trpc.events.getEvent.queryKey({ eventId }),
          (event) => event && { ...event, isTapToPayDisabled: !enabled },
        ),
      onError: (error) => showFailure(error),
    }),
    {
      changes: ({ eventId }) => ({ tapToPayChanged: { eventId } }),
      thing: ({ eventId }) => `door sales of ${eventId}`,
    },
  );
  return { toggle: mutate, wish: isPending ? variables.enabled : undefined };
}
