import { MAX_TICKET_QUANTITY } from '@/domain';
import type { TicketType } from '../events/records';
import type { Id } from '../ids';
import type { World } from '../world';
import type { Cart, CartLine, CartStatus } from './records';

const HOLDING: CartStatus[] = ['open', 'closing', 'requested'];

/** Carts and requests that hold tickets without being an order. */
export const holdingCarts = (world: World, eventId: Id) =>
  [...world.carts.values()].filter((cart) => cart.eventId === eventId && HOLDING.includes(cart.status));

/**
 * A ticket type with what is left for this account, or this seller's sign-in. The tickets in their open cart count too,
 * because their next cart takes its place.
 */
export function withOwnHold(world: World, holderId: string | undefined, ticket: TicketType): TicketType {
  const cart = holdingCarts(world, ticket.eventId).find(
    (held) => (held.accountId ?? held.door?.loginId) === holderId && held.status === 'open' && !held.waitlistEntryId,
  );
  const line = cart?.lines.find(({ ticketTypeId }) => ticketTypeId === ticket.id);
  if (!line || ticket.quantityAvailable === MAX_TICKET_QUANTITY) return ticket;
  return { ...ticket, quantityAvailable: ticket.quantityAvailable + line.quantity };
}

export const cartsOfOffer = (world: World, waitlistEntryId: Id) =>
  [...world.carts.values()].filter((cart) => cart.waitlistEntryId === waitlistEntryId && HOLDING.includes(cart.status));

export function changeStock(world: World, { ticketTypeId }: CartLine, change: number) {
  const ticket = world.ticketTypes.get(ticketTypeId);
  if (!ticket) return;
  ticket.quantityTaken -= change;
  if (ticket.quantityAvailable !== MAX_TICKET_QUANTITY) ticket.quantityAvailable += change;
}

/** The tickets of an offer stay with the offer. */
export function takeTickets(world: World, cart: Cart) {
  if (!cart.waitlistEntryId) for (const line of cart.lines) changeStock(world, line, -line.quantity);
}

export function putTicketsBack(world: World, cart: Cart) {
  if (!cart.waitlistEntryId) for (const line of cart.lines) changeStock(world, line, line.quantity);
}
