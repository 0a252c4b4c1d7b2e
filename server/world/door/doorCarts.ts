import { doorCartLimit, FeatureFlag, ticketMayBePurchasedWithTapToPay } from '@/domain';
import { cartById, demandOnSale, isUnfinished } from '../carts/carts';
import { formatCents } from '../carts/price';
import type { Cart, CartLine, CustomAmount, DoorCart } from '../carts/records';
import { releaseTickets } from '../checkout/abandonedCarts';
import { demandQuantity, mergeLines, newCart } from '../checkout/createCart';
import { closeCart } from '../checkout/settle';
import { eventById, isDoorClosed } from '../events/events';
import { toCents } from '../events/prices';
import { ticketTypeOf } from '../events/ticketTypes';
import { groupById } from '../groups/groups';
import type { Actor } from '../groups/rights';
import type { Id } from '../ids';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';
import { demandSwitchedOn } from './inPersonPayments';
import { eventOfStaff } from './lookup';

/** Many phones share a PIN, and each sells to a buyer of its own: what tells them apart is their sign-in. */
export type Seller = Actor & { loginId: string };

type DoorWish = { eventId: Id; lines: CartLine[]; customAmounts: CustomAmount[] };

/** Oldest first. */
export const cartsOfSeller = (world: World, { loginId }: Seller) =>
  [...world.carts.values()].filter((cart): cart is DoorCart => cart.door?.loginId === loginId);

export function demandMaySell(world: World, seller: Seller, eventId: Id) {
  const event = eventOfStaff(world, seller, eventId);
  demandSwitchedOn(groupById(world, event.groupId), event);
  demandOnSale(world, eventId, isDoorClosed);
}

/** Undefined for a cart that was filled online. Another seller's door cart doesn't exist. */
export function ownDoorCart(world: World, seller: Seller, cartId: Id): DoorCart | undefined {
  const cart = cartById(world, cartId);
  if (!cart.door) return undefined;
  if (cart.door.loginId !== seller.loginId) throw notFound('cart');
  return cart as DoorCart;
}

/** Each sale gets a new cart, even for the same tickets, as the buyer is another one. The seller's last cart ends. */
export async function createDoorCart(world: World, seller: Seller, wish: DoorWish): Promise<Cart> {
  demandMaySell(world, seller, wish.eventId);
  await releaseTickets(world, wish.eventId);
  for (;;) {
    const older = cartsOfSeller(world, seller).find(isUnfinished);
    if (!older) return openDoorCart(world, seller, { ...wish, lines: mergeLines(wish.lines) });
    await closeCart(world, older);
    if (older.status === 'closing') {
      throw new Refusal('CONFLICT', 'The last payment is still being processed. Please try again in a minute.');
    }
  }
}

/** One transaction: nothing may wait between the look at the stock and taking from it. */
function openDoorCart(world: World, seller: Seller, { eventId, lines, customAmounts }: DoorWish) {
  demandMaySell(world, seller, eventId);
  let cents = customAmounts.reduce((sum, { unit, quantity }) => sum + unit * quantity, 0);
  for (const { ticketTypeId, quantity } of lines) {
    const ticket = ticketTypeOf(world, { eventId, ticketTypeId });
    if (!ticket.availableForSaleVia.includes('tap_to_pay') || ticket.isHidden || ticket.password) {
      throw notFound('ticket');
    }
    demandQuantity(ticket, { quantity, alreadyBought: 0 });
    if (!ticketMayBePurchasedWithTapToPay(ticket, new Date())) {
      throw new Refusal('BAD_REQUEST', `"${ticket.name}" is not sold at the door.`);
    }
    cents += toCents(ticket.price) * quantity;
  }

  const limit = toCents(doorCartLimit(world.switches.gates[FeatureFlag.IPP_5000_CHARGE_LIMIT]));
  if (cents > limit) {
    const { currency } = groupById(world, eventById(world, eventId).groupId);
    throw new Refusal('BAD_REQUEST', `The total for this cart cannot exceed ${formatCents(limit, currency)}.`);
  }
  return newCart(world, { eventId, lines, door: { loginId: seller.loginId, customAmounts, cancelledPayments: 0 } });
}
