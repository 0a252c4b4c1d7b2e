import { follows } from '../accounts/follows';
import { isListedAsGuest, showsEventsTo } from '../accounts/privacy';
import type { Account } from '../accounts/records';
import { holdingCarts } from '../carts/holdings';
import { hasEnded } from '../events/events';
import type { Event } from '../events/records';
import type { Id } from '../ids';
import type { Instant } from '../instants';
import type { World } from '../world';

// Nobody keeps a guest list: it is read from the orders, so the two can't differ.

export type Guest = { accountId: Id; since: Instant };

type Fate = { sentToTransferId?: Id; cancelledAt?: Instant; refundedAt?: Instant; returned?: { status: string } };

/** The ticket was neither passed on, sold to the waitlist, refunded nor cancelled. */
export const isHeld = ({ sentToTransferId, cancelledAt, refundedAt, returned }: Fate) =>
  !sentToTransferId && !cancelledAt && !refundedAt && returned?.status !== 'completed';

/** The event's orders that still let somebody in. */
export const validOrders = (world: World, eventId: Id) =>
  [...world.orders.values()].filter(
    (order) => order.eventId === eventId && !order.withdrawnAt && order.tickets.some(isHeld),
  );

/** All tickets that are in somebody's hands. */
export const heldTickets = (world: World, eventId: Id) =>
  validOrders(world, eventId).flatMap(({ tickets }) => tickets.filter(isHeld));

export const ticketsSold = (world: World, eventId: Id) => heldTickets(world, eventId).length;

/** Everybody with an account and a ticket, those first who came first. */
export function guestsOf(world: World, eventId: Id): Guest[] {
  const guests = new Map<Id, Guest>();
  const orders = validOrders(world, eventId).sort((a, b) => a.createdAt.localeCompare(b.createdAt));
  for (const { accountId, createdAt: since } of orders) {
    if (accountId && !guests.has(accountId)) guests.set(accountId, { accountId, since });
  }
  return [...guests.values()];
}

const ordersOfGuest = (world: World, eventId: Id, accountId?: Id) =>
  accountId ? validOrders(world, eventId).filter((order) => order.accountId === accountId) : [];

const requestsOf = (world: World, eventId: Id, accountId?: Id) =>
  holdingCarts(world, eventId).filter((cart) => cart.status === 'requested' && cart.accountId === accountId);

export const isGoing = (world: World, eventId: Id, accountId?: Id) =>
  ordersOfGuest(world, eventId, accountId).length > 0;

/** Who is a guest already stays one while another request waits. */
export const isAwaitingApproval = (world: World, eventId: Id, accountId?: Id) =>
  requestsOf(world, eventId, accountId).length > 0 && !isGoing(world, eventId, accountId);

type Ownership = { accountId?: Id; eventId: Id; ticketTypeId: Id };

/** How many tickets of a type a person has or has asked for. */
export function ticketsOfPerson(world: World, { accountId, eventId, ticketTypeId }: Ownership): number {
  const owned = ordersOfGuest(world, eventId, accountId)
    .flatMap(({ tickets }) => tickets)
    .filter((ticket) => ticket.ticketTypeId === ticketTypeId && isHeld(ticket));
  return requestsOf(world, eventId, accountId)
    .flatMap((cart) => cart.lines)
    .reduce((sum, line) => (line.ticketTypeId === ticketTypeId ? sum + line.quantity : sum), owned.length);
}

/** The guests whom the viewer may see. People the viewer follows come first, then those who came first. */
export function sortedGuests(world: World, event: Event, viewer?: Account) {
  const guests = guestsOf(world, event._id).flatMap(({ accountId }) => {
    const account = world.accounts.get(accountId);
    if (!account || !isListedAsGuest(world, account, viewer)) return [];
    return [{ account, isFollowed: follows(world, viewer?._id, accountId) }];
  });
  return guests.sort((a, b) => Number(b.isFollowed) - Number(a.isFollowed));
}

/** The guests whom the viewer follows, and who let others see where they go; nobody where the guest list is off. */
export const friendsGoing = (world: World, event: Event, viewer?: Account) =>
  viewer && event.guestlistEnabled
    ? sortedGuests(world, event, viewer).flatMap(({ account, isFollowed }) =>
        isFollowed && showsEventsTo(account, viewer) ? [account] : [],
      )
    : [];

/** Every published event for which the person holds a ticket, the earliest first. */
export function eventsOfGuest(world: World, accountId: Id): Event[] {
  const orders = [...world.orders.values()].filter(
    (order) => order.accountId === accountId && !order.withdrawnAt && order.tickets.some(isHeld),
  );
  return [...new Set(orders.map(({ eventId }) => eventId))]
    .flatMap((eventId) => world.events.get(eventId) ?? [])
    .filter(({ status }) => status === 'live')
    .sort((a, b) => a.startUtc.localeCompare(b.startUtc));
}

export const countEventsAttended = (world: World, accountId: Id) =>
  eventsOfGuest(world, accountId).filter(hasEnded).length;
