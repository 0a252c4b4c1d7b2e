import { MAX_TICKET_QUANTITY, ticketMayBePurchased } from '@/domain';
import { changeStock } from '../carts/holdings';
import type { TicketType } from '../events/records';
import type { Id } from '../ids';
import { now } from '../instants';
import type { World } from '../world';
import { endOffer, hasRunOut, isBeingPaid } from './offers';
import { endOfOffers, isWaitlistClosed, reconciliationOf } from './reconciliation';
import { addRelease, availableReleases, endRelease } from './releases';
import { isActive, waitingFor } from './waitlist';

/** Serves the queue of a ticket type. Call it after anything that changes who waits, or what there is to have. */
export async function makeOffers(world: World, ticketTypeId: Id) {
  const ticket = world.ticketTypes.get(ticketTypeId);
  if (!ticket) return;
  if (now() >= endOfOffers(world, ticketTypeId)) {
    for (const release of availableReleases(world, ticketTypeId)) endRelease(world, release);
  } else if (!isWaitlistClosed(world, ticketTypeId)) releaseStock(world, ticket);
  await reconciliationOf(world).reconcileWaitlist({ eventUniqueId: ticket.eventId, ticketTypeUniqueId: ticketTypeId });
}

/** Takes tickets off sale for people who wait. It takes them all at once: else somebody who waits for two gets none. */
function releaseStock(world: World, ticket: TicketType) {
  // Asked without regard to the stock: a rest too small to be bought alone may do together with returned tickets.
  if (!ticketMayBePurchased({ ...ticket, quantityAvailable: MAX_TICKET_QUANTITY }, new Date())) return;
  const released = availableReleases(world, ticket.id).length;
  const supply = released + ticket.quantityAvailable;
  let wanted = 0;
  for (const { quantityRequested } of waitingFor(world, ticket.id)) {
    if (wanted + quantityRequested <= supply) wanted += quantityRequested;
  }
  const line = { eventId: ticket.eventId, ticketTypeId: ticket.id, quantity: 1 };
  for (let count = released; count < wanted; count += 1) {
    changeStock(world, line, -1);
    addRelease(world, line, { fulfillmentSource: 'more-tickets' });
  }
}

export async function makeOffersFor(world: World, ticketTypeIds: Id[]) {
  for (const ticketTypeId of new Set(ticketTypeIds)) await makeOffers(world, ticketTypeId);
}

/** Hands the tickets of offers that have run out to the next in line. */
export async function lapseOffers(world: World) {
  const lapsed = [...world.waitlistEntries.values()].filter(
    (entry) => entry.status === 'offered' && hasRunOut(entry) && !isBeingPaid(world, entry._id),
  );
  for (const entry of lapsed) endOffer(world, entry, 'offered-expired');
  await makeOffersFor(
    world,
    lapsed.map(({ ticketTypeId }) => ticketTypeId),
  );
}

/** Serves queues whose last run was dropped while another one held the lock, and those that only time has changed. */
export const serveAllWaitlists = (world: World) => makeOffersFor(world, queuedTypes(world));

export const serveWaitlistsOf = (world: World, eventId: Id) =>
  makeOffersFor(
    world,
    queuedTypes(world).filter((id) => world.ticketTypes.get(id)?.eventId === eventId),
  );

const queuedTypes = (world: World) => [
  ...[...world.waitlistEntries.values()].filter(isActive).map(({ ticketTypeId }) => ticketTypeId),
  ...[...world.ticketReleases.values()].flatMap((release) =>
    release.status === 'available' ? release.ticketTypeUniqueId : [],
  ),
];
