import type { Href } from 'expo-router';
import { z } from 'zod';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';

type OrdersParams = {
  accountOrderId?: string;
  eventId?: string;
  transfer?: string;
  clickedOnTicketTransferBanner?: 'true' | 'false';
};

export const ReturnTicketsParamsSchema = z.object({ orderId: z.string() });

/** The orders tab, and what its parameters open there. */
export function useNavigateToOrders() {
  const router = useSafeRouter();

  const updateOrdersUrlParams = (params: OrdersParams = {}) =>
    router.setParams({ accountOrderId: '', eventId: '', transfer: '', clickedOnTicketTransferBanner: '', ...params });

  return {
    navigateToOrders: (params?: OrdersParams) => router.push(ordersAt(params)),
    replaceRouteToOrders: (params?: OrdersParams) => router.replace(ordersAt(params)),
    updateOrdersUrlParams,
    resetOrdersUrlParams: () => updateOrdersUrlParams(),
    navigateToReturnTickets: ({ orderId }: { orderId: string }) => router.push(`/orders/return/${orderId}` as Href),
  };
}

function ordersAt({ accountOrderId, eventId, transfer, clickedOnTicketTransferBanner }: OrdersParams = {}) {
  const given = Object.entries({ accountOrderId, eventId, transfer, clickedOnTicketTransferBanner }).filter(
    ([, value]) => value !== undefined,
  );
  return { pathname: '/orders', params: Object.fromEntries(given) } as Href;
}
