import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import type { OrderUrlBuilder } from './useNavigateToOrgOrder';

export const scannerOrderUrlBuilder =
  (groupId: string, eventId: string): OrderUrlBuilder =>
  (orderId) => ({
    pathname: '/groups/[groupId]/event/[eventId]/scan/orders/[orderId]',
    params: { groupId, eventId, orderId },
  });

/** An event's orders on top of its scanner, which waits beneath them. */
export function useNavigateToScannerOrders({ groupId, eventId }: { groupId: string; eventId: string }) {
  const { push } = useSafeRouter();
  return {
    openOrders: () => push({ pathname: '/groups/[groupId]/event/[eventId]/scan/orders', params: { groupId, eventId } }),
    openOrder: (orderId: string) => push(scannerOrderUrlBuilder(groupId, eventId)(orderId)),
  };
}
