import { useIsFocused } from 'expo-router';
import { type CartOrderResult, useGetOrderByCartId } from '@/features/checkout/cart';
import { isRefusal } from '@/services/api/errors';
import { useIsAppActive } from '@/shell/navigation/useIsAppActive';

export type BuyerView = Extract<CartOrderResult, { eventInfo: unknown }>;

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
function readReceipt(data: CartOrderResult | undefined, error: { message: string } | null): Receipt {
  if (typeof data === 'object') {
    return 'limitedResponse' in data ? { status: 'not the owner' } : { status: 'confirmed', order: data };
  }
  return error && isRefusal(error) ? { status: 'refused', message: error.message } : { status: 'securing' };
}

/** Asks for the order of a cart until the server has secured it. */
export function useReceipt(cartId: string): Receipt {
  const isActive = useIsAppActive();
  const { data, error } = useGetOrderByCartId(
    { cartId },
    {
      enabled: useIsFocused(),
      retry: false,
      refetchInterval: ({ state }) => isActive && readReceipt(state.data, state.error).status === 'securing' && POLL_MS,
    },
  );
  return readReceipt(data, error);
}

/** Whether there are tickets to send. One keeps a ticket for oneself. */
export const hasTransferrableTickets = ({ orderInfo }: BuyerView) =>
  !!orderInfo && orderInfo.transferrableTickets.length > 0 && orderInfo.numberOfItems > 1;
