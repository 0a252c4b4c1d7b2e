import {
  computeTicketIncrementValues,
  DEFAULT_MINS_BEFORE_EVENT_TO_STOP_JOINING_WAITLIST,
  newObjectId,
  ticketIsSoldOut,
} from '@/domain';
import type { Account } from '../accounts/records';
import { eventById, hasEnded } from '../events/events';
import type { Event, TicketType } from '../events/records';
import { ticketTypeOf } from '../events/ticketTypes';
import { ticketsOfPerson } from '../guests/guests';
import type { Id } from '../ids';
import { minutesBefore, now } from '../instants';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';
import { endOffer, isBeingPaid } from './offers';
import type { WaitlistEntry } from './records';

export const isActive = ({ status }: WaitlistEntry) => status === 'waiting' || status === 'offered';

/** Who waits or holds an offer, those first who came first. */
export const queueFor = (world: World, ticketTypeId: Id) =>
  [...world.waitlistEntries.values()]
    .filter((entry) => entry.ticketTypeId === ticketTypeId && isActive(entry))
    .sort((a, b) => a.createdAt.localeCompare(b.createdAt));

export const waitingFor = (world: World, ticketTypeId: Id) =>
  queueFor(world, ticketTypeId).filter(({ status }) => status === 'waiting');

export const openEntry = (world: World, { accountId, ticketTypeId }: { accountId: Id; ticketTypeId: Id }) =>
  queueFor(world, ticketTypeId).find((entry) => entry.accountId === accountId);

/** Whether a ticket of this person would find a taker. Who has been offered one like it answers that first. */
export function isWantedByOthers(world: World, { accountId, ticketTypeId }: { accountId?: Id; ticketTypeId: Id }) {
  const queue = queueFor(world, ticketTypeId);
  const own = queue.find((entry) => entry.accountId === accountId);
  return own?.status !== 'offered' && queue.some((entry) => entry !== own);
}

/** An entry is its owner's business: for anybody else it doesn't exist. */
export function ownWaitlistEntry(world: World, account: Account, waitlistEntryId: Id): WaitlistEntry {
  const entry = world.waitlistEntries.get(waitlistEntryId);
  if (entry?.accountId !== account._id) throw notFound('waitlist entry');
  return entry;
}

/** What a person still waits for or may claim, the next event first. */
export const activeEntries = (world: World, accountId: Id) =>
  [...world.waitlistEntries.values()]
    .filter((entry) => entry.accountId === accountId && isActive(entry))
    .flatMap((entry) => {
      const event = world.events.get(entry.eventId);
      return event?.status === 'live' && !hasEnded(event) ? [{ entry, place: event.startUtc + entry.createdAt }] : [];
    })
    .sort((a, b) => a.place.localeCompare(b.place))
    .map(({ entry }) => entry);

/** How many tickets this person may ask for. */
function checkQuantity(world: World, { accountId, ticket, quantity }: Request) {
  const { increment, minValue, maxValue } = computeTicketIncrementValues({
    ...ticket,
    startingValue: quantity,
    defaultPurchaseMin: 1,
    maxTicketsPerUser: ticket.waitlistMetadata?.maxTicketsPerUser,
    ticketsPurchasedByUser: ticketsOfPerson(world, { accountId, eventId: ticket.eventId, ticketTypeId: ticket.id }),
  });
  if (quantity < Math.max(1, minValue ?? 1) || quantity > (maxValue ?? quantity) || quantity % increment) {
    throw new Refusal('BAD_REQUEST', "You can't ask for that many tickets.");
  }
}
type Request = { accountId: Id; ticket: TicketType; quantity: number };

export function canJoinWaitlist(world: World, event: Event, ticket: TicketType) {
  const settings = ticket.waitlistMetadata;
  if (!settings?.enabled || event.status !== 'live' || ticket.removedAt || !ticketIsSoldOut(ticket, new Date()))
    return false;
  const minutes = settings.minsBeforeEventToStopJoiningWaitlist ?? DEFAULT_MINS_BEFORE_EVENT_TO_STOP_JOINING_WAITLIST;
  const isFull = queueFor(world, ticket.id).length >= (settings.maxWaitlistSize ?? Number.POSITIVE_INFINITY);
  return now() <= minutesBefore(event.startUtc, minutes) && !isFull;
}

/** Whoever waited beside their own returned ticket would be offered it. */
const isReturning = (world: World, { accountId, ticketTypeId }: { accountId: Id; ticketTypeId: Id }) =>
  [...world.ticketReleases.values()].some(
    ({ ticketTypeUniqueId, status, fulfillment }) =>
      ticketTypeUniqueId === ticketTypeId &&
      (status === 'available' || status === 'offered') &&
      world.orders.get(fulfillment.fulfillmentReturn?.orderUniqueId ?? '')?.accountId === accountId,
  );

/** Who joins again changes the quantity and keeps the place. */
export function joinWaitlist(world: World, { accountId, ticket, quantity }: Request): WaitlistEntry {
  const known = openEntry(world, { accountId, ticketTypeId: ticket.id });
  if (known) {
    changeQuantity(world, known, quantity);
    return known;
  }
  checkQuantity(world, { accountId, ticket, quantity });
  if (isReturning(world, { accountId, ticketTypeId: ticket.id })) {
    throw new Refusal('CONFLICT', 'Your own ticket is on this waitlist. Cancel its return to keep it.');
  }
  if (!canJoinWaitlist(world, eventById(world, ticket.eventId), ticket)) {
    throw new Refusal('CONFLICT', 'This waitlist is closed.');
  }
  const entry: WaitlistEntry = {
    _id: newObjectId(),
    accountId,
    eventId: ticket.eventId,
    ticketTypeId: ticket.id,
    quantityRequested: quantity,
    status: 'waiting',
    createdAt: now(),
  };
  world.waitlistEntries.set(entry._id, entry);
  return entry;
}

function demandWaiting({ status }: WaitlistEntry) {
  if (status === 'offered') throw new Refusal('CONFLICT', 'Your tickets have already been offered to you.');
  if (status !== 'waiting') throw new Refusal('CONFLICT', 'You are no longer on this waitlist.');
}

export function changeQuantity(world: World, entry: WaitlistEntry, quantity: number) {
  if (isActive(entry) && quantity === entry.quantityRequested) return;
  demandWaiting(entry);
  checkQuantity(world, { accountId: entry.accountId, ticket: ticketTypeOf(world, entry), quantity });
  entry.quantityRequested = quantity;
}

export function leaveWaitlist(entry: WaitlistEntry) {
  if (entry.status === 'cancelled') return;
  demandWaiting(entry);
  entry.status = 'cancelled';
}

/** Close the offer's cart first: one that is being paid can't be declined. */
export function declineOffer(world: World, entry: WaitlistEntry) {
  if (entry.status === 'offered-declined') return;
  if (entry.status === 'offered-purchased' || isBeingPaid(world, entry._id)) {
    throw new Refusal('CONFLICT', 'You have already claimed this offer.');
  }
  if (entry.status !== 'offered') throw new Refusal('CONFLICT', 'There is no offer to decline.');
  endOffer(world, entry, 'offered-declined');
}
