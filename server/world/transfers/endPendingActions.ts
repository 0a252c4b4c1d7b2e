import type { Order, OrderTicket } from '../orders/records';
import { transfersOf } from '../orders/ticketViews';
import { Refusal } from '../refusal';
import { endOffer, isBeingPaid } from '../waitlist/offers';
import { moveRelease } from '../waitlist/releases';
import type { World } from '../world';
import { cancelTransfer } from './answerTransfer';

function pendingRelease(world: World, { returned }: OrderTicket) {
  const release = world.ticketReleases.get(returned?.ticketReleaseUniqueId ?? '');
  return release?.status === 'available' || release?.status === 'offered' ? release : undefined;
}

const pendingTransfers = (world: World, order: Order, { id }: OrderTicket) =>
  transfersOf(world, order._id).filter(({ status, ticketIds }) => status === 'pending' && ticketIds.includes(id));

/** The ticket was sent to somebody who has yet to accept it. */
export const isBeingSent = (world: World, order: Order, ticket: OrderTicket) =>
  pendingTransfers(world, order, ticket).length > 0;

/** The ticket was given to the waitlist, which has yet to buy it. */
export const isBeingReturned = (world: World, ticket: OrderTicket) => !!pendingRelease(world, ticket);

/** Somebody on the waitlist is paying for this ticket just now. */
export function isBeingResold(world: World, ticket: OrderTicket) {
  const entryId = pendingRelease(world, ticket)?.offeredWaitlistEntryId;
  return !!entryId && isBeingPaid(world, entryId);
}

/** The holder uses the ticket after all: its transfer, its return and the offer of it end. Ask `isBeingResold` first. */
export function endPendingActions(world: World, order: Order, ticket: OrderTicket) {
  if (isBeingResold(world, ticket)) throw new Refusal('CONFLICT', 'This ticket is being sold to the waitlist.');
  for (const transfer of pendingTransfers(world, order, ticket)) cancelTransfer(world, transfer);
  const release = pendingRelease(world, ticket);
  const entry = world.waitlistEntries.get(release?.offeredWaitlistEntryId ?? '');
  // Whoever had the offer is not to blame, and keeps their place in the queue.
  if (entry) endOffer(world, entry, 'waiting');
  if (release) moveRelease(world, release, 'cancelled');
}
