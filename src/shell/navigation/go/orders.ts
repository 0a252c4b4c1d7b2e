import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import type { OrderTransfersParams, ViewTransferParams } from '../params/orders';
import type { AddressedTickets, ChosenTickets, SentTickets } from '../params/transferSteps';

export function useNavigateToOrderTransfers() {
  const router = useSafeRouter();
  return (params: OrderTransfersParams) => router.push({ pathname: '/orders/transfers/[orderId]', params });
}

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

export function useNavigateToTicketTransfer() {
  const router = useSafeRouter();
  return {
    /** `eventStartUtc` in milliseconds since the epoch. */
    navigateToTicketTransfer: (params: { orderId: string; eventStartUtc: number }) =>
      router.push({ pathname: '/orders/transfer-tickets/[orderId]', params }),
  };
}

const asTexts = <Params extends ChosenTickets>({ itemIds, eventStartUtc, numTicketsTotal, ...texts }: Params) => ({
  ...texts,
  itemIds: itemIds.join(','),
  ...(eventStartUtc !== undefined && { eventStartUtc: String(eventStartUtc) }),
  numTicketsTotal: String(numTicketsTotal),
});

export function useNavigateToAddRecipient() {
  const router = useSafeRouter();
  return (params: ChosenTickets) =>
    router.push({ pathname: '/orders/transfer-tickets/[orderId]/add-recipient', params: asTexts(params) });
}

export function useNavigateToConfirmTransfer() {
  const router = useSafeRouter();
  return (params: AddressedTickets) =>
    router.push({ pathname: '/orders/transfer-tickets/[orderId]/confirm', params: asTexts(params) });
}

export function useNavigateToDone() {
  const router = useSafeRouter();
  return (params: SentTickets) =>
    router.push({ pathname: '/orders/transfer-tickets/[orderId]/done', params: asTexts(params) });
}

export function useNavigateToViewTransfer() {
  const router = useSafeRouter();
  return (params: ViewTransferParams) => router.push({ pathname: '/orders/transfers/[orderId]/[transferId]', params });
}
