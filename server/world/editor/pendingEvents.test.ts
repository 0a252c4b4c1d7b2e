/*
 * Exercises pending events through the calls a client would make, from creation and updates to the
 * launch, along with the organizations and video flyers that belong to them. Callers are named
 * accounts or nobody, so one request can be tried with different rights. Assertions read the
 * answers and, in some tests, app.world itself. Work that the server finishes later is reached by
 * moving a fake clock, which is reset after each test.
 */
import { dateInZone, formatDate } from '@/domain';
import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { ticketTypesOf } from '../events/ticketTypes';
import { minutesAfter } from '../instants';
import { groupIdOf } from '../sample/ids';
import { pendingEventIdOf } from '../sample/organizers/editor';
import { datesOf } from '../series/dates';

let app: App;
beforeEach(() => {
  // A fresh app for each test lets one launch or change the sample events without the next one
  // noticing.
  app = createApp({ secret: 'test' });
});

/**
 * Kept as an object with `_id`, so it can be sent as a whole input or spread in front of other
 * fields.
 */
const N1 = { _id: pendingEventIdOf('N1') };
const N2 = { _id: pendingEventIdOf('N2') };
const groupId = groupIdOf('harbour-nights');
const start = { isPaidEvent: true, defaultAttributes: { timezone: 'Europe/Berlin' }, price: 8.91 };

const as = (who?: string) => callAs(app, who).pendingEvents;
const read = (who: string | undefined, _id: string) =>
  as(who).getPendingEvent.query({ _id, useCreateEventThreeSchema: true });
/**
 * The fake clock starts the given seconds ahead and, through advanceTimers, keeps running with
 * real time, so awaited calls that rely on timers still finish.
 */
const skipSeconds = (seconds: number) => jest.useFakeTimers({ now: Date.now() + seconds * 1000, advanceTimers: true });
afterEach(() => jest.useRealTimers());

test("a visitor's event is open to who knows its id, until somebody signed in saves it", async () => {
  const { pendingEventId: _id } = await as().createPendingEvent.mutate(start);
  await as().updatePendingEvent.mutate({ _id, name: 'First Night' });
  // Ada can still read it here, as nobody signed in has saved it. The 8.91 from `start` comes back
  // as a total of 10, computed by the server.
  expect((await read('ada', _id)).pendingEvent).toMatchObject({ name: 'First Night', tickets: [{ totalPrice: 10 }] });

  // An update without any field is enough to claim the event; from then on both the visitor who
  // made it and Ada are refused.
  await as('ben').updatePendingEvent.mutate({ _id });
  for (const who of [undefined, 'ada']) expect(await refusalOf(read(who, _id))).toBe('FORBIDDEN');
});

test.each([undefined, 'ben', 'walt', 'DOOR01'])("%s can't touch an organization's pending events", async (who) => {
  const { videoStreaming, groups } = callAs(app, who);
  const attempts: Promise<unknown>[] = [
    read(who, N1._id),
    as(who).updatePendingEvent.mutate({ ...N1, name: 'Mine' }),
    as(who).createPendingEvent.mutate({ ...start, groupId }),
    videoStreaming.getTusUploadUrl.pendingEvent.mutate({ ...N1, provider: 'cloudflare', videoType: 'short-form' }),
    videoStreaming.getSignedVideoUrl.pendingEvent.query({ pendingEventId: N1._id }),
    videoStreaming.removeVideo.pendingEvent.mutate(N1),
  ];
  // The visitor's run stops at the six attempts above; these two are tried with an account only.
  if (who) {
    attempts.push(as(who).confirmPendingEvent.mutate({ ...N1, groupId, status: 'draft' }));
    attempts.push(groups.createNewGroup.mutate({ groupName: 'Mine', pendingEventId: N1._id }));
  }
  // The set folds equal refusals into one, so a single attempt with another code would add a
  // second member and fail the test.
  expect(new Set(await Promise.all(attempts.map(refusalOf)))).toEqual(new Set(['FORBIDDEN']));
});

test('an event is launched once, at the prices of the server', async () => {
  // The sent total of 1 must be ignored: a price of 18 is sold at 20. The quantity of 0 must stay
  // 0 and not turn into an unlimited stock.
  const tickets = [{ name: 'General', price: 18, totalPrice: 1, quantityAvailable: 0 }];
  await as('olivia').updatePendingEvent.mutate({ ...N1, tickets });
  const confirm = () => as('olivia').confirmPendingEvent.mutate({ ...N1, groupId, status: 'live' });
  // Both requests are under way at once, as after a double click, and the second must get the same
  // event as the first.
  const [first, second] = await Promise.all([confirm(), confirm()]);
  expect(second).toEqual(first);

  const { ticketGroups } = await callAs(app).events.getEventTickets.query({
    eventId: first._id,
    availabilityFilter: 'event_page',
  });
  expect(ticketGroups[0].tickets).toMatchObject([{ totalPrice: 20, quantityAvailable: 0 }]);
  await expect(as('olivia').updatePendingEvent.mutate(N1)).rejects.toThrow('This event has already been created.');
});

// Stands for a client that never saw the answer to its launch and confirms again with another
// wish: the id stays the same and the status follows the latest request.
test.each([N1, N2])('who saves a draft after a launch without an answer has a draft', async (pending) => {
  const confirm = (status: 'live' | 'draft') =>
    as('olivia').confirmPendingEvent.mutate({ _id: pending._id, groupId, status });
  const { _id } = await confirm('live');
  const statuses = [];
  for (const wish of ['draft', 'draft', 'live'] as const) {
    expect((await confirm(wish))._id).toBe(_id);
    // A confirmed event may be stored as a single event or as a series, so both maps are searched.
    statuses.push((app.world.events.get(_id) ?? app.world.series.get(_id))?.status);
  }
  expect(statuses).toEqual(['draft', 'draft', 'live']);
});

test('what is incomplete, over or unable to take payments does not go live, and leaves nothing behind', async () => {
  const before = app.world.events.size;
  const launch = (_id: string, group = groupId) =>
    as('olivia').confirmPendingEvent.mutate({ _id, groupId: group, status: 'live' });
  // Holds only what `start` gives, so the launch must name the missing parts.
  const { pendingEventId } = await as('olivia').createPendingEvent.mutate(start);
  await expect(launch(pendingEventId)).rejects.toThrow('a name, a flyer, its dates, and a venue');
  await expect(launch(N2._id, groupIdOf('gleis-neun'))).rejects.toThrow('enable ticket sales');
  await expect(launch(N2._id, groupIdOf('low-tide-collective'))).rejects.toThrow('permission');
  await as('olivia').updatePendingEvent.mutate({
    ...N1,
    startUtc: '2020-01-01T20:00:00Z',
    endUtc: '2020-01-01T23:00:00Z',
  });
  await expect(launch(N1._id)).rejects.toThrow('is over');
  // The one series was there from the beginning; a refused launch may add neither an event nor a
  // series.
  expect([app.world.events.size, app.world.series.size]).toEqual([before, 1]);
});

test("a series begins at its event's start, keeps the venue's hour, and is filled a moment later", async () => {
  const dates = { startUtc: '2099-03-06T05:00:00.000Z', endUtc: '2099-03-06T08:00:00.000Z' }; // a Thursday, 9 PM
  await as('olivia').updatePendingEvent.mutate({ ...N2, ...dates, timezone: 'America/Los_Angeles' });
  const { _id: id } = await as('olivia').confirmPendingEvent.mutate({ ...N2, groupId, status: 'draft' });
  const status = () =>
    callAs(app, 'olivia').multiSessionEvents.checkMultisessionEventProvisioningStatus.query({ id, groupId });
  // Right after confirming, only the first date exists; the others appear once the clock has moved
  // on.
  const [first, ...others] = datesOf(app.world, id);
  expect(others).toEqual([]);
  const counts = async () => [
    (await callAs(app, 'olivia').groups.getGroupAnalytics.query({ groupId })).eventsLength,
    (await callAs(app, 'olivia').events.getEvent.query({ eventId: first._id })).multiSessionEvent?.total,
  ];
  // Taken while one date exists and compared again after the filling: the totals must count the
  // planned dates from the start.
  const countsMeanwhile = await counts();

  skipSeconds(2);
  expect(await status()).toEqual({ completed: true });
  expect(await counts()).toEqual(countsMeanwhile);
  const made = datesOf(app.world, id);
  // The slice cuts month, day and UTC hour out of the instant. Los Angeles changes to summer time
  // on 8 March 2099, so 9 PM there is 05 UTC on the first date and 04 on the later ones.
  expect(made.map(({ startUtc }) => startUtc.slice(5, 13))).toEqual([
    '03-06T05',
    '03-13T04',
    '03-20T04',
    '03-27T04',
    '04-03T04',
    '04-10T04',
  ]);
  // Six dates must give six different ticket ids; a ticket shared between dates would make the set
  // smaller.
  expect(new Set(made.flatMap(({ _id }) => ticketTypesOf(app.world, _id).map(({ id }) => id))).size).toBe(6);
});

// Both nights read 9 PM to 4 AM on the clock, but last eight hours in Berlin and six in Auckland.
// Adding that length to an ordinary date would end it at 5 AM or 3 AM, which the test rules out.
test.each([
  ['Europe/Berlin', '2099-10-24T19:00:00.000Z', '2099-10-25T03:00:00.000Z'], // the clocks go back in this night
  ['Pacific/Auckland', '2099-09-26T09:00:00.000Z', '2099-09-26T15:00:00.000Z'], // and forward in this one
])('each date of a series in %s ends at the hour of the first', async (timezone, startUtc, endUtc) => {
  await as('olivia').updatePendingEvent.mutate({ ...N2, timezone, startUtc, endUtc });
  const { _id: id } = await as('olivia').confirmPendingEvent.mutate({ ...N2, groupId, status: 'draft' });
  const [first] = datesOf(app.world, id);
  const [ticket] = ticketTypesOf(app.world, first._id);
  // Written straight into the first date's ticket before the other dates exist, so theirs must
  // come out shifted to their own day. Sales end an hour before the start, at 8 PM.
  Object.assign(ticket, {
    endSaleUtc: minutesAfter(startUtc, -60),
    validity: { validAfter: null, validBefore: endUtc },
  });
  skipSeconds(2);
  // The answer is not used; the request reaches the server after the clock has moved and before
  // datesOf reads the world directly.
  await callAs(app, 'olivia').multiSessionEvents.getMultiSessionEvent.query({ id, groupId });

  const clock = (instant?: string | null) => formatDate(dateInZone(instant ?? '', timezone), 'ddd h A');
  for (const { _id, url, ...date } of datesOf(app.world, id)) {
    const [{ endSaleUtc, validity }] = ticketTypesOf(app.world, _id);
    expect([date.startUtc, date.endUtc, endSaleUtc, validity?.validBefore].map(clock)).toEqual([
      'Sat 9 PM',
      'Sun 4 AM',
      'Sat 8 PM',
      'Sun 4 AM',
    ]);
    // The local day is expected, not the UTC one, and the first date is exempt.
    if (_id !== first._id) expect(url).toContain(formatDate(dateInZone(date.startUtc, timezone), 'YYYY-MM-DD'));
  }
});

test('null makes a series one event again, and an absent rule changes nothing', async () => {
  // This update has no recurrence at all, and the rule must survive it; the explicit null further
  // down removes it.
  await as('olivia').updatePendingEvent.mutate({ ...N2, name: 'Other' });
  expect((await read('olivia', N2._id)).pendingEvent.recurrence).not.toBeNull();
  await as('olivia').updatePendingEvent.mutate({ ...N2, recurrence: null });
  const { collectionName } = await as('olivia').confirmPendingEvent.mutate({ ...N2, groupId, status: 'live' });
  expect(collectionName).toBe('events');
});

test('an organization is named once for an event, and belongs to who named it', async () => {
  const ben = callAs(app, 'ben');
  const { pendingEventId } = await as().createPendingEvent.mutate(start);
  // A name without Latin letters gives no readable address, so the url falls back to
  // 'organization'. Without a country the currency is USD.
  const made = await ben.groups.createNewGroup.mutate({ groupName: '夜の会', pendingEventId });
  expect(await ben.groups.createNewGroup.mutate({ groupName: 'Again', pendingEventId })).toEqual(made);
  expect((await ben.accounts.getAllGroups.query()).groups).toMatchObject([
    { _id: made.groupId, role: 'owner', isDefault: true, currency: 'USD', url: 'organization' },
  ]);

  // 'harbour-nights' is taken by the sample organization, hence the suffix. The country alone
  // decides on EUR, and a currency that contradicts it is refused below.
  const { groupId: twin } = await ben.groups.createNewGroup.mutate({ groupName: 'Harbour Nights', country: 'DE' });
  expect(app.world.groups.get(twin)).toMatchObject({
    url: 'harbour-nights-2',
    currency: 'EUR',
    canAcceptPayments: false,
  });
  expect(await refusalOf(ben.groups.createNewGroup.mutate({ groupName: 'x', country: 'DE', currency: 'USD' }))).toBe(
    'BAD_REQUEST',
  );
});

test('a request that is sent again makes no second organization, and gives none to somebody else', async () => {
  // The request id is the same in each call, so the account and the name must count too: Ada with
  // the same name, or Ben with another, gets an organization of their own.
  const create = async (who: string, groupName: string) =>
    (await callAs(app, who).groups.createNewGroup.mutate({ groupName, requestId: 'one' })).groupId;
  const first = await create('ben', 'Abbey');
  expect(await create('ben', 'Abbey')).toBe(first);
  expect([await create('ada', 'Abbey'), await create('ben', 'Priory')]).not.toContain(first);
});

describe('a video flyer', () => {
  // Builds one MP4 box: a big-endian length, a four-letter type and the content. The length
  // includes its own eight bytes, so 'ftyp' with 'isom' has 12.
  const box = (name: string, content: Buffer) => {
    const size = Buffer.alloc(4);
    size.writeUInt32BE(content.length + 8);
    return Buffer.concat([size, Buffer.from(name), content]);
  };
  // The smallest film whose length can be read: the movie header holds the units per second at
  // byte 12 and the duration at byte 16. With 1000 units, the duration is in milliseconds.
  const film = (milliseconds: number) => {
    const header = Buffer.alloc(100);
    header.writeUInt32BE(1000, 12);
    header.writeUInt32BE(milliseconds, 16);
    return Buffer.concat([box('ftyp', Buffer.from('isom')), box('moov', box('mvhd', header))]);
  };
  const videos = () => callAs(app, 'olivia').videoStreaming;
  const askAddress = async () =>
    (await videos().getTusUploadUrl.pendingEvent.mutate({ ...N1, provider: 'cloudflare', videoType: 'short-form' }))
      .uploadURL;
  // The form is put together by hand, with the boundary `x` in both header and body, and goes
  // directly to the upload address.
  const upload = async (address: string, file: Buffer) => {
    const head = '--x\r\nContent-Disposition: form-data; name="file"; filename="video.mp4"\r\n\r\n';
    const body = new Uint8Array(Buffer.concat([Buffer.from(head), file, Buffer.from('\r\n--x--\r\n')]));
    const headers = { 'content-type': 'multipart/form-data; boundary=x' };
    return (await app.handle(new Request(address, { method: 'POST', headers, body }))).status;
  };
  const statusOf = async (address: string) => (await app.handle(new Request(address))).status;

  // Exactly 15 seconds still pass and one millisecond more does not. The cut at 34 bytes leaves 6
  // bytes of the movie header, so its duration is missing.
  test.each([
    ['15 seconds', film(15_000), 200],
    ['a moment more', film(15_001), 400],
    ['a web page', Buffer.from('<html></html>'), 400],
    ['half a header', film(1000).subarray(0, 34), 400],
  ])('of %s', async (_, file, status) => {
    expect(await upload(await askAddress(), file)).toBe(status);
  });

  test('is taken once, shown when processed, and public only with its event', async () => {
    const address = await askAddress();
    await upload(address, film(10_000));
    // The address is used up by the first upload, even for the same film.
    expect(await upload(address, film(10_000))).toBe(403);
    const signed = () => videos().getSignedVideoUrl.pendingEvent.query({ pendingEventId: N1._id });
    // Null while the film is being processed; six seconds later there is an address to play it.
    expect(await signed()).toBeNull();

    skipSeconds(6);
    const playable = (await signed()) ?? '';
    // Without its query the address is the public one: 404 while the event is pending, 200 once it
    // is live, and 404 again after the video is removed.
    const [plain] = playable.split('?');
    expect([await statusOf(playable), await statusOf(plain)]).toEqual([200, 404]);
    const { _id: eventId } = await as('olivia').confirmPendingEvent.mutate({ ...N1, groupId, status: 'live' });
    expect(await statusOf(plain)).toBe(200);
    await videos().removeVideo.event.mutate({ eventId });
    expect([await videos().getSignedVideoUrl.event.query({ eventId }), await statusOf(plain)]).toEqual([null, 404]);
  });
});
