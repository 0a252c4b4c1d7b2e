import { useQuery } from '@tanstack/react-query';
import { alert } from '@/platform/dialogs/alert';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { shownIn } from '@/services/api/wishes';
import { useToast } from '@/ui/foundation/overlays/Toast';

export type PendingApprovalOrder = RouterOutputs['order']['getPendingApprovals']['pendingOrders'][number];
export type ApprovalStatusCounts = RouterOutputs['order']['getApprovalStatuses'];
export type ApprovalUpdate = RouterInputs['order']['updatePendingApprovals']['updates'][number];
export type ApprovalStatus = ApprovalUpdate['status'];

type OfEvent = { eventId: string };

const { getPendingApprovals, getApprovalStatuses, updatePendingApprovals } = trpc.order;

export const useGetPendingApprovals = (input: OfEvent, options?: QueryChoices) =>
  useQuery(getPendingApprovals.queryOptions(input, options));

export const useGetApprovalStatuses = (input: OfEvent, options?: QueryChoices) =>
  useQuery(getApprovalStatuses.queryOptions(input, options));

/** Decides requests. They leave the list at once; a failure brings back only its own, and says why. */
export function useUpdatePendingApproval({
  onMutate,
  onSuccess,
}: {
  onMutate?: () => void;
  onSuccess?: (updates: ApprovalUpdate[]) => void;
} = {}) {
  const { showFailure } = useToast();
  return useWrite(
    updatePendingApprovals.mutationOptions({
      onMutate: () => onMutate?.(),
      onSuccess: (_answer, { updates }) => onSuccess?.(updates),
      onError: (error) => showFailure(error, 'Failed to update approval status.'),
    }),
    {
      changes: ({ eventId }) => ({ requestsDecided: { eventId } }),
      shows: ({ eventId, updates }) => [
        shownIn(getPendingApprovals.queryKey({ eventId }), ({ pendingOrders }) => ({
          pendingOrders: pendingOrders.filter(({ _id }) => !updates.some(({ id }) => id === _id)),
        })),
      ],
    },
  );
}

/** Asks first: approving charges cards, and neither decision can be taken back. */
export function withApproveDenyWarning(
  orderIds: string | string[],
  status: ApprovalStatus,
  onConfirm: (updates: ApprovalUpdate[]) => void,
) {
  const updates = [orderIds].flat().map((id) => ({ id, status }));
  const [verb, text, style] =
    status === 'approved' ? (['approve', 'Approve', 'default'] as const) : (['deny', 'Deny', 'destructive'] as const);
  const orders = updates.length === 1 ? 'this order' : `${updates.length} orders`;

  alert(`Are you sure you want to ${verb} ${orders}?`, undefined, [
    { text: 'Cancel', style: 'cancel' },
    { text, style, onPress: () => onConfirm(updates) },
  ]);
}
