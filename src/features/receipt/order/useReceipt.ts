import { useQuery } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';
import { isRefusal } from '@/services/api/errors';
import { type RouterOutputs, trpc } from '@/services/api/trpc';
import { useIsAppActive } from '@/shell/navigation/useIsAppActive';

type OrderResult = RouterOutputs['checkout']['getOrderByCartId'];
export type BuyerView = Extract<OrderResult, { eventInfo: unknown }>;

export type Receipt =
  | { status: 'securing' }
  | { status: 'confirmed'; order: BuyerView }
  | { status: 'not the owner' }
  | { status: 'refused'; message: string };

const POLL_MS = 1000;

/**
 * Reads what the server last said. Who has just paid may see no error that makes them buy again: only a refusal of the
 * server is one, and no later error takes away an order that was shown.
 */
export function readReceipt(data: OrderResult | undefined, error: { message: string } | null): Receipt {
  if (typeof data === 'object') {
    return 'limitedResponse' in data ? { status: 'not the owner' } : { status: 'confirmed', order: data };
  }
  return error && isRefusal(error) ? { status: 'refused', message: error.message } : { status: 'securing' };
}

/** Asks for the order of a cart until the server has secured it. */
export function useReceipt(cartId: string): Receipt {
  const isActive = useIsAppActive();
  const { data, error } = useQuery(
    trpc.checkout.getOrderByCartId.queryOptions(
      { cartId },
      {
        enabled: useIsFocused(),
        staleTime: 0,
        retry: false,
        refetchInterval: ({ state }) =>
          isActive && readReceipt(state.data, state.error).status === 'securing' && POLL_MS,
      },
    ),
  );
  return readReceipt(data, error);
}
