import type { OrderTicket, OutgoingTransfer } from '@/features/order-data/AccountOrder';

type Ticket = Pick<OrderTicket, 'id' | 'isTransferable' | 'scanned'>;
type Transfer = Pick<OutgoingTransfer, 'status' | 'items'>;
type Group = 'transferrable' | 'nonTransferrable' | 'pendingTransfer' | 'acceptedTransfer' | 'scanned';

function groupOf({ id, isTransferable, scanned }: Ticket, transfers: Transfer[]): Group {
  const isIn = (wanted: Transfer['status']) =>
    transfers.some(({ status, items }) => status === wanted && items.includes(id));
  if (isIn('pending')) return 'pendingTransfer';
  if (isIn('accepted')) return 'acceptedTransfer';
  if (isTransferable) return 'transferrable';
  return scanned ? 'scanned' : 'nonTransferrable';
}

/** Each ticket in exactly one group. */
export function filterTicketsByTransferStatus<Listed extends Ticket>(tickets: Listed[], transfers: Transfer[]) {
  const groups: Record<Group, Listed[]> = {
    transferrable: [],
    nonTransferrable: [],
    pendingTransfer: [],
    acceptedTransfer: [],
    scanned: [],
  };
  for (const ticket of tickets) groups[groupOf(ticket, transfers)].push(ticket);
  return groups;
}
