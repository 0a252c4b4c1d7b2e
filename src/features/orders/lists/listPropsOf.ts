import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import type { ViewStyle } from 'react-native';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { failureOf, type LoadFailureProps } from '@/ui/foundation/loading/LoadFailure';

/** What the screen gives to each of its pages. */
export interface OrdersTabProps {
  search: string;
  viewWidth: number;
  /** What the floating header covers. */
  topInset: number;
  /** Keeps a list's first row clear of the floating header. */
  listHeaderStyle: ViewStyle;
  onOpenOrder: (order: AccountOrder) => void;
  onOpenWaitlistEntry: (entry: WaitlistEntry) => void;
  refetchHasWaitlistEntries?: () => Promise<unknown>;
  refetchIncomingTransfers: () => Promise<unknown>;
}

/** What a list needs of the paged query behind it. */
export interface ListPages {
  refetch: () => Promise<unknown>;
  failure?: LoadFailureProps;
  isLoading: boolean;
  isFetchingNextPage: boolean;
  hasNextPage: boolean;
  fetchNextPage: () => unknown;
  search?: string;
}

type PagedQuery = Pick<
  UseInfiniteQueryResult<unknown, unknown>,
  'data' | 'error' | 'isLoading' | 'isFetchingNextPage' | 'hasNextPage'
> &
  Record<'refetch' | 'fetchNextPage', () => Promise<unknown>>;

/** A query's pages. Pulling their list down also loads anew what the rest of the screen shows. */
export const pagesOf = (query: PagedQuery, tab: OrdersTabProps): ListPages => ({
  refetch: () =>
    Promise.allSettled([query.refetch(), tab.refetchIncomingTransfers(), tab.refetchHasWaitlistEntries?.()]),
  isLoading: query.isLoading,
  isFetchingNextPage: query.isFetchingNextPage,
  hasNextPage: query.hasNextPage,
  fetchNextPage: query.fetchNextPage,
});

/** What a list of orders takes, in either look. */
export function listPropsOf(orders: PagedQuery, tab: OrdersTabProps) {
  const pages = pagesOf(orders, tab);
  return {
    ...pages,
    // A failure must not look like "no tickets".
    failure: failureOf({ ...orders, refetch: pages.refetch }, { title: "Couldn't load your tickets" }),
    search: tab.search,
    screenWidth: tab.viewWidth,
    onOpenOrder: tab.onOpenOrder,
  };
}
