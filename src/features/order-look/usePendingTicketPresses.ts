import type { AccountOrder, OrderTicket } from '@/features/order-data/AccountOrder';
import {
  useNavigateToOrders,
  useNavigateToOrderTransfers,
  useNavigateToViewTransfer,
} from '@/shell/navigation/go/orders';

/** What opens when somebody presses the tickets of an order that are being sent or returned. */
export function usePendingTicketPresses() {
  const { navigateToReturnTickets } = useNavigateToOrders();
  const navigateToOrderTransfers = useNavigateToOrderTransfers();
  const navigateToViewTransfer = useNavigateToViewTransfer();
  return {
    openTransfers: (order: AccountOrder) =>
      navigateToTransfersHandler({
        order,
        navigateToViewSingleTransfer: navigateToViewTransfer,
        navigateToViewTransfers: navigateToOrderTransfers,
      }),
    openReturns: ({ id }: AccountOrder) => navigateToReturnTickets({ orderId: id }),
  };
}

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

type TransferStatusCounts = Record<AccountOrder['transfers']['from'][number]['status'], number>;

/** Counts the transfers that have left an order. */
function getTransferStatusCounts({ transfers }: Pick<AccountOrder, 'transfers'>): TransferStatusCounts {
  const counts = { pending: 0, accepted: 0, cancelled: 0, declined: 0 };
  for (const { status } of transfers.from) counts[status] += 1;
  return counts;
}

/** Returns that the waitlist has been offered are out of their owner's hands. */
export const canChangeReturns = (pendingReturns: OrderTicket[], otherTickets: OrderTicket[]) =>
  pendingReturns.some((ticket) => !ticket.isReturnOffered) || otherTickets.some((ticket) => ticket.isReturnable);
