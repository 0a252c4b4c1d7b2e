import { useGetUpcomingOrders } from '@/features/order-data/useGetAccountOrders';
import { useGetIncomingPendingTransferOrders } from '@/features/order-data/useGetIncomingPendingTransferOrders';
import { useDebouncedValue } from '@/shell/typing/useDebouncedValue';
import type { OrdersTabProps } from '../page/OrdersTabProps';
import { TimelineOrdersList } from '../timeline/TimelineOrdersList';
import { useHasNewOrderLook } from '../useHasNewOrderLook';
import { IncomingTransferBanners } from './IncomingTransferBanners';
import { listPropsOf } from './listPropsOf';
import { OrdersList } from './old/OrdersList';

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
  if (!hasNewLook)
    return <OrdersList {...list} listHeaderStyle={listHeaderStyle} incomingTicketTransferOrders={incoming} />;
  return (
    <TimelineOrdersList
      {...list}
      listHeaderComponent={<IncomingTransferBanners transfers={incoming} style={listHeaderStyle} />}
    />
  );
}
