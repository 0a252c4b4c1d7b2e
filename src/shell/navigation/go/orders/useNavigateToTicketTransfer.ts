import { useSafeRouter } from '@/services/navigation/useSafeRouter';

export function useNavigateToTicketTransfer() {
  const router = useSafeRouter();
  return {
    /** `eventStartUtc` in milliseconds since the epoch. */
    navigateToTicketTransfer: (params: { orderId: string; eventStartUtc: number }) =>
      router.push({ pathname: '/orders/transfer-tickets/[orderId]', params }),
  };
}
