import { newObjectId, STAND_IN_CARDS } from '@/domain';
import { type Random, randomFor } from '../pictures/random';
import { blankAccount } from '../world/accounts/accounts';
import type { Account } from '../world/accounts/records';
import type { Cart } from '../world/carts/records';
import { decideApprovals, pendingApprovals } from '../world/checkout/approvals';
import { createCart } from '../world/checkout/createCart';
import { orderOfCart } from '../world/checkout/orderOfCart';
import { placeFreeOrder, setUpPayment } from '../world/checkout/pay';
import { applyPromoCode, checkoutSummary } from '../world/checkout/summary';
import { createDoorCart, ownDoorCart, type Seller } from '../world/door/doorCarts';
import { setUpDoorPayment } from '../world/door/doorPayment';
import { everyMinute } from '../world/everyMinute';
import type { PaymentOutcome } from '../world/payments/standIn';
import { Refusal } from '../world/refusal';
import { defineEvent } from '../world/sample/events/defineEvent';
import { harbourNights } from '../world/sample/organizations';
import { createEmptyWorld, type World } from '../world/world';
import { LostAnswer, overBadNetwork } from './badNetwork';

const BUYERS = 6;
const STOCK = 3;
const LIMIT = 2;

export const noFigures = () => ({
  presses: 0,
  doublePresses: 0,
  lostAnswers: 0,
  expiredCarts: 0,
  refusals: 0,
  orders: 0,
  doorOrders: 0,
  refunds: 0,
});
type Figures = ReturnType<typeof noFigures>;

/** A few buyers and two doors want the same few tickets at once, over a bad network, and change their minds. */
export async function runManyBuyers(seed: number, figures: Figures) {
  const whim = randomFor(`rush ${seed}`);
  const pause = async () => {
    for (let turns = whim.whole(0, 12); turns > 0; turns -= 1) await null;
  };
  const { world, event, buyers, sellers } = createSale(whim.chance(0.3));
  const network = { isReliable: false };
  world.payments = overBadNetwork(world.payments, async () => {
    await pause();
    if (network.isReliable || !whim.chance(0.08)) return;
    figures.lostAnswers += 1;
    throw new LostAnswer();
  });

  let isOver = false;
  const clock = async () => {
    while (!isOver) {
      await pause();
      jest.setSystemTime(Date.now() + whim.whole(0, 150) * 1000);
      if (whim.chance(0.3)) await everyMinute(world);
      if (whim.chance(0.2)) await decideSome(world, event._id, whim);
      if (whim.chance(0.01)) event.status = 'draft'; // the organizer calls it off
    }
  };
  const time = clock();
  await Promise.all([
    ...buyers.map((buyer) => buy({ world, buyer, whim, pause, figures })),
    ...sellers.map((seller) => sell({ world, seller, whim, pause, figures })),
  ]);
  isOver = true;
  await time;

  network.isReliable = true;
  jest.setSystemTime(Date.now() + 60 * 60 * 1000);
  await everyMinute(world);
  const status = event.status === 'live' ? 'approved' : 'denied';
  const undecided = pendingApprovals(world, event).map(({ _id: id }) => ({ id, status }) as const);
  await orNothing(decideApprovals(world, event, undecided));

  figures.expiredCarts += [...world.carts.values()].filter(({ status }) => status === 'closed').length;
  figures.orders += world.orders.size;
  figures.doorOrders += [...world.orders.values()].filter(({ isTapToPayOrder }) => isTapToPayOrder).length;
  return findFaults(world, figures);
}

function createSale(approvalRequired: boolean) {
  const world = createEmptyWorld();
  const inADay = (hours: number) => new Date(Date.now() + (24 + hours) * 3_600_000).toISOString();
  const { event, tickets } = defineEvent('rush', {
    name: 'Rush',
    startUtc: inADay(0),
    endUtc: inADay(4),
    tickets: [{ name: 'Entry', price: 18, quantityAvailable: STOCK, purchaseLimit: LIMIT, approvalRequired }],
  });
  world.groups.set(harbourNights._id, harbourNights);
  world.events.set(event._id, event);
  world.ticketTypes.set(tickets[0].id, tickets[0]);
  world.promoCodes.push(
    { eventId: event._id, code: 'LAST', percentOff: 50, maxUses: 1 },
    { eventId: event._id, code: 'FREE', percentOff: 100, maxUses: 1 },
  );
  const buyers = Array.from({ length: BUYERS }, () => blankAccount());
  for (const buyer of buyers) world.accounts.set(buyer._id, buyer);
  const pin = { _id: newObjectId(), pin: 'RUSH01', groupId: event.groupId, eventId: event._id, sentTo: [] };
  const sellers = ['left door', 'right door'].map((loginId): Seller => ({ type: 'pin', pin, loginId }));
  return { world, event, buyers, sellers };
}

async function decideSome(world: World, eventId: string, whim: Random) {
  const event = world.events.get(eventId);
  const requests = event ? pendingApprovals(world, event) : [];
  for (const { _id: id } of requests) {
    const status = whim.pick(['approved', 'denied'] as const);
    if (event) await orNothing(decideApprovals(world, event, [{ id, status }]));
  }
}

type Shopping = { world: World; buyer: Account; whim: Random; pause: () => Promise<void>; figures: Figures };

/** What a refused or lost call leaves behind: nothing, and the buyer tries something else. */
const orNothing = <Answer>(call: Promise<Answer>): Promise<Answer | undefined> =>
  call.catch((error) => {
    if (error instanceof Refusal || error instanceof LostAnswer) return undefined;
    throw error;
  });

async function buy(shopping: Shopping) {
  const { world, buyer, whim, pause, figures } = shopping;
  for (let attempts = whim.whole(1, 4); attempts > 0; attempts -= 1) {
    await pause();
    const cart = await press(shopping, () => takeTickets(shopping));
    if (!cart) continue;
    await pause();
    if (whim.chance(0.15)) continue; // closes the app
    try {
      if (whim.chance(0.4)) applyPromoCode(world, cart, whim.pick(['last', 'free']));
      checkoutSummary(world, cart);
    } catch {
      continue; // the cart has expired meanwhile
    }
    await pause();
    const payment = await press(shopping, () => orNothing(setUpPayment(world, buyer, cart)));
    if (!payment) {
      await press(shopping, () => orNothing(placeFreeOrder(world, cart)));
      continue;
    }
    const outcomes: PaymentOutcome[] = ['pay', 'pay', 'decline', 'pay and lose the answer', 'cancel'];
    for (let tries = whim.whole(1, 2); tries > 0; tries -= 1) {
      await pause();
      const outcome = whim.pick(outcomes);
      if (outcome === 'pay and lose the answer') figures.lostAnswers += 1;
      world.standInPayments.sheet.confirm(payment.paymentIntentClientSecret, outcome);
    }
    if (whim.chance(0.1)) applyPromoCode(world, cart, 'free');
    if (whim.chance(0.2)) await press(shopping, () => orNothing(placeFreeOrder(world, cart)));
    if (whim.chance(0.8)) await orNothing(orderOfCart(world, { type: 'account', account: buyer }, cart._id));
  }
}

/** Sells to one buyer after the other, and changes between the reader and a typed card while a payment is under way. */
async function sell(selling: Omit<Shopping, 'buyer'> & { seller: Seller }) {
  const { world, seller, whim, pause } = selling;
  const [{ id: ticketTypeId, eventId }] = world.ticketTypes.values();
  for (let sales = whim.whole(0, 2); sales > 0; sales -= 1) {
    await pause();
    const wish = { eventId, lines: [{ ticketTypeId, quantity: 1 }], customAmounts: [] };
    const made = await press(selling, () => orNothing(createDoorCart(world, seller, wish)));
    const cart = made && ownDoorCart(world, seller, made._id);
    if (cart?.status !== 'open') continue;
    checkoutSummary(world, cart);
    const taps: Promise<unknown>[] = [];
    for (let tries = whim.whole(1, 3); tries > 0; tries -= 1) {
      const typedCard = whim.pick([undefined, undefined, STAND_IN_CARDS.good, STAND_IN_CARDS.declined]);
      const payment = await press(selling, () => orNothing(setUpDoorPayment(world, seller, cart, typedCard)));
      if (!payment || typedCard) continue;
      const outcome = whim.pick(['pay', 'decline', 'pay and lose the answer', 'cancel'] as const);
      taps.push(pause().then(() => world.standInPayments.sheet.confirm(payment.paymentIntentClientSecret, outcome)));
    }
    await Promise.all(taps);
    if (whim.chance(0.8)) await orNothing(orderOfCart(world, seller, cart._id));
  }
}

/** Some people press twice. */
async function press<Answer>({ whim, figures }: Pick<Shopping, 'whim' | 'figures'>, call: () => Promise<Answer>) {
  figures.presses += 1;
  if (!whim.chance(0.3)) return call();
  figures.doublePresses += 1;
  const [first, second] = await Promise.all([call(), call()]);
  return whim.pick([first, second]);
}

async function takeTickets({ world, buyer, whim, figures }: Shopping): Promise<Cart | undefined> {
  const [ticket] = world.ticketTypes.values();
  const lines = [{ ticketTypeId: ticket.id, quantity: whim.whole(1, 2) }];
  const cart = await orNothing(createCart(world, buyer, { eventId: ticket.eventId, lines }));
  if (!cart) figures.refusals += 1;
  return cart;
}

/** What must never happen, whatever people and networks do. */
function findFaults(world: World, figures: Figures): string[] {
  const faults: string[] = [];
  const check = (isFine: boolean, fault: string) => void (isFine || faults.push(fault));
  const orders = [...world.orders.values()];
  const [{ quantityAvailable }] = world.ticketTypes.values();
  const sold = orders.reduce((sum, { tickets }) => sum + tickets.length, 0);
  check(sold + quantityAvailable === STOCK, `${sold} sold and ${quantityAvailable} left of ${STOCK}`);

  for (const payment of world.standInPayments.records.values()) {
    const made = orders.filter(({ paymentId }) => paymentId === payment.id);
    const refunded = [...payment.refunds.values()].reduce((sum, part) => sum + part, 0);
    if (refunded) figures.refunds += 1;
    const isSettled =
      payment.status === 'paid'
        ? refunded
          ? refunded === payment.cents && made.length === 0
          : made.length === 1 && made[0].price.total === payment.cents
        : made.length === 0 && payment.status !== 'authorised';
    check(isSettled, `a payment that is ${payment.status}, with ${made.length} orders and ${refunded} refunded`);
  }
  check(
    orders.every(({ paymentId, price }) => !!paymentId === price.total > 0),
    'an order without its payment',
  );
  for (const { code } of world.promoCodes) {
    check(orders.filter(({ price }) => price.promoCode === code).length <= 1, `${code} was used too often`);
  }
  for (const accountId of world.accounts.keys()) {
    const owned = orders.filter((order) => order.accountId === accountId).flatMap(({ tickets }) => tickets);
    check(owned.length <= LIMIT, `one person has ${owned.length} tickets`);
  }
  return faults;
}
