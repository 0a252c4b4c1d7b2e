import type { Account } from '../accounts/records';
import { changeStock } from '../carts/holdings';
import type { Id } from '../ids';
import { now } from '../instants';
import { Refusal } from '../refusal';
import type { World } from '../world';
import { isRsvp, isSelfCancellable } from './orderView';

const rsvpsOf = (world: World, accountId: Id, eventId: Id) =>
  [...world.orders.values()].filter(
    (order) => order.accountId === accountId && order.eventId === eventId && isRsvp(world, order),
  );

export const hasCancellableRsvp = (world: World, accountId: Id, eventId: Id) =>
  rsvpsOf(world, accountId, eventId).some((order) => isSelfCancellable(world, order));

/** A guest gives an RSVP back, or without its order all of the event's. Their places go to the next ones. */
export function cancelRsvp(world: World, account: Account, { eventId, orderId }: { eventId: Id; orderId?: Id }) {
  const orders = rsvpsOf(world, account._id, eventId).filter(({ _id }) => !orderId || _id === orderId);
  const own = orders.filter((order) => isSelfCancellable(world, order));
  if (!own.length) {
    // The press is repeated because its first answer got lost.
    if (orders.length && orders.every(({ withdrawnAt }) => withdrawnAt)) return;
    throw new Refusal('CONFLICT', "You don't have an RSVP that can be cancelled.");
  }
  for (const order of own) {
    order.withdrawnAt = now();
    const cart = world.carts.get(order.cartId ?? '');
    if (cart) cart.status = 'closed';
    for (const line of order.price.lines) changeStock(world, line, line.quantity);
  }
}
