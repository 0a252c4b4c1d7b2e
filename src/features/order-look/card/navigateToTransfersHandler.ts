import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { getTransferStatusCounts } from './getTransferStatusCounts';

interface Journey {
  order: Pick<AccountOrder, '_id' | 'transfers'>;
  navigateToViewSingleTransfer: (transfer: { orderId: string; transferId: string }) => void;
  navigateToViewTransfers: (list: { orderId: string; statusFilter: 'pending' | 'accepted' }) => void;
}

/** Opens the transfers that are under way, or else the accepted ones. A single one opens by itself. */
export function navigateToTransfersHandler({ order, ...journey }: Journey) {
  const counts = getTransferStatusCounts(order);
  const statusFilter = counts.pending > 0 ? 'pending' : 'accepted';
  const first = order.transfers.from.find(({ status }) => status === statusFilter);
  if (!first) return;
  if (first._id && counts[statusFilter] === 1) {
    journey.navigateToViewSingleTransfer({ orderId: order._id, transferId: first._id });
  } else {
    journey.navigateToViewTransfers({ orderId: order._id, statusFilter });
  }
}
