import { newObjectId, refusalOfQuantity, ticketIsComingSoon, ticketIsSoldOut } from '@/domain';
import type { Account } from '../accounts/records';
import { demandOnSale, isUnfinished } from '../carts/carts';
import { cartsOfOffer, takeTickets } from '../carts/holdings';
import type { Cart, CartLine } from '../carts/records';
import { eventById } from '../events/events';
import type { TicketType } from '../events/records';
import { isAwaitingApproval, isGoing, ticketsOfPerson } from '../guests/guests';
import type { Id } from '../ids';
import { now } from '../instants';
import { notFound, Refusal } from '../refusal';
import { listedTicket } from '../tickets/tickets';
import { hasRunOut } from '../waitlist/offers';
import { ownWaitlistEntry } from '../waitlist/waitlist';
import type { World } from '../world';
import { releaseTickets } from './abandonedCarts';
import { closeCart, holdEnd, isComplete, renewCart } from './settle';

type CartWish = Pick<Cart, 'eventId' | 'lines' | 'waitlistEntryId' | 'affiliatePublicId' | 'trackingLink'>;

/**
 * A person has one open cart for each event. The same wish finds it again, so that a lost answer or a second press
 * changes nothing; another wish takes its place.
 */
export async function createCart(world: World, account: Account, wish: CartWish): Promise<Cart> {
  const lines = mergeLines(wish.lines);
  await releaseTickets(world, wish.eventId);
  for (;;) {
    demandOnSale(world, wish.eventId);
    const known = knownCart(world, account, wish);
    if (!known) return openCart(world, account, { ...wish, lines });
    if (isComplete(known)) return known;
    if (isSameWish(known, { ...wish, lines }) && (await renewCart(world, known))) return withNewerLinks(known, wish);
    await closeCart(world, known);
    if (known.status === 'closing') {
      throw new Refusal('CONFLICT', 'Your last payment is still being processed. Please try again in a minute.');
    }
  }
}

export const mergeLines = (lines: CartLine[]): CartLine[] => {
  const quantities = new Map<Id, number>();
  for (const { ticketTypeId, quantity } of lines) {
    quantities.set(ticketTypeId, (quantities.get(ticketTypeId) ?? 0) + quantity);
  }
  return [...quantities].map(([ticketTypeId, quantity]) => ({ ticketTypeId, quantity }));
};

/** The open cart of this person. For an event with RSVPs, also the one that made them a guest, while they are one. */
function knownCart(world: World, account: Account, { eventId, waitlistEntryId }: CartWish) {
  const carts = [...world.carts.values()].filter((cart) => cart.eventId === eventId && cart.accountId === account._id);
  const isListed = isGoing(world, eventId, account._id) || isAwaitingApproval(world, eventId, account._id);
  const hasRSVP = eventById(world, eventId).isRSVPEvent && isListed;
  // A guest may have waited for another ticket: claiming that one is no repeated RSVP.
  const isAnswer = (cart: Cart) => isComplete(cart) && (!waitlistEntryId || cart.waitlistEntryId === waitlistEntryId);
  return carts.find(isUnfinished) ?? (hasRSVP ? carts.findLast(isAnswer) : undefined);
}

/** Who comes back through somebody's link buys through it. */
function withNewerLinks(cart: Cart, { affiliatePublicId, trackingLink }: CartWish) {
  if (cart.status !== 'open') return cart;
  if (affiliatePublicId) cart.affiliatePublicId = affiliatePublicId;
  if (trackingLink) cart.trackingLink = trackingLink;
  return cart;
}

const isSameWish = (cart: Cart, { lines, waitlistEntryId }: CartWish) =>
  cart.waitlistEntryId === waitlistEntryId &&
  cart.lines.length === lines.length &&
  lines.every(({ ticketTypeId, quantity }) =>
    cart.lines.some((line) => line.ticketTypeId === ticketTypeId && line.quantity === quantity),
  );

/** One transaction: nothing may wait between the look at the stock and taking from it. */
function openCart(world: World, account: Account, wish: CartWish): Cart {
  if (wish.waitlistEntryId) demandOffer(world, account, wish);
  else for (const line of wish.lines) demandSale(world, { account, eventId: wish.eventId, line });
  return newCart(world, { ...wish, accountId: account._id });
}

/** Takes the tickets of a wish that has been checked. */
export function newCart(world: World, wish: CartWish & Pick<Cart, 'accountId' | 'door'>): Cart {
  const cart: Cart = {
    ...wish,
    _id: newObjectId(),
    isRSVP: eventById(world, wish.eventId).isRSVPEvent,
    status: 'open',
    createdAt: now(),
    expiresAt: holdEnd(world),
    answers: {},
    affirmSelected: false,
    prices: [],
  };
  takeTickets(world, cart);
  world.carts.set(cart._id, cart);
  return cart;
}

function demandSale(world: World, { account, eventId, line }: { account: Account; eventId: Id; line: CartLine }) {
  const { ticketTypeId, quantity } = line;
  const ticket = listedTicket(world, account._id, { eventId, ticketTypeId });
  const alreadyBought = ticketsOfPerson(world, { accountId: account._id, eventId, ticketTypeId });
  demandQuantity(ticket, { quantity, alreadyBought });
}

export function demandQuantity(
  ticket: TicketType,
  { quantity, alreadyBought }: { quantity: number; alreadyBought: number },
) {
  const refuse = (message: string) => new Refusal('CONFLICT', message);
  if (ticketIsComingSoon(ticket, new Date())) throw refuse(`"${ticket.name}" is not on sale yet.`);
  if (ticketIsSoldOut(ticket, new Date())) throw refuse(`"${ticket.name}" is sold out.`);
  const refusal = refusalOfQuantity({ ...ticket, ticketsPurchasedByUser: alreadyBought }, quantity);
  if (refusal) throw refuse(refusal);
}

function demandOffer(world: World, account: Account, { waitlistEntryId = '', eventId, lines }: CartWish) {
  const entry = ownWaitlistEntry(world, account, waitlistEntryId);
  if (entry.eventId !== eventId) throw notFound('waitlist entry');
  if (cartsOfOffer(world, waitlistEntryId).length)
    throw new Refusal('CONFLICT', 'You have already claimed this offer.');
  const { status, offer } = entry;
  if (status !== 'offered' || !offer || hasRunOut(entry)) throw new Refusal('CONFLICT', 'This offer has expired.');
  const [line, ...others] = lines;
  if (others.length || line.ticketTypeId !== entry.ticketTypeId || line.quantity !== offer.quantity) {
    throw new Refusal('BAD_REQUEST', 'These are not the tickets that were offered to you.');
  }
}
