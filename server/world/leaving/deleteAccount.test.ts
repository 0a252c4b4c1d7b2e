/** @jest-environment node */
import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { sampleRecords } from '../../test/sampleRecords';
import { ticketsSold } from '../guests/guests';
import { orderView } from '../orders/orderView';
import { addOrder, tickets } from '../sample/orders/addOrder';

let app: App;
const sample = sampleRecords(() => app.world);
const deleteAccountOf = (who: string) => callAs(app, who).accounts.deleteOwnAccount.mutate();

beforeEach(() => {
  app = createApp({ secret: 'test', isDevelopment: true });
});

/** The tables in which this text stands. */
const tablesWith = (text: string) =>
  Object.entries(app.world).flatMap(([name, table]) =>
    JSON.stringify(table, (_, value) => (value instanceof Map || value instanceof Set ? [...value] : value))?.includes(
      text,
    )
      ? name
      : [],
  );

test('the session ends, and nothing that tells who the person was is left', async () => {
  const { email = '', phone = '', _id } = sample.account('ada');
  const { accounts } = callAs(app, 'ada');
  await accounts.deleteOwnAccount.mutate();
  app.world.outbox = [];

  expect(await refusalOf(accounts.getAccount.query())).toBe('UNAUTHORIZED');
  expect([email, phone, 'Okafor'].flatMap(tablesWith)).toEqual([]);
  // Records of what has happened keep an id that leads nowhere.
  const history = ['affiliations', 'carts', 'feeds', 'standInPayments', 'transfers', 'waitlistEntries'];
  expect(tablesWith(_id).filter((name) => !history.includes(name))).toEqual([]);
});

test("orders stay in the organizer's books, transfers go back, and an offer is free for the next", async () => {
  const event = sample.event('neon-harbour');
  const [sold, order] = [ticketsSold(app.world, event._id), sample.order('ada', 'neon-harbour')];
  const [incoming, outgoing] = [
    sample.transferTo('ada'),
    [...app.world.transfers.values()].find(({ senderId }) => senderId === sample.account('mick')._id),
  ];
  await deleteAccountOf('ada');
  await deleteAccountOf('mick');

  expect([ticketsSold(app.world, event._id), order.accountId]).toEqual([sold, undefined]);
  expect([incoming.status, outgoing?.status]).toEqual(['declined', 'cancelled']);
  const sent = app.world.orders.get(incoming.fromOrderId);
  expect(sent && orderView(app.world, sent).transfers.from).toMatchObject([
    { recipientAccountData: { accountIdentifier: 'Deleted Account' } },
  ]);
  expect(['ada offered', 'ada waiting'].map((name) => sample.waitlistEntry(name).status)).toEqual([
    'offered-declined',
    'cancelled',
  ]);
});

test('the free places that a person has taken for friends still let them in', async () => {
  const { _id: orderId, tickets: places } = addOrder(app.world, {
    accountId: sample.account('ada')._id,
    ...tickets('rooftop-rsvp', { RSVP: 3 }),
  });
  await deleteAccountOf('ada');
  const items = places.map(({ id }) => ({ itemId: id, scanned: true }));
  const { scan } = callAs(app, 'olivia');
  expect((await scan.scanItems.mutate({ orderId, items, from: 'ticket_scanner' })).ticketIds).toHaveLength(3);
});

test("a request to come is withdrawn, so the organizer's list of requests stays readable", async () => {
  const requests = () =>
    callAs(app, 'olivia').order.getPendingApprovals.query({ eventId: sample.event('by-request')._id });
  const { _id } = sample.account('ben');
  expect(JSON.stringify(await requests())).toContain(_id);
  await deleteAccountOf('ben');
  expect(JSON.stringify(await requests())).not.toContain(_id);
});

test('a request ends without a word and frees its money, and only once the account is gone', async () => {
  const request = [...app.world.carts.values()].find(
    ({ accountId, status }) => accountId === sample.account('priya-raman')._id && status === 'requested',
  );
  const { id: resourceId, eventId } = sample.ticket('neon-harbour', 'General');
  const { checkout } = callAs(app, 'priya-raman');
  const { cartId } = await checkout.createCart.mutate({
    eventId,
    items: [{ resourceId, quantity: 1, resourceType: 'ticket' }],
  });
  await checkout.getCheckoutSummary.query({ cartId });
  await checkout.updateCartWithPaymentIntent.mutate({ cartId });

  const provider = app.world.payments;
  app.world.payments = { ...provider, cancel: provider.retrieve };
  app.world.outbox = [];
  await expect(deleteAccountOf('priya-raman')).rejects.toThrow('still under way');
  expect([request?.status, app.world.outbox]).toEqual(['requested', []]);

  app.world.payments = provider;
  await deleteAccountOf('priya-raman');
  expect([request?.status, app.world.outbox]).toEqual(['denied', []]);
  expect((await provider.retrieve(request?.paymentId ?? '')).status).toBe('cancelled');
});

test('an account stays while the card of its request is being charged', async () => {
  const request = [...app.world.carts.values()].find(({ status, paymentId }) => status === 'requested' && paymentId);
  const provider = app.world.payments;
  let charge = () => {};
  const hasBegun = new Promise<void>((begin) => {
    const capture = async (id: string) => {
      begin();
      await new Promise<void>((resolve) => {
        charge = resolve;
      });
      return provider.capture(id);
    };
    app.world.payments = { ...provider, capture };
  });
  const { eventId = '', _id = '', accountId = '' } = request ?? {};
  const approval = callAs(app, 'olivia').order.updatePendingApprovals.mutate({
    eventId,
    updates: [{ id: _id, status: 'approved' }],
  });
  await hasBegun;
  const handle = app.world.accounts.get(accountId)?.username ?? '';
  await expect(deleteAccountOf(handle)).rejects.toThrow('still under way');
  charge();
  await approval;
  expect(request?.status).toBe('ordered');
});

test('an account stays with what another phone has just paid for', async () => {
  const { id: resourceId, eventId } = sample.ticket('neon-harbour', 'General');
  const { checkout } = callAs(app, 'dan');
  const items = [{ resourceId, quantity: 1, resourceType: 'ticket' as const }];
  const { cartId } = await checkout.createCart.mutate({ eventId, items });
  await checkout.getCheckoutSummary.query({ cartId });
  const { paymentIntentClientSecret } = await checkout.updateCartWithPaymentIntent.mutate({ cartId });
  app.world.standInPayments.sheet.confirm(paymentIntentClientSecret, 'pay');

  await expect(deleteAccountOf('dan')).rejects.toThrow('still under way');
  expect(app.world.carts.get(cartId)?.status).toBe('ordered');
  await deleteAccountOf('dan');
});

test('what the person has answered to organizers goes with them', async () => {
  const [asked, sent] = ['Anything by Odette Marlowe', 'A swan made of paper'];
  Object.assign(sample.transferTo('ada'), {
    recipientId: sample.account('ben')._id,
    answers: { wish: { answer: sent } },
  });
  expect([asked, sent].flatMap(tablesWith)).toEqual(['carts', 'transfers']);
  await deleteAccountOf('ben');
  expect([asked, sent].flatMap(tablesWith)).toEqual([]);
});

test('the only owner stays while an organization has coming events or money', async () => {
  const { memberships, events } = app.world;
  await expect(deleteAccountOf('olivia')).rejects.toThrow(
    'You are the only owner of Harbour Nights, which still has coming events.',
  );

  for (const event of events.values()) event.status = 'draft';
  await expect(deleteAccountOf('olivia')).rejects.toThrow(/money/);

  const owned = memberships.filter(({ accountId }) => accountId === sample.account('olivia')._id);
  memberships.push(...owned.map((membership) => ({ ...membership, accountId: sample.account('ben')._id })));
  expect(await deleteAccountOf('olivia')).toEqual({ success: true });
});
