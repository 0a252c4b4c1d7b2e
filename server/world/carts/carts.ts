import type { Account } from '../accounts/records';
import { eventById, hasEnded } from '../events/events';
import type { Id } from '../ids';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';
import type { Cart } from './records';

export function cartById(world: World, cartId: Id): Cart {
  const cart = world.carts.get(cartId);
  if (!cart) throw notFound('cart');
  return cart;
}

/** A cart holds answers, files and the way to saved cards: for anybody but its buyer it doesn't exist. */
export function ownCart(world: World, account: Account | undefined, cartId: Id): Cart {
  const cart = cartById(world, cartId);
  if (!account || cart.accountId !== account._id) throw notFound('cart');
  return cart;
}

export function demandOnSale(world: World, eventId: Id, isOver = hasEnded) {
  const event = eventById(world, eventId);
  if (event.status !== 'live') throw new Refusal('CONFLICT', 'This event is not on sale.');
  if (isOver(event)) throw new Refusal('CONFLICT', 'This event has ended.');
}

export function demandOpen({ status }: Cart) {
  if (status === 'open') return;
  if (status === 'closed' || status === 'closing') {
    throw new Refusal('NOT_FOUND', 'This cart has expired. Please choose your tickets again.');
  }
  throw new Refusal('BAD_REQUEST', 'This cart has already been checked out.');
}

export const isUnfinished = ({ status }: Cart) => status === 'open' || status === 'closing';
