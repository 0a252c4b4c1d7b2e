import { isUnfinished } from '../carts/carts';
import { cartsOfOffer, putTicketsBack } from '../carts/holdings';
import { inTurn } from '../carts/inTurn';
import { formatCents } from '../carts/price';
import { forgetFiles } from '../carts/questions';
import type { Cart, CartPrice } from '../carts/records';
import type { Id } from '../ids';
import { now, secondsFromNow } from '../instants';
import { placeOrder } from '../orders/placeOrder';
import { payForReturns } from '../orders/returns';
import { tell } from '../outbox/outbox';
import type { Payment } from '../payments/provider';
import { claimOffer, hasRunOut } from '../waitlist/offers';
import type { World } from '../world';

// What becomes of a cart. The payment provider alone says whether somebody has paid.

export const isComplete = ({ status }: Cart) => status === 'ordered' || status === 'requested';

/** Makes the order, if the cart is paid. Everybody who waits for one may call this, as often as they like. */
export const settleCart = (world: World, cart: Cart) => inTurn(cart, () => settle(world, cart));

/** Ends a cart whose tickets others may have. One that is paid becomes an order instead. */
export const closeCart = (world: World, cart: Cart) => inTurn(cart, () => close(world, cart));

/** The buyer may have come back just before, so this looks only when the cart's turn has come. */
export const closeCartIfExpired = (world: World, cart: Cart) =>
  inTurn(cart, async () => {
    if (cart.status === 'closing' || cart.expiresAt <= now()) await close(world, cart);
  });

/** Nobody pays for an offer after declining it. */
export async function closeCartOfOffer(world: World, waitlistEntryId: Id) {
  for (const cart of cartsOfOffer(world, waitlistEntryId)) await closeCart(world, cart);
}

/** Keeps the tickets for another while. False when the cart is gone. */
export const renewCart = (world: World, cart: Cart) =>
  inTurn(cart, async () => {
    await settle(world, cart);
    if (cart.status === 'open') renewHold(world, cart);
    return cart.status === 'open' || isComplete(cart);
  });

export const holdEnd = (world: World) => secondsFromNow(world.checkoutSettings.holdSeconds);

/** An offer that has run out gets no more time: others are waiting for it. */
export function renewHold(world: World, cart: Cart) {
  const entry = world.waitlistEntries.get(cart.waitlistEntryId ?? '');
  if (!entry || !hasRunOut(entry)) cart.expiresAt = holdEnd(world);
}

/** Call this only when the cart's turn has come: see `inTurn`. */
export async function settle(world: World, cart: Cart): Promise<Payment | undefined> {
  if (!cart.paymentId || !isUnfinished(cart)) return undefined;
  let payment = await world.payments.retrieve(cart.paymentId);
  // At the door nobody has to approve what a reader has only reserved: it is taken, or nothing is sold.
  if (cart.door && payment.status === 'authorised') payment = await world.payments.capture(payment.id);
  if (payment.status === 'paid' || (payment.status === 'authorised' && !cart.door)) await deliver(world, cart, payment);
  return payment;
}

async function close(world: World, cart: Cart) {
  await settle(world, cart);
  if (cart.status !== 'open' && cart.status !== 'closing') return;
  cart.status = 'closing';
  if (cart.paymentId) {
    // First the payment, then the tickets: else people pay for what somebody else has just taken.
    const { status } = await world.payments.cancel(cart.paymentId);
    if (status !== 'cancelled') return void (await settle(world, cart));
  }
  release(world, cart, 'closed');
}

/** Whatever the provider answers from here on, this cart can't become an order any more. */
export function release(world: World, cart: Cart, status: 'closed' | 'denied' | 'refunded') {
  putTicketsBack(world, cart);
  cart.status = status;
  cart.owesMoney = status !== 'closed' && !!cart.paymentId;
  forgetFiles(world, cart);
}

/** Gives people what they paid for, or else their money. */
async function deliver(world: World, cart: Cart, payment: Payment) {
  const price = cart.prices.findLast(({ total }) => total === payment.cents);
  const isLive = world.events.get(cart.eventId)?.status === 'live';
  const { nextOrderFails } = world.checkoutSettings;
  if (nextOrderFails) world.checkoutSettings.nextOrderFails = false;
  if (price && isLive && !nextOrderFails) {
    complete(world, cart, { price, isRequest: payment.status === 'authorised' });
    if (cart.status === 'requested') tellOfRequest(world, cart, price);
    if (cart.waitlistEntryId) await payForReturns(world);
    return;
  }
  release(world, cart, 'refunded');
  await returnMoney(world, cart);
}

/** Without this message people would send a second request, and pay for both. */
function tellOfRequest(world: World, { accountId = '', eventId }: Cart, { total, currency }: CartPrice) {
  const news = `Your request for ${world.events.get(eventId)?.name} was sent`;
  tell(world, accountId, {
    subject: news,
    body: `${news}. You will be charged ${formatCents(total, currency)} only if it is approved.`,
  });
}

/** Frees what was reserved on the card, or gives back what was taken from it. */
export async function returnMoney(world: World, cart: Cart) {
  if (!cart.owesMoney || !cart.paymentId) return;
  const { id, status, cents } = await world.payments.cancel(cart.paymentId);
  const wasCharged = status === 'paid';
  if (wasCharged) await world.payments.refund({ id, key: cart._id, cents });
  Object.assign(cart, { owesMoney: false, isRefunded: wasCharged });
  // Who was denied knows already that nothing was charged.
  if (!wasCharged && cart.status === 'denied') return;
  const name = world.events.get(cart.eventId)?.name;
  tell(world, cart.accountId ?? '', {
    subject: `Your payment for ${name} has been refunded`,
    body: `We could not complete your order for ${name}. Your payment has been refunded in full.`,
  });
}

/**
 * One transaction: the cart becomes an order, or a request to the organizer. A payment tells which of them was agreed
 * on, whatever the tickets need by now: only a request reserves its money.
 */
export function complete(world: World, cart: Cart, { price, isRequest }: { price: CartPrice; isRequest: boolean }) {
  Object.assign(cart, { prices: [price], promoCode: price.promoCode });
  if (!isRequest) return void placeOrder(world, cart, price);
  Object.assign(cart, { status: 'requested', requestedAt: now() });
  if (cart.waitlistEntryId) claimOffer(world, cart.waitlistEntryId);
}

export const needsApproval = (world: World, cart: Cart) =>
  cart.lines.some(({ ticketTypeId }) => !!world.ticketTypes.get(ticketTypeId)?.approvalRequired);

/**
 * Takes the money that a request has reserved, and makes its order. One whose card can't be charged keeps its place and
 * its tickets, to be tried again or denied.
 */
export async function fulfil(world: World, cart: Cart) {
  if (cart.paymentId) {
    cart.isBeingCharged = true;
    const capture = () => world.payments.capture(cart.paymentId ?? '');
    // The provider takes the money once, so a call whose answer got lost can be repeated.
    const { status } = await capture().catch(capture);
    Object.assign(cart, { isBeingCharged: false, chargeFailed: status !== 'paid' });
  }
  if (!cart.chargeFailed) placeOrder(world, cart, cart.prices[0]);
}
