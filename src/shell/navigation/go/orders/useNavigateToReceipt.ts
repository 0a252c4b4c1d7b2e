import { useSafeRouter } from '@/services/navigation/useSafeRouter';

type ReceiptTarget = { cartId: string; eventUrl?: string; isUsingShortLink?: boolean; replace?: boolean };

export function useNavigateToReceipt() {
  const router = useSafeRouter();
  return {
    navigateToReceipt({ cartId, eventUrl, isUsingShortLink = false, replace = false }: ReceiptTarget) {
      const params = { isUsingShortLink: String(isUsingShortLink), ...(eventUrl && { eventUrl }) };
      const receipt = { pathname: `/receipt/${cartId}`, params };
      if (replace) router.replace(receipt);
      else router.push(receipt);
    },
  };
}
