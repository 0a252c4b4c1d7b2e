import { newObjectId, type TicketReleaseStatus, type TicketReturnStatus, type WaitlistFulfillment } from '@/domain';
import { changeStock } from '../carts/holdings';
import type { Id } from '../ids';
import { now } from '../instants';
import type { World } from '../world';
import type { Release } from './records';

// A release is one ticket that has come free for a queue. While it is neither sold nor ended, nobody else can get it.

type Queue = { eventId: Id; ticketTypeId: Id };

export function addRelease(world: World, { eventId, ticketTypeId }: Queue, fulfillment: WaitlistFulfillment): Release {
  const release: Release = {
    uniqueId: newObjectId(),
    eventUniqueId: eventId,
    ticketTypeUniqueId: ticketTypeId,
    status: 'available',
    fulfillment,
    createdAt: now(),
  };
  world.ticketReleases.set(release.uniqueId, release);
  return release;
}

/** The oldest first. */
export const availableReleases = (world: World, ticketTypeId: Id) =>
  [...world.ticketReleases.values()].filter(
    (release) => release.ticketTypeUniqueId === ticketTypeId && release.status === 'available',
  );

export const releasesOfOffer = (world: World, waitlistEntryId: Id) =>
  [...world.ticketReleases.values()].filter(
    (release) => release.offeredWaitlistEntryId === waitlistEntryId && release.status === 'offered',
  );

const RETURN_STATUS: Record<TicketReleaseStatus, TicketReturnStatus> = {
  available: 'pending',
  offered: 'pending-offered',
  'offered-purchased': 'completed',
  cancelled: 'cancelled',
  'offered-publicly': 'cancelled',
};

/** The one way to change a release: the returned ticket behind it, or the stock, changes with it. */
export function moveRelease(world: World, release: Release, status: TicketReleaseStatus, offeredTo?: Id) {
  Object.assign(release, { status, offeredWaitlistEntryId: offeredTo });
  const { orderUniqueId = '', orderTicketUniqueId } = release.fulfillment.fulfillmentReturn ?? {};
  const ticket = world.orders.get(orderUniqueId)?.tickets.find(({ id }) => id === orderTicketUniqueId);
  if (ticket?.returned) ticket.returned.status = RETURN_STATUS[status];
  if (status === 'offered-publicly') changeStock(world, { ticketTypeId: release.ticketTypeUniqueId, quantity: 1 }, 1);
}

/** Nobody in the queue gets this ticket any more: an added one goes on sale, a returned one stays with its holder. */
export const endRelease = (world: World, release: Release) =>
  moveRelease(world, release, release.fulfillment.fulfillmentSource === 'return' ? 'cancelled' : 'offered-publicly');
