/*
 * Tests the work at an event's entrance: looking up orders, checking guests in, reading membership
 * tags, signing in with a PIN, and who may do which of these. Calls go through API clients that
 * callAs makes for a sample account's handle or a door PIN, while the tests prepare and inspect
 * records directly in app.world. A new app is built before each test, so the helpers look records
 * up when they are called and don't keep them.
 */
import { randomUUID } from 'node:crypto';
import { SAMPLE_MEMBERSHIP_TAGS } from '@/domain';
import { type App, createApp } from '../../app';
import { randomFor } from '../../pictures/random';
import { callAs, callWith, refusalOf } from '../../test/callAs';
import { sampleRecords } from '../../test/sampleRecords';
import { heldTickets, validOrders } from '../guests/guests';
import type { Order } from '../orders/records';

let app: App;
beforeEach(() => {
  // Tests change sample records in place, so sharing one app would let them disturb each other.
  app = createApp({ secret: 'test', isDevelopment: true });
});
// Runs after a failed test as well, so the faked clock of the PIN test can't leak into the next
// one.
afterEach(() => jest.useRealTimers());

/**
 * Takes a function because app has no value yet when this line runs; beforeEach assigns it later.
 */
const sample = sampleRecords(() => app.world);
const harbour = () => ({ eventId: sample.event('neon-harbour')._id });
const orderOf = (handle: string) => sample.order(handle, 'neon-harbour');
const door = () => callAs(app, 'DOOR01');
const lookUp = (orderId: string) => door().order.getOrderAndAccountData.query({ orderId, ...harbour() });

/**
 * Asks for the same state for each ticket it is given. A test may pass an order with a changed
 * ticket list to ask for fewer tickets, or for foreign ones. It carries no scanId, so a repeated
 * call doesn't count as the same reading.
 */
const wish = ({ _id: orderId, tickets }: Pick<Order, '_id' | 'tickets'>, scanned = true) => ({
  orderId,
  items: tickets.map(({ id: itemId }) => ({ itemId, scanned })),
  from: 'ticket_scanner' as const,
});

describe('the lookup', () => {
  test('lists the tickets that still admit, and leads to those that were passed on', async () => {
    const dans = orderOf('dan');
    // A refunded ticket no longer admits, so it must be missing from the items below.
    dans.tickets[0].refundedAt = dans.createdAt;
    const { order, account } = await lookUp(dans._id);
    expect(account).toMatchObject({ firstName: 'Dan', email: 'dan@example.com' });
    expect(order.items).toHaveLength(4);
    expect(order.transferredTickets).toHaveLength(1);
    const received = await lookUp(orderOf('olivia')._id);
    // The transfer id is the link between the two orders: the sender's ticket and the receiver's
    // order name the same one.
    expect(received.order.fromTransferDocId).toBe(order.transferredTickets[0].sentToTransferDocId);
    expect(await door().events.fetchEventTicketProgress.query(harbour())).toEqual({ scanned: 5, notScanned: 114 });
  });

  test("says no more about a foreign code or another event's order than that", async () => {
    await expect(lookUp('hello')).rejects.toThrow('Invalid ticket');
    // An id of the right shape that belongs to nothing gets the same answer as text that is no id.
    await expect(lookUp('0'.repeat(24))).rejects.toThrow('Invalid ticket');
    await expect(lookUp(sample.order('ada', 'rooftop-rsvp')._id)).rejects.toThrow(
      'Order does not belong to this event',
    );
  });

  test('tells of a sent ticket that its guest has yet to accept it, as long as that is so', async () => {
    // The code that is scanned here is the id of the transfer, not of an order.
    const transfer = sample.transferTo('invited');
    await expect(lookUp(transfer._id)).rejects.toThrow(
      'Not accepted yet. The guest has to press "Accept Transfer" first.',
    );

    // Asked for another event, the same code gets the general answer, so the hint about a waiting
    // transfer stays with its own event.
    const elsewhere = callAs(app, 'olivia').order.getOrderAndAccountData.query({
      orderId: transfer._id,
      eventId: sample.event('paper-lanterns')._id,
    });
    await expect(elsewhere).rejects.toThrow('Invalid ticket');

    for (const status of ['accepted', 'cancelled', 'declined'] as const) {
      Object.assign(transfer, { status });
      await expect(lookUp(transfer._id)).rejects.toThrow('Invalid ticket');
    }
    // The transfer is pending again, but with the sender's tickets refunded there is nothing left
    // to accept, so the hint would mislead.
    Object.assign(transfer, { status: 'pending' });
    for (const ticket of orderOf('dan').tickets) ticket.refundedAt = transfer.createdAt;
    await expect(lookUp(transfer._id)).rejects.toThrow('Invalid ticket');
  });
});

describe('checking in', () => {
  test('takes only tickets of the order, whatever their dates, and can be undone by hand', async () => {
    const order = orderOf('tomas-rivera');
    const [foreign] = orderOf('tess-oconnor').tickets;
    // The foreign ticket travels under this order's id. checkIn walks through the order's own
    // tickets and looks up the wish for each, so an id from elsewhere is ignored without an error.
    const { ticketIds } = await door().scan.scanItems.mutate(wish({ ...order, tickets: [...order.tickets, foreign] }));
    expect(ticketIds).toEqual(order.tickets.map(({ id }) => id));
    expect(foreign.scanned).toBe(false);

    // Undoing clears the time as well as the mark, and the next line looks for leftovers of
    // either.
    await door().scan.scanItems.mutate({ ...wish(order, false), from: 'manual_check_in' });
    expect(order.tickets.filter(({ scanned, scannedAt }) => scanned || scannedAt)).toEqual([]);
  });

  test('a friend who comes before accepting uses up what was sent to them, and nothing of the buyer', async () => {
    const order = orderOf('theo-papadakis');
    const [sent, own] = order.tickets;
    const transfers = (who: string) => callAs(app, who).order.transfer;
    const transfer = await transfers('theo-papadakis').transferTickets.mutate({
      orderId: order._id,
      recipientAccountId: sample.account('ben')._id,
      orderItems: [sent.id],
    });
    const { items } = (await lookUp(order._id)).order;
    // The match covers length and order: the buyer's own ticket comes first, and the one on its
    // way to a friend follows with its mark.
    expect(items).toMatchObject([{ _id: own.id }, { _id: sent.id, isBeingSent: true }]);

    // Checking in the sent ticket ends what is pending on it, which is why the friend can no
    // longer accept the transfer afterwards.
    await door().scan.scanItems.mutate(wish({ ...order, tickets: [sent] }));
    const acceptance = transfers('ben').updateTransferredOrder.mutate({ ...transfer, status: 'accepted' });
    await expect(acceptance).rejects.toThrow('This transfer has been cancelled.');
    // The whole order is scanned again without a scanId. The sent ticket is in already and doesn't
    // count as a repeat, so only the buyer's own id comes back.
    const { ticketIds } = await door().scan.scanItems.mutate(wish(order));
    expect(ticketIds).toEqual([own.id]);
  });

  test('two doors that scan the same orders, and lose answers, admit each ticket exactly once', async () => {
    const { eventId } = harbour();
    // Taken before the doors start, as scanning changes these same records. Tickets that are
    // already in are dropped, because no door will get their ids.
    const waiting = heldTickets(app.world, eventId).flatMap(({ id, scanned }) => (scanned ? [] : id));
    const orders = validOrders(app.world, eventId);

    async function scanEverybody(pin: string) {
      // Each door draws its pauses and lost answers from a generator of its own, so the two don't
      // move in step.
      const whim = randomFor(pin);
      const client = callAs(app, pin);
      const admitted = await Promise.all(
        orders.map(async (order) => {
          // The scanId is made once, outside the loop. With a new one for each try, a ticket whose
          // first answer was lost would look like one that somebody else had checked in, and no
          // door would report it.
          const scan = { ...wish(order), scanId: randomUUID() };
          for (;;) {
            // Gives way for a random number of microtask turns, so that the calls of both doors
            // interleave.
            for (let turns = whim.whole(0, 40); turns > 0; turns -= 1) await null;
            const { ticketIds } = await client.scan.scanItems.mutate(scan);
            // In about three of ten cases the answer is treated as lost and the same scan is sent
            // again.
            if (!whim.chance(0.3)) return ticketIds;
          }
        }),
      );
      return admitted.flat();
    }

    const [left, right] = await Promise.all(['DOOR01', 'DOOR02'].map(scanEverybody));
    // If one door had admitted everybody, the comparison below would prove nothing about two doors
    // competing.
    expect(Math.min(left.length, right.length)).toBeGreaterThan(0);
    // A ticket admitted twice would make the joined list longer than the waiting one, and a
    // forgotten ticket would make it shorter.
    expect([...left, ...right].sort()).toEqual(waiting.sort());
  });
});

test('a membership holds on its own tag, for its organization, until it ends', async () => {
  const { good, lapsed } = SAMPLE_MEMBERSHIP_TAGS;
  const check = ({ payload: nfcPayload, serial: nfcSerialNumber }: typeof good, eventId = harbour().eventId) =>
    callAs(app, 'olivia').scanning.scanAndValidateNFC.mutate({ eventId, nfcPayload, nfcSerialNumber });
  expect(await check(good)).toMatchObject({ success: true, userDescription: 'Maya Lindqvist' });
  expect(await check(lapsed)).toEqual({ success: false, message: 'This membership has expired' });
  // The payload is genuine but comes from a tag with another serial number, as a copy would.
  expect(await check({ ...good, serial: lapsed.serial })).toMatchObject({ success: false });
  expect(await check(good, sample.event('lake-walk')._id)).toMatchObject({ success: false });
});

describe('PINs', () => {
  // No handle is given, because a device that logs in isn't signed in yet.
  const logIn = (pincode: string) => callAs(app).ticketScanner.login.mutate({ pincode });

  test('a new one opens its event in any case, until it is removed', async () => {
    const olivia = callAs(app, 'olivia');
    const { _id: pinId, pin } = await olivia.events.createEventPin.mutate(harbour());
    expect(pin).toMatch(/^[A-Z\d]{6}$/);
    // The PIN is made of capitals and digits and typed in small letters here, so the login has to
    // ignore case.
    const staff = callWith(app, (await logIn(pin.toLowerCase())).token);
    // Gives undefined while the staff token still works, and the code of the refusal once it
    // doesn't.
    const progress = () => refusalOf(staff.events.fetchEventTicketProgress.query(harbour()));

    // The PIN belongs to a different event than the one named, so this call must leave it alone.
    // It doesn't fail either.
    await olivia.events.deleteEventPin.mutate({ eventId: sample.event('paper-lanterns')._id, pinId });
    expect(await progress()).toBeUndefined();
    await olivia.events.deleteEventPin.mutate({ ...harbour(), pinId });
    // Removing the PIN also ends sign-ins that were made with it before, not just new logins.
    expect(await progress()).toBe('UNAUTHORIZED');
  });

  test('after ten wrong codes a device has to wait, also with the right one', async () => {
    for (let tries = 0; tries < 10; tries += 1) expect(await refusalOf(logIn('WRONG1'))).toBe('NOT_FOUND');
    // The eleventh try carries the right PIN and is still refused, so a correct guess can't be
    // told from a wrong one while the device waits.
    expect(await refusalOf(logIn('DOOR01'))).toBe('TOO_MANY_REQUESTS');
    // Sets the clock six minutes ahead. With advanceTimers the faked time keeps running along with
    // real time, so code that waits for a timer doesn't hang.
    jest.useFakeTimers({ now: Date.now() + 6 * 60_000, advanceTimers: true });
    expect(await refusalOf(logIn('DOOR01'))).toBeUndefined();
  });
});

describe('rights', () => {
  type Client = ReturnType<typeof callAs>;
  const place = () => ({ groupId: sample.group('harbour-nights')._id, ...harbour() });
  const team = ['olivia', 'walt', 'lola', 'DOOR01'];
  // The team without lola, who may look up and count but not check anybody in.
  const scanners = ['olivia', 'walt', 'DOOR01'];

  // A row holds the action, who may do it, and the call. The call has to succeed for those who are
  // allowed, so its input must pass the other checks too; removing a PIN that doesn't exist counts
  // as success.
  test.each<[string, string[], (client: Client) => Promise<unknown>]>([
    ['look up', team, (as) => as.order.getOrderAndAccountData.query({ orderId: orderOf('ada')._id, ...harbour() })],
    ['count', team, (as) => as.events.fetchEventTicketProgress.query(harbour())],
    ['check in', scanners, (as) => as.scan.scanItems.mutate(wish(orderOf('ada')))],
    [
      'check a tag',
      scanners,
      (as) => as.scanning.scanAndValidateNFC.mutate({ ...harbour(), nfcPayload: '', nfcSerialNumber: '' }),
    ],
    ['list PINs', ['olivia', 'lola'], (as) => as.events.fetchEventPins.query(harbour())],
    ['make a PIN', ['olivia'], (as) => as.events.createEventPin.mutate(harbour())],
    ['remove a PIN', ['olivia'], (as) => as.events.deleteEventPin.mutate({ ...harbour(), pinId: '0'.repeat(24) })],
    ['read the state', team, (as) => as.groups.getGroupForTapToPay.query(place())],
    ['start a reader', team, (as) => as.tapToPay.getConnectionToken.query(place())],
    ['place a reader', team, (as) => as.tapToPay.getStripeLocationId.query(place())],
    [
      'list what is sold',
      team,
      (as) => as.events.getEventTickets.query({ ...harbour(), availabilityFilter: 'tap_to_pay' }),
    ],
    [
      'switch the event',
      ['olivia'],
      (as) => as.tapToPay.toggleEventTapToPayAbility.mutate({ ...harbour(), enabled: true }),
    ],
    [
      'switch the organization',
      ['olivia'],
      (as) => as.tapToPay.updateGroupTapToPayState.mutate({ groupId: place().groupId, tapToPayState: 'enabled' }),
    ],
    [
      'ask for help',
      ['olivia'],
      (as) => as.tapToPay.alertAboutIntentToEnableForAndroid.mutate({ groupId: place().groupId }),
    ],
  ])('who may %s', async (_, allowed, call) => {
    // Moves the second PIN to another event, so that it stands for staff who have no business
    // here.
    Object.assign(sample.pin('DOOR02'), { eventId: sample.event('paper-lanterns')._id });
    // Beside the team: the host of another event, the PIN of another event, a buyer.
    for (const who of [...team, 'jules', 'DOOR02', 'ada']) {
      // The name is compared along with the result, so a failure shows whose right is wrong.
      expect([who, await refusalOf(call(callAs(app, who)))]).toEqual([
        who,
        allowed.includes(who) ? undefined : 'FORBIDDEN',
      ]);
    }
    // Without a sign-in some refusal is enough; which code it has is left open.
    expect(await refusalOf(call(callAs(app)))).toBeDefined();
  });
});
