import { useQuery } from '@tanstack/react-query';
import { alert } from '@/platform/dialogs/alert';
import { cancelRefetches } from '@/services/api/cancelRefetches';
import { putBack } from '@/services/api/putBack';
import type { QueryChoices } from '@/services/api/queryChoices';
import { queryClient, type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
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

const editList = (eventId: string, edit: (orders: PendingApprovalOrder[]) => PendingApprovalOrder[]) =>
  queryClient.setQueryData(
    getPendingApprovals.queryKey({ eventId }),
    (held) => held && { pendingOrders: edit(held.pendingOrders) },
  );

/** Counts decisions in, or with -1 out again. */
const count = (eventId: string, updates: ApprovalUpdate[], sign: 1 | -1) =>
  queryClient.setQueryData(getApprovalStatuses.queryKey({ eventId }), (held) => {
    if (!held) return undefined;
    const counts: ApprovalStatusCounts = { ...held, pending: held.pending - sign * updates.length };
    for (const { status } of updates) counts[status] += sign;
    return counts;
  });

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
      async onMutate({ eventId, updates }) {
        onMutate?.();
        await cancelRefetches(
          getPendingApprovals.queryFilter({ eventId }),
          getApprovalStatuses.queryFilter({ eventId }),
        );
        const before = queryClient.getQueryData(getPendingApprovals.queryKey({ eventId }))?.pendingOrders ?? [];
        editList(eventId, (orders) => orders.filter(({ _id }) => !updates.some(({ id }) => id === _id)));
        count(eventId, updates, 1);
        return { before };
      },
      onSuccess: (_answer, { updates }) => onSuccess?.(updates),
      onError(error, { eventId, updates }, context) {
        showFailure(error, 'Failed to update approval status.');
        const ids = updates.map(({ id }) => id);
        editList(eventId, (orders) => putBack(orders, context?.before ?? [], ids));
        count(eventId, updates, -1);
      },
    }),
    {
      changes({ eventId }) {
        // Only the last decision asks for the list: an earlier answer would bring back rows that are being decided.
        const isLast = queryClient.isMutating({ mutationKey: updatePendingApprovals.mutationKey() }) <= 1;
        return isLast ? { requestsDecided: { eventId } } : 'nothing';
      },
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
