import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

/** What the cart holds and costs. While the server prices it anew the last answer stays. */
export const useGetCheckoutSummary = (cartId: string) =>
  useQuery(
    trpc.checkout.getCheckoutSummary.queryOptions({ cartId }, { placeholderData: keepPreviousData, staleTime: 0 }),
  );
