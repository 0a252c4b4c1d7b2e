import type { TRPCError } from '@trpc/server';
import { type Random, randomFor } from '../pictures/random';
import { appRouter } from '../router';
import { blankAccount } from '../world/accounts/accounts';
import type { Account } from '../world/accounts/records';
import { createSessions } from '../world/accounts/sessions';
import { everyMinute } from '../world/everyMinute';
import { heldTickets, isHeld } from '../world/guests/guests';
import { addEvent } from '../world/sample/events/addEvents';
import { defineEvent } from '../world/sample/events/defineEvent';
import { addOrder, tickets } from '../world/sample/orders/addOrder';
import { harbourNights } from '../world/sample/organizations';
import { endPendingActions, isBeingResold } from '../world/transfers/endPendingActions';
import { makeOffers } from '../world/waitlist/makeOffers';
import { isActive } from '../world/waitlist/waitlist';
import { createEmptyWorld, type World } from '../world/world';
import { LostAnswer, overBadNetwork } from './badNetwork';

const PEOPLE = 7;
const HOLDERS = 3;
const PRICE_IN_CENTS = 1800;

export const noHolderFigures = () => ({
  presses: 0,
  doublePresses: 0,
  refusals: 0,
  transfers: 0,
  resales: 0,
  lapsedOffers: 0,
  checkIns: 0,
});
type Figures = ReturnType<typeof noHolderFigures>;
type Night = ReturnType<typeof createNight> & { whim: Random; figures: Figures; pause: () => Promise<void> };

/** A sold-out night: people send, return, wait and claim at the same moment, press twice and lose answers. */
export async function runManyHolders(seed: number, figures: Figures) {
  const whim = randomFor(`holders ${seed}`);
  const pause = async () => {
    for (let turns = whim.whole(0, 40); turns > 0; turns -= 1) await null;
  };
  const night: Night = { ...createNight(), whim, figures, pause };
  const { world, people } = night;
  let isOver = false;
  world.payments = overBadNetwork(world.payments, async () => {
    await pause();
    if (!isOver && whim.chance(0.08)) throw new LostAnswer();
  });

  const organizer = async () => {
    while (!isOver) {
      await pause();
      await organize(night);
    }
  };
  const organizing = organizer();
  await Promise.all(people.map((person) => live(night, person)));
  isOver = true;
  await organizing;
  jest.setSystemTime(Date.now() + 60 * 60_000);
  await everyMinute(world);
  return findFaults(night);
}

function createNight() {
  const world = createEmptyWorld();
  const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
  const waitlistMetadata = { enabled: true, minsToAcceptOffer: 30 };
  const sample = defineEvent('full-house', {
    name: 'Full House',
    startUtc: inDays(5),
    endUtc: inDays(6),
    tickets: [{ name: 'Entry', price: PRICE_IN_CENTS / 100, quantityAvailable: 0, waitlistMetadata }],
  });
  world.groups.set(harbourNights._id, harbourNights);
  addEvent(world, sample);
  const people = Array.from({ length: PEOPLE }, () => blankAccount());
  for (const person of people) world.accounts.set(person._id, person);
  for (const { _id: accountId } of people.slice(0, HOLDERS))
    addOrder(world, { accountId, ...tickets('full-house', { Entry: 2 }) });
  return { world, people, type: sample.tickets[0], places: 2 * HOLDERS };
}

/** Time passes, tickets are added, the waitlist is switched, and some people are let in. */
async function organize(night: Night) {
  const { world, whim, type, figures } = night;
  jest.setSystemTime(Date.now() + whim.whole(0, 60) * 1000);
  if (whim.chance(0.2)) await everyMinute(world);
  if (whim.chance(0.01)) {
    type.quantityAvailable += 1;
    night.places += 1;
    await makeOffers(world, type.id);
  }
  if (type.waitlistMetadata && whim.chance(0.02)) type.waitlistMetadata.enabled = whim.chance(0.8);
  const order = whim.pick([...world.orders.values()]);
  const ticket = whim.pick(order.tickets);
  if (whim.chance(0.03) && isHeld(ticket) && !isBeingResold(world, ticket)) {
    endPendingActions(world, order, ticket);
    ticket.scanned = true;
    figures.checkIns += 1;
  }
}

const sessions = createSessions({ secret: 'test' });

function callerOf(world: World, account: Account) {
  const claims = sessions.read(sessions.issue({ id: account._id, type: 'account' }));
  return appRouter.createCaller({ world, sessions, viewer: claims && { type: 'account', account, claims } });
}

/** Some people press twice. A refusal or a lost answer is part of life; any other error is a fault. */
async function press<Answer>({ whim, figures, pause }: Night, call: () => Promise<Answer>) {
  const once = async () => {
    await pause();
    return call().catch((error: TRPCError) => {
      if (error.code === 'INTERNAL_SERVER_ERROR' && !(error.cause instanceof LostAnswer)) throw error;
      figures.refusals += 1;
      return undefined;
    });
  };
  figures.presses += 1;
  if (!whim.chance(0.3)) return once();
  figures.doublePresses += 1;
  return whim.pick(await Promise.all([once(), once()]));
}

/** What one person does, each time by what they saw a moment ago. */
async function live(night: Night, person: Account) {
  const { world, whim, type, people } = night;
  const { order: orders, waitlist } = callerOf(world, person);
  for (let turns = 14; turns > 0; turns -= 1) {
    const order = whim.pick([...world.orders.values()].filter(({ accountId }) => accountId === person._id));
    const orderId = order?._id;
    const ticketIds = order?.tickets.filter(() => whim.chance(0.6)).map(({ id }) => id);
    const entry = [...world.waitlistEntries.values()].findLast(({ accountId }) => accountId === person._id);
    const waitlistEntryId = entry?._id ?? type.id;
    const transfer = [...world.transfers.values()].findLast(({ senderId, recipientId }) =>
      [senderId, recipientId].includes(person._id),
    );
    const status =
      transfer?.senderId === person._id ? 'cancelled' : whim.pick(['accepted', 'accepted', 'declined'] as const);
    const recipientAccountId = whim.pick(people)._id;

    const join = () =>
      waitlist.joinWaitlist({ eventId: type.eventId, ticketTypeId: type.id, quantityRequested: whim.whole(1, 2) });
    const wishes: (() => Promise<unknown>)[] = [join, join];
    if (order) {
      wishes.push(
        () => orders.transfer.transferTickets({ orderId, recipientAccountId, orderItems: ticketIds }),
        () => waitlist.returnTickets({ orderId, ticketIds }),
        () => waitlist.updateReturnedTickets({ orderId, ticketIds }),
      );
    }
    const answer = () => orders.transfer.updateTransferredOrder({ transferId: transfer?._id ?? type.id, status });
    if (transfer) wishes.push(answer);
    if (transfer?.status === 'pending' && status !== 'cancelled') wishes.push(answer, answer, answer, answer);
    if (entry)
      wishes.push(() =>
        waitlist.updateWaitlistEntry({
          waitlistEntryId,
          status: whim.pick(['cancelled', 'offered-declined'] as const),
        }),
      );

    if (entry?.status === 'offered' && whim.chance(0.5)) await claim(night, person, entry._id, entry.quantityRequested);
    else await press(night, whim.pick(wishes));
  }
}

async function claim(night: Night, person: Account, waitlistEntryId: string, quantity: number) {
  const { world, whim, type, pause } = night;
  const { checkout } = callerOf(world, person);
  const items = [{ resourceId: type.id, quantity, resourceType: 'ticket' as const }];
  const cart = await press(night, () => checkout.createCart({ eventId: type.eventId, items, waitlistEntryId }));
  if (!cart) return;
  await press(night, () => checkout.getCheckoutSummary(cart));
  const payment = await press(night, () => checkout.updateCartWithPaymentIntent(cart));
  await pause();
  if (!payment) return;
  const outcome = whim.pick(['pay', 'pay', 'pay and lose the answer', 'decline'] as const);
  world.standInPayments.sheet.confirm(payment.paymentIntentClientSecret, outcome);
  if (whim.chance(0.7)) await press(night, () => checkout.getOrderByCartId(cart));
}

function findFaults({ world, type, places, figures }: Night): string[] {
  const faults: string[] = [];
  const check = (isFine: boolean, fault: string) => void (isFine || faults.push(fault));
  const orders = [...world.orders.values()];
  const entries = [...world.waitlistEntries.values()];

  const held = heldTickets(world, type.eventId).length;
  const reserved = [...world.ticketReleases.values()].filter(
    ({ status, fulfillment }) =>
      fulfillment.fulfillmentSource === 'more-tickets' && ['available', 'offered'].includes(status),
  ).length;
  check(
    held + reserved + type.quantityAvailable === places,
    `${held} held, ${reserved} reserved and ${type.quantityAvailable} left of ${places}`,
  );

  for (const ticket of orders.flatMap(({ tickets }) => tickets)) {
    const fates = [ticket.scanned, ticket.sentToTransferId, ticket.returned?.status === 'completed'];
    check(fates.filter(Boolean).length <= 1, `one ticket was used, sent or sold more than once: ${fates}`);
  }

  for (const payment of world.standInPayments.records.values()) {
    const [order, ...others] = orders.filter(({ paymentId }) => paymentId === payment.id);
    const sold = order?.tickets.filter(({ returned }) => returned?.status === 'completed') ?? [];
    const undelivered = payment.status === 'paid' && !order;
    const owed = undelivered ? [payment.cents] : sold.map(() => PRICE_IN_CENTS);
    check(
      String([...payment.refunds.values()]) === String(owed),
      `refunded ${[...payment.refunds.values()]} in place of ${owed}`,
    );
    check(!others.length && (!order || payment.status === 'paid'), 'an order without a payment of its own');
    check(!order || order.refunded === sold.length * PRICE_IN_CENTS, 'an order that tells of another refund');
    figures.resales += sold.length;
  }

  const waiting = entries.filter(isActive).map(({ accountId }) => accountId);
  check(new Set(waiting).size === waiting.length, 'one person waits twice');
  const accepted = [...world.transfers.values()].filter(({ status }) => status === 'accepted');
  check(accepted.length === orders.filter(({ cartId }) => !cartId).length, 'a transfer without exactly one order');
  figures.transfers += accepted.length;
  figures.lapsedOffers += entries.filter(({ status }) => status === 'offered-expired').length;
  return faults;
}
