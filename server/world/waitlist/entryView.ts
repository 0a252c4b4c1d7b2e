/*
 * Builds the view of a waitlist entry that goes out to a reader, from the entry, its event, the
 * group and the ticket type. It renames the ids, trims the offer and adds what is needed to show
 * the entry without further lookups.
 */
import { DEFAULT_MINS_TO_ACCEPT_OFFER } from '@/domain';
import { eventById, hostName } from '../events/events';
import { groupById } from '../groups/groups';
import { ticketsOfPerson } from '../guests/guests';
import { dayOf } from '../instants';
import type { World } from '../world';
import type { WaitlistEntry } from './records';

export function waitlistEntryView(world: World, entry: WaitlistEntry) {
  const event = eventById(world, entry.eventId);
  // May be undefined. The view then has a blank ticket name, no limits and the default time to
  // accept.
  const ticket = world.ticketTypes.get(entry.ticketTypeId);
  // Whatever isn't named here stays in rest and goes out unchanged, so a new field on the entry
  // reaches the reader unless it is taken out on this line.
  const { _id, accountId, eventId, ticketTypeId, offer, ...rest } = entry;
  // An offer of two returned tickets still lists two fulfillments, each with nothing but its
  // source.
  return {
    uniqueId: _id,
    accountUniqueId: accountId,
    eventUniqueId: eventId,
    groupUniqueId: event.groupId,
    ticketTypeUniqueId: ticketTypeId,
    ...rest,
    // A returned ticket names its order, whose id would let the reader in.
    ...(offer && {
      offer: {
        ...offer,
        fulfillments: offer.fulfillments.map(({ fulfillmentSource }) => ({ fulfillmentSource })),
        expirationScheduledActionUniqueId: _id,
      },
    }),
    accountMetadata: {},
    numberOfTicketsPurchasedByUser: ticketsOfPerson(world, entry),
    contextInfo: {
      ticketName: ticket?.name ?? '',
      eventName: event.name,
      eventUrl: event.url,
      eventSettings: {
        minsToAcceptOffer: ticket?.waitlistMetadata?.minsToAcceptOffer ?? DEFAULT_MINS_TO_ACCEPT_OFFER,
        maxTicketsPerUser: ticket?.waitlistMetadata?.maxTicketsPerUser,
        purchaseLimit: ticket?.purchaseLimit ?? undefined,
        purchaseMin: ticket?.purchaseMin ?? undefined,
        sellInMultiples: ticket?.sellInMultiples,
      },
      groupName: hostName(event, groupById(world, event.groupId)),
      eventStartTime: event.startUtc,
      eventTimezone: event.timezone,
      displayDate: dayOf(event.startUtc, event.timezone),
      flyer: event.flyer,
      flyerVibrantColor: event.flyerPalette?.vibrant ?? event.accentColor,
      flyerBlurHash: event.flyerBlurHash,
    },
  };
}
