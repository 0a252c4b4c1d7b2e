import { useMutation, useQueryClient } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';

const { updateGroupTapToPayState } = trpc.tapToPay;

/** Switches In-Person Payments for an organization. Quick flips reach the server one after the other. */
export function useUpdateGroupTapToPayState({ onSuccess }: { onSuccess?: () => void } = {}) {
  const client = useQueryClient();
  const { showFailure } = useToast();
  return useMutation(
    updateGroupTapToPayState.mutationOptions({
      scope: { id: 'updateGroupTapToPayState' },
      meta: { endsRefusedSession: true },
      onMutate({ groupId, tapToPayState }) {
        const key = trpc.groups.getGroupForTapToPay.queryKey({ groupId });
        client.setQueryData(key, (group) => group && { ...group, tapToPayState });
      },
      onSuccess,
      onError: (error) => showFailure(error),
      onSettled(_result, _error, { groupId }) {
        const isLastFlip = client.isMutating({ mutationKey: updateGroupTapToPayState.mutationKey() }) === 1;
        if (isLastFlip) void happened('tapToPayChanged', { groupId });
      },
    }),
  );
}
