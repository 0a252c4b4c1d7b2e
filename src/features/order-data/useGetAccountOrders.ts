import { useInfiniteQuery } from '@tanstack/react-query';
import { getNextPageParam } from '@/services/api/getNextPageParam';
import { happened } from '@/services/api/happened';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';

type Input = Partial<Omit<RouterInputs['accounts']['getAccountOrders'], 'cursor' | 'direction'>>;

const ORDERS_A_PAGE = 25;

/** What the orders tab begins with. */
export const LISTED_ORDERS = { limit: ORDERS_A_PAGE, period: 'upcoming', search: '' } as const;

/** The signed-in account's orders, page by page. */
export function useGetAccountOrders(input?: Input, options?: QueryChoices) {
  const query = useInfiniteQuery(
    trpc.accounts.getAccountOrders.infiniteQueryOptions(
      { limit: ORDERS_A_PAGE, ...input },
      { ...options, getNextPageParam },
    ),
  );
  const pages = query.data?.pages;
  return {
    ...query,
    upcomingOrders: pages?.flatMap(({ orders }) => orders.upcomingOrders),
    pastOrders: pages?.flatMap(({ orders }) => orders.pastOrders),
  };
}

export function useGetUpcomingOrders(input?: Input, options?: QueryChoices) {
  const { pastOrders: _, ...query } = useGetAccountOrders({ period: 'upcoming', ...input }, options);
  return query;
}

export function useGetPastOrders(input?: Input, options?: QueryChoices) {
  const { upcomingOrders: _, ...query } = useGetAccountOrders({ period: 'past', ...input }, options);
  return query;
}

/** `data` is a list of one, which is empty inside when the account has no such order. */
export function useGetSingleOrder(orderId: string, options?: QueryChoices) {
  const { upcomingOrders, pastOrders, ...query } = useGetAccountOrders({ orderIds: [orderId] }, options);
  return { ...query, data: upcomingOrders && pastOrders && [upcomingOrders[0] ?? pastOrders[0]] };
}

export const useInvalidateAccountOrders = () => ({ invalidateAccountOrders: () => happened('ordersChanged') });
