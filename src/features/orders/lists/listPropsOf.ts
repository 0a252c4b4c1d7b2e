import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import { failureOf } from '@/ui/foundation/layout/LoadFailure';
import type { OrdersTabProps } from '../page/OrdersTabProps';

type OrdersQuery = Pick<
  UseInfiniteQueryResult<unknown, unknown>,
  'data' | 'error' | 'isLoading' | 'isFetchingNextPage' | 'hasNextPage'
> &
  Record<'refetch' | 'fetchNextPage', () => Promise<unknown>>;

/** What a list of orders takes, in either look. A pull also asks for what the rest of the screen shows. */
export function listPropsOf(orders: OrdersQuery, tab: OrdersTabProps) {
  const refetch = () =>
    Promise.allSettled([orders.refetch(), tab.refetchIncomingTransfers(), tab.refetchHasWaitlistEntries?.()]);
  return {
    refetch,
    // A failure must not look like "no tickets".
    failure: failureOf({ ...orders, refetch }, { title: "Couldn't load your tickets" }),
    screenWidth: tab.viewWidth,
    onOpenOrder: tab.onOpenOrder,
    isLoading: orders.isLoading,
    isFetchingNextPage: orders.isFetchingNextPage,
    hasNextPage: orders.hasNextPage,
    fetchNextPage: orders.fetchNextPage,
  };
}
