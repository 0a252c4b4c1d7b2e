import { useNavigateToReceipt } from '@/features/orders/useNavigateToReceipt';
import { useShownReceipt } from '@/services/navigation/useShownReceipt';
import { usePublicEventPageSearchParams } from '@/shell/navigation/usePublicEventPageSearchParams';

/** Opens the receipt of a cart once: people who come back from their bank may have it open already. */
export function useOpenReceipt() {
  const { url: eventUrl, isUsingShortLink } = usePublicEventPageSearchParams();
  const { navigateToReceipt } = useNavigateToReceipt();
  const shownReceipt = useShownReceipt();

  return (cartId: string, { replace = false } = {}) => {
    if (shownReceipt() !== cartId) navigateToReceipt({ cartId, eventUrl, isUsingShortLink, replace });
  };
}
