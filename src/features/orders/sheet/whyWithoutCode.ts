import type { OrderTicket } from '@/features/order-data/AccountOrder';

type Ticket = Pick<OrderTicket, 'isTransferred' | 'isReturned' | 'isCancelled' | 'isRefunded'>;

function fateOf({ isTransferred, isReturned, isCancelled, isRefunded }: Ticket) {
  if (isTransferred) return 'sent to somebody else';
  if (isReturned) return 'sold to the waitlist';
  if (isCancelled) return 'cancelled';
  return isRefunded ? 'refunded' : undefined;
}

/** What stands in place of the code of an order that lets nobody in. */
export function whyWithoutCode({ tickets }: { tickets: Ticket[] }) {
  if (!tickets.length) return 'There are no tickets in this order.';
  const fates = new Set(tickets.map(fateOf));
  // Tickets that are still there wait for the last instalment.
  if (fates.has(undefined)) return 'Your code appears once everything is paid.';
  return `These tickets were ${[...fates].join(' or ')}.`;
}
