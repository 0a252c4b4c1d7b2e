import { keepPreviousData, skipToken, useQuery } from '@tanstack/react-query';
import { type RouterOutputs, trpc } from '@/services/api/trpc';

/** The cart as the server prices it. */
export type CheckoutSummary = RouterOutputs['checkout']['getCheckoutSummary'];

/** What the cart holds and costs. With `keepsPrevious` the last cart's answer stays while the next one is priced. */
export const useGetCheckoutSummary = (cartId: string | undefined, { keepsPrevious = true } = {}) =>
  useQuery(
    trpc.checkout.getCheckoutSummary.queryOptions(cartId ? { cartId } : skipToken, {
      placeholderData: keepsPrevious ? keepPreviousData : undefined,
      staleTime: 0,
    }),
  );
