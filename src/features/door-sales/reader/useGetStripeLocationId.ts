import { useQuery } from '@tanstack/react-query';
import { isRefusal } from '@/services/api/errors';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { LONGEST_PAUSE_MS } from './pauseAfter';

/** Where the provider files a reader. None connects without it, so it is asked for until it comes. */
export const useGetStripeLocationId = (input: RouterInputs['tapToPay']['getStripeLocationId']) =>
  useQuery(
    trpc.tapToPay.getStripeLocationId.queryOptions(input, {
      refetchInterval: ({ state }) => (state.data || isRefusal(state.error) ? false : LONGEST_PAUSE_MS),
    }),
  );
