import type { Account } from '../accounts/records';
import type { Id } from '../ids';
import { now } from '../instants';
import { Refusal } from '../refusal';
import { addRelease, moveRelease } from '../waitlist/releases';
import { leaveWaitlist, openEntry } from '../waitlist/waitlist';
import type { World } from '../world';
import { ownTickets } from './ownTickets';
import type { Order, OrderTicket } from './records';
import { paidFor } from './ticketViews';

type Returns = { orderId: Id; ticketIds: Id[] };

/** Gives tickets to the waitlist, all or none. Those that are there already keep their place. */
function returnTickets(world: World, account: Account, returns: Returns): Order {
  const { order, tickets } = ownTickets(world, account, returns);
  const added = tickets.filter(({ isPendingReturn, isReturned }) => !isPendingReturn && !isReturned);
  if (added.some(({ isReturnable }) => !isReturnable)) {
    throw new Refusal('CONFLICT', 'Some of these tickets can no longer be returned.');
  }
  // Who gives a ticket back waits for none like it.
  for (const { typeID: ticketTypeId } of added) {
    const entry = openEntry(world, { accountId: account._id, ticketTypeId });
    if (entry) leaveWaitlist(entry);
  }
  for (const ticket of order.tickets) if (added.some(({ id }) => id === ticket.id)) startReturn(world, order, ticket);
  return order;
}

/** Makes these the order's waiting returns. What is on offer to somebody stays so. */
export function updateReturnedTickets(world: World, account: Account, returns: Returns): Order {
  const order = returnTickets(world, account, returns);
  for (const { id, returned } of order.tickets) {
    const release = world.ticketReleases.get(returned?.ticketReleaseUniqueId ?? '');
    if (release?.status === 'available' && !returns.ticketIds.includes(id)) moveRelease(world, release, 'cancelled');
  }
  return order;
}

export function startReturn(world: World, { _id: orderUniqueId, eventId }: Order, ticket: OrderTicket) {
  const release = addRelease(
    world,
    { eventId, ticketTypeId: ticket.ticketTypeId },
    { fulfillmentSource: 'return', fulfillmentReturn: { orderUniqueId, orderTicketUniqueId: ticket.id } },
  );
  ticket.returned = { status: 'pending', ticketReleaseUniqueId: release.uniqueId, requestedAt: release.createdAt };
  return release;
}

/** Pays the people whose returned tickets were sold. What fails is tried again at the next call. */
export async function payForReturns(world: World) {
  const refunds = [...world.orders.values()].flatMap((order) =>
    order.tickets
      .filter(({ returned, refundedAt }) => returned?.status === 'completed' && !refundedAt)
      .map((ticket) => refund(world, order, ticket)),
  );
  for (const result of await Promise.allSettled(refunds)) {
    if (result.status === 'rejected') console.error('A refund will be tried again:', result.reason);
  }
}

/** Pays a ticket back once, however often this runs: the provider knows the ticket's id. */
async function refund(world: World, order: Order, ticket: OrderTicket) {
  const cents = paidFor(order, ticket);
  if (order.paymentId && cents) await world.payments.refund({ id: order.paymentId, key: ticket.id, cents });
  if (ticket.refundedAt) return;
  order.refunded += cents;
  ticket.refundedAt = now();
}
