import type { AccountOrder } from '../AccountOrder';
import { useNavigateToOrders } from '../useNavigateToOrders';
import { useNavigateToOrderTransfers } from '../useNavigateToOrderTransfers';
import { useNavigateToViewTransfer } from '../useNavigateToViewTransfer';
import { navigateToTransfersHandler } from './navigateToTransfersHandler';

/** Where the tickets lead that are about to leave an order. */
export function usePendingTicketPresses() {
  const { navigateToReturnTickets } = useNavigateToOrders();
  const navigateToViewTransfers = useNavigateToOrderTransfers();
  const navigateToViewSingleTransfer = useNavigateToViewTransfer();
  return {
    openTransfers: (order: AccountOrder) =>
      navigateToTransfersHandler({ order, navigateToViewSingleTransfer, navigateToViewTransfers }),
    openReturns: ({ id }: AccountOrder) => navigateToReturnTickets({ orderId: id }),
  };
}
