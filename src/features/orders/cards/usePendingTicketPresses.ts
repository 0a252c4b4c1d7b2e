import type { AccountOrder } from '../AccountOrder';
import { useNavigateToOrders } from '../useNavigateToOrders';
import { useNavigateToOrderTransfers } from '../useNavigateToOrderTransfers';
import { useNavigateToViewTransfer } from '../useNavigateToViewTransfer';
import { navigateToTransfersHandler } from './navigateToTransfersHandler';

/** Where the tickets lead that are about to leave an order. */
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
