import type { Account } from '../accounts/records';
import { demandOnSale, demandOpen } from '../carts/carts';
import { inTurn } from '../carts/inTurn';
import { formatCents, paymentMethods, priceCart } from '../carts/price';
import { demandAnswers } from '../carts/questions';
import type { Cart } from '../carts/records';
import { eventById, hostName } from '../events/events';
import { groupById } from '../groups/groups';
import type { Id } from '../ids';
import type { Customer, Payment } from '../payments/provider';
import { Refusal } from '../refusal';
import type { World } from '../world';
import { complete, isComplete, needsApproval, renewHold, settle } from './settle';

/** Sets up the one payment of a cart. Asked again, it gives the same one, also when that is paid by now. */
export const setUpPayment = (world: World, account: Account, cart: Cart): Promise<PaymentIntentInfo> =>
  inTurn(cart, async () => {
    const customer = await world.payments.openCustomer(account._id);
    await settle(world, cart);
    const payment =
      isComplete(cart) && cart.paymentId
        ? await world.payments.retrieve(cart.paymentId)
        : await preparePayment(world, cart, customer.customerId);
    return paymentInfo(world, cart, payment, customer);
  });

/** What the payment sheet needs. It holds secrets: it is neither logged nor kept. */
export type PaymentIntentInfo = {
  customerId: string;
  ephemeralKeySecret: string;
  paymentIntentClientSecret: string;
  merchantDisplayName: string;
  countryCode: string;
  cartId: Id;
};

export function paymentInfo(world: World, cart: Cart, payment: Payment, customer: Customer): PaymentIntentInfo {
  const event = eventById(world, cart.eventId);
  const group = groupById(world, event.groupId);
  return {
    ...customer,
    paymentIntentClientSecret: payment.clientSecret,
    merchantDisplayName: hostName(event, group),
    countryCode: group.country,
    cartId: cart._id,
  };
}

/** The price that the cart's payment is about to be set to. */
export function agreeOnPrice(world: World, cart: Cart) {
  const price = priceCart(world, cart);
  demandShownTotal(cart, price);
  if (price.total === 0) throw new Refusal('BAD_REQUEST', 'There is nothing to pay for this order.');
  renewHold(world, cart);
  cart.prices.push(price);
  return price;
}

async function preparePayment(world: World, cart: Cart, customerId: string) {
  demandReady(world, cart);
  const price = agreeOnPrice(world, cart);
  const mayUseAffirm = paymentMethods(world, cart, price).includes('affirm');
  const payment = await world.payments.prepare({
    key: cart._id,
    cents: price.total,
    currency: price.currency,
    methods: [cart.affirmSelected && mayUseAffirm ? 'affirm' : 'card'],
    isAuthorisationOnly: needsApproval(world, cart),
    customerId,
  });
  cart.paymentId = payment.id;
  return payment;
}

function demandReady(world: World, cart: Cart) {
  demandOpen(cart);
  demandOnSale(world, cart.eventId);
  demandAnswers(world, cart);
}

/** Nobody is charged an amount that they have not seen. */
function demandShownTotal(cart: Cart, { total, currency }: { total: number; currency: string }) {
  if (cart.shownTotal === total) return;
  cart.shownTotal = total;
  throw new Refusal('CONFLICT', `The total has changed to ${formatCents(total, currency)}. Please look at it again.`);
}

/** Makes the order of a cart that costs nothing. */
export const placeFreeOrder = (world: World, cart: Cart): Promise<void> =>
  inTurn(cart, async () => {
    await settle(world, cart);
    if (isComplete(cart)) return;
    demandReady(world, cart);
    const price = priceCart(world, cart);
    if (price.total > 0) {
      throw new Refusal('BAD_REQUEST', `This order costs ${formatCents(price.total, price.currency)}.`);
    }
    if (cart.paymentId) {
      // This payment was set up before a code made the tickets free: nobody may pay it any more.
      const { status } = await world.payments.cancel(cart.paymentId);
      if (status !== 'cancelled') return void (await settle(world, cart));
      cart.paymentId = undefined;
    }
    complete(world, cart, { price, isRequest: needsApproval(world, cart) });
  });
