import { useNavigationContainerRef } from 'expo-router';
import { useNavigateToReceipt } from '@/features/orders/useNavigateToReceipt';
import { usePublicEventPageSearchParams } from '@/shell/navigation/usePublicEventPageSearchParams';

/** Opens the receipt of a cart once: people who come back from their bank may have it open already. */
export function useOpenReceipt() {
  const { url: eventUrl, isUsingShortLink } = usePublicEventPageSearchParams();
  const { navigateToReceipt } = useNavigateToReceipt();
  const navigation = useNavigationContainerRef();

  return (cartId: string, { replace = false } = {}) => {
    const current = navigation.getCurrentRoute() as { params?: { receiptId?: string } } | undefined;
    if (current?.params?.receiptId !== cartId) navigateToReceipt({ cartId, eventUrl, isUsingShortLink, replace });
  };
}
