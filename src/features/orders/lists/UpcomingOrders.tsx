import { useGetUpcomingOrders } from '@/features/order-data/useGetAccountOrders';
import { useGetIncomingPendingTransferOrders } from '@/features/order-data/useGetIncomingPendingTransferOrders';
import { useDebouncedValue } from '@/shell/typing/useDebouncedValue';
import type { OrdersTabProps } from '../page/OrdersTabProps';
import { TimelineOrdersList } from '../timeline/TimelineOrdersList';
import { useHasNewOrderLook } from '../useHasNewOrderLook';
import { IncomingTransferBanners } from './IncomingTransferBanners';
import { OrdersLoadError } from './OrdersLoadError';
import { OrdersList } from './old/OrdersList';

/** The next event first, below the tickets that others have sent. */
export function UpcomingOrders({ search, viewWidth, listHeaderStyle, onOpenOrder, ...screen }: OrdersTabProps) {
  const { upcomingOrders, ...orders } = useGetUpcomingOrders({ search: useDebouncedValue(search) });
  const { incomingTicketTransferOrders: incoming, ...transfers } = useGetIncomingPendingTransferOrders();
  const hasNewLook = useHasNewOrderLook();

  const refetch = () =>
    Promise.allSettled([orders.refetch(), screen.refetchIncomingTransfers(), screen.refetchHasWaitlistEntries?.()]);

  if (orders.isError && !upcomingOrders) return <OrdersLoadError error={orders.error} onRetry={refetch} />;
  const list = {
    orders: upcomingOrders,
    refetch,
    screenWidth: viewWidth,
    onOpenOrder,
    isLoading: orders.isLoading || transfers.isLoading,
    isFetchingNextPage: orders.isFetchingNextPage,
    hasNextPage: orders.hasNextPage,
    fetchNextPage: orders.fetchNextPage,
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
