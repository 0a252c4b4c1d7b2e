import { demandOpen } from '../carts/carts';
import { inTurn } from '../carts/inTurn';
import type { DoorCart, DoorSale } from '../carts/records';
import { agreeOnPrice, type PaymentIntentInfo, paymentInfo } from '../checkout/pay';
import { isComplete, settle } from '../checkout/settle';
import { eventById } from '../events/events';
import { groupById } from '../groups/groups';
import type { Payment } from '../payments/provider';
import { Refusal } from '../refusal';
import type { World } from '../world';
import { demandMaySell, type Seller } from './doorCarts';

type Way = NonNullable<DoorSale['way']>;

/** The card is the buyer's: it must never be saved with the seller. */
const NO_CUSTOMER = { customerId: '', ephemeralKeySecret: '' };

/**
 * Sets up the one payment that a door cart has at a time: for the reader, or charged at once to a card that was typed.
 * Asked again in the same way it gives the same payment, also when that is paid by now.
 */
export const setUpDoorPayment = (
  world: World,
  seller: Seller,
  cart: DoorCart,
  typedCardId?: string,
): Promise<PaymentIntentInfo> =>
  inTurn(cart, async () => {
    const way = typedCardId ? 'typed card' : 'reader';
    await settle(world, cart);
    if (cart.door.way !== way) await endOtherPayment(world, cart);
    if (isComplete(cart) && cart.paymentId) {
      return paymentInfo(world, cart, await world.payments.retrieve(cart.paymentId), NO_CUSTOMER);
    }

    demandOpen(cart);
    demandMaySell(world, seller, cart.eventId);
    const payment = await prepare(world, cart, way);
    if (typedCardId) await charge(world, cart, payment, typedCardId);
    return paymentInfo(world, cart, payment, NO_CUSTOMER);
  });

async function endOtherPayment(world: World, cart: DoorCart) {
  if (!cart.paymentId) return;
  const { status } = await world.payments.cancel(cart.paymentId);
  if (status === 'cancelled') return forgetPayment(cart);
  await settle(world, cart);
  const isPaid = isComplete(cart);
  if (!isPaid) demandOpen(cart);
  throw new Refusal('CONFLICT', isPaid ? 'This order has already been paid.' : 'A payment is still being processed.');
}

function forgetPayment(cart: DoorCart) {
  cart.paymentId = undefined;
  cart.door.cancelledPayments += 1;
}

async function prepare(world: World, cart: DoorCart, way: Way): Promise<Payment> {
  const { total: cents, currency } = agreeOnPrice(world, cart);
  const { country } = groupById(world, eventById(world, cart.eventId).groupId);
  const readerMethods = country === 'CA' ? ['card_present', 'interac_present'] : ['card_present'];
  const payment = await world.payments.prepare({
    key: `${cart._id}:${cart.door.cancelledPayments}`,
    cents,
    currency,
    methods: way === 'reader' ? readerMethods : ['card'],
    isAuthorisationOnly: false,
  });
  cart.paymentId = payment.id;
  cart.door.way = way;
  if (payment.status !== 'cancelled') return payment;
  // This payment was cancelled when the seller changed between reader and typed card, and that answer got lost.
  forgetPayment(cart);
  return prepare(world, cart, way);
}

async function charge(world: World, cart: DoorCart, { id }: Payment, cardId: string) {
  const { status } = await world.payments.charge({ id, cardId });
  if (status === 'unpaid') throw new Refusal('BAD_REQUEST', 'The card was declined.');
  await settle(world, cart);
}
