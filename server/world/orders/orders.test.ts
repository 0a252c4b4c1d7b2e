import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { eventIdOf, ticketIdOf } from '../sample/ids';

let app: App;
beforeEach(() => {
  app = createApp({ secret: 'test' });
});

type Question = { period?: 'upcoming' | 'past'; search?: string; limit?: number; cursor?: string; orderIds?: string[] };
const ordersOf = (who: string, question: Question = {}) =>
  callAs(app, who).accounts.getAccountOrders.query({ limit: 25, ...question });
const orderFor = async (who: string, event: string) => {
  const { orders } = await ordersOf(who, { limit: 100 });
  const order = [...orders.upcomingOrders, ...orders.pastOrders].find(({ name }) => name === event);
  if (!order) throw new Error(`${who} has no order for ${event}`);
  return order;
};

test.each(['upcoming', 'past'] as const)('%s orders come page by page, each once and in order', async (period) => {
  const starts: string[] = [];
  const ids = new Set<string>();
  for (let cursor: string | undefined = ''; cursor !== undefined; ) {
    const page: Awaited<ReturnType<typeof ordersOf>> = await ordersOf('dan', { period, limit: 7, cursor });
    for (const order of [...page.orders.upcomingOrders, ...page.orders.pastOrders]) {
      starts.push(order.startUtc);
      ids.add(order.id);
    }
    cursor = page.nextCursor;
  }
  expect(ids.size).toBe(period === 'upcoming' ? 30 : 12);
  const sorted = [...starts].sort();
  expect(starts).toEqual(period === 'upcoming' ? sorted : sorted.reverse());
});

test.each([
  ['red hook', 3],
  ['hook  Red ', 3],
  ['#1031', 1],
  ['.*', 0],
  ['   ', 42],
])('searching for "%s" finds %i orders', async (search, count) => {
  const { orders } = await ordersOf('dan', { search, limit: 100 });
  expect(orders.upcomingOrders.length + orders.pastOrders.length).toBe(count);
});

test('a secret place is known to who still holds a ticket, also by search', async () => {
  const { id, eventId } = await orderFor('cleo', 'Warehouse, TBA');
  const search = app.world.events.get(eventId)?.venue?.name ?? '';
  const found = async () => (await ordersOf('cleo', { search })).orders.upcomingOrders.map((order) => order.id);
  expect(await found()).toContain(id);
  for (const ticket of app.world.orders.get(id)?.tickets ?? []) ticket.refundedAt = ticket.cancelledAt = '2026';
  expect(await found()).not.toContain(id);
  expect((await orderFor('cleo', 'Warehouse, TBA')).venue).toBe('Location TBA');
});

test('an order is confirmed once, by a mail that names the place and leads to the ticket', async () => {
  const eventId = eventIdOf('rooftop-rsvp');
  Object.assign(app.world.events.get(eventId) ?? {}, { isLocationHiddenUntilEventDate: true });
  const { checkout } = callAs(app, 'ben');
  const items = [{ resourceId: ticketIdOf('rooftop-rsvp', 'RSVP'), quantity: 1, resourceType: 'ticket' as const }];
  const { cartId } = await checkout.createCart.mutate({ eventId, items });
  for (let press = 0; press < 2; press++) await checkout.createFreeOrder.mutate({ cartId });

  const { id } = await orderFor('ben', 'Rooftop Season Opener');
  expect(app.world.outbox).toMatchObject([{ kind: 'mail', to: 'ben@example.com' }]);
  expect(app.world.outbox[0].body).toMatch(new RegExp(`Signal Rooftop, 76 North 4th Street[^]*1x RSVP[^]*${id}`));
});

test('people get their own orders only', async () => {
  const { id, number } = await orderFor('ada', 'Neon Harbour');
  expect((await ordersOf('ben', { orderIds: [id] })).orders).toEqual({ upcomingOrders: [], pastOrders: [] });
  const { accounts, order } = callAs(app, 'ben');
  expect(await refusalOf(accounts.getAppleWalletPass.mutate({ orderId: id }))).toBe('NOT_FOUND');
  expect(await refusalOf(order.refund.createRefundRequest.mutate({ orderNumber: number, reason: 'Other' }))).toBe(
    'NOT_FOUND',
  );
});

test('who pays in instalments gets the page of their plans', async () => {
  const ask = (who?: string) => callAs(app, who).accounts.getPaymentPlanLink.mutate();
  expect(await ask('cleo')).toMatch(/\/payment-plans$/);
  expect([await refusalOf(ask('ben')), await refusalOf(ask())]).toEqual(['NOT_FOUND', 'UNAUTHORIZED']);
});

test('what Cleo’s orders have been through', async () => {
  const isPendingTransfer = true;
  expect(await orderFor('cleo', 'Velvet Hour')).toMatchObject({
    tickets: [
      { isTransferable: true, isReturnable: true },
      { isPendingTransfer },
      { isPendingReturn: true, isReturnOffered: false },
      { isPendingReturn: true, isReturnOffered: true },
    ],
    transfers: { from: [{ status: 'pending', recipientAccountData: { accountIdentifier: 'Dan Whitlock' } }] },
  });
  expect((await orderFor('cleo', 'Tuesday Jazz Night')).tickets).toMatchObject(Array(3).fill({ isPendingTransfer }));
  expect(await orderFor('cleo', 'Last Call at the Anchor')).toMatchObject({
    total: 600,
    paymentPlans: [
      { status: 'paid', price: 200 },
      { status: 'paid', price: 200 },
      { status: 'upcoming', price: 200 },
    ],
    showQRCode: false,
    tickets: [{ isTransferable: false }],
  });
  const received = await orderFor('cleo', 'Warehouse, TBA');
  expect(received).toMatchObject({ venue: 'Dry Dock 4', showQRCode: true });
  expect(received.cartId).toBeUndefined();
  expect(await orderFor('cleo', 'Paper Lanterns')).toMatchObject({ showQRCode: false });
  expect(await orderFor('cleo', 'Storm Tide')).toMatchObject({ total: 66.4, refundAmount: 66.4, showQRCode: false });
  expect(await orderFor('cleo', 'Last New Year')).toMatchObject({ total: 110.4, refundAmount: 50 });
});

test('a return promises what was paid for the ticket, and one that cost nothing stays', async () => {
  const { id } = await orderFor('cleo', 'Velvet Hour');
  const { price, tickets } = app.world.orders.get(id) ?? {};
  const full = price?.lines.reduce((sum, line) => sum + line.sum, 0) ?? 0;
  const returnAfter = async (discount: number) => {
    Object.assign(price ?? {}, { discount });
    return (await orderFor('cleo', 'Velvet Hour')).tickets[0];
  };
  expect(await returnAfter(full / 2)).toMatchObject({ price: Number(tickets?.[0].price) / 200, isReturnable: true });
  expect(await returnAfter(full)).toMatchObject({ price: 0, isReturnable: false });
});

test('the rows of an order add up to its total, and its texts are in the zone of the event', async () => {
  const order = await orderFor('cleo', 'Tuesday Jazz Night');
  const sum = [...order.items, ...order.fees].reduce((total, { price }) => total + price, -order.discount);
  expect(sum).toBeCloseTo(order.total);
  expect(order.timeRange).toBe('7:00 PM - 11:00 PM');
  // Twice a year the clocks change during that weekend.
  expect((await orderFor('cleo', 'Paper Lanterns')).timeRange).toMatch(/^Sat 11:00 AM - Sun (8|9|10):00 PM$/);
});

test('tickets on their way show to who gets them, without the sender’s order id', async () => {
  const question = { status: 'pending', transferRole: 'receiver' } as const;
  const { transfers } = await callAs(app, 'ada').order.transfer.getTransferredOrders.query(question);
  expect(transfers.map(({ items }) => items.length)).toEqual([3, 1]);
  expect(transfers.map(({ fromOrderId }) => fromOrderId)).toEqual(['', '']);
  const one = { ...question, transferId: transfers[0]._id };
  expect(await callAs(app, 'ada').order.transfer.getTransferredOrder.query(one)).toMatchObject({
    transfer: { senderAccountData: { accountFirstName: 'Cleo' }, eventData: { eventName: 'Tuesday Jazz Night' } },
  });
  expect(await refusalOf(callAs(app, 'ben').order.transfer.getTransferredOrder.query(one))).toBe('NOT_FOUND');
});

test('accepted tickets change hands, once', async () => {
  const { transfer } = callAs(app, 'ada').order;
  const { transfers } = await transfer.getTransferredOrders.query({ status: 'pending', transferRole: 'receiver' });
  const [{ _id: transferId }, { _id: otherId }] = transfers;
  const accept = { transferId, status: 'accepted' } as const;
  expect(await refusalOf(callAs(app, 'cleo').order.transfer.updateTransferredOrder.mutate(accept))).toBe('NOT_FOUND');

  const { createdOrderId } = await transfer.updateTransferredOrder.mutate(accept);
  expect(await transfer.updateTransferredOrder.mutate(accept)).toEqual({ status: 'accepted', createdOrderId });
  expect(await orderFor('ada', 'Tuesday Jazz Night')).toMatchObject({
    id: createdOrderId,
    items: [{ name: 'Bar seat', qty: 3, price: 0 }],
    total: 0,
    showQRCode: true,
  });
  expect(await orderFor('cleo', 'Tuesday Jazz Night')).toMatchObject({
    showQRCode: false,
    tickets: [{ isTransferred: true }, { isTransferred: true }, { isTransferred: true }],
  });

  await transfer.updateTransferredOrder.mutate({ transferId: otherId, status: 'declined' });
  expect((await orderFor('cleo', 'Neon Harbour')).tickets).toMatchObject([{ isTransferable: true }]);
});

test('a refund can be asked for once', async () => {
  const { number: orderNumber } = await orderFor('ada', 'Neon Harbour');
  const { refund } = callAs(app, 'ada').order;
  expect(await refund.getRefundRequestStatus.query({ orderNumber })).toEqual({ exists: false });
  await refund.createRefundRequest.mutate({ orderNumber, reason: "I can't attend the event" });
  expect(await refund.getRefundRequestStatus.query({ orderNumber })).toEqual({ exists: true });
  expect(await refusalOf(refund.createRefundRequest.mutate({ orderNumber, reason: 'Other' }))).toBe('CONFLICT');
});
