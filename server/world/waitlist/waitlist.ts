import { computeTicketIncrementValues, getEventPageDateDisplay, newObjectId, ticketIsSoldOut } from '@/domain';
import type { Account } from '../accounts/records';
import { isOfferInCart } from '../carts/holdings';
import { eventById, hasEnded } from '../events/events';
import type { Event, TicketType } from '../events/records';
import { groupById } from '../groups/groups';
import { ticketsOfPerson } from '../guests/guests';
import type { Id } from '../ids';
import { minutesAfter, minutesBefore, now } from '../instants';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { WaitlistEntry } from './records';

const OPEN: WaitlistEntry['status'][] = ['waiting', 'offered'];

/** All entries, after the offers that ran out have lapsed. */
function entriesOf(world: World): WaitlistEntry[] {
  const entries = [...world.waitlistEntries.values()];
  for (const entry of entries) {
    if (entry.status === 'offered' && hasRunOut(entry) && !isOfferInCart(world, entry._id))
      entry.status = 'offered-expired';
  }
  return entries;
}
// Who presses the button in the last second still gets the tickets, and so does who is paying for them.
const EXTRA_OFFER_MINUTES = 2;

export const hasRunOut = ({ offer }: WaitlistEntry) =>
  !!offer && minutesAfter(offer.expiresAt, EXTRA_OFFER_MINUTES) < now();

export const queueFor = (world: World, ticketTypeId: Id) =>
  [...world.waitlistEntries.values()].filter(
    (entry) => entry.ticketTypeId === ticketTypeId && OPEN.includes(entry.status),
  );

export const openEntry = (world: World, { accountId, ticketTypeId }: { accountId: Id; ticketTypeId: Id }) =>
  queueFor(world, ticketTypeId).find((entry) => entry.accountId === accountId);

/** An entry is its owner's business: for anybody else it doesn't exist. */
export function ownWaitlistEntry(world: World, account: Account, waitlistEntryId: Id): WaitlistEntry {
  const entry = entriesOf(world).find(({ _id }) => _id === waitlistEntryId);
  if (entry?.accountId !== account._id) throw new Refusal('NOT_FOUND', "We couldn't find that waitlist entry.");
  return entry;
}

/** What a person still waits for or may claim, the next event first. */
export const activeEntries = (world: World, accountId: Id) =>
  entriesOf(world)
    .filter((entry) => entry.accountId === accountId && [...OPEN, 'offered-expired'].includes(entry.status))
    .filter((entry) => !hasEnded(eventById(world, entry.eventId)))
    .sort((a, b) => eventStart(world, a).localeCompare(eventStart(world, b)) || a.createdAt.localeCompare(b.createdAt));
const eventStart = (world: World, entry: WaitlistEntry) => eventById(world, entry.eventId).startUtc;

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

export function joinWaitlist(world: World, { accountId, ticket, quantity }: Request): WaitlistEntry {
  checkQuantity(world, { accountId, ticket, quantity });
  const known = openEntry(world, { accountId, ticketTypeId: ticket.id });
  if (known) return known;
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

type EntryChange = { status?: 'cancelled' | 'offered-declined'; requestedQuantity?: number };

/** Leaves the waitlist, declines an offer or asks for another number of tickets. */
export function updateWaitlistEntry(world: World, entry: WaitlistEntry, { status, requestedQuantity }: EntryChange) {
  const isPossible = status === 'offered-declined' ? entry.status === 'offered' : OPEN.includes(entry.status);
  if (!isPossible) throw new Refusal('CONFLICT', 'This has already been settled.');
  if (status) entry.status = status;
  const ticket = world.ticketTypes.get(entry.ticketTypeId);
  if (requestedQuantity !== undefined && ticket) {
    if (entry.status !== 'waiting') throw new Refusal('CONFLICT', 'Your tickets have already been offered to you.');
    checkQuantity(world, { accountId: entry.accountId, ticket, quantity: requestedQuantity });
    entry.quantityRequested = requestedQuantity;
  }
}

export function canJoinWaitlist(world: World, event: Event, ticket: TicketType) {
  const settings = ticket.waitlistMetadata;
  if (!settings?.enabled || !ticketIsSoldOut(ticket)) return false;
  const closesAt = minutesBefore(event.startUtc, settings.minsBeforeEventToStopJoiningWaitlist ?? 60);
  const isFull = queueFor(world, ticket.id).length >= (settings.maxWaitlistSize ?? Number.POSITIVE_INFINITY);
  return now() < closesAt && !isFull;
}

export function waitlistEntryView(world: World, entry: WaitlistEntry) {
  const event = eventById(world, entry.eventId);
  const ticket = world.ticketTypes.get(entry.ticketTypeId);
  const { _id, accountId, eventId, ticketTypeId, offer, ...rest } = entry;
  return {
    uniqueId: _id,
    accountUniqueId: accountId,
    eventUniqueId: eventId,
    groupUniqueId: event.groupId,
    ticketTypeUniqueId: ticketTypeId,
    ...rest,
    ...(offer && { offer: { ...offer, expirationScheduledActionUniqueId: _id } }),
    accountMetadata: {},
    numberOfTicketsPurchasedByUser: ticketsOfPerson(world, entry),
    contextInfo: {
      ticketName: ticket?.name ?? '',
      eventName: event.name,
      eventUrl: event.url,
      eventSettings: {
        minsToAcceptOffer: ticket?.waitlistMetadata?.minsToAcceptOffer ?? 30,
        maxTicketsPerUser: ticket?.waitlistMetadata?.maxTicketsPerUser,
        purchaseLimit: ticket?.purchaseLimit ?? undefined,
        purchaseMin: ticket?.purchaseMin ?? undefined,
        sellInMultiples: ticket?.sellInMultiples,
      },
      groupName: groupById(world, event.groupId).name,
      eventStartTime: event.startUtc,
      eventTimezone: event.timezone,
      displayDate: getEventPageDateDisplay(event.startUtc, event.endUtc, event.timezone, event.displayEndTime),
      flyer: event.flyer,
      flyerVibrantColor: event.flyerPalette?.vibrant ?? event.accentColor,
      flyerBlurHash: event.flyerBlurHash,
    },
  };
}
