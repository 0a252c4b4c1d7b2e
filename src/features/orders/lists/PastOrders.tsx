import { useGetPastOrders } from '@/features/order-data/useGetAccountOrders';
import { useDebouncedValue } from '@/shell/typing/useDebouncedValue';
import type { OrdersTabProps } from '../page/OrdersTabProps';
import { TimelineOrdersList } from '../timeline/TimelineOrdersList';
import { useHasNewOrderLook } from '../useHasNewOrderLook';
import { OrdersLoadError } from './OrdersLoadError';
import { PastOrdersList } from './old/PastOrdersList';

const plainCard = { solidBackgroundColorClassName: 'bg-primary-foreground', topRowBorder: true };

/** The last event first. */
export function PastOrders({ search, viewWidth, topInset, listHeaderStyle, onOpenOrder, ...screen }: OrdersTabProps) {
  const { pastOrders, ...orders } = useGetPastOrders({ search: useDebouncedValue(search), limit: 5 });
  const hasNewLook = useHasNewOrderLook();

  const refetch = () =>
    Promise.allSettled([orders.refetch(), screen.refetchIncomingTransfers(), screen.refetchHasWaitlistEntries?.()]);

  if (orders.isError && !pastOrders) return <OrdersLoadError error={orders.error} onRetry={refetch} />;
  const list = {
    orders: pastOrders,
    refetch,
    screenWidth: viewWidth,
    onOpenOrder,
    isLoading: orders.isLoading,
    isFetchingNextPage: orders.isFetchingNextPage,
    hasNextPage: orders.hasNextPage,
    fetchNextPage: orders.fetchNextPage,
  };
  if (!hasNewLook) return <PastOrdersList {...list} listHeaderStyle={listHeaderStyle} />;
  return <TimelineOrdersList {...list} topInset={topInset} reverseChronological overridingOrderCardProps={plainCard} />;
}
