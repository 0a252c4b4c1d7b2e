/*
 * Finds waitlist entries and builds the view that is sent out for one of them. The open entries of
 * a ticket type form its queue, and the search for an account's open entry goes through that same
 * queue, so both agree on what counts as open. The view joins an entry with its event, group,
 * ticket type and guest record.
 */
import { getEventPageDateDisplay } from '@/domain';
import { eventById, groupById } from './events';
import { guestAt } from './guests';
import type { Account, Id, WaitlistEntry } from './records';
import { Refusal } from './refusal';
import type { World } from './world';

/**
 * An entry with another status has left the queue: openEntry passes it over too.
 */
const OPEN: WaitlistEntry['status'][] = ['waiting', 'offered'];

/**
 * Nothing is sorted here. The entries keep the order of the map.
 */
export const queueFor = (world: World, ticketTypeId: Id) =>
  [...world.waitlistEntries.values()].filter(
    (entry) => entry.ticketTypeId === ticketTypeId && OPEN.includes(entry.status),
  );

export const openEntry = (world: World, { accountId, ticketTypeId }: { accountId: Id; ticketTypeId: Id }) =>
  queueFor(world, ticketTypeId).find((entry) => entry.accountId === accountId);

/** An entry is its owner's business: for anybody else it doesn't exist. */
export function ownWaitlistEntry(world: World, account: Account, waitlistEntryId: Id): WaitlistEntry {
  const entry = world.waitlistEntries.get(waitlistEntryId);
  // For an unknown id the left side is undefined, which differs from the account's id as well, so
  // one comparison covers a missing entry and somebody else's.
  if (entry?.accountId !== account._id) throw new Refusal('NOT_FOUND', "We couldn't find that waitlist entry.");
  return entry;
}

export function waitlistEntryView(world: World, entry: WaitlistEntry) {
  const event = eventById(world, entry.eventId);
  const ticket = world.ticketTypes.get(entry.ticketTypeId);
  // The ids are taken out because they go out under other names, and the offer because it gets an
  // extra field.
  const { _id, accountId, eventId, ticketTypeId, offer, ...rest } = entry;
  // When the ticket type or its settings are missing, the view still comes out, with a blank name
  // and 30 minutes to accept.
  return {
    uniqueId: _id,
    accountUniqueId: accountId,
    eventUniqueId: eventId,
    groupUniqueId: event.groupId,
    ticketTypeUniqueId: ticketTypeId,
    ...rest,
    ...(offer && { offer: { ...offer, expirationScheduledActionUniqueId: _id } }),
    accountMetadata: {},
    numberOfTicketsPurchasedByUser: guestAt(world, eventId, accountId)?.tickets[ticketTypeId] ?? 0,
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
      flyerVibrantColor: event.accentColor,
      flyerBlurHash: event.flyerBlurHash,
    },
  };
}
