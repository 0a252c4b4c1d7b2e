import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import type { OrdersTabProps } from '../page/OrdersTabProps';

type OrdersQuery = Pick<UseInfiniteQueryResult, 'isLoading' | 'isFetchingNextPage' | 'hasNextPage'> &
  Record<'refetch' | 'fetchNextPage', () => Promise<unknown>>;

/** What a list of orders takes, in either look. A pull also asks for what the rest of the screen shows. */
export const listPropsOf = (orders: OrdersQuery, tab: OrdersTabProps) => ({
  refetch: () =>
    Promise.allSettled([orders.refetch(), tab.refetchIncomingTransfers(), tab.refetchHasWaitlistEntries?.()]),
  screenWidth: tab.viewWidth,
  onOpenOrder: tab.onOpenOrder,
  isLoading: orders.isLoading,
  isFetchingNextPage: orders.isFetchingNextPage,
  hasNextPage: orders.hasNextPage,
  fetchNextPage: orders.fetchNextPage,
});
