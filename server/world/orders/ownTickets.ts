import type { Account } from '../accounts/records';
import type { Id } from '../ids';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';
import { orderTicketViews } from './ticketViews';

/** An order of the asker, and some of its tickets with what may still be done with each. */
export function ownTickets(world: World, account: Account, { orderId, ticketIds }: { orderId: Id; ticketIds: Id[] }) {
  const order = world.orders.get(orderId);
  if (order?.accountId !== account._id || order.withdrawnAt) throw notFound('order');
  const tickets = orderTicketViews(world, order).filter(({ id }) => ticketIds.includes(id));
  if (tickets.length !== ticketIds.length)
    throw new Refusal('NOT_FOUND', "We couldn't find these tickets in your order.");
  return { order, tickets };
}
