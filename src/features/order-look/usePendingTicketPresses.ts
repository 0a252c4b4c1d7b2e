import type { AccountOrder } from '@/features/order-data/AccountOrder';
import {
  useNavigateToOrders,
  useNavigateToOrderTransfers,
  useNavigateToViewTransfer,
} from '@/shell/navigation/go/orders';
import { navigateToTransfersHandler } from './card/navigateToTransfersHandler';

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
