import type { OrderTicket } from '@/features/order-data/AccountOrder';

type Ticket = Partial<OrderTicket>;

function fateOf({ sentToTransferDocId, returnMetadata, cancellationMetadata, ...ticket }: Ticket) {
  if (sentToTransferDocId) return 'sent to somebody else';
  if (returnMetadata?.status === 'completed') return 'sold to the waitlist';
  if (cancellationMetadata) return 'cancelled';
  const isGone = ticket.isPendingOrCompletedAction && !ticket.isPendingTransfer && !ticket.isPendingReturn;
  return isGone || ticket.isRefunded ? 'refunded' : undefined;
}

/** What stands in place of the code of an order that lets nobody in. */
export function whyWithoutCode({ tickets }: { tickets: Ticket[] }) {
  if (!tickets.length) return 'There are no tickets in this order.';
  const fates = new Set(tickets.map(fateOf));
  // Tickets that are still there wait for the last instalment.
  if (fates.has(undefined)) return 'Your code appears once everything is paid.';
  return `These tickets were ${[...fates].join(' or ')}.`;
}
