import type { Id } from '../ids';
import { now } from '../instants';
import type { World } from '../world';
import type { Order, OrderTicket } from './records';

type ReturnedTicket = { orderUniqueId: Id; orderTicketUniqueId: Id };

/** Somebody on the waitlist has bought the ticket: it is no longer the one's who returned it. */
export function completeReturn(world: World, { orderUniqueId, orderTicketUniqueId }: ReturnedTicket) {
  const order = world.orders.get(orderUniqueId);
  const ticket = order?.tickets.find(({ id }) => id === orderTicketUniqueId);
  if (ticket?.returned) ticket.returned.status = 'completed';
}

/** What was paid for the ticket itself: without fees, and less its share of a discount. */
function paidFor({ price }: Order, ticket: OrderTicket) {
  const full = price.lines.reduce((sum, line) => sum + line.sum, 0);
  return full > 0 ? Math.round((ticket.price * Math.max(0, full - price.discount)) / full) : 0;
}

/** Pays the people whose returned tickets were sold. What fails is tried again at the next call. */
export async function payForReturns(world: World) {
  for (const order of world.orders.values()) {
    for (const ticket of order.tickets) {
      if (ticket.returned?.status !== 'completed' || ticket.refundedAt) continue;
      const cents = paidFor(order, ticket);
      if (order.paymentId && cents) await world.payments.refund({ id: order.paymentId, key: ticket.id, cents });
      if (!ticket.refundedAt) order.refunded += cents;
      ticket.refundedAt ??= now();
    }
  }
}
