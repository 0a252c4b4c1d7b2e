import type { QueryKey } from '@tanstack/react-query';
import { trpc } from './trpc';

/** A procedure, or a router with all that is in it. */
type Read = { pathKey: () => QueryKey };
export type StaleRead = Read | { whenNextOpened: Read };

/** A screen that shows this read keeps what it has: asking at once would move things under the finger. */
const whenNextOpened = (read: Read) => ({ whenNextOpened: read });

const { accounts, checkout, events, multiSessionEvents, optIns, order, termsAcceptance, waitlist } = trpc;

/** The reads that each happening makes stale. A new read gets a line under every happening that changes its answer. */
// biome-ignore format: one read a line
export const STALE_AFTER = {
  attendeeLikeChanged: [
    events.isAttendeeLikedByRequester,
  ],
  cartChanged: [
    checkout.getCheckoutSummary,
  ],
  /** Its details, its status or its look. */
  eventChanged: [
    events.getEvent,
    events.getEventByUrl,
    trpc.groups.getGroupEvents,
    multiSessionEvents,
  ],
  /** The account follows a person, or no longer does. */
  followsChanged: [
    events.getEventByUrl,
    whenNextOpened(events.fetchEventGuestlist),
  ],
  groupFollowsChanged: [
    whenNextOpened(events.getEventByUrl),
  ],
  guestlistClosed: [
    events.fetchEventGuestlist,
  ],
  optInsChanged: [
    optIns.getAccountOptIns,
  ],
  /** The account has gained or lost tickets: bought, cancelled, accepted, returned. */
  ordersChanged: [
    accounts,
    events.getEventByUrl,
    events.getEventTickets,
    events.fetchEventGuestlist,
  ],
  seriesChanged: [
    multiSessionEvents.getMultiSessionEvent,
    multiSessionEvents.canChangeMultiSessionEventStatus,
    whenNextOpened(trpc.groups.getGroupEvents),
    whenNextOpened(events.getEvent),
    whenNextOpened(events.getEventByUrl),
  ],
  termsAccepted: [
    termsAcceptance.getTermsAcceptanceStatusProcedure,
  ],
  /** What an event sells, or how much of it is left. */
  ticketsOnSaleChanged: [
    events.getEventTickets,
  ],
  transfersChanged: [
    order.transfer.getTransferredOrders,
  ],
  waitlistChanged: [
    events.getEventTickets,
    waitlist.getActiveWaitlistEntriesForUser,
    waitlist.getUserHasWaitlistEntries,
  ],
} satisfies Record<string, StaleRead[]>;
