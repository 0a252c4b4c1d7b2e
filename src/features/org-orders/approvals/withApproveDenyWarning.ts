import { alert } from '@/platform/dialogs/alert';
import type { ApprovalStatus, ApprovalUpdate } from './approvalCalls';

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
