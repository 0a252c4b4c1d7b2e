import { queryClient, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** Switches In-Person Payments for an organization. `wish` is what was pressed last, until the server has answered. */
export function useUpdateGroupTapToPayState({ onSuccess }: { onSuccess?: () => void } = {}) {
  const { showFailure } = useToast();
  const { mutate, isPending, variables } = useWrite(
    trpc.tapToPay.updateGroupTapToPayState.mutationOptions({
      meta: { endsRefusedSession: true },
      onSuccess(_answer, { groupId, tapToPayState }) {
        queryClient.setQueryData(
          trpc.groups.getGroupForTapToPay.queryKey({ groupId }),
          (group) => group && { ...group, tapToPayState },
        );
        onSuccess?.();
      },
      onError: (error) => showFailure(error),
    }),
    {
      changes: ({ groupId }) => ({ tapToPayChanged: { groupId } }),
      thing: ({ groupId }) => `door sales of ${groupId}`,
    },
  );
  return { mutate, isPending, wish: isPending ? variables.tapToPayState : undefined };
}
