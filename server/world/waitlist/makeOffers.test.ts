/*
 * Plays the waitlist through the app's own calls, from joining and offers to payment, returns and
 * check-in. Each test starts from a new app with the sample records, acts as named people, and
 * then reads the statuses in the world. Work that depends on time happens in everyMinute, which
 * the tests call by hand after changing the clock or a record. Several tests lean on the starting
 * state of Cleo's four Balcony tickets.
 */
import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { sampleRecords } from '../../test/sampleRecords';
import { everyMinute } from '../everyMinute';
import { endPendingActions, isBeingResold } from '../transfers/endPendingActions';
import { addRelease } from './releases';

let app: App;
/**
 * Takes a function and not the world itself, because app is replaced before each test.
 */
const sample = sampleRecords(() => app.world);
beforeEach(() => {
  app = createApp({ secret: 'test' });
});
// Some tests fake the clock, and the next one has to start in real time.
afterEach(() => jest.useRealTimers());

const type = (name: string) => sample.ticket('velvet-hour', name);
/** Cleo's four: kept, on its way to Dan, waiting for a buyer, on offer to Ada. */
const cleos = () => sample.order('cleo', 'velvet-hour');
/**
 * One status for each ticket, in the order's own sequence; undefined stands for a ticket that
 * isn't being returned. At the start this is undefined, undefined, 'pending', 'pending-offered'.
 */
const returns = () => cleos().tickets.map(({ returned }) => returned?.status);

async function join(who: string, name: string, quantityRequested: number) {
  const { id: ticketTypeId, eventId } = type(name);
  return (await callAs(app, who).waitlist.joinWaitlist.mutate({ eventId, ticketTypeId, quantityRequested }))
    .waitlistEntry;
}
const statusOf = ({ uniqueId }: { uniqueId: string }) => app.world.waitlistEntries.get(uniqueId)?.status;

async function timeGoesTo(time: number) {
  // The clock is faked, but these schedulers stay real, so that awaited calls can still finish.
  // However far the time jumps, the minute's work runs once.
  jest.useFakeTimers({ now: time, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'setTimeout'] });
  await everyMinute(app.world);
}
/**
 * Counts from the faked clock once there is one, so jumps add up: 2.5 minutes and then 1 end at
 * 3.5.
 */
const inMinutes = (minutes: number) => Date.now() + minutes * 60_000;

/** Goes as far as the payment sheet. */
async function startPaying(who: string, waitlistEntryId: string) {
  const { checkout } = callAs(app, who);
  const { id: resourceId, eventId } = type('Balcony');
  const cart = await checkout.createCart.mutate({
    eventId,
    waitlistEntryId,
    items: [{ resourceId, quantity: 1, resourceType: 'ticket' }],
  });
  await checkout.getCheckoutSummary.query(cart);
  // The secret is what a test later confirms to complete the payment.
  return (await checkout.updateCartWithPaymentIntent.mutate(cart)).paymentIntentClientSecret;
}

test('the sample world is at rest', async () => {
  // Compared as text, so a change to any field of an entry, release or ticket type would show.
  const queues = () =>
    JSON.stringify([...app.world.waitlistEntries, ...app.world.ticketReleases, ...app.world.ticketTypes]);
  const before = queues();
  await everyMinute(app.world);
  expect(queues()).toBe(before);
});

test('a waiting return goes to who joins, who is told, and learns nothing of the seller’s order', async () => {
  const entry = await join('ben', 'Balcony', 1);
  expect(entry).toMatchObject({ status: 'offered', offer: { quantity: 1 } });
  expect(JSON.stringify(entry)).not.toContain(cleos()._id);
  expect(app.world.outbox.at(-1)?.body).toContain(`/waitlist/${entry.uniqueId}`);
  // The third ticket has gone from 'pending' to 'pending-offered' for Ben. The fourth was on offer
  // to Ada before.
  expect(returns()).toEqual([undefined, undefined, 'pending-offered', 'pending-offered']);
  // Joining twice gives the same entry, not a second place.
  expect((await join('ben', 'Balcony', 1)).uniqueId).toBe(entry.uniqueId);
});

test('joining again changes the quantity and keeps the place', async () => {
  const first = await join('ben', 'Stalls', 1);
  // The whole entry is compared, so nothing but the quantity may differ.
  expect(await join('ben', 'Stalls', 3)).toEqual({ ...first, quantityRequested: 3 });
});

// The last case asks for a quantity that Ben may wait for in other tests, so there the refusal
// depends on who asks.
test.each([
  ['ben', 'Stalls', -1],
  ['ben', 'Stalls', 0],
  ['ben', 'Stalls', 1.5],
  ['ben', 'Stalls', 5],
  ['ben', 'Front table', 6],
  ['ben', 'Front table', 12],
  ['cleo', 'Balcony', 1],
])('%s can’t wait for %s times %d', async (who, name, quantity) => {
  expect(await refusalOf(join(who, name, quantity))).toBe('BAD_REQUEST');
});

test("nobody changes another's entry", async () => {
  // Ada herself could cancel this entry, so the refusal can only come from its belonging to
  // somebody else.
  const change = { waitlistEntryId: sample.waitlistEntry('ada waiting')._id, status: 'cancelled' } as const;
  expect(await refusalOf(callAs(app, 'ben').waitlist.updateWaitlistEntry.mutate(change))).toBe('NOT_FOUND');
});

test('one leaves only while waiting and declines only while offered, and a second press changes nothing', async () => {
  const { updateWaitlistEntry } = callAs(app, 'ada').waitlist;
  // Gives undefined when the call goes through, which is what the presses below expect.
  const end = (name: string, status: 'cancelled' | 'offered-declined') =>
    refusalOf(updateWaitlistEntry.mutate({ waitlistEntryId: sample.waitlistEntry(name)._id, status }));
  expect([await end('ada offered', 'cancelled'), await end('ada waiting', 'offered-declined')]).toEqual([
    'CONFLICT',
    'CONFLICT',
  ]);

  // Ben wants two and only one return is free, so he has to wait. Ada's declined ticket makes it
  // two, and the second press must not disturb that.
  const forTwo = await join('ben', 'Balcony', 2);
  for (let presses = 0; presses < 2; presses += 1) {
    expect(await end('ada offered', 'offered-declined')).toBeUndefined();
    expect(await end('ada waiting', 'cancelled')).toBeUndefined();
  }
  expect(statusOf(forTwo)).toBe('offered');
  expect(await callAs(app, 'ada').waitlist.getUserHasWaitlistEntries.query({})).toEqual({ hasWaitlistEntries: false });
});

test('an offer that nobody takes goes to the next one, two minutes late, but not while it is being paid', async () => {
  // With one minute to accept and two minutes of delay, an offer ends after three. Ben still has
  // his at 2.5 minutes and has lost it at 3.5.
  app.world.checkoutSettings.offerMinutes = 1;
  // The calls run one after the other, which fixes the queue as Ben, Dan, Vera. One Balcony ticket
  // is free, so only Ben gets an offer.
  const [bens, dans, veras] = [
    await join('ben', 'Balcony', 1),
    await join('dan', 'Balcony', 1),
    await join('vera', 'Balcony', 1),
  ];
  await timeGoesTo(inMinutes(2.5));
  expect([bens, dans].map(statusOf)).toEqual(['offered', 'waiting']);
  await timeGoesTo(inMinutes(1));
  expect([bens, dans].map(statusOf)).toEqual(['offered-expired', 'offered']);
  await expect(startPaying('ben', bens.uniqueId)).rejects.toThrow('This offer has expired.');

  const payment = await startPaying('dan', dans.uniqueId);
  // Five minutes is more than Dan's offer would last, but his payment has begun, so it holds until
  // the sheet is confirmed.
  await timeGoesTo(inMinutes(5));
  app.world.standInPayments.sheet.confirm(payment, 'pay');
  await everyMinute(app.world);
  expect([dans, veras].map(statusOf)).toEqual(['offered-purchased', 'waiting']);
  // Dan's purchase completes Cleo's third return, and the refund appears on her order. Vera goes
  // on waiting because that ticket is now sold.
  expect(returns()).toEqual([undefined, undefined, 'completed', 'pending-offered']);
  expect(cleos().refunded).toBe(2400);
});

test('added tickets go to the queue all at once, and the rest on sale', async () => {
  const entry = await join('ben', 'Stalls', 2);
  // Ben takes two of the three added tickets and one stays on sale.
  type('Stalls').quantityAvailable = 3;
  await everyMinute(app.world);
  expect([statusOf(entry), type('Stalls').quantityAvailable]).toEqual(['offered', 1]);

  // Taking the type away closes the waitlist: Ben's two tickets go back to the one on sale, which
  // makes three.
  type('Stalls').removedAt = new Date().toISOString();
  await everyMinute(app.world);
  expect([statusOf(entry), type('Stalls').quantityAvailable]).toEqual(['cancelled-closed', 3]);
});

test('a rest that makes no whole pack opens the waitlist, and serves it together with what comes free', async () => {
  const { id: ticketTypeId, eventId } = type('Front table');
  // The two on sale are served together with the two releases below. That leaves nothing on sale,
  // and Ben's wish for four goes on waiting while Ada gets her offer.
  type('Front table').quantityAvailable = 2;
  const bens = await join('ben', 'Front table', 4);
  const release = () => addRelease(app.world, { eventId, ticketTypeId }, { fulfillmentSource: 'more-tickets' });
  release();
  release();
  await everyMinute(app.world);
  expect([sample.waitlistEntry('ada waiting').status, statusOf(bens)]).toEqual(['offered', 'waiting']);
  expect(type('Front table').quantityAvailable).toBe(0);
});

test('a waitlist that is switched off takes nobody else in, and serves those who wait', async () => {
  const [offered, waiting] = [await join('ben', 'Balcony', 1), await join('dan', 'Balcony', 1)];
  // The empty object only satisfies the optional type. The test needs a ticket type that has
  // waitlist settings.
  Object.assign(type('Balcony').waitlistMetadata ?? {}, { enabled: false });
  await everyMinute(app.world);
  expect([offered, waiting].map(statusOf)).toEqual(['offered', 'waiting']);
  expect(await refusalOf(join('vera', 'Balcony', 1))).toBe('CONFLICT');
  const buttonOf = async (who: string) => {
    const input = { eventId: type('Balcony').eventId, availabilityFilter: 'event_page' as const };
    const { events } = callAs(app, who);
    return (await events.getEventTickets.query({ ...input, includeEventPageButtonInfo: true })).eventPageButtonInfo;
  };
  // Switched off for all ticket types, so that no other type can enable the button. Dan keeps his
  // because he already waits, and Vera has none.
  for (const { waitlistMetadata } of app.world.ticketTypes.values())
    if (waitlistMetadata) waitlistMetadata.enabled = false;
  expect([(await buttonOf('dan'))?.enabled, (await buttonOf('vera'))?.enabled]).toEqual([true, false]);

  const { _id: orderId, tickets } = cleos();
  // A return that comes in after the switch still reaches Dan, without waiting for everyMinute.
  await callAs(app, 'cleo').waitlist.returnTickets.mutate({ orderId, ticketIds: [tickets[0].id] });
  expect(statusOf(waiting)).toBe('offered');
});

test('a place that comes free goes to who waits, and not to who walks by', async () => {
  // A single place makes every step a question of who gets it.
  const place = Object.assign(sample.ticket('rooftop-rsvp', 'RSVP'), {
    quantityAvailable: 1,
    waitlistMetadata: { enabled: true, minsToAcceptOffer: 30 },
  });
  const { eventId } = place;
  const take = (who: string) =>
    callAs(app, who).checkout.createCart.mutate({
      eventId,
      items: [{ resourceId: place.id, quantity: 1, resourceType: 'ticket' }],
    });
  const wait = async (who: string) => {
    const wish = { eventId, ticketTypeId: place.id, quantityRequested: 1 };
    return (await callAs(app, who).waitlist.joinWaitlist.mutate(wish)).waitlistEntry;
  };

  await callAs(app, 'ben').checkout.createFreeOrder.mutate(await take('ben'));
  const dans = await wait('dan');
  // The freed place is offered to Dan within this call; the minute's work isn't run in this test.
  await callAs(app, 'ben').events.cancelRSVP.mutate({ eventId });
  expect(statusOf(dans)).toBe('offered');

  place.quantityAvailable = 1;
  // Vera's cart holds the only place, so Xenia has to wait for it.
  const { cartId } = await take('vera');
  const xenias = await wait('xenia');
  // Once the cart has run out, the place is free again. Yusuf's attempt is refused, and Xenia has
  // the offer by then.
  Object.assign(app.world.carts.get(cartId) ?? {}, { expiresAt: new Date().toISOString() });
  expect(await refusalOf(take('yusuf'))).toBe('CONFLICT');
  expect(statusOf(xenias)).toBe('offered');
});

test('no offer runs past the start, and then the holder keeps what was not sold', async () => {
  const event = sample.event('velvet-hour');
  const entry = await join('ben', 'Balcony', 2);
  // Ben wants two, so he gets an offer only when Ada's ticket has come free beside the waiting
  // one. Ten minutes are left until the start, and his offer ends there.
  await timeGoesTo(Date.parse(event.startUtc) - 10 * 60_000);
  expect(app.world.waitlistEntries.get(entry.uniqueId)?.offer?.expiresAt).toBe(event.startUtc);
  // Three minutes past the start, which is more than the two minutes of delay.
  await timeGoesTo(inMinutes(13));
  expect(returns()).toEqual([undefined, undefined, 'cancelled', 'cancelled']);
});

test('returns: own tickets only, all or none; a new set leaves offers alone and keeps places', async () => {
  const { _id: orderId, tickets } = cleos();
  // Named after the state of each ticket; the fourth, on offer to Ada, is left out.
  const [kept, sent, waiting] = tickets.map(({ id }) => id);
  const { returnTickets, updateReturnedTickets } = callAs(app, 'cleo').waitlist;
  expect(await refusalOf(callAs(app, 'ben').waitlist.returnTickets.mutate({ orderId, ticketIds: [kept] }))).toBe(
    'NOT_FOUND',
  );
  // One of the two is on its way to Dan, which refuses the whole set. The statuses below show that
  // the other ticket wasn't returned either.
  expect(await refusalOf(updateReturnedTickets.mutate({ orderId, ticketIds: [kept, sent] }))).toBe('CONFLICT');
  expect(returns()).toEqual([undefined, undefined, 'pending', 'pending-offered']);

  // The new set replaces the old one: the third ticket isn't in it and is cancelled, while the
  // fourth stays because it is on offer.
  await returnTickets.mutate({ orderId, ticketIds: [kept] });
  expect(returns()).toEqual(['pending', undefined, 'cancelled', 'pending-offered']);
  // The first ticket keeps its earlier place and the third joins behind it, so Ben is offered the
  // first.
  await updateReturnedTickets.mutate({ orderId, ticketIds: [kept, waiting] });
  await join('ben', 'Balcony', 1);
  expect(returns()).toEqual(['pending-offered', undefined, 'pending', 'pending-offered']);
  // An empty set withdraws only what isn't on offer.
  await updateReturnedTickets.mutate({ orderId, ticketIds: [] });
  expect(returns()).toEqual(['pending-offered', undefined, 'cancelled', 'pending-offered']);
});

test('nobody is offered the ticket that they give back', async () => {
  // Without a limit, the refusal below can't come from the number of tickets that Cleo already
  // holds.
  type('Balcony').purchaseLimit = null;
  const { _id: orderId, tickets } = cleos();
  const { returnTickets, updateReturnedTickets } = callAs(app, 'cleo').waitlist;
  const waitlistEntryId = sample.waitlistEntry('ada offered')._id;
  await callAs(app, 'ada').waitlist.updateWaitlistEntry.mutate({ waitlistEntryId, status: 'offered-declined' });
  await expect(join('cleo', 'Balcony', 1)).rejects.toThrow('Your own ticket is on this waitlist.');
  // Withdraws her returns, after which she may join the queue herself.
  await updateReturnedTickets.mutate({ orderId, ticketIds: [] });

  const cleosWish = await join('cleo', 'Balcony', 1);
  // Cleo can't return a ticket while the wish to be served is her own. Once Ben waits too, the
  // return goes through, ends her wish and serves him.
  expect(await refusalOf(returnTickets.mutate({ orderId, ticketIds: [tickets[0].id] }))).toBe('CONFLICT');
  const bensWish = await join('ben', 'Balcony', 1);
  await returnTickets.mutate({ orderId, ticketIds: [tickets[0].id] });
  expect([cleosWish, bensWish].map(statusOf)).toEqual(['cancelled', 'offered']);
});

test('an offer and a cart open an event that has got a password since', async () => {
  const entry = await join('ben', 'Balcony', 1);
  const { id: resourceId, eventId } = sample.ticket('neon-harbour', 'General');
  const wish = { eventId, items: [{ resourceId, quantity: 1, resourceType: 'ticket' as const }] };
  const cart = await callAs(app, 'ben').checkout.createCart.mutate(wish);
  // Set only after Ben has his offer and his cart. Dan has neither and is stopped by the password.
  for (const url of ['velvet-hour', 'neon-harbour'])
    Object.assign(sample.event(url), { passwordEnabled: true, password: 'open' });
  await startPaying('ben', entry.uniqueId);
  expect(await callAs(app, 'ben').checkout.createCart.mutate(wish)).toEqual(cart);
  await expect(join('dan', 'Balcony', 1)).rejects.toThrow('password-protected');
});

test('a ticket that is used ends its transfer, return and offer, unless somebody is paying for it', async () => {
  const [, sent, waiting, offered] = cleos().tickets;
  const transfer = sample.transferTo('dan');
  await startPaying('ben', (await join('ben', 'Balcony', 1)).uniqueId);
  // Ben is paying for the third ticket, while the fourth is merely on offer to Ada. Only the first
  // of these counts as being resold.
  expect([waiting, offered].map((ticket) => isBeingResold(app.world, ticket))).toEqual([true, false]);

  for (const ticket of [sent, offered]) endPendingActions(app.world, cleos(), ticket);
  // Ada loses the offer but not her place: her entry goes back to 'waiting'.
  expect([transfer.status, offered.returned?.status, sample.waitlistEntry('ada offered').status]).toEqual([
    'cancelled',
    'cancelled',
    'waiting',
  ]);
});

test('the door lists the kept ticket first, and refuses a returned one that somebody is paying for', async () => {
  const { _id: orderId, eventId, tickets } = cleos();
  // The kept ticket now comes last in the record, so finding it first in the door's list shows
  // that the list is sorted.
  tickets.reverse();
  const secret = await startPaying('ada', sample.waitlistEntry('ada offered')._id);
  const { order, scan } = callAs(app, 'olivia');
  const [{ _id: first }] = (await order.getOrderAndAccountData.query({ orderId, eventId })).order.items;
  const checkIn = (...ids: string[]) => {
    const items = ids.map((itemId) => ({ itemId, scanned: true }));
    return scan.scanItems.mutate({ orderId, items, from: 'ticket_scanner' });
  };
  // A check-in that includes the ticket Ada is paying for is refused as a whole; the kept one
  // alone goes through.
  expect(await refusalOf(checkIn(first, tickets[0].id))).toBe('CONFLICT');
  await checkIn(first);
  app.world.standInPayments.sheet.confirm(secret, 'pay');
  await everyMinute(app.world);
  // In reversed order the kept ticket is the last, and it is the only one scanned.
  expect(tickets.map(({ scanned }) => scanned)).toEqual([false, false, false, true]);
  expect(returns()).toEqual(['completed', 'pending', undefined, undefined]);
});
