import { isUnfinished } from '../carts/carts';
import { inTurn } from '../carts/inTurn';
import type { Cart } from '../carts/records';
import { isOver } from '../events/events';
import type { Id } from '../ids';
import { serveWaitlistsOf } from '../waitlist/makeOffers';
import type { World } from '../world';
import { closeCartIfExpired, fulfil, returnMoney, settleCart } from './settle';

// What happens to carts even when their buyers are never heard of again.

/** Gives the tickets of forgotten carts to others. */
export const closeExpiredCarts = (world: World, eventId?: Id) =>
  forEachCart(
    world,
    (cart) => isUnfinished(cart) && (!eventId || cart.eventId === eventId),
    (cart) => closeCartIfExpired(world, cart),
  );

/** Call this before tickets are listed or sold: people who wait get what came free before those who walk by. */
export async function releaseTickets(world: World, eventId: Id) {
  await closeExpiredCarts(world, eventId);
  await serveWaitlistsOf(world, eventId);
}

/** Makes the orders of people who paid and then closed the app. */
export const settleOpenCarts = (world: World) => forEachCart(world, isUnfinished, (cart) => settleCart(world, cart));

export const returnOwedMoney = (world: World) =>
  forEachCart(
    world,
    ({ owesMoney }) => !!owesMoney,
    (cart) => inTurn(cart, () => returnMoney(world, cart)),
  );

/** Ends approvals whose charge has never been answered. */
export function finishApprovals(world: World) {
  const isUnanswered = ({ status, isBeingCharged, eventId }: Cart) =>
    status === 'requested' && !!isBeingCharged && !isOver(world, eventId);
  return forEachCart(world, isUnanswered, (cart) =>
    inTurn(cart, async () => {
      // The approval may only have been slow, and has made its order meanwhile.
      if (isUnanswered(cart)) await fulfil(world, cart);
    }),
  );
}

async function forEachCart(world: World, isMeant: (cart: Cart) => boolean, task: (cart: Cart) => Promise<unknown>) {
  const results = await Promise.allSettled([...world.carts.values()].filter(isMeant).map(task));
  for (const result of results) {
    if (result.status === 'rejected') console.error('A cart will be tried again:', result.reason);
  }
}
