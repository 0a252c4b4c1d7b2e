import {
  type CartCreationOrigin,
  getCurrencySymbol,
  getEventPageButtonState,
  getTicketDisplayDetails,
  isSamePassword,
  refusalOfQuantity,
  ticketIsSoldOut,
  ticketMayBePurchased,
} from '@/domain';
import type { Account } from '../accounts/records';
import { withOwnHold } from '../carts/holdings';
import { hasEnded } from '../events/events';
import { priceTicket } from '../events/prices';
import type { Event, TicketType } from '../events/records';
import { ticketTypeOf, ticketTypesOf } from '../events/ticketTypes';
import { groupById } from '../groups/groups';
import { isAwaitingApproval, isGoing, ticketsOfPerson, ticketsSold } from '../guests/guests';
import type { Id } from '../ids';
import { hasCancellableRsvp } from '../orders/cancelRsvp';
import { notFound } from '../refusal';
import { waitlistEntryView } from '../waitlist/entryView';
import { canJoinWaitlist, openEntry } from '../waitlist/waitlist';
import type { World } from '../world';

/** Hidden tickets are for those who know their password; one without a password is for nobody. */
const isListed = (ticket: TicketType, password?: string) =>
  ticket.password ? isSamePassword(password, ticket.password) : !ticket.isHidden;

const ticketsSoldVia = (world: World, event: Event, channel: CartCreationOrigin) =>
  ticketTypesOf(world, event._id).filter((ticket) => ticket.availableForSaleVia.includes(channel));

/** What an event's page lists without a password. */
export const publicTickets = (world: World, event: Event) =>
  ticketsSoldVia(world, event, 'event_page').filter((ticket) => isListed(ticket));

/** What stands for an event on a card: its page's tickets, else those that it sells at the door or with a password. */
export function advertisedTickets(world: World, event: Event) {
  const listed = publicTickets(world, event);
  return listed.length
    ? listed
    : ticketTypesOf(world, event._id).filter(({ password, isHidden }) => password || !isHidden);
}

function ticketView(world: World, { event, ticket, viewer }: { event: Event; ticket: TicketType; viewer?: Account }) {
  const { eventId, groupName, quantityTaken, ...fields } = ticket;
  const entry = viewer && openEntry(world, { accountId: viewer._id, ticketTypeId: ticket.id });
  return {
    ...fields,
    ...priceTicket(ticket.price, event),
    ticketsPurchasedByUser: ticketsOfPerson(world, {
      accountId: viewer?._id,
      eventId: event._id,
      ticketTypeId: ticket.id,
    }),
    isCurrentUserInWaitlist: !!entry,
    ...(entry && { waitlistEntry: waitlistEntryView(world, entry) }),
  };
}

type Listing = {
  event: Event;
  viewer?: Account;
  /** Whose open cart gives its tickets back to the list: the viewer's, or that of a seller's sign-in. */
  holderId?: string;
  password?: string;
  channel: CartCreationOrigin;
};

/** The tickets that this person may see, in their groups. */
export function saleList(world: World, { event, viewer, holderId = viewer?._id, password, channel }: Listing) {
  const offered = ticketsSoldVia(world, event, channel);
  const listed = offered
    .filter((ticket) => isListed(ticket, password))
    .map((ticket) => withOwnHold(world, holderId, ticket));
  if (viewer) rememberUnlocked(world, viewer, listed);

  const groups = new Map<string, ReturnType<typeof ticketView>[]>();
  for (const ticket of listed) {
    const group = groups.get(ticket.groupName ?? '') ?? [];
    groups.set(ticket.groupName ?? '', [...group, ticketView(world, { event, ticket, viewer })]);
  }
  return {
    ticketGroups: [...groups].map(([name, tickets]) => ({ name, ungrouped: name === '', tickets })),
    totalTicketsSold: ticketsSold(world, event._id),
    hasPasswordProtectedTickets: takesPassword(offered),
    listed,
  };
}

const takesPassword = (tickets: TicketType[]) => tickets.some(({ password }) => password);

/** A cart takes a hidden ticket only from who has unlocked it. */
function rememberUnlocked(world: World, viewer: Account, listed: TicketType[]) {
  for (const ticket of listed) {
    if (ticket.password && !hasUnlocked(world, viewer._id, ticket)) {
      world.ticketUnlocks.push({ accountId: viewer._id, ticketTypeId: ticket.id });
    }
  }
}

/** A ticket type that this person may buy or wait for on the event's page. */
export function listedTicket(world: World, accountId: Id, which: { eventId: Id; ticketTypeId: Id }) {
  const ticket = ticketTypeOf(world, which);
  if (
    ticket.removedAt ||
    !ticket.availableForSaleVia.includes('event_page') ||
    !hasUnlocked(world, accountId, ticket)
  ) {
    throw notFound('ticket');
  }
  return ticket;
}

const hasUnlocked = (world: World, accountId: Id, ticket: TicketType) =>
  ticket.password
    ? world.ticketUnlocks.some((unlock) => unlock.accountId === accountId && unlock.ticketTypeId === ticket.id)
    : !ticket.isHidden;

/** The event page's main button. The server decides it for all platforms alike. */
export function eventPageButton(world: World, { event, viewer, listed }: ButtonSituation) {
  const isWaiting = isAwaitingApproval(world, event._id, viewer?._id);
  return getEventPageButtonState({
    event: {
      isOver: hasEnded(event),
      isDraft: event.status === 'draft',
      // Who has asked to come still waits when others need no approval any more.
      isApprovalOnlyRSVPEvent: event.isApprovalOnlyRSVPEvent || (event.isRSVPEvent && isWaiting),
      isRSVPEvent: event.isRSVPEvent,
      mustChooseTickets: !listed.some(
        (ticket) => ticketMayBePurchased(ticket, new Date()) && !refusalOfQuantity(ticket, 1),
      ),
      areAllVisibleTicketsSoldOut: listed.every((ticket) => ticketIsSoldOut(ticket, new Date())),
      // Who waits already still finds their place there when nobody else may join.
      doAnyVisibleTicketsHaveJoinableWaitlist: listed.some(
        (ticket) =>
          canJoinWaitlist(world, event, ticket) ||
          (viewer && openEntry(world, { accountId: viewer._id, ticketTypeId: ticket.id })),
      ),
      hasAvailableTables: false,
      hasPasswordProtectedTickets: takesPassword(ticketsSoldVia(world, event, 'event_page')),
      hasNoVisibleTickets: !listed.length,
      hasTicketsAtDoor: ticketsSoldVia(world, event, 'tap_to_pay').some(
        (ticket) => isListed(ticket) && !ticketIsSoldOut(ticket, new Date()),
      ),
      areAllVisibleTicketsFree: forSale(listed).every((ticket) => ticket.price === 0),
      currencyFormattedFromTicketPrice: startingPrice(world, event, listed),
    },
    user: {
      isAwaitingApproval: isWaiting,
      isAttendee: isGoing(world, event._id, viewer?._id),
    },
    platform: 'mobile',
    isCancelRsvpFeatureEnabled: !!viewer && hasCancellableRsvp(world, viewer._id, event._id),
  });
}
type ButtonSituation = Pick<Listing, 'event' | 'viewer'> & { listed: TicketType[] };

function forSale(listed: TicketType[]) {
  const purchasable = listed.filter((ticket) => ticketMayBePurchased(ticket, new Date()));
  return purchasable.length ? purchasable : listed;
}

/** The lowest price with fees. Sold-out tickets count only when nothing else is left. */
export function lowestPrice(event: Event, listed: TicketType[]) {
  const prices = forSale(listed).map(
    (ticket) =>
      getTicketDisplayDetails({ ...ticket, ...priceTicket(ticket.price, event), showFeesInPrice: true })
        .ticketDisplayPrice,
  );
  return prices.length ? Math.min(...prices) : undefined;
}

function startingPrice(world: World, event: Event, listed: TicketType[]) {
  const price = lowestPrice(event, listed);
  if (!price) return undefined;
  const symbol = getCurrencySymbol(groupById(world, event.groupId).currency);
  return `${symbol}${price.toFixed(2)}`;
}
