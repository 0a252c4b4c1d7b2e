import { useMutation, useQueryClient } from '@tanstack/react-query';
import type { TapToPayState } from '@/domain/money/payments';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';

const { updateGroupTapToPayState } = trpc.tapToPay;

/** Switches In-Person Payments for an organization. Quick flips reach the server one after the other. */
export function useUpdateGroupTapToPayState({ onSuccess }: { onSuccess?: () => void } = {}) {
  const client = useQueryClient();
  const { showFailure } = useToast();

  /** Returns what was shown until now. */
  function show(groupId: string, tapToPayState: TapToPayState) {
    const key = trpc.groups.getGroupForTapToPay.queryKey({ groupId });
    const group = client.getQueryData(key);
    if (group) client.setQueryData(key, { ...group, tapToPayState });
    return group?.tapToPayState;
  }

  return useMutation(
    updateGroupTapToPayState.mutationOptions({
      scope: { id: 'updateGroupTapToPayState' },
      meta: { endsRefusedSession: true },
      onMutate: ({ groupId, tapToPayState }) => ({ before: show(groupId, tapToPayState) }),
      onSuccess,
      onError(error, { groupId }, context) {
        // Without a network no new answer would put the switch back.
        if (context?.before) show(groupId, context.before);
        showFailure(error);
      },
      onSettled(_result, _error, { groupId }) {
        const isLastFlip = client.isMutating({ mutationKey: updateGroupTapToPayState.mutationKey() }) === 1;
        if (isLastFlip) void happened('tapToPayChanged', { groupId });
      },
    }),
  );
}
