import { useIsFocused } from 'expo-router';
import { type CartOrderResult, useGetOrderByCartId } from '@/features/checkout/cart';
import { getErrorCode, isRefusal } from '@/services/api/errors';
import { useIsAppActive } from '@/shell/navigation/useIsAppActive';
import { useWhenInSight } from '@/shell/page/useWhenInSight';

export type BuyerView = Extract<CartOrderResult, { eventInfo: unknown }>;

export type Receipt =
  | { status: 'securing' }
  | { status: 'confirmed'; order: BuyerView }
  | { status: 'not the owner' }
  | { status: 'refused'; message: string };

const POLL_MS = 1000;

/**
 * Reads what the server last said. Who has just paid may see no error that makes them buy again: only a refusal of the
 * order is one, and comes before an order that was shown, as people cancel and organizers deny. The end of a session
 * says nothing of the order.
 */
function readReceipt(data: CartOrderResult | undefined, error: { message: string } | null): Receipt {
  if (error && isRefusal(error) && getErrorCode(error) !== 'UNAUTHORIZED') {
    return { status: 'refused', message: error.message };
  }
  if (typeof data !== 'object') return { status: 'securing' };
  return 'limitedResponse' in data ? { status: 'not the owner' } : { status: 'confirmed', order: data };
}

/** Asks for the order of a cart until the server has secured it. */
export function useReceipt(cartId: string): Receipt {
  const isActive = useIsAppActive();
  const isInFront = useIsFocused();
  const { data, error, refetch } = useGetOrderByCartId(
    { cartId },
    {
      enabled: isInFront,
      retry: false,
      refetchInterval: ({ state }) => isActive && readReceipt(state.data, state.error).status === 'securing' && POLL_MS,
    },
  );
  // Organizers take their time with a request, and the phone is in a pocket meanwhile.
  useWhenInSight(() => void refetch({ cancelRefetch: false }));
  return readReceipt(data, error);
}

/** Whether there are tickets to send. One keeps a ticket for oneself. */
export const hasTransferrableTickets = ({ orderInfo }: BuyerView) =>
  !!orderInfo && orderInfo.transferrableTickets.length > 0 && orderInfo.numberOfItems > 1;
