import { useQueryClient } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';
import { useShownReceipt } from '@/services/navigation/useShownReceipt';
import { useNavigateToReceipt } from '@/shell/navigation/go/orders';
import { usePublicEventPageSearchParams } from '@/shell/navigation/params/event/usePublicEventPageSearchParams';

/** Opens the receipt of a cart once: people who come back from their bank may have it open already. */
export function useOpenReceipt() {
  const { url: eventUrl, isUsingShortLink } = usePublicEventPageSearchParams();
  const { navigateToReceipt } = useNavigateToReceipt();
  const shownReceipt = useShownReceipt();
  const client = useQueryClient();

  return (cartId: string, { replace = false } = {}) => {
    // An open receipt may hold "not paid" for this cart, from before the payment. That answer is dropped.
    void client.resetQueries({
      queryKey: trpc.checkout.getOrderByCartId.queryKey({ cartId }),
      predicate: ({ state }) => typeof state.data !== 'object',
    });
    if (shownReceipt() !== cartId) navigateToReceipt({ cartId, eventUrl, isUsingShortLink, replace });
  };
}
