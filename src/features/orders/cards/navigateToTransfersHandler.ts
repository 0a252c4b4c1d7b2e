import type { AccountOrder } from '../AccountOrder';

interface Journey {
  order: Pick<AccountOrder, '_id' | 'transfers'>;
  navigateToViewSingleTransfer: (transfer: { orderId: string; transferId: string }) => void;
  navigateToViewTransfers: (list: { orderId: string; statusFilter: 'pending' | 'accepted' }) => void;
}

/** Opens the transfers that are under way, or else the accepted ones. A single one opens by itself. */
export function navigateToTransfersHandler({ order, ...journey }: Journey) {
  const withStatus = (wanted: string) => order.transfers.from.filter(({ status }) => status === wanted);
  const statusFilter = withStatus('pending').length ? 'pending' : 'accepted';
  const [first, ...others] = withStatus(statusFilter);
  if (!first) return;
  if (first._id && !others.length) {
    journey.navigateToViewSingleTransfer({ orderId: order._id, transferId: first._id });
  } else {
    journey.navigateToViewTransfers({ orderId: order._id, statusFilter });
  }
}
