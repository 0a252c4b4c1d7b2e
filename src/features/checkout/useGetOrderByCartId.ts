import { useQuery } from '@tanstack/react-query';
import { type RouterOutputs, trpc } from '@/services/api/trpc';

/** The order of a cart, or a text as long as the order is being secured. */
export type CartOrderResult = RouterOutputs['checkout']['getOrderByCartId'];

interface Options {
  enabled?: boolean;
  retry?: false;
  trpc?: { context: { timeoutMs: number } };
  refetchInterval?: (query: { state: { data?: CartOrderResult; error: { message: string } | null } }) => number | false;
}

/** What has become of a cart. */
export const useGetOrderByCartId = (input: { cartId: string }, options?: Options) =>
  useQuery(trpc.checkout.getOrderByCartId.queryOptions(input, { staleTime: 0, ...options }));
