/*
 * Runs the checkout from end to end against an app that lives in memory: choosing tickets, seeing
 * the total, paying or ordering for free, and what becomes of the cart, the payment, the stock and
 * the receipt. The usual path is createCart, summaryOf, pay and then orderOf or ordersOf; what
 * costs nothing goes through createFreeOrder instead. The tests share one `app` variable, and many
 * change its records directly to bring about a situation that the calls alone would not. Work that
 * depends on time happens when a test calls everyMinute itself, often after moving the clock or
 * backdating a record.
 */
import { subDays } from 'date-fns';
import sharp from 'sharp';
import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import type { Event } from '../events/records';
import { everyMinute } from '../everyMinute';
import type { PaymentOutcome } from '../payments/standIn';
import { sampleId } from '../sample/ids';
import { serveAllWaitlists } from '../waitlist/makeOffers';

let app: App;
// Each test gets a new world, because the tests change prices, stock and events in place. Figures
// such as 240 General tickets or 150 RSVP places hold only from this starting state.
beforeEach(() => {
  app = createApp({ secret: 'test', isDevelopment: true });
});
// Two tests replace the clock. Restoring it here, not at their end, also works when an expectation
// in them fails, so that a moved date can't leak into the next test.
afterEach(() => jest.useRealTimers());

/**
 * Ids are computed from a kind and a name, so a test can name a record without looking it up
 * first. The text has to be built exactly as it is for the sample data, or the id belongs to
 * nothing.
 */
const eventId = (url: string) => sampleId('event', url);
const ticketId = (url: string, name: string) => sampleId('ticket', `${url} ${name}`);
/**
 * Returns the record itself, not a copy: setting `price` or `quantityAvailable` on the result
 * changes what the next call to the app sees. A misspelt name throws here and not as a puzzling
 * refusal later.
 */
const ticket = (url: string, name: string) => {
  const found = app.world.ticketTypes.get(ticketId(url, name));
  if (!found) throw new Error(`There is no ${name}`);
  return found;
};
/**
 * Writes straight into the stored event, past the checks that an organiser's edit would meet. The
 * url has to belong to an existing event, since for another one the change lands in an object that
 * nobody reads.
 */
const changeEvent = (url: string, change: Partial<Event>) =>
  Object.assign(app.world.events.get(eventId(url)) ?? {}, change);
const questionId = (name: string) => sampleId('question', `paper-lanterns ${name}`);

type Counts = Record<string, number>;
/**
 * Turns counts by ticket name, such as { General: 2 }, into the items of the request and resolves
 * to the cart's id. A refusal rejects, which the tests for forbidden choices rely on. The waitlist
 * entry is given only when somebody claims an offer.
 */
const createCart = async (who: string, url: string, counts: Counts, waitlistEntryId?: string) => {
  const items = Object.entries(counts).map(([name, quantity]) => ({
    resourceId: ticketId(url, name),
    quantity,
    resourceType: 'ticket' as const,
  }));
  const wish = { eventId: eventId(url), items, waitlistEntryId };
  return (await callAs(app, who).checkout.createCart.mutate(wish)).cartId;
};

/**
 * Hands the request directly to the app, so no server has to listen on that port; the host is
 * there because a Request needs a complete URL. The status isn't looked at: a refused payment
 * comes back as a body with `error`.
 */
const post = async (path: string, body: object) => {
  const request = new Request(`http://localhost:4000${path}`, { method: 'POST', body: JSON.stringify(body) });
  return (await app.handle(request)).json();
};

/** What the payment sheet does: it asks for the payment, shows it and lets the buyer press something. */
async function pay(who: string, cartId: string, outcome: PaymentOutcome = 'pay') {
  // This step can reject, and then nothing is confirmed below: it refuses a total that differs
  // from the one the buyer was shown. That is why the tests read the summary before they pay.
  const { paymentIntentClientSecret: clientSecret } = await callAs(
    app,
    who,
  ).checkout.updateCartWithPaymentIntent.mutate({ cartId });
  // A declined or cancelled payment doesn't reject here. It resolves to an object with `error`,
  // where a success has `paymentIntent`.
  return post('/stand-ins/payments/confirm', { clientSecret, outcome });
}

/** Ben sends all tickets of a cart's order to somebody, who accepts them. */
async function passOn(cartId: string, to: string) {
  // The order has to exist by now, so a cart must be paid or ordered for free first. The search
  // goes by the cart's id because that is what the tests hold.
  const order = [...app.world.orders.values()].find((candidate) => candidate.cartId === cartId);
  if (!order) throw new Error('This cart has no order');
  const { transferId } = await callAs(app, 'ben').order.transfer.transferTickets.mutate({
    orderId: order._id,
    recipientAccountId: sampleId('account', to),
    orderItems: order.tickets.map(({ id }) => id),
  });
  // The second half is done as the recipient: sending alone leaves the transfer open, and the
  // tests need the tickets to have changed hands.
  await callAs(app, to).order.transfer.updateTransferredOrder.mutate({ transferId, status: 'accepted' });
}

const summaryOf = (who: string, cartId: string) => callAs(app, who).checkout.getCheckoutSummary.query({ cartId });
/**
 * The answer has several forms: a full receipt for the buyer, a limited one for others,
 * `pendingOrderInfo` while a request waits for approval. It rejects with a message for the buyer
 * when no order came about.
 */
const orderOf = (who: string, cartId: string) => callAs(app, who).checkout.getOrderByCartId.query({ cartId });
/**
 * Joins upcoming and past orders, so that a test needn't care on which side of today the sample
 * event falls. Only the first 25 orders of this one event are read.
 */
const ordersOf = async (who: string, url: string) => {
  const page = await callAs(app, who).accounts.getAccountOrders.query({ limit: 25, eventIds: [eventId(url)] });
  return [...page.orders.upcomingOrders, ...page.orders.pastOrders];
};
/**
 * Leaves out the records with this prefix, which are there before a test does anything. What
 * remains are the payments that the test itself caused, so an empty list means that none was made.
 */
const payments = () =>
  [...app.world.standInPayments.records.values()].filter(({ id }) => !id.startsWith('pi_65b8d180'));

test('two tickets: the price that was shown, one payment, one order, two tickets less', async () => {
  const cartId = await createCart('ben', 'neon-harbour', { General: 2 });
  // The stock goes down when the cart is created, not when it is paid: 240 - 2 = 238.
  expect(ticket('neon-harbour', 'General').quantityAvailable).toBe(238);
  // Two tickets at 18 make 36, and the fee of 4 brings the total to 40. `stripeTotal` is the same
  // sum in cents, 4000, and it is the figure that the payment has to match below.
  expect(await summaryOf('ben', cartId)).toMatchObject({
    cartInfo: {
      items: [{ quantity: 2, descriptor: 'General', totalRawPrice: 36 }],
      feeBreakdown: [{ name: 'Service fee', totalFee: 4 }],
      total: 40,
      stripeTotal: 4000,
      currency: 'USD',
    },
    promoCodeInfo: { validCode: false },
  });

  expect(await pay('ben', cartId)).toMatchObject({ paymentIntent: { status: 'Succeeded', amount: 4000 } });
  const receipt = await orderOf('ben', cartId);
  expect(receipt).toMatchObject({ eventInfo: { eventUrl: 'neon-harbour' }, orderInfo: { numberOfItems: 2 } });

  // Taking the remaining orders apart from the first shows that the payment made exactly one
  // order, not just at least one.
  const [order, ...others] = await ordersOf('ben', 'neon-harbour');
  expect(others).toEqual([]);
  expect(order).toMatchObject({ cartId, total: 40, showQRCode: true, currency: 'USD' });
  expect(order.tickets).toHaveLength(2);
  expect(order.qrPayload).toMatch(new RegExp(`^https?://.*/${order.id}$`));
  // A longer payload makes a denser QR code, so the length is held between two limits, both
  // inclusive. A longer base address or id would show up here.
  expect(order.qrPayload.length).toBeGreaterThanOrEqual(50);
  expect(order.qrPayload.length).toBeLessThanOrEqual(62);
  expect(payments()).toMatchObject([{ cents: 4000, status: 'paid' }]);
  // Still 238: paying turns the held tickets into sold ones and must not take them from the stock
  // a second time.
  expect(ticket('neon-harbour', 'General').quantityAvailable).toBe(238);
});

test('declined, cancelled, then paid: one charge; a lost answer and a press more change nothing', async () => {
  const cartId = await createCart('ben', 'neon-harbour', { General: 1 });
  await summaryOf('ben', cartId);
  expect(await pay('ben', cartId, 'decline')).toEqual({
    error: { code: 'Failed', message: 'Your card was declined.' },
  });
  expect(await pay('ben', cartId, 'cancel')).toMatchObject({ error: { code: 'Canceled' } });
  // After a declined and a cancelled attempt there is no order, and the buyer is told that no
  // money was taken. The cart stays usable, as the next attempts show.
  await expect(orderOf('ben', cartId)).rejects.toThrow('You have not been charged');

  // Here the payment goes through although the buyer is told that it failed. The next press has to
  // find that payment and report its success; starting another would charge twice, which the two
  // counts of 1 rule out.
  expect(await pay('ben', cartId, 'pay and lose the answer')).toMatchObject({ error: { code: 'Failed' } });
  expect(await pay('ben', cartId)).toMatchObject({ paymentIntent: { status: 'Succeeded' } });
  expect(await ordersOf('ben', 'neon-harbour')).toHaveLength(1);
  expect(payments()).toHaveLength(1);
});

// The columns are the code as typed, whether it counts, the total and the discount. Spaces and
// case don't matter. For ' ten ' the discount is 10% of the 36 for the tickets, 3.6, so 40 - 3.6 =
// 36.4 and the fee stays. With 'AllFree' the fee of 4 goes too, as the total is 0 and not 4.
test.each([
  [' ten ', true, 36.4, 3.6],
  ['OLD', false, 40, 0],
  ['nonsense', false, 40, 0],
  ['AllFree', true, 0, 36],
])('the code "%s"', async (promoCodeValue, promoCodeIsValid, total, discount) => {
  const cartId = await createCart('ben', 'neon-harbour', { General: 2 });
  // A code that doesn't count is no error: the call resolves with `false`, and the cart keeps its
  // full price of 40.
  expect(await callAs(app, 'ben').checkout.updateCart.mutate({ cartId, promoCodeValue })).toEqual({
    cartId,
    promoCodeIsValid,
  });
  expect(await summaryOf('ben', cartId)).toMatchObject({
    cartInfo: { total },
    promoCodeInfo: { validCode: promoCodeIsValid, discount },
  });
});

test('sales tax is paid on what a discount leaves', async () => {
  changeEvent('neon-harbour', { salesTaxPercent: 10 });
  const cartId = await createCart('ben', 'neon-harbour', { General: 2 });
  await callAs(app, 'ben').checkout.updateCart.mutate({ cartId, promoCodeValue: 'TEN' });
  // The discount comes first: 36 - 3.6 = 32.4. Tax is 10% of that, 3.24, and the fee of 4 is added
  // untaxed: 32.4 + 3.24 + 4 = 39.64. Taxing before the discount would give 3.6.
  expect(await summaryOf('ben', cartId)).toMatchObject({ cartInfo: { salesTax: 3.24, total: 39.64 } });
  await pay('ben', cartId);
  expect(payments()).toMatchObject([{ cents: 3964 }]);
});

test("a code's last use belongs to the cart that holds it", async () => {
  const [first, second] = [
    await createCart('ben', 'neon-harbour', { General: 1 }),
    await createCart('dan', 'neon-harbour', { General: 1 }),
  ];
  const apply = (who: string, cartId: string) =>
    callAs(app, who).checkout.updateCart.mutate({ cartId, promoCodeValue: 'LAST' });
  // Applying the code already reserves its last use, long before anything is paid. Otherwise two
  // open carts could both be promised the same discount.
  expect(await apply('ben', first)).toMatchObject({ promoCodeIsValid: true });
  expect(await apply('dan', second)).toMatchObject({ promoCodeIsValid: false });
  await createCart('ben', 'neon-harbour', { VIP: 1 }); // takes the place of his first cart
  // A different choice for the same event replaced the cart that held the code, and the use went
  // back with it. Without that, an abandoned cart would keep the code from everybody else.
  expect(await apply('dan', second)).toMatchObject({ promoCodeIsValid: true });
});

test('nobody is charged a total that they have not seen', async () => {
  const cartId = await createCart('ben', 'neon-harbour', { General: 2 });
  await summaryOf('ben', cartId);
  ticket('neon-harbour', 'General').price = 20;
  // Two tickets now cost 40 and the fee becomes 4.40. The refusal itself names the new total,
  // which counts as showing it: the second press succeeds without another look at the summary.
  await expect(pay('ben', cartId)).rejects.toThrow('$44.40');
  expect(await pay('ben', cartId)).toMatchObject({ paymentIntent: { amount: 4440 } });
});

test('only what costs nothing is free', async () => {
  const free = (who: string, cartId: string) => callAs(app, who).checkout.createFreeOrder.mutate({ cartId });
  const cartId = await createCart('ben', 'neon-harbour', { General: 2 });
  // The refusal depends on the cart's total, 40 here, and not on which call the client chose.
  // Without it, anybody could order paid tickets for nothing.
  expect(await refusalOf(free('ben', cartId))).toBe('BAD_REQUEST');
  await summaryOf('ben', cartId);
  // The secret is fetched while the cart still costs 40, as if the payment sheet were open in
  // another window when the code is applied.
  const { paymentIntentClientSecret: clientSecret } = await callAs(
    app,
    'ben',
  ).checkout.updateCartWithPaymentIntent.mutate({ cartId });

  await callAs(app, 'ben').checkout.updateCart.mutate({ cartId, promoCodeValue: 'ALLFREE' });
  // Pressed twice on purpose: the second call has to resolve as well and leave the single order
  // that is expected below.
  await free('ben', cartId);
  await free('ben', cartId);
  expect(await ordersOf('ben', 'neon-harbour')).toMatchObject([{ total: 0, discountCode: 'ALLFREE' }]);
  // The sheet that was still open takes no money any more.
  expect(await post('/stand-ins/payments/confirm', { clientSecret, outcome: 'pay' })).toMatchObject({ error: {} });
});

// Each row is a case, the buyer, the event, the choice and a part of the message. Ada's row asks
// for 9, which is within the limit of 10; it fails because she already has 2, so 8 are left to
// her. Six seats fail because they are no multiple of 4. The hidden ticket is reported as not
// found, without a word about its password.
test.each<[string, string, string, Counts, string]>([
  ['a sold-out ticket', 'ben', 'last-call', { 'Standing room': 1 }, 'sold out'],
  ['more than is left', 'ben', 'warehouse-tba', { 'First release': 71 }, 'Only 70'],
  ['more than one may buy', 'ben', 'neon-harbour', { General: 11 }, 'up to 10'],
  ['more, counting what one has', 'ada', 'neon-harbour', { General: 9 }, 'up to 8'],
  ['half a pack', 'ben', 'tuesday-jazz', { 'Table for four': 6 }, 'packs of 4'],
  ['a hidden ticket without its password', 'ben', 'neon-harbour', { Backstage: 1 }, "couldn't find"],
  ['a ticket that is not on sale yet', 'ben', 'warehouse-tba', { 'Second release': 1 }, 'not on sale yet'],
  ['a past event', 'ben', 'last-new-year', { 'All night': 1 }, 'has ended'],
  ['a draft', 'ben', 'tuesday-jazz-9', { 'Bar seat': 1 }, 'not on sale'],
])('no cart for %s', async (_, who, url, counts, message) => {
  // The stock is kept as text because the records are live objects: a list of them would change
  // along with the world and match itself. The comparison shows that a refused choice has taken
  // nothing, from any ticket type.
  const before = JSON.stringify([...app.world.ticketTypes.values()]);
  await expect(createCart(who, url, counts)).rejects.toThrow(message);
  expect(JSON.stringify([...app.world.ticketTypes.values()])).toBe(before);
});

test('a cart is its buyer’s alone, and an order id goes only to the team', async () => {
  const cartId = await createCart('ben', 'neon-harbour', { General: 1 });
  await summaryOf('ben', cartId);
  const ada = callAs(app, 'ada').checkout;
  // Reading, changing, paying and ordering all answer NOT_FOUND to a stranger, so the answer
  // doesn't tell that a cart with this id exists.
  for (const call of [
    ada.getCheckoutSummary.query({ cartId }),
    ada.updateCart.mutate({ cartId, affirmSelected: true }),
    ada.updateCartWithPaymentIntent.mutate({ cartId }),
    ada.createFreeOrder.mutate({ cartId }),
  ]) {
    expect(await refusalOf(call)).toBe('NOT_FOUND');
  }
  await pay('ben', cartId);
  const [{ id: orderId }] = await ordersOf('ben', 'neon-harbour');
  // Once there is an order, the same question gets an answer according to who asks. Ada's is
  // compared in full, with an empty order id, so that no further field can slip in; Olivia gets
  // the id and the buyer's name.
  expect(await orderOf('ada', cartId)).toEqual({ limitedResponse: true, orderId: '' });
  expect(await orderOf('olivia', cartId)).toEqual({ limitedResponse: true, orderId, orderAccountName: 'Ben' });
  expect(await orderOf('DOOR01', cartId)).toMatchObject({ orderId });
});

test('tickets are held for ten minutes; then the payment ends first, and the tickets go back', async () => {
  // Only the clock is replaced. The listed functions stay real because the app's promises and
  // streams wait for them, and a call would hang if they stood still.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'setTimeout', 'setInterval'] });
  const cartId = await createCart('ben', 'neon-harbour', { General: 2 });
  // The same choice again gives the same cart and doesn't hold two more tickets: the stock is 238
  // below, not 236.
  expect(await createCart('ben', 'neon-harbour', { General: 2 })).toBe(cartId);
  await summaryOf('ben', cartId);
  const { paymentIntentClientSecret: clientSecret } = await callAs(
    app,
    'ben',
  ).checkout.updateCartWithPaymentIntent.mutate({ cartId });

  jest.setSystemTime(Date.now() + 9 * 60_000);
  await everyMinute(app.world);
  expect(ticket('neon-harbour', 'General').quantityAvailable).toBe(238);
  // Together with the first step 11 minutes have passed, one more than the cart may last. The
  // tickets go back when everyMinute runs, which is why it is called after each move of the clock.
  jest.setSystemTime(Date.now() + 2 * 60_000);
  await everyMinute(app.world);
  expect(ticket('neon-harbour', 'General').quantityAvailable).toBe(240);
  // The sheet was opened before the cart ran out. Its secret has to be dead by the time the
  // tickets are back on sale, or somebody could pay for places that others may already have.
  expect(await post('/stand-ins/payments/confirm', { clientSecret, outcome: 'pay' })).toMatchObject({ error: {} });
  expect(await refusalOf(summaryOf('ben', cartId))).toBe('NOT_FOUND');
});

test('an event that is withdrawn while somebody pays gives the money back, once', async () => {
  const cartId = await createCart('ben', 'neon-harbour', { General: 2 });
  await summaryOf('ben', cartId);
  const { paymentIntentClientSecret: clientSecret } = await callAs(
    app,
    'ben',
  ).checkout.updateCartWithPaymentIntent.mutate({ cartId });
  // The order of steps matters: the payment is prepared while the event is on sale, and the event
  // is withdrawn before the buyer presses. The money then arrives for something that can't be
  // delivered.
  changeEvent('neon-harbour', { status: 'draft' });
  await post('/stand-ins/payments/confirm', { clientSecret, outcome: 'pay' });
  // Asked twice, because a receipt page may be loaded again. The nested list below holds one
  // payment with one refund of 4000 cents, and there is a single message, so the second look
  // repeated neither.
  await expect(orderOf('ben', cartId)).rejects.toThrow('refunded in full');
  await expect(orderOf('ben', cartId)).rejects.toThrow('refunded in full');
  expect(payments().map(({ refunds }) => [...refunds.values()])).toEqual([[4000]]);
  expect(app.world.outbox).toMatchObject([{ body: expect.stringContaining('refunded in full') }]);
  expect(ticket('neon-harbour', 'General').quantityAvailable).toBe(240);
});

test.each<[Partial<Event>, string]>([
  [{ status: 'draft' }, 'not on sale'],
  [{ endUtc: '2020-01-01T00:00:00.000Z' }, 'has ended'],
])('an open cart is neither paid nor ordered once its event is %j', async (change, message) => {
  const paid = await createCart('ben', 'neon-harbour', { General: 1 });
  const free = await createCart('ben', 'rooftop-rsvp', { RSVP: 1 });
  await summaryOf('ben', paid);
  // Both carts were opened while their events were on sale. Paying and ordering for free are
  // separate ways to an order, and each has to check the event again at its end.
  changeEvent('neon-harbour', change);
  changeEvent('rooftop-rsvp', change);
  await expect(pay('ben', paid)).rejects.toThrow(message);
  await expect(callAs(app, 'ben').checkout.createFreeOrder.mutate({ cartId: free })).rejects.toThrow(message);
  await expect(createCart('ben', 'neon-harbour', { General: 1 })).rejects.toThrow(message);
  expect(payments()).toEqual([]);
});

test('who holds the last ticket and comes back can still choose it, and nobody else', async () => {
  // With one place left, Ben's cart brings the stock to 0. The button must count what his own cart
  // holds, or he would be told that his own place is sold out.
  ticket('rooftop-rsvp', 'RSVP').quantityAvailable = 1;
  const cartId = await createCart('ben', 'rooftop-rsvp', { RSVP: 1 });
  const buttonOf = async (who: string) => {
    const { eventPageButtonInfo } = await callAs(app, who).events.getEventTickets.query({
      eventId: eventId('rooftop-rsvp'),
      availabilityFilter: 'event_page',
      includeEventPageButtonInfo: true,
    });
    return eventPageButtonInfo?.text;
  };
  expect([await buttonOf('ben'), await buttonOf('cleo')]).toEqual(['RSVP', 'This event is sold out']);
  expect(await createCart('ben', 'rooftop-rsvp', { RSVP: 1 })).toBe(cartId);
});

test('a receipt tells a hidden address only as long as its buyer holds a ticket', async () => {
  changeEvent('rooftop-rsvp', { isLocationHiddenUntilEventDate: true });
  const cartId = await createCart('ben', 'rooftop-rsvp', { RSVP: 1 });
  const { checkout } = callAs(app, 'ben');
  await checkout.createFreeOrder.mutate({ cartId });
  const address = async () => {
    const receipt = await checkout.getOrderByCartId.query({ cartId });
    // The answer may be a shorter form without `eventInfo`. The expression then gives `false`,
    // which fits neither expectation below, so the test can't pass by accident.
    return typeof receipt === 'object' && 'eventInfo' in receipt && receipt.eventInfo.address;
  };
  expect(await address()).toMatch('76 North 4th Street');
  const order = app.world.orders.get(app.world.carts.get(cartId)?.orderId ?? '');
  // Marks each ticket as sent by setting the field directly. The buyer's order still exists, but
  // no ticket in it is his, and the receipt has to stop telling the address.
  for (const sent of order?.tickets ?? []) sent.sentToTransferId = sampleId('transfer', 'to ada');
  expect(await address()).toBe('');
});

test('questions: answers stay, files are checked, and what is required is required', async () => {
  const cartId = await createCart('ben', 'paper-lanterns', { 'Both days': 1 });
  const ben = callAs(app, 'ben');
  const { checkoutFieldsAndResponses: questions = [] } = await summaryOf('ben', cartId);
  // Each question fills one of the three fields, depending on its kind, and an unanswered one is
  // present but empty: `''` for a text or a file, `[]` for a choice of several.
  expect(questions.map(({ answer, answers, url }) => answer ?? answers ?? url)).toEqual(['', [], '', '']);
  expect(await refusalOf(ben.checkout.createFreeOrder.mutate({ cartId }))).toBe('BAD_REQUEST');

  // Everything is sent as a JPEG with the same name, so that only the bytes can decide. The text
  // '%PDF-1.7' is accepted under this label and '<script>' is not. With 'latin1' each character of
  // a text becomes one byte; for a Buffer the encoding is ignored.
  const upload = (bytes: string | Buffer, id = cartId) =>
    ben.customCheckoutFields.uploadCustomCheckoutFieldFile.mutate({
      cartId: id,
      eventId: eventId('paper-lanterns'),
      base64File: `data:image/jpeg;base64,${Buffer.from(bytes as string, 'latin1').toString('base64')}`,
      fileName: 'image.jpg',
    });
  expect(await refusalOf(upload('<script>'))).toBe('BAD_REQUEST');
  expect(await refusalOf(upload('%PDF-1.7', sampleId('cart', 'of somebody else')))).toBe('NOT_FOUND');
  // A tiny picture that carries a position, as photos from a phone often do. The stored one is
  // expected to have no EXIF data at all, so that a buyer doesn't hand over a location along with
  // the picture.
  const photo = await sharp({ create: { width: 8, height: 8, channels: 3, background: 'teal' } })
    .withExif({ IFD3: { GPSLatitude: '40/1 42/1 0/1' } })
    .jpeg()
    .toBuffer();
  const [url, other] = [await upload('%PDF-1.7'), await upload(photo)];
  const kept = sharp(app.world.checkoutFiles.get(other)?.body);
  expect([await sharp(photo).metadata(), await kept.metadata()].map(({ exif }) => !!exif)).toEqual([true, false]);
  // What comes back is the key under which `checkoutFiles` keeps the file. Both uploads have the
  // same file name, so the parts between have to differ, or the second would overwrite the first.
  expect(url).toMatch(/^customCheckoutFields\/\w+\/\w+\/\w+\/image\.jpg$/);
  expect(other).not.toBe(url);

  const answer = (given: { fieldId: string; answer?: string; answers?: string[]; url?: string }[]) =>
    ben.checkout.updateCart.mutate({ cartId, checkoutResponses: given });
  // Answers are checked against their question: 'v2.0' is refused where 'Lotus' and 'Boat' are
  // accepted below. A url that merely starts like a key is refused too, since no upload returned
  // it.
  expect(await refusalOf(answer([{ fieldId: questionId('workshops'), answers: ['v2.0'] }]))).toBe('BAD_REQUEST');
  expect(await refusalOf(answer([{ fieldId: questionId('pattern'), url: 'customCheckoutFields/x' }]))).toBe(
    'BAD_REQUEST',
  );
  await answer([
    { fieldId: questionId('wish'), answer: ' ' },
    { fieldId: questionId('workshops'), answers: ['Lotus', 'Boat'] },
    { fieldId: questionId('pattern'), url },
  ]);
  // An empty url takes the file out of the answer and deletes it from the store. The other upload
  // was never part of an answer and stays. Only the field that was sent changes; the answers to
  // the wish and the workshops remain.
  await answer([{ fieldId: questionId('pattern'), url: '' }]);
  expect([url, other].map((key) => app.world.checkoutFiles.has(key))).toEqual([false, true]);
  expect((await summaryOf('ben', cartId)).checkoutFieldsAndResponses).toMatchObject([
    { answer: ' ' },
    { answers: ['Lotus', 'Boat'] },
    { answer: '' },
    { url: '' },
  ]);
  // The order goes through although the third question and the file are empty, so these two aren't
  // required. The refusal above came from the first two.
  await ben.checkout.createFreeOrder.mutate({ cartId });
  expect(await orderOf('ben', cartId)).toMatchObject({ orderInfo: { numberOfItems: 1 } });
});

test('an RSVP: a second press finds the same receipt, and giving it back frees the place', async () => {
  const ben = callAs(app, 'ben');
  const cartId = await createCart('ben', 'rooftop-rsvp', { RSVP: 1 });
  await ben.checkout.createFreeOrder.mutate({ cartId });
  // The RSVP is already complete, so choosing again leads back to its cart, and with that to its
  // receipt. No second place is taken: 150 - 1 = 149.
  expect(await createCart('ben', 'rooftop-rsvp', { RSVP: 1 })).toBe(cartId);
  expect(ticket('rooftop-rsvp', 'RSVP').quantityAvailable).toBe(149);

  await ben.events.cancelRSVP.mutate({ eventId: eventId('rooftop-rsvp') });
  expect(ticket('rooftop-rsvp', 'RSVP').quantityAvailable).toBe(150);
  expect(await ordersOf('ben', 'rooftop-rsvp')).toEqual([]);
  // Giving back twice must neither fail nor free a second place, which would push the stock to
  // 151.
  await ben.events.cancelRSVP.mutate({ eventId: eventId('rooftop-rsvp') });
  expect(ticket('rooftop-rsvp', 'RSVP').quantityAvailable).toBe(150);
  const next = await createCart('ben', 'rooftop-rsvp', { RSVP: 1 });
  expect(next).not.toBe(cartId);

  // Neither who has been let in with a later RSVP nor who has paid can give their ticket back like this.
  await ben.checkout.createFreeOrder.mutate({ cartId: next });
  // Sets the mark that a scan at the door would leave, on the order of the second RSVP only.
  // Somebody who is already inside must not free a place.
  for (const { cartId: id, tickets } of app.world.orders.values()) if (id === next) tickets[0].scanned = true;
  expect(await refusalOf(ben.events.cancelRSVP.mutate({ eventId: eventId('rooftop-rsvp') }))).toBe('CONFLICT');
  const ada = callAs(app, 'ada');
  expect(await refusalOf(ada.events.cancelRSVP.mutate({ eventId: eventId('neon-harbour') }))).toBe('CONFLICT');
});

test('an RSVP stays one when its event sells tickets, and a paid ticket never becomes one', async () => {
  const { events, checkout } = callAs(app, 'ben');
  const rsvp = await createCart('ben', 'rooftop-rsvp', { RSVP: 1 });
  await checkout.createFreeOrder.mutate({ cartId: rsvp });
  const paid = await createCart('ben', 'neon-harbour', { General: 1 });
  await summaryOf('ben', paid);
  await pay('ben', paid);
  await orderOf('ben', paid);
  // The two events swap their kind after the orders were made. Whether an order can be given back
  // has to follow from how it was obtained, not from what the event is now.
  changeEvent('rooftop-rsvp', { isRSVPEvent: false });
  changeEvent('neon-harbour', { isRSVPEvent: true });

  const question = { availabilityFilter: 'event_page', includeEventPageButtonInfo: true } as const;
  const { eventPageButtonInfo } = await events.getEventTickets.query({ eventId: eventId('neon-harbour'), ...question });
  // The button goes by the event's present kind and calls even Ben's paid ticket an RSVP.
  // Cancelling must not trust the same flag, or a paid ticket could be given back like a free one.
  expect(eventPageButtonInfo).toMatchObject({ text: "You have RSVP'd to this event", enabled: false });
  await passOn(paid, 'cleo');
  expect(await refusalOf(callAs(app, 'cleo').events.cancelRSVP.mutate({ eventId: eventId('neon-harbour') }))).toBe(
    'CONFLICT',
  );
  expect(await ordersOf('ben', 'rooftop-rsvp')).toMatchObject([{ isSelfCancellableRSVPOrder: true }]);
  await events.cancelRSVP.mutate({ eventId: eventId('rooftop-rsvp') });
  expect(await ordersOf('ben', 'rooftop-rsvp')).toEqual([]);
});

test('what was paid because an RSVP event got a price meanwhile is no RSVP, for nobody', async () => {
  const cartId = await createCart('ben', 'rooftop-rsvp', { RSVP: 1 });
  // The cart was opened while the place was free, and the price arrives before the order. The
  // summary is read after the change, so that 20 and its fee count as seen and the payment is
  // accepted.
  ticket('rooftop-rsvp', 'RSVP').price = 20;
  changeEvent('rooftop-rsvp', { isRSVPEvent: false });
  await summaryOf('ben', cartId);
  await pay('ben', cartId);
  await orderOf('ben', cartId);

  const cancel = (who: string) =>
    refusalOf(callAs(app, who).events.cancelRSVP.mutate({ eventId: eventId('rooftop-rsvp') }));
  expect(await cancel('ben')).toBe('CONFLICT');
  // Repeated for the recipient, since a transfer must not lose the fact that the ticket was paid
  // for.
  await passOn(cartId, 'cleo');
  expect(await cancel('cleo')).toBe('CONFLICT');
});

test('who has passed an RSVP on gets a new one, not the old receipt', async () => {
  const ben = callAs(app, 'ben');
  const first = await createCart('ben', 'rooftop-rsvp', { RSVP: 1 });
  await ben.checkout.createFreeOrder.mutate({ cartId: first });
  await passOn(first, 'cleo');

  const second = await createCart('ben', 'rooftop-rsvp', { RSVP: 1 });
  // Ben no longer holds a ticket from the first order, so that receipt would be of no use to him.
  // Both places are taken, 150 - 2 = 148, and from then on choosing again finds the second cart.
  expect(second).not.toBe(first);
  await ben.checkout.createFreeOrder.mutate({ cartId: second });
  expect(ticket('rooftop-rsvp', 'RSVP').quantityAvailable).toBe(148);
  expect(await createCart('ben', 'rooftop-rsvp', { RSVP: 1 })).toBe(second);
});

test('who has two RSVPs gives back one, or both', async () => {
  // Ben answers twice and passes on each ticket, because one person who holds an RSVP is led back
  // to it. Cleo ends up with two separate orders.
  for (let count = 0; count < 2; count++) {
    const cartId = await createCart('ben', 'rooftop-rsvp', { RSVP: 1 });
    await callAs(app, 'ben').checkout.createFreeOrder.mutate({ cartId });
    await passOn(cartId, 'cleo');
  }
  const { events } = callAs(app, 'cleo');
  const [own, friends] = await ordersOf('cleo', 'rooftop-rsvp');
  const one = { eventId: eventId('rooftop-rsvp'), orderId: friends.id };
  // Names one order and presses twice. The second press must not fall through to her other RSVP:
  // 150 - 2 + 1 = 149, and `own` is still there.
  for (let press = 0; press < 2; press++) await events.cancelRSVP.mutate(one);
  expect(await ordersOf('cleo', 'rooftop-rsvp')).toMatchObject([{ id: own.id, isSelfCancellableRSVPOrder: true }]);
  expect(ticket('rooftop-rsvp', 'RSVP').quantityAvailable).toBe(149);
  // Ben made this RSVP, but its ticket is Cleo's now, and his knowing the order's id doesn't let
  // him cancel it.
  expect(await refusalOf(callAs(app, 'ben').events.cancelRSVP.mutate({ ...one, orderId: own.id }))).toBe('CONFLICT');

  // Without an order id the call gives back whatever RSVP is left for the event.
  await events.cancelRSVP.mutate({ eventId: one.eventId });
  expect(await ordersOf('cleo', 'rooftop-rsvp')).toEqual([]);
});

test('a guest of an RSVP who claims another ticket gets that one, not the old receipt', async () => {
  changeEvent('velvet-hour', { isRSVPEvent: true });
  // Stalls become free and get one place, so that Ada can be a guest before she claims her offer
  // for Balcony.
  Object.assign(ticket('velvet-hour', 'Stalls'), { price: 0, quantityAvailable: 1 });
  const guest = await createCart('ada', 'velvet-hour', { Stalls: 1 });
  await callAs(app, 'ada').checkout.createFreeOrder.mutate({ cartId: guest });
  const claim = () => createCart('ada', 'velvet-hour', { Balcony: 1 }, sampleId('waitlist entry', 'ada offered'));
  const claimed = await claim();
  // The shortcut that leads a guest back to the receipt must not catch a claim, or the offer would
  // be lost. Claiming again finds the claim's own cart.
  expect(claimed).not.toBe(guest);
  expect(await claim()).toBe(claimed);
});

test('who comes back through a link buys through it', async () => {
  const choose = (link: object) =>
    callAs(app, 'ben').checkout.createCart.mutate({
      eventId: eventId('neon-harbour'),
      items: [{ resourceId: ticketId('neon-harbour', 'General'), quantity: 1, resourceType: 'ticket' }],
      ...link,
    });
  const links = { affiliatePublicId: 'cleo', trackingLink: 'newsletter' };
  const { cartId } = await choose({});
  // The first round adds the links to a cart that was opened without them, the second comes
  // without any. The cart has to stay the same and keep what it learned, so a later plain visit
  // doesn't erase where the buyer came from.
  for (const link of [links, {}]) expect(await choose(link)).toEqual({ cartId });
  expect(app.world.carts.get(cartId)).toMatchObject(links);
});

test.each([
  ['approved', 'paid', 1, true],
  ['denied', 'cancelled', 0, false],
] as const)('a paid request that is %s', async (status, payment, orders, isAttendee) => {
  ticket('neon-harbour', 'VIP').approvalRequired = true;
  const cartId = await createCart('ben', 'neon-harbour', { VIP: 1 });
  expect(await summaryOf('ben', cartId)).toMatchObject({ cartInfo: { approvalRequired: true } });
  // The amount is only reserved at this point: 'RequiresCapture' means that no money has moved.
  // Approval turns the payment into 'paid', and a denial ends it as 'cancelled'.
  expect(await pay('ben', cartId)).toMatchObject({ paymentIntent: { status: 'RequiresCapture' } });
  expect(await orderOf('ben', cartId)).toMatchObject({ pendingOrderInfo: {} });
  expect(await ordersOf('ben', 'neon-harbour')).toEqual([]);

  const input = { eventId: eventId('neon-harbour') };
  expect(await refusalOf(callAs(app, 'ada').order.getPendingApprovals.query(input))).toBe('FORBIDDEN');
  const { order } = callAs(app, 'olivia');
  const [{ _id: id }] = (await order.getPendingApprovals.query(input)).pendingOrders;
  await order.updatePendingApprovals.mutate({ ...input, updates: [{ id, status }] });
  expect(payments()).toMatchObject([{ status: payment }]);
  expect(await ordersOf('ben', 'neon-harbour')).toHaveLength(orders);
  const link = { url: 'neon-harbour', isUsingShortLink: false, buildAttendeeData: true };
  expect(await callAs(app, 'ben').events.getEventByUrl.query(link)).toMatchObject({
    attendeeData: { isAttendee, isAwaitingApproval: false },
  });
});

test('a payment brings what was agreed on, also when "Require Approval" is switched meanwhile', async () => {
  const vip = ticket('neon-harbour', 'VIP');
  // The flag given is the one in force while the buyer agrees, and it is turned round between
  // preparing and confirming the payment. Each run sets it anew, since the run before left it the
  // other way round.
  const orderAfterSwitch = async (who: string, approvalRequired: boolean) => {
    vip.approvalRequired = approvalRequired;
    const cartId = await createCart(who, 'neon-harbour', { VIP: 1 });
    await summaryOf(who, cartId);
    const { checkout } = callAs(app, who);
    const { paymentIntentClientSecret } = await checkout.updateCartWithPaymentIntent.mutate({ cartId });
    vip.approvalRequired = !approvalRequired;
    await post('/stand-ins/payments/confirm', { clientSecret: paymentIntentClientSecret, outcome: 'pay' });
    return orderOf(who, cartId);
  };
  expect(await orderAfterSwitch('ben', false)).toMatchObject({ orderInfo: {} });
  expect(await orderAfterSwitch('cleo', true)).toMatchObject({ pendingOrderInfo: {} });
  // Ben agreed to buy and is charged, although approval was required when he pressed. Cleo agreed
  // to ask, so her money stays reserved even though nobody had to ask any more.
  expect(payments()).toMatchObject([{ status: 'paid' }, { status: 'authorised' }]);
});

test('who asks for a paid ticket hears once that the request was sent', async () => {
  ticket('neon-harbour', 'VIP').approvalRequired = true;
  const cartId = await createCart('ben', 'neon-harbour', { VIP: 1 });
  await summaryOf('ben', cartId);
  // Empties the outbox, so that the exact comparison below sees only what the payment and the
  // calls after it send.
  app.world.outbox = [];
  await pay('ben', cartId);
  // Two looks at the receipt and the minute's work run at the same time, and another press
  // follows. Each of them may find the payment, but only one may send the message.
  await Promise.all([orderOf('ben', cartId), orderOf('ben', cartId), everyMinute(app.world)]);
  await callAs(app, 'ben').checkout.updateCartWithPaymentIntent.mutate({ cartId });
  const price = (payments()[0].cents / 100).toFixed(2);
  expect(app.world.outbox.map(({ body }) => body)).toEqual([
    `Your request for Neon Harbour was sent. You will be charged $${price} only if it is approved.`,
  ]);
});

test.each([
  ['neon-harbour', 'VIP'],
  ['rooftop-rsvp', 'RSVP'],
])('a request for %s waits for its answer, however long, and also when nobody new has to ask', async (url, name) => {
  const type = ticket(url, name);
  type.approvalRequired = true;
  const cartId = await createCart('ben', url, { [name]: 1 });
  // A total of 0 is falsy, so the paid ticket and the RSVP take their different ways to the same
  // waiting request.
  if ((await summaryOf('ben', cartId)).cartInfo.total) await pay('ben', cartId);
  else await callAs(app, 'ben').checkout.createFreeOrder.mutate({ cartId });
  await orderOf('ben', cartId);

  type.approvalRequired = false;
  // Makes the request eight days old without touching the clock. Neither its age nor the
  // switched-off approval may let the minute's work accept or drop it; only the organiser's answer
  // below does that.
  Object.assign(app.world.carts.get(cartId) ?? {}, { requestedAt: subDays(new Date(), 8).toISOString() });
  await everyMinute(app.world);
  expect(await orderOf('ben', cartId)).toMatchObject({ pendingOrderInfo: {} });
  expect(payments().filter(({ status }) => status !== 'authorised')).toEqual([]);

  const updates = [{ id: cartId, status: 'approved' as const }];
  await callAs(app, 'olivia').order.updatePendingApprovals.mutate({ eventId: eventId(url), updates });
  expect(await ordersOf('ben', url)).toHaveLength(1);
});

test('a waitlist offer: for its owner, once, and whoever gave the ticket back is paid', async () => {
  const entryId = sampleId('waitlist entry', 'ada offered');
  const claim = (who: string) => createCart(who, 'velvet-hour', { Balcony: 1 }, entryId);
  // Somebody else's offer looks as if it didn't exist, while the owner of an expired one is told
  // of a conflict.
  expect(await refusalOf(claim('ben'))).toBe('NOT_FOUND');
  expect(
    await refusalOf(createCart('ada', 'velvet-hour', { Stalls: 2 }, sampleId('waitlist entry', 'ada expired'))),
  ).toBe('CONFLICT');

  const cartId = await claim('ada');
  await summaryOf('ada', cartId);
  await pay('ada', cartId);
  await everyMinute(app.world);
  expect(app.world.waitlistEntries.get(entryId)?.status).toBe('offered-purchased');
  // The claimed ticket came from the offer and not from the public stock, so buying it leaves 0.
  // It is one that Cleo had given back: her order shows one returned ticket and a refund of 24.
  expect(ticket('velvet-hour', 'Balcony').quantityAvailable).toBe(0);
  const [sellers] = await ordersOf('cleo', 'velvet-hour');
  expect(sellers).toMatchObject({ refundAmount: 24 });
  expect(sellers.tickets.filter(({ isReturned }) => isReturned)).toHaveLength(1);
  expect(await refusalOf(claim('ada'))).toBe('CONFLICT');
});

test('declining an offer ends its checkout', async () => {
  const waitlistEntryId = sampleId('waitlist entry', 'ada offered');
  const cartId = await createCart('ada', 'velvet-hour', { Balcony: 1 }, waitlistEntryId);
  await callAs(app, 'ada').waitlist.updateWaitlistEntry.mutate({ waitlistEntryId, status: 'offered-declined' });
  // The cart has to end with the offer, or Ada could still pay for a ticket that may go to the
  // next in line.
  expect(await refusalOf(summaryOf('ada', cartId))).toBe('NOT_FOUND');
});

test('an offer that waits for approval is neither claimed again nor declined', async () => {
  ticket('velvet-hour', 'Balcony').approvalRequired = true;
  const waitlistEntryId = sampleId('waitlist entry', 'ada offered');
  const claim = () => createCart('ada', 'velvet-hour', { Balcony: 1 }, waitlistEntryId);
  const cartId = await claim();
  await summaryOf('ada', cartId);
  await pay('ada', cartId);
  await expect(claim()).rejects.toThrow('already claimed');
  const { waitlist } = callAs(app, 'ada');
  await expect(waitlist.updateWaitlistEntry.mutate({ waitlistEntryId, status: 'offered-declined' })).rejects.toThrow(
    'already claimed',
  );
  // The whole answer is turned into text, so the entry's id is found wherever it might appear in
  // it.
  const isShown = async () => JSON.stringify(await waitlist.getActiveWaitlistEntriesForUser.query({ limit: 9 }));
  expect(await isShown()).not.toContain(waitlistEntryId);

  // Who is denied has no offer any more, and its tickets are free for others.
  const [returned] = [...app.world.ticketReleases.values()].filter((release) => release.status === 'offered');
  const updates = [{ id: cartId, status: 'denied' as const }];
  await callAs(app, 'olivia').order.updatePendingApprovals.mutate({ eventId: eventId('velvet-hour'), updates });
  expect([await isShown(), returned.status]).toEqual([expect.not.stringContaining(waitlistEntryId), 'available']);
  await expect(orderOf('ada', cartId)).rejects.toThrow('You have not been charged.');
});

test('who comes with a returned ticket gets in, as long as its next holder only waits for approval', async () => {
  ticket('velvet-hour', 'Balcony').approvalRequired = true;
  const entryId = sampleId('waitlist entry', 'ada offered');
  const cartId = await createCart('ada', 'velvet-hour', { Balcony: 1 }, entryId);
  await summaryOf('ada', cartId);
  await pay('ada', cartId);
  await orderOf('ada', cartId);

  const [{ id: orderId, tickets }] = await ordersOf('cleo', 'velvet-hour');
  // Takes the tickets whose return is still only offered, and those with which nothing is going
  // on. The one promised to Ada is among the two that are let in.
  const items = tickets
    .filter(({ isReturnOffered, isPendingOrCompletedAction }) => isReturnOffered || !isPendingOrCompletedAction)
    .map(({ id }) => ({ itemId: id, scanned: true }));
  const { scan } = callAs(app, 'olivia');
  expect((await scan.scanItems.mutate({ orderId, items, from: 'ticket_scanner' })).ticketIds).toHaveLength(2);
  // Ada has kept her place, and another ticket was waiting for her. Her old request doesn't come back with it.
  await serveAllWaitlists(app.world);
  expect(app.world.waitlistEntries.get(entryId)?.status).toBe('offered');
  await expect(orderOf('ada', cartId)).rejects.toThrow('refunded in full');
  // Ada's money had only been reserved, so the payment ends as cancelled, with nothing captured.
  expect(payments()).toMatchObject([{ status: 'cancelled' }]);
});

test('claiming an offer again and again does not keep it for ever', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'setTimeout', 'setInterval'] });
  const keepClaiming = async () => {
    // Twelve claims, five minutes apart, the last one 55 minutes after the first. Each comes
    // before a cart's ten minutes are over, so it has to be the offer's own end that stops them.
    for (let minutes = 0; minutes < 60; minutes += 5) {
      await createCart('ada', 'velvet-hour', { Balcony: 1 }, sampleId('waitlist entry', 'ada offered'));
      jest.setSystemTime(Date.now() + 5 * 60_000);
    }
  };
  await expect(keepClaiming()).rejects.toThrow('This offer has expired.');
});

test('a waitlist is no way around a password', async () => {
  const wish = {
    eventId: eventId('velvet-hour'),
    ticketTypeId: ticketId('velvet-hour', 'Stalls'),
    quantityRequested: 1,
  };
  const join = () => refusalOf(callAs(app, 'ben').waitlist.joinWaitlist.mutate(wish));
  ticket('velvet-hour', 'Stalls').password = 'velvet';
  // With a password on the ticket alone, joining answers as if the ticket didn't exist. Once the
  // event has a password too, that one is asked for first, and the answer is FORBIDDEN.
  expect(await join()).toBe('NOT_FOUND');
  changeEvent('velvet-hour', { passwordEnabled: true, password: 'hour' });
  expect(await join()).toBe('FORBIDDEN');
});

test('the sheet in which anybody can pay exists only for the people who build the app', async () => {
  // A function, because the body of a Request can be read only once and each app needs its own.
  const request = () => new Request('http://localhost:4000/stand-ins/payments/confirm', { method: 'POST', body: '{}' });
  // The first app isn't in development, the second is but has a payment provider. Either is enough
  // to leave the route out, so a plain 404 is expected. The shared `app` can't be used, as it does
  // have the route.
  for (const settings of [{}, { isDevelopment: true, hasPaymentProvider: true }]) {
    expect((await createApp({ secret: 'test', ...settings }).handle(request())).status).toBe(404);
  }
});
