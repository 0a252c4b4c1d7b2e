import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import type { AddressedTickets, ChosenTickets, SentTickets } from '../../params/orders/transferTicketsParams';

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
