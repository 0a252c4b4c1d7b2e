import { useSafeRouter } from '@/services/navigation/useSafeRouter';

type OrdersParams = {
  accountOrderId?: string;
  eventId?: string;
  transfer?: string;
  clickedOnTicketTransferBanner?: 'true' | 'false';
};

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
    navigateToReturnTickets: ({ orderId }: { orderId: string }) =>
      router.push({ pathname: '/orders/return/[orderId]', params: { orderId } }),
  };
}

function ordersAt({ accountOrderId, eventId, transfer, clickedOnTicketTransferBanner }: OrdersParams = {}) {
  const given = Object.entries({ accountOrderId, eventId, transfer, clickedOnTicketTransferBanner }).filter(
    ([, value]) => value !== undefined,
  );
  return { pathname: '/orders', params: Object.fromEntries(given) };
}
