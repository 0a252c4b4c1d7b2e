import { useGetIncomingPendingTransferOrders } from '@/features/order-data/ticketTransfers';
import { useGetUpcomingOrders } from '@/features/order-data/useGetAccountOrders';
import { useDebouncedValue } from '@/shell/typing/useDebouncedValue';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { OrdersList } from '../flyer-lists/OrdersList';
import { useHasNewOrderLook } from '../page/useHasNewOrderLook';
import { TimelineOrdersList } from '../timeline/TimelineOrdersList';
import { IncomingTransferBanners } from './IncomingTransferBanners';
import { listPropsOf, type OrdersTabProps } from './listPropsOf';

/** The next event first, below the tickets that others have sent. */
export function UpcomingOrders(tab: OrdersTabProps) {
  const { search, listHeaderStyle } = tab;
  const { upcomingOrders, ...orders } = useGetUpcomingOrders({ search: useDebouncedValue(search) });
  const { incomingTicketTransferOrders: incoming, ...transfers } = useGetIncomingPendingTransferOrders();
  const hasNewLook = useHasNewOrderLook();

  const list = {
    ...listPropsOf(orders, tab),
    orders: upcomingOrders,
    isLoading: orders.isLoading || transfers.isLoading,
  };
  const sent = {
    transfers: incoming,
    // The list's own failure is enough on the screen, and its retry asks for both.
    failure: list.failure
      ? undefined
      : failureOf(
          { ...transfers, data: incoming },
          { compact: true, title: "Couldn't load what others have sent you" },
        ),
  };
  if (!hasNewLook) return <OrdersList {...list} listHeaderStyle={listHeaderStyle} incoming={sent} />;
  return (
    <TimelineOrdersList {...list} listHeaderComponent={<IncomingTransferBanners {...sent} style={listHeaderStyle} />} />
  );
}
