/*
 * Tests what organizers see and decide, by calling the app's API as named sample people and
 * comparing the answers with the records in app.world. Each test gets a fresh app with the same
 * sample data, so it may alter records directly, replace the payment provider or move the clock
 * without cleaning up the world. Some expected numbers, such as 120 tickets sold for the main
 * event, come from that sample data and change with it.
 */
import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { sampleRecords } from '../../test/sampleRecords';
import { finishApprovals } from '../checkout/abandonedCarts';
import { everyMinute } from '../everyMinute';
import { isGoing } from '../guests/guests';
import { accountIdOf, eventIdOf, groupIdOf } from '../sample/ids';
import { addOrder, tickets } from '../sample/orders/addOrder';

let app: App;
let olivia: ReturnType<typeof callAs>;
/**
 * Takes a function, not the world itself, because app is only set in beforeEach and is a new one
 * for each test.
 */
const sample = sampleRecords(() => app.world);
beforeEach(() => {
  app = createApp({ secret: 'test', isDevelopment: true });
  olivia = callAs(app, 'olivia');
});
// Runs after a failed test too, so a clock that one test has moved never reaches the next.
afterEach(() => jest.useRealTimers());

const groupId = groupIdOf('harbour-nights');
const eventId = eventIdOf('neon-harbour');

describe('figures', () => {
  // Reads the same sales in three places: event, group and tracking link. The tests compare before
  // and after, so what the sample data has already sold does not matter.
  const figures = async () => ({
    event: await olivia.events.getEventAnalytics.query({ eventId }),
    group: await olivia.groups.getGroupAnalytics.query({ groupId }),
    link: (await olivia.events.trackingLinks.getTrackingLinks.query({ eventId })).trackingLinks[0],
  });

  // The numbers fit three tickets at 18.00 with a tenth off: 54.00 less 5.40 is 48.60, and less
  // the 16.20 refunded it is 32.40. The refunded ticket no longer counts, so three bought tickets
  // add two.
  test('count ticket prices after discount and refund, without fees, everywhere alike', async () => {
    const before = await figures();
    const order = addOrder(app.world, {
      accountId: accountIdOf('ben'),
      ...tickets('neon-harbour', { General: 3 }),
      promoCode: 'TEN',
    });
    // The link is noted on the cart, and the order leads to it by cartId. If the cart were not
    // found, this would write to a throwaway object and the link's revenue below would not move.
    Object.assign(app.world.carts.get(order.cartId ?? '') ?? {}, { trackingLink: 'INSTA' });
    // The same two fields that a real refund sets: the order's sum in cents and the ticket's time.
    // Figures are in whole currency units, hence 1620 here and 32.4 below.
    order.refunded = 1620;
    order.tickets[0].refundedAt = order.createdAt;

    const after = await figures();
    expect(after.event.revenue - before.event.revenue).toBeCloseTo(32.4);
    expect(Number(after.group.totalRevenue) - Number(before.group.totalRevenue)).toBeCloseTo(32.4);
    expect(after.link.revenue - before.link.revenue).toBeCloseTo(32.4);
    expect([after.event.totalTickets, after.link.ticketsSold - before.link.ticketsSold]).toEqual([122, 2]);
  });

  // An event is free only if its ticket types cost nothing and no order has a total above zero.
  // The first half is made true at once, the second only when the event's orders are gone.
  test('stay when the last paid ticket is made free', async () => {
    const isFree = async () => (await olivia.events.getEvent.query({ eventId })).isFree;
    for (const type of app.world.ticketTypes.values()) if (type.eventId === eventId) type.price = 0;
    expect(await isFree()).toBe(false);
    for (const [id, order] of app.world.orders) if (order.eventId === eventId) app.world.orders.delete(id);
    expect(await isFree()).toBe(true);
  });

  // The clock stands at 02:00 UTC on 10 March, when it is still the 9th for the event, so the 9th
  // is the last day listed. The sale at 03:30 UTC on the 9th belongs to the 8th there. Days
  // counted in UTC would put both one day later.
  test("put a sale on its day by the event's clock", async () => {
    // With advanceTimers the faked clock keeps running along with real time, so calls that wait on
    // a timer still finish.
    jest.useFakeTimers({ now: new Date('2031-03-10T02:00:00Z'), advanceTimers: true });
    sample.order('tess-oconnor', 'neon-harbour').createdAt = '2031-03-09T03:30:00.000Z';
    const { lastWeek } = await callAs(app, 'olivia').events.getEventAnalytics.query({ eventId });
    expect(lastWeek).toHaveLength(7);
    expect(lastWeek.slice(-2)).toEqual([
      { date: '2031-03-08T12:00:00.000Z', revenue: 18, ticketsSold: 1 },
      { date: '2031-03-09T12:00:00.000Z', revenue: 0, ticketsSold: 0 },
    ]);
  });

  // All five calls count as visits. Only three count as clicks: FLYER finds the link flyer in
  // spite of its capitals, and vexo and vexo-series both go to vexo. A visit with no link or an
  // unknown one adds no click anywhere.
  test('count visits, and clicks only for links that exist', async () => {
    const quiet = { eventId: eventIdOf('last-call') };
    const { pageVisits } = await olivia.events.getEventAnalytics.query(quiet);
    await olivia.events.trackingLinks.createTrackingLink.mutate({ ...quiet, value: 'Flyer' });
    for (const trackingLink of [undefined, 'FLYER', 'made-up', 'vexo', 'vexo-series']) {
      await callAs(app).events.trackEventPageView.query({ url: 'last-call', isUsingShortLink: false, trackingLink });
    }
    expect((await olivia.events.getEventAnalytics.query(quiet)).pageVisits).toBe(pageVisits + 5);
    expect((await olivia.events.trackingLinks.getTrackingLinks.query(quiet)).trackingLinks).toMatchObject([
      { value: 'flyer', clicks: 1 },
      { value: 'vexo', clicks: 2 },
    ]);
  });
});

describe('tracking links', () => {
  // Either refusal code will do. What matters as well is that the refused link leaves nothing
  // behind, so the length is compared too.
  test.each(['INSTA', 'last-tickets', 'vexo', 'Vexo-Series', 'two words', ''])('"%s" is refused', async (value) => {
    const { length } = app.world.trackingLinks;
    expect(await refusalOf(olivia.events.trackingLinks.createTrackingLink.mutate({ eventId, value }))).toMatch(
      /CONFLICT|BAD_REQUEST/,
    );
    expect(app.world.trackingLinks).toHaveLength(length);
  });

  // The type depends on who asks: lola sees her own link as host, while cleo sees the same one as
  // custom.
  test("a host gets their own first, and never a colleague's for their own", async () => {
    const linksOf = async (who: string) => {
      const { trackingLinks } = await callAs(app, who).events.trackingLinks.getTrackingLinks.query({ eventId });
      return trackingLinks.map(({ value, type }) => `${value} ${type}`);
    };
    app.world.memberships.push({ accountId: accountIdOf('cleo'), groupId, role: 'host', isDefault: true });
    expect(await linksOf('lola')).toEqual(['lola host']);
    // Takes the name cleo before she first asks for her links, so her own has to become cleo-2 and
    // the other stays a custom link.
    await olivia.events.trackingLinks.createTrackingLink.mutate({ eventId, value: 'cleo' });
    const all = ['cleo-2 host', 'insta custom', 'lola custom', 'vexo default', 'cleo custom'];
    // Asked twice because the first reading is what gives her a link. The second must find that
    // one and not make another.
    expect([await linksOf('cleo'), await linksOf('cleo')]).toEqual([all, all]);
  });
});

describe('lists', () => {
  // The new order is the newest, so it belongs before the first page and must neither push a row
  // onto the second page nor appear there. That is why the sum stays at 120 tickets, without the
  // one just bought.
  test('each order comes once, also when one is placed between two pages', async () => {
    const first = await olivia.events.fetchEventOrders.query({ eventId, limit: 50 });
    addOrder(app.world, { accountId: accountIdOf('ben'), ...tickets('neon-harbour', { General: 1 }) });
    const second = await olivia.events.fetchEventOrders.query({ eventId, limit: 50, cursor: first.nextCursor });
    const rows = [...first.orders, ...second.orders];
    expect(new Set(rows.map(({ orderId }) => orderId)).size).toBe(rows.length);
    expect(rows.reduce((sum, { totalItems }) => sum + totalItems, 0)).toBe(120);
    expect(second.nextCursor).toBeUndefined();
  });

  // Words match in any order and case, an address by its beginning, a number with its # sign. The
  // search for .* must find nothing, which shows that the text is not read as a pattern.
  test('orders are found by name, address and number, as plain text', async () => {
    const { number } = sample.order('theo-papadakis', 'neon-harbour');
    const find = async (search: string) =>
      (await olivia.events.fetchEventOrders.query({ eventId, search, limit: 50 })).orders.map(
        ({ orderNumber }) => orderNumber,
      );
    for (const search of ['PAPADAKIS theo', 'theo-papadakis@', `#${number}`])
      expect(await find(search)).toEqual([number]);
    expect(await find('.*')).toEqual([]);
  });

  // The invited buyer has only a phone number, so the row shows it in place of a name. Theo gets a
  // number that differs in the last digit alone.
  test('a phone number finds the buyer whom it names, and nobody whose row shows a name', async () => {
    const { accountId } = await olivia.accounts.inviteAccount.mutate({
      phone: '+12125559876',
      invitedFrom: 'doorSales',
    });
    const { number } = addOrder(app.world, { accountId, ...tickets('neon-harbour', { General: 1 }) });
    Object.assign(sample.account('theo-papadakis'), { phone: '+12125559877' });
    // The second and fourth searches fit Theo's number as well. He must stay out of the list
    // because his row shows his name, and nobody could tell why it was found.
    for (const search of ['+12125559876', '+1 212 555-98', '(212) 555 9876 ', '2125559']) {
      const { orders } = await olivia.events.fetchEventOrders.query({ eventId, search, limit: 50 });
      expect(orders).toMatchObject([{ orderNumber: number, firstName: '+12125559876' }]);
    }
  });

  // Start times are ISO texts in UTC, so sorting them as text sorts them by time.
  test('events come soonest first, past ones latest first, and to a host of single events only those', async () => {
    const starts = async (status: 'active' | 'past') =>
      (await olivia.groups.getGroupEvents.query({ groupId, status })).events.map(({ startUtc }) => startUtc);
    const [active, past] = [await starts('active'), await starts('past')];
    // The copy matters: sort works in place, and without it the list would be compared with itself
    // and always pass.
    expect(active).toEqual([...active].sort());
    expect(past).toEqual([...past].sort().reverse());
    const { events } = await callAs(app, 'jules').groups.getGroupEvents.query({ groupId, status: 'active' });
    expect(events.map(({ url }) => url)).toEqual(['by-request', 'quayside-supper']);
  });

  // The known guest comes first in each call, so code that changed guests one by one would have
  // altered the list before it met the unknown id. The comparison at the end shows that nothing
  // was changed.
  test('one unknown private guest refuses the whole call', async () => {
    const { guestList } = await olivia.guestlist.getEventGuestList.query({ eventId });
    const [known] = guestList;
    for (const _id of ['', eventId]) {
      const guests = [known, { ...known, _id }].map((guest) => ({ ...guest, isCheckedIn: true }));
      expect(await refusalOf(olivia.guestlist.updateGuests.mutate({ eventId, guests }))).toBeDefined();
      expect(
        await refusalOf(olivia.guestlist.removeFromGuestList.mutate({ eventId, guestIds: [known._id, _id] })),
      ).toBeDefined();
    }
    // A guest who does exist, but is asked for through another event, is refused like an unknown
    // one.
    const elsewhere = { eventId: eventIdOf('last-call'), guestIds: [known._id] };
    expect(await refusalOf(olivia.guestlist.removeFromGuestList.mutate(elsewhere))).toBe('NOT_FOUND');
    expect(await olivia.guestlist.getEventGuestList.query({ eventId })).toEqual({ guestList });
  });

  // Choosing a new default has to take the mark off the old one, so exactly one name may be left.
  test('an account has exactly one default organization', async () => {
    await olivia.accounts.updateDefaultGroup.mutate({ groupId: groupIdOf('gleis-neun') });
    const { groups } = await olivia.accounts.getAllGroups.query();
    expect(groups.filter(({ isDefault }) => isDefault).map(({ name }) => name)).toEqual(['Gleis Neun']);
  });
});

// The sample supper has three waiting requests, and the third one's card fails when it is charged.
// The tests below rely on that number and on the order in which they are listed.
describe('requests', () => {
  const supper = { eventId: eventIdOf('quayside-supper') };
  const waiting = async () => (await olivia.order.getPendingApprovals.query(supper)).pendingOrders;
  const decide = (status: 'approved' | 'denied', ...requests: { _id: string }[]) =>
    olivia.order.updatePendingApprovals.mutate({ ...supper, updates: requests.map(({ _id: id }) => ({ id, status })) });

  // One failure does not undo the other approvals: the first two guests are going and have paid.
  // The third payment is cancelled, and the request is counted as an error and no longer as
  // pending.
  test('a card that fails keeps its request, and the others stand', async () => {
    const requests = await waiting();
    await expect(decide('approved', ...requests)).rejects.toThrow('1 of 3 failed: The card could not be charged.');
    expect(requests.map(({ account }) => isGoing(app.world, supper.eventId, account._id))).toEqual([true, true, false]);
    expect(requests.map(({ _id }) => app.world.standInPayments.records.get(_id)?.status)).toEqual([
      'paid',
      'paid',
      'cancelled',
    ]);
    expect(await olivia.order.getApprovalStatuses.query(supper)).toEqual({
      approved: 2,
      pending: 0,
      denied: 0,
      error: 1,
    });

    // The failed request is still in the list, so it can be denied. As no money was taken, the
    // message may say so.
    await decide('denied', ...(await waiting()));
    expect(await waiting()).toEqual([]);
    expect(app.world.outbox.at(-1)?.body).toBe(
      'Your request for Quayside Supper was not approved. You have not been charged.',
    );
  });

  // Repeating a decision is no error, so all three calls succeed and yet only one order is made.
  // The opposite decision is refused.
  test('each is decided once, also by two people at the same moment', async () => {
    const [first, second, third] = await waiting();
    await Promise.all([decide('approved', first), decide('approved', first), decide('denied', second)]);
    expect(sample.orders('priya-raman', 'quayside-supper')).toHaveLength(1);
    await expect(decide('denied', first)).rejects.toThrow('This request has already been approved.');
    // The anchors make sure that a single request gets the bare reason, without a count such as
    // the one expected next.
    await expect(decide('approved', second)).rejects.toThrow(/^This request has already been denied.$/);
    // The first was approved before and passes again. The second was denied and the third has the
    // failing card, which makes two of three, with both reasons in the message.
    await expect(decide('approved', first, second, third)).rejects.toThrow(
      '2 of 3 failed: This request has already been denied. The card could not be charged.',
    );
  });

  test('one whose charge is still under way when the scheduled job comes makes one order', async () => {
    const [first] = await waiting();
    const provider = app.world.payments;
    let job: Promise<void> | undefined;
    // Starts the scheduled job in the middle of the approval, just before the charge is made, so
    // that both work on the same request at once. Later captures do not start it again.
    const capture = (id: string) => {
      job ??= finishApprovals(app.world);
      return provider.capture(id);
    };
    app.world.payments = { ...provider, capture };
    await decide('approved', first);
    // The orders are counted only once the job has ended too, or a second order made by it could
    // be missed.
    await job;
    expect(sample.orders('priya-raman', 'quayside-supper')).toHaveLength(1);
  });

  test('a charge whose answer gets lost still brings its ticket', async () => {
    const [first, second, third] = await waiting();
    const provider = app.world.payments;
    // The charge goes through and only then does the call throw, for the given number of times.
    // The provider has the money while the server has heard nothing.
    const loseAnswers = (times: number) => {
      const capture = async (id: string) => {
        const payment = await provider.capture(id);
        if (times-- > 0) throw new Error('The connection was lost.');
        return payment;
      };
      app.world.payments = { ...provider, capture };
    };
    // One lost answer is made good within the same call and the organizer notices nothing. After
    // two the call fails, and the next run of the scheduled work brings the ticket.
    loseAnswers(1);
    await decide('approved', first);
    expect(isGoing(app.world, supper.eventId, first.account._id)).toBe(true);

    loseAnswers(2);
    await expect(decide('approved', second)).rejects.toThrow('The fault is on our side.');
    await everyMinute(app.world);
    expect(isGoing(app.world, supper.eventId, second.account._id)).toBe(true);

    // The organizer thinks better of it while nobody knows of the charge.
    Object.assign(app.world.standInPayments.records.get(third._id) ?? {}, { status: 'authorised' });
    // The payment was set to authorised by hand above, so this charge succeeds although the server
    // is told nothing.
    loseAnswers(2);
    await expect(decide('approved', third)).rejects.toThrow('The fault is on our side.');
    // Emptied so that only the messages caused by the denial are compared. The first leaves out
    // that nothing was charged, because here it would be untrue, and the second tells of the
    // refund.
    app.world.outbox = [];
    await decide('denied', third);
    expect(app.world.outbox.map(({ body }) => body)).toEqual([
      'Your request for Quayside Supper was not approved.',
      'We could not complete your order for Quayside Supper. Your payment has been refunded in full.',
    ]);
  });

  // Through the API an event with open requests cannot become a draft, so the states below are
  // written straight into the record. Both refusals must leave the payment authorised. Only the
  // scheduled work then cancels it and clears the list.
  test('nobody is charged for an event that is over, or a draft, and no event with requests becomes one', async () => {
    const event = sample.event('quayside-supper');
    const [first] = await waiting();
    const payment = app.world.standInPayments.records.get(first._id);
    await expect(olivia.events.updateEvent.mutate({ _id: event._id, status: 'draft' })).rejects.toThrow('asked for');

    event.status = 'draft';
    await expect(decide('approved', first)).rejects.toThrow('This event is not on sale.');
    Object.assign(event, { status: 'live', endUtc: new Date().toISOString() });
    await expect(decide('approved', first)).rejects.toThrow('This event has ended.');
    expect(payment?.status).toBe('authorised');
    await everyMinute(app.world);
    expect([payment?.status, await waiting()]).toEqual(['cancelled', []]);
  });

  // The key is real and Olivia works for both events, yet asking through the wrong one is refused.
  // Only the path of the address is used, because its origin is the public site. Six minutes later
  // the link, good for five, answers 404.
  test('a file opens for a short while, and only through its own event', async () => {
    const key =
      (await waiting()).flatMap(({ cart }) => cart.checkoutData).find(({ fileKey }) => fileKey)?.fileKey ?? '';
    const { downloadCustomCheckoutFieldFileV2: download } = olivia.customCheckoutFields;
    expect(await refusalOf(download.mutate({ eventId, key }))).toBe('NOT_FOUND');

    const { pathname } = new URL(await download.mutate({ ...supper, key }));
    const open = () => app.handle(new Request(`http://localhost:4000${pathname}`));
    expect(await (await open()).text()).toMatch(/^%PDF/);
    jest.useFakeTimers({ now: Date.now() + 6 * 60_000, advanceTimers: true });
    expect((await open()).status).toBe(404);
  });
});
