import { useDebouncedValue } from '@/shell/text/useDebouncedValue';
import type { OrdersTabProps } from '../page/OrdersTabs';
import { TimelineOrdersList } from '../timeline/TimelineOrdersList';
import { useGetPastOrders } from '../useGetAccountOrders';
import { OrdersLoadError } from './OrdersLoadError';

const plainCard = { solidBackgroundColorClassName: 'bg-primary-foreground', topRowBorder: true };

/** The last event first. */
export function PastOrders({ search, viewWidth, topInset, onOpenOrder, ...screen }: OrdersTabProps) {
  const { pastOrders, ...orders } = useGetPastOrders({ search: useDebouncedValue(search), limit: 5 });

  const refetch = () =>
    Promise.allSettled([orders.refetch(), screen.refetchIncomingTransfers(), screen.refetchHasWaitlistEntries()]);

  if (orders.isError && !pastOrders) return <OrdersLoadError onRetry={refetch} />;
  return (
    <TimelineOrdersList
      orders={pastOrders}
      reverseChronological
      refetch={refetch}
      screenWidth={viewWidth}
      onOpenOrder={onOpenOrder}
      isLoading={orders.isLoading}
      isFetchingNextPage={orders.isFetchingNextPage}
      hasNextPage={orders.hasNextPage}
      fetchNextPage={orders.fetchNextPage}
      topInset={topInset}
      overridingOrderCardProps={plainCard}
    />
  );
}
