/*
 * Tests selling at the door, from the cart through the payment to the order and its receipt. A
 * sale runs in a fixed sequence: checkOut makes the cart, tap or type pays for it, and orderOf
 * fetches the order that came of it; sell does all three with a tapped card. Payments are
 * simulated inside app.world, so a test can play the buyer's part and then read what was charged,
 * cancelled or refunded. Carts belong to a sign-in, which is why tests call callAs twice with one
 * PIN to get two phones.
 */
import { FeatureFlag, STAND_IN_CARDS } from '@/domain';
import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { sampleRecords } from '../../test/sampleRecords';
import type { TicketType } from '../events/records';
import { minutesFromNow } from '../instants';

let app: App;
/**
 * How many payments the sample world holds before the test starts, so that payments() can leave
 * them out.
 */
let earlierPayments: number;
beforeEach(() => {
  app = createApp({ secret: 'test', isDevelopment: true });
  earlierPayments = app.world.standInPayments.records.size;
});

type Client = ReturnType<typeof callAs>;
/**
 * Derived from the input of the API call, so the helpers below stop compiling when that input
 * changes.
 */
type Item = Parameters<Client['tapToPay']['createTapToPayCart']['mutate']>[0]['items'][number];

const sample = sampleRecords(() => app.world);
const event = () => sample.event('neon-harbour');
const stock = (name: string) => sample.ticket('neon-harbour', name).quantityAvailable;
/**
 * A Map keeps the order of insertion, so cutting off the earlier ones leaves this test's payments,
 * oldest first. Tests rely on that when they pick one by its index.
 */
const payments = () => [...app.world.standInPayments.records.values()].slice(earlierPayments);

const tickets = (name: string, quantity = 1): Item => ({
  resourceType: 'ticket',
  resourceId: sample.ticket('neon-harbour', name).id,
  quantity,
});
/**
 * The price is in whole units of the currency, not in cents: 5.1 means 510 cents.
 */
const custom = (customPrice: number, quantity = 1): Item => ({
  resourceType: 'cover_charge',
  customName: 'Coat check',
  customPrice,
  quantity,
});

/**
 * Rejects if either the cart or its summary is refused, so tests of refusals can await this one
 * call.
 */
async function checkOut(seller: Client, ...items: Item[]) {
  const cart = await seller.tapToPay.createTapToPayCart.mutate({ eventId: event()._id, items });
  await seller.checkout.getCheckoutSummary.query(cart);
  return cart;
}

/**
 * Without a card id the server prepares a payment for the reader. The confirmation then goes
 * straight to the simulated provider, as the buyer's tap would, and not through the cart's API.
 */
async function tap(seller: Client, cart: { cartId: string }) {
  const { paymentIntentClientSecret } = await seller.checkout.updateCartWithPaymentIntent.mutate(cart);
  app.world.standInPayments.sheet.confirm(paymentIntentClientSecret, 'pay');
}

/**
 * A card id makes this a typed card, which the server charges within the same call. A declined
 * card therefore shows up as a rejection here.
 */
const type = (seller: Client, cart: { cartId: string }, card = STAND_IN_CARDS.good) =>
  seller.checkout.updateCartWithPaymentIntent.mutate({
    ...cart,
    options: { manual_card_entry_payment_method_id: card },
  });

async function orderOf(seller: Client, cart: { cartId: string }) {
  const result = await seller.checkout.getOrderByCartId.query(cart);
  // The reply can take several forms, and only one with limitedResponse leads to an order. For the
  // others the error prints the reply, which tells why a sale failed.
  const order = typeof result === 'object' && 'limitedResponse' in result && app.world.orders.get(result.orderId);
  if (!order) throw new Error(`No order: ${JSON.stringify(result)}`);
  return order;
}

async function sell(seller: Client, ...items: Item[]) {
  const cart = await checkOut(seller, ...items);
  await tap(seller, cart);
  return orderOf(seller, cart);
}

/** Moves the event to where it starts in so many hours, and lasts for three. */
function startsIn(hours: number) {
  // startsIn(1) puts the start 60 minutes ahead and the end 240. startsIn(-6) means the event
  // began six hours ago and ended three hours ago.
  const [startUtc, endUtc] = [hours, hours + 3].map((distance) => minutesFromNow(60 * distance));
  Object.assign(event(), { startUtc, endUtc });
}

test("a sale is an order without an account whose tickets are in, and its card is nobody's to save", async () => {
  startsIn(1);
  const before = stock('General');
  // 7.996 has a fraction of a cent, while the order and the payment below must agree on one whole
  // number of cents.
  const order = await sell(callAs(app, 'olivia'), tickets('General', 2), custom(7.996));
  expect(order).toMatchObject({ isTapToPayOrder: true, accountId: undefined, price: { total: 4900 } });
  // The custom amount adds to the price but makes no ticket, so just the two General ones are
  // listed.
  expect(order.tickets.map(({ name, scanned }) => [name, scanned])).toEqual(Array(2).fill(['General', true]));
  expect(stock('General')).toBe(before - 2);
  // One payment covers the cart. The reader would also take interac_present if the organization
  // were in Canada.
  expect(payments()).toMatchObject([{ status: 'paid', cents: 4900, methods: ['card_present'] }]);
  // The payment has no customer, so the buyer's card can't end up saved with the seller.
  expect(payments()[0].customerId).toBeUndefined();
});

// The columns are the case, the hours until the start, the ticket's own validity, and whether the
// sale checks the buyer in. With -6 the event ended three hours ago and the buyer still goes in.
// In the last row the event is running, but the ticket begins an hour from now, so it has to stay
// unscanned for later.
test.each<[string, number, TicketType['validity'], boolean]>([
  ['before its day', 30, undefined, false],
  ['while it runs', -1, undefined, true],
  ['hours after its end', -6, undefined, true],
  ['after its own hours', -1, { validAfter: null, validBefore: minutesFromNow(-10) }, true],
  ['for a later part of it', -1, { validAfter: minutesFromNow(60), validBefore: null }, false],
])('a ticket that is sold %s lets its buyer in once', async (_, hours, validity, isIn) => {
  startsIn(hours);
  Object.assign(sample.ticket('neon-harbour', 'General'), { validity });
  const seller = callAs(app, 'DOOR01');
  const cart = await checkOut(seller, tickets('General'));
  await tap(seller, cart);
  const { number, tickets: sold } = await orderOf(seller, cart);
  expect(sold[0].scanned).toBe(isIn);
  // The seller is told the order's number just when the ticket wasn't checked in with the sale.
  expect(await seller.checkout.getOrderByCartId.query(cart)).toMatchObject(
    isIn ? { limitedResponse: true } : { unscannedOrderNumber: number },
  );
});

test('nothing is sold once the door has closed', async () => {
  // Started eight hours ago, the event ended five hours ago. Three hours after the end a sale
  // still works, as the table above shows, so the door closes somewhere between.
  startsIn(-8);
  await expect(checkOut(callAs(app, 'DOOR01'), custom(5))).rejects.toThrow('This event has ended.');
});

test('a card that is tapped while "Require Approval" is switched on brings its tickets', async () => {
  const seller = callAs(app, 'DOOR01');
  const cart = await checkOut(seller, tickets('General'));
  await tap(seller, cart);
  // Switched on after the card was tapped but before the order is fetched. The buyer has paid, so
  // the order must come with its ticket; the empty object stands for one ticket with whatever
  // content.
  sample.ticket('neon-harbour', 'General').approvalRequired = true;
  expect(await orderOf(seller, cart)).toMatchObject({ isTapToPayOrder: true, tickets: [{}] });
});

test('two phones with one PIN have carts of their own, and the limit counts for each sale', async () => {
  // One PIN but two sign-ins, and so two login ids, which is what door carts are kept by.
  const [left, right] = [callAs(app, 'DOOR01'), callAs(app, 'DOOR01')];
  const [one, other] = await Promise.all([sell(left, tickets('VIP', 6)), sell(right, tickets('VIP', 6))]);
  expect(one._id).not.toBe(other._id);
  // The left phone has just sold six, the most for one sale. A seventh goes through because a door
  // cart counts nothing as already bought.
  await sell(left, tickets('VIP'));
  expect(payments().map(({ status }) => status)).toEqual(['paid', 'paid', 'paid']);

  const cart = await checkOut(left, tickets('General'));
  // The second phone shares the PIN but not the sign-in, so the cart doesn't exist for it, just as
  // for an ordinary account.
  for (const stranger of [right, callAs(app, 'ben')]) {
    expect(await refusalOf(stranger.checkout.getCheckoutSummary.query(cart))).toBe('NOT_FOUND');
    expect(await refusalOf(stranger.checkout.updateCartWithPaymentIntent.mutate(cart))).toBe('NOT_FOUND');
  }
});

test('a cart that was left holds the last ticket against other doors, but not against its own seller', async () => {
  const [left, right] = [callAs(app, 'DOOR01'), callAs(app, 'DOOR01')];
  const terraceFor = async (seller: Client) => {
    const list = await seller.events.getEventTickets.query({ eventId: event()._id, availabilityFilter: 'tap_to_pay' });
    return list.ticketGroups.flatMap((group) => group.tickets).find(({ name }) => name === 'Terrace')
      ?.quantityAvailable;
  };
  await checkOut(left, tickets('Terrace'));
  // The one Terrace ticket sits in the left phone's open cart. Its own seller still sees it as
  // available, because the next sale ends that cart first; the other phone sees none.
  expect([await terraceFor(left), await terraceFor(right)]).toEqual([1, 0]);
  // Making the new cart closes the abandoned one, which gives the ticket back in time to be sold.
  await sell(left, tickets('Terrace'));
  expect(stock('Terrace')).toBe(0);
});

// The columns are the case, the items, a part of the message, and an optional change to make
// beforehand. Items and changes are functions because the table is built before beforeEach has
// made an app. Rows about the event or the organization sell a plain custom amount, so no rule
// about tickets can refuse first.
test.each<[string, () => Item[], string, (() => unknown)?]>([
  ['more than the limit', () => [tickets('VIP', 7)], 'You can buy up to 6'],
  ['a broken pack', () => [tickets('Four friends', 6)], 'is sold in packs of 4'],
  ['a hidden ticket', () => [tickets('Backstage')], "We couldn't find that ticket."],
  [
    'a free ticket',
    () => [tickets('General')],
    'not sold at the door',
    () => Object.assign(sample.ticket('neon-harbour', 'General'), { price: 0 }),
  ],
  ['less than a cent', () => [custom(0.009)], 'Price must be above $0.'],
  ['more than 5000', () => [custom(5000.01)], 'cannot exceed $5000.00'],
  [
    'more than the raised limit',
    () => [custom(1e6)],
    'cannot exceed $999999.00',
    () => Object.assign(app.world.switches.gates, { [FeatureFlag.IPP_5000_CHARGE_LIMIT]: true }),
  ],
  ['a draft', () => [custom(5)], 'not on sale', () => Object.assign(event(), { status: 'draft' })],
  [
    'an event that is switched off',
    () => [custom(5)],
    'disabled for this event',
    () => Object.assign(event(), { isTapToPayDisabled: true }),
  ],
  [
    'an organization that is switched off',
    () => [custom(5)],
    'not enabled',
    () => Object.assign(sample.group('harbour-nights'), { tapToPayState: 'disabled' }),
  ],
  [
    'an organization without payments',
    () => [custom(5)],
    'Group has not been setup properly to sell tickets',
    () => Object.assign(sample.group('harbour-nights'), { canAcceptPayments: false }),
  ],
])('no cart is made for %s', async (...[, items, message, prepare]) => {
  // Has to run before the cart is made, as the rules are checked while it is being created.
  prepare?.();
  await expect(checkOut(callAs(app, 'DOOR01'), ...items())).rejects.toThrow(message);
});

test('exactly 5000 is sold, however its cents add up', async () => {
  // 1255 cents times 398 is 499490, and 510 more makes exactly 500000. The limit refuses only what
  // is above it, so a rounding error of a single cent upwards would fail this sale.
  const order = await sell(callAs(app, 'DOOR01'), custom(12.55, 398), custom(5.1));
  // Custom amounts alone still make an order, one without tickets.
  expect(order.tickets).toEqual([]);
});

test('another way to pay ends the first one, unless that is paid already', async () => {
  const seller = callAs(app, 'DOOR01');
  const cart = await checkOut(seller, tickets('General'));
  await seller.checkout.updateCartWithPaymentIntent.mutate(cart);
  // Changing to a typed card cancels the reader's payment and prepares a second one. The decline
  // leaves that second payment unpaid but in place, so the next try uses it again.
  await expect(type(seller, cart, STAND_IN_CARDS.declined)).rejects.toThrow('declined');
  // Both calls wait their turn on the same cart. The second finds the order complete and gets the
  // same payment back, so the card is charged once.
  await Promise.all([type(seller, cart), type(seller, cart)]);
  await orderOf(seller, cart);
  expect(payments().map(({ status, methods }) => `${status} ${methods}`)).toEqual([
    'cancelled card_present',
    'paid card',
  ]);

  const next = await checkOut(seller, tickets('General'));
  await tap(seller, next);
  // The tap has already paid, so the reader's payment can't be cancelled any more. The call has to
  // refuse here, or the buyer would pay twice.
  await expect(type(seller, next)).rejects.toThrow('This order has already been paid.');
  await orderOf(seller, next);
  // Two payments from the first cart and one from the second: the refused change made no new one.
  expect(payments()).toHaveLength(3);
});

test('a door order goes to one account, with one receipt; no other order goes to anybody', async () => {
  const seller = callAs(app, 'DOOR01');
  const order = await sell(seller, tickets('General'));
  const link = (as: Client, orderId: string, handle: string) =>
    refusalOf(
      as.tapToPay.updateTapToPayOrder.mutate({
        orderId,
        eventId: event()._id,
        updates: { accountId: sample.account(handle)._id },
      }),
    );
  // Remembers where the outbox ends, so that the last check sees just the mails sent from here on.
  const mails = app.world.outbox.length;

  expect(await link(callAs(app, 'ben'), order._id, 'ben')).toBe('FORBIDDEN');
  // The order is real and for the same event, but it was bought online, so the door can't hand it
  // to somebody.
  expect(await link(seller, sample.order('ada', 'neon-harbour')._id, 'ben')).toBe('NOT_FOUND');
  // Linking the same account again succeeds, since a phone may repeat a request. The single mail
  // at the end shows that the repeat sends no second receipt.
  expect([await link(seller, order._id, 'ben'), await link(seller, order._id, 'ben')]).toEqual([undefined, undefined]);
  expect(await link(seller, order._id, 'ada')).toBe('CONFLICT');
  expect(sample.orders('ben', 'neon-harbour')).toEqual([order]);
  // The cart is the seller's, so there is no confirmation that the buyer could read.
  const { orders } = await callAs(app, 'ben').accounts.getAccountOrders.query({ limit: 25, eventIds: [event()._id] });
  expect(orders.upcomingOrders.map(({ id, cartId }) => [id, cartId])).toEqual([[order._id, undefined]]);
  expect(app.world.outbox.slice(mails)).toMatchObject([
    { to: 'ben@example.com', body: expect.stringContaining('$20.00') },
  ]);
});

test('who gets a receipt before signing up is known to the organizer by their address, and no guest for others', async () => {
  const seller = callAs(app, 'DOOR01');
  const { _id: orderId, number } = await sell(seller, tickets('General'));
  const email = 'nobody.yet@example.com';
  // Inviting an address yields an account id at once, before its owner has signed up, and the
  // order can be linked to it.
  const { accountId } = await seller.accounts.inviteAccount.mutate({ email, invitedFrom: 'doorSales' });
  const eventId = event()._id;
  await seller.tapToPay.updateTapToPayOrder.mutate({ orderId, eventId, updates: { accountId } });

  const search = `#${number}`;
  const { orders } = await callAs(app, 'olivia').events.fetchEventOrders.query({ eventId, search, limit: 5 });
  // There is no name yet, so the address takes the place of the first name for the organizer.
  expect(orders).toMatchObject([{ firstName: email, lastName: '' }]);
  // ada is a guest here and not an organizer, and must not find the invited account on the list.
  const { guestlist } = await callAs(app, 'ada').events.fetchEventGuestlist.query({ eventId, limit: 100 });
  expect(guestlist.map(({ attendeeAccountId }) => attendeeAccountId)).not.toContain(accountId);
});

test("a failure receipt follows only the seller's own refunded sale, and names what was paid", async () => {
  const seller = callAs(app, 'DOOR01');
  // The total and the currency sign sent here are deliberately wrong. The receipt has to take both
  // from the refunded payment, which the last check proves with $97.00.
  const mail = (as: Client, email = 'buyer@example.com') =>
    refusalOf(
      as.tapToPay.sendEmailReceipt.mutate({
        email,
        receiptStyle: 'error',
        eventId: event()._id,
        orderTotal: 999,
        currencySymbol: '€',
      }),
    );
  await sell(seller, tickets('General'));
  // The sale went well and nothing was refunded, so there is no failure to write about.
  expect(await mail(seller)).toBe('BAD_REQUEST');

  // Makes the order fail after the card was charged, so the sale ends in a refund.
  app.world.checkoutSettings.nextOrderFails = true;
  await expect(sell(seller, tickets('Terrace'))).rejects.toThrow('refunded');
  // The second payment is the failed sale's. Its full 9700 cents went back in one refund, and the
  // ticket returned to the stock.
  expect([...payments()[1].refunds.values()]).toEqual([9700]);
  expect(stock('Terrace')).toBe(1);

  const mails = app.world.outbox.length;
  // Another sign-in with the same PIN didn't make the failed sale, so it can't send a receipt for
  // it.
  expect(await mail(callAs(app, 'DOOR01'))).toBe('BAD_REQUEST');
  // A repeat to the same address is accepted without a second mail, and another address is refused
  // because the receipt already has its recipient.
  expect([await mail(seller), await mail(seller), await mail(seller, 'other@example.com')]).toEqual([
    undefined,
    undefined,
    'CONFLICT',
  ]);
  expect(app.world.outbox.slice(mails)).toMatchObject([{ body: expect.stringContaining('$97.00') }]);
});

test('a reader starts where the door sells, or for the organizer who sets it up', async () => {
  const token = (who: string, place: { groupId: string; eventId?: string }) =>
    refusalOf(callAs(app, who).tapToPay.getConnectionToken.query(place));
  // Object.assign returns the event itself, so this line switches door sales off and reads the ids
  // in one go.
  const { groupId, _id: eventId } = Object.assign(event(), { isTapToPayDisabled: true });
  // With an event named, its switch counts even for the organizer.
  expect(await token('olivia', { groupId, eventId })).toBe('FORBIDDEN');
  // A PIN is good for its event, so it can't start a reader for the organization as a whole.
  expect(await token('DOOR01', { groupId })).toBe('FORBIDDEN');
  expect(await token('olivia', { groupId: sample.group('great-lakes-social')._id })).toBeUndefined();
  expect(await token('olivia', { groupId: sample.group('gleis-neun')._id })).toBe('BAD_REQUEST');
});
