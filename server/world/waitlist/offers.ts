import { DEFAULT_MINS_TO_ACCEPT_OFFER, EXTRA_OFFER_EXPIRY_MINS, getWebOrigins, pluralize } from '@/domain';
import { cartsOfOffer } from '../carts/holdings';
import { forgetFiles } from '../carts/questions';
import { eventById } from '../events/events';
import { ticketTypeOf } from '../events/ticketTypes';
import type { Id } from '../ids';
import { minutesAfter, minutesFromNow, now } from '../instants';
import { tell } from '../outbox/outbox';
import type { World } from '../world';
import type { Release, WaitlistEntry } from './records';
import { moveRelease, releasesOfOffer } from './releases';

export function offerTickets(world: World, entry: WaitlistEntry, releases: Release[]) {
  const event = eventById(world, entry.eventId);
  const ticket = ticketTypeOf(world, entry);
  const minutes =
    world.checkoutSettings.offerMinutes ?? ticket.waitlistMetadata?.minsToAcceptOffer ?? DEFAULT_MINS_TO_ACCEPT_OFFER;
  const [expiresAt] = [minutesFromNow(minutes), event.startUtc].sort();
  const quantity = releases.length;
  entry.status = 'offered';
  entry.offer = { offeredAt: now(), expiresAt, quantity, fulfillments: releases.map(({ fulfillment }) => fulfillment) };
  for (const release of releases) moveRelease(world, release, 'offered', entry._id);
  tell(world, entry.accountId, {
    subject: `Your turn for ${event.name}`,
    body: `We are holding ${quantity} ${pluralize('ticket', quantity)} for you for ${event.name}. Be quick: ${getWebOrigins().production}/waitlist/${entry._id}`,
  });
}

export const hasRunOut = ({ offer }: WaitlistEntry) =>
  !!offer && minutesAfter(offer.expiresAt, EXTRA_OFFER_EXPIRY_MINS) < now();

/**
 * Once a payment is set up, an offer ends only with its cart. But a request has merely reserved its money until the
 * organizer approves, so its offer can still end.
 */
export const isBeingPaid = (world: World, waitlistEntryId: Id) =>
  cartsOfOffer(world, waitlistEntryId).some(({ status, prices, isBeingCharged }) =>
    status === 'requested' ? !!isBeingCharged : status !== 'open' || prices.length > 0,
  );

type Ending = 'offered-expired' | 'offered-declined' | 'cancelled-closed' | 'waiting';

/** Gives the tickets of an offer that is not being paid back to the queue. */
export function endOffer(world: World, entry: WaitlistEntry, status: Ending) {
  for (const cart of cartsOfOffer(world, entry._id)) {
    // A cart whose money goes back must not become an order, even if its buyer is offered other tickets at once.
    Object.assign(cart, cart.paymentId ? { status: 'refunded', owesMoney: true } : { status: 'closed' });
    forgetFiles(world, cart);
  }
  for (const release of releasesOfOffer(world, entry._id)) moveRelease(world, release, 'available');
  entry.status = status;
  if (status === 'waiting') entry.offer = undefined;
}

/** Nobody else gets these tickets, also while the organizer has yet to approve. */
export function claimOffer(world: World, waitlistEntryId: Id) {
  const entry = world.waitlistEntries.get(waitlistEntryId);
  if (!entry?.offer) return;
  entry.status = 'offered-purchased';
  entry.offer.claimedAt = now();
}

/** The tickets are bought. Those that somebody had returned are no longer theirs. */
export function completeOffer(world: World, waitlistEntryId: Id) {
  claimOffer(world, waitlistEntryId);
  for (const release of releasesOfOffer(world, waitlistEntryId))
    moveRelease(world, release, 'offered-purchased', waitlistEntryId);
}
