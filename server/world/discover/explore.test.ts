import type { inferRouterInputs } from '@trpc/server';
import { type App, createApp } from '../../app';
import type { AppRouter } from '../../router';
import { callAs, refusalOf } from '../../test/callAs';
import { sampleRecords } from '../../test/sampleRecords';
import { minutesFromNow } from '../instants';
import { onDate } from '../sample/dates';

type Question = Partial<inferRouterInputs<AppRouter>['events']['getExploreEvents']>;

let app: App;
const sample = sampleRecords(() => app.world);
beforeEach(() => {
  app = createApp({ secret: 'test' });
});

const nearMe = { sort: 'Trending', where: 'Near Me', maxRadius: 'infinity', neighborhoods: [] } satisfies Question;
const inNewYork = { ...nearMe, coordinates: [-74.006, 40.7128] } satisfies Question;

const feed = (question: Question = {}, who?: string) =>
  callAs(app, who).events.getExploreEvents.query({ ...inNewYork, ...question });
const urls = async (question?: Question, who?: string) => (await feed(question, who)).events.map(({ url }) => url);
const card = async (url: string, who?: string) => (await feed({}, who)).events.find((event) => event.url === url);

test('both feeds begin with the spotlights, and hold nothing that is private, over or a second date', async () => {
  const all = await urls();
  const { events } = await callAs(app, 'ada').events.getRecommendedExploreEvents.query(inNewYork);
  const first = ['neon-harbour', 'kinetic', 'kaleidoscope', 'tuesday-jazz', 'warehouse-tba'];
  expect(all.slice(0, 5)).toEqual(first);
  expect(events.slice(0, 5).map(({ url }) => url)).toEqual(first);
  expect(
    events
      .slice(5)
      .map((event) => event.isRecommendedEvent)
      .join(),
  ).toMatch(/^(true,)+(false,)+false$/);

  for (const url of ['secret-garden', 'bare-draft', 'double-feature', 'beacon']) expect(all).not.toContain(url);
  expect(all.filter((url) => url.startsWith('tuesday-jazz'))).toHaveLength(1);
});

test('without "Show on Explore" an event is in no feed, no search and no featured list, and its link still works', async () => {
  const { events, search } = callAs(app, 'ada');
  sample.event('neon-harbour').displayOnThirdPartySites = false;
  const lists = await Promise.all([
    feed(),
    events.getRecommendedExploreEvents.query(inNewYork),
    events.fetchFeaturedEvents.query(),
    search.searchForEvents.query({ searchQuery: 'Neon Harbour' }),
  ]);
  expect(JSON.stringify(lists)).not.toContain('"neon-harbour"');
  const link = { url: 'neon-harbour', isUsingShortLink: false, buildAttendeeData: false };
  expect(await events.getEventByUrl.query(link)).toMatchObject({ passwordUnlocked: true });
});

test('no circle, however small, finds a hidden place', async () => {
  const event = sample.event('warehouse-tba');
  const places: [number, number][] = [
    [-74.03, 40.72],
    [-73.97, 40.69],
  ];
  const circles = places.flatMap((coordinates) => [0.1, 1, 5, 15].map((maxRadius) => ({ coordinates, maxRadius })));
  const answersFor = async (coordinates: [number, number]) => {
    event.location = { type: 'Point', coordinates };
    return Promise.all(circles.map(async (circle) => (await urls(circle)).includes('warehouse-tba')));
  };
  const [here, there] = [await answersFor(places[0]), await answersFor(places[1])];
  expect(here).toEqual(there);
  expect(here).toEqual(expect.arrayContaining([true, false]));

  event.isLocationHiddenUntilEventDate = false;
  expect(await answersFor(places[0])).toMatchObject([true, true, true, true, false, false, true, true]);
});

test.each<[string, Question, string[], string[]]>([
  ['a radius', { maxRadius: 5 }, ['great-slice-off'], ['taco-regatta']],
  ['a wider radius', { maxRadius: 15 }, ['taco-regatta'], ['hot-sauce-derby']],
  ['a city, whatever the radius', { where: 'New York City', maxRadius: 0 }, ['hot-sauce-derby'], ['beacon']],
  ['a searched city', { where: 'Cambridge', coordinates: [-71.11, 42.37], maxRadius: 0 }, ['beacon'], ['kinetic']],
  ['all locations', { where: 'All Locations' }, ['beacon', 'paper-lanterns', 'kinetic'], []],
  ['prices with their fees', { minPrice: 20, maxPrice: 50 }, ['neon-harbour', 'oyster-hour'], ['kinetic', 'claws-out']],
  ['free events', { maxPrice: 0 }, ['taco-regatta'], ['kinetic']],
  ['a neighbourhood', { neighborhoods: ['queens'] }, ['taco-regatta'], ['neon-harbour', 'hot-sauce-derby']],
  [
    'a window that began long ago',
    { start: minutesFromNow(-1e6), end: minutesFromNow(120) },
    ['day-shift'],
    ['kite-day', 'kinetic'],
  ],
])('filters by %s', async (_, question, present, absent) => {
  const found = await urls(question);
  expect(found).toEqual(expect.arrayContaining(present));
  expect(found.filter((url) => absent.includes(url))).toEqual([]);
});

test.each<[string, Question]>([
  ['"Near Me" without a position', { coordinates: undefined }],
  ['an endless lowest price', { minPrice: 'infinity' }],
  ['a window that is over', { start: minutesFromNow(-50), end: minutesFromNow(-40) }],
  ['the network of a visitor', { following: 'All' }],
])('%s is an empty page', async (_, question) => expect(await urls(question)).toEqual([]));

test.each([
  ['2031-03-07T22:00', 6, false],
  ['2031-03-08T22:00', 6, true],
  ['2031-03-07T12:00', 60, true],
  ['2031-03-09T00:30', 4, false],
])(
  'who chooses March 8 in Berlin finds what begins in New York at %s for %d hours: %s',
  async (start, hours, isFound) => {
    const [day, hour, minutes] = [Number(start.slice(8, 10)), Number(start.slice(11, 13)), Number(start.slice(14))];
    const begins = +onDate(2031, 3, day, hour) + minutes * 60_000;
    const [startUtc, endUtc] = [begins, begins + hours * 3_600_000].map((at) => new Date(at).toISOString());
    Object.assign(sample.event('kinetic'), { startUtc, endUtc });
    const timezone = 'Europe/Berlin';
    const found = await urls({ start: '2031-03-07T23:00:00Z', end: '2031-03-08T22:59:59Z', timezone });
    expect(found).toEqual(isFound ? ['kinetic'] : []);
  },
);

test('what is sold only at the door, or with a password, is not free', async () => {
  const tickets = () =>
    [...app.world.ticketTypes.values()].filter(({ eventId }) => eventId === sample.event('kinetic')._id);
  const price = (await card('kinetic'))?.minTicketPrice;
  expect(price).toBeGreaterThan(0);
  for (const ticket of tickets()) ticket.availableForSaleVia = ['tap_to_pay'];
  expect(await card('kinetic')).toMatchObject({ minTicketPrice: price, ctaText: 'Tickets are sold at the door' });
  for (const ticket of tickets()) Object.assign(ticket, { availableForSaleVia: ['event_page'], password: 'backstage' });
  expect(await card('kinetic')).toMatchObject({ minTicketPrice: price, ctaText: 'Tickets need a password' });
});

test('no event comes twice when another one moves up between two pages', async () => {
  const seen: string[] = [];
  let cursor: string | undefined;
  do {
    const page = await feed({ limit: 7, cursor });
    seen.push(...page.events.map(({ url }) => url));
    cursor = page.nextCursor;
    sample.event('paper-lanterns').location = sample.event('kinetic').location;
  } while (cursor);
  expect(new Set(seen).size).toBe(seen.length);
  expect(seen.length).toBeGreaterThanOrEqual(45);
  expect(await refusalOf(feed({ cursor: 'NaN:1' }))).toBe('BAD_REQUEST');
});

test('a series shows its next date that has tickets', async () => {
  const { _id } = sample.event('tuesday-jazz');
  for (const ticket of app.world.ticketTypes.values()) if (ticket.eventId === _id) ticket.quantityAvailable = 0;
  expect((await urls())[3]).toMatch(/^tuesday-jazz-./);
});

test("a card is the caller's own, and keeps the secrets of its event", async () => {
  expect(await card('neon-harbour', 'ada')).toMatchObject({
    ctaText: 'Get Tickets from $20.00',
    followsGroup: true,
    friendsAttending: { numAttending: 7 },
  });
  expect(await card('neon-harbour', 'ben')).toMatchObject({ followsGroup: false, followedAccountsAttending: [] });
  expect(JSON.stringify(await card('warehouse-tba'))).not.toMatch(/Dry Dock|Flushing/);

  sample.event('neon-harbour').guestlistEnabled = false;
  expect((await card('neon-harbour', 'ada'))?.followedAccountsAttending).toEqual([]);
  expect(await urls({ following: 'Accounts' }, 'ada')).not.toContain('neon-harbour');
  expect(await urls({ following: 'All' }, 'ada')).toContain('neon-harbour');
});

test('a follow does not tell where a private person goes', async () => {
  const petra = sample.account('petra');
  await callAs(app, 'ben').social.account.followAccount.mutate({ accountId: petra._id });
  expect(await urls({ following: 'Accounts' }, 'ben')).toEqual([]);
  petra.profilePermissions.isPublicProfile = true;
  expect(await urls({ following: 'Accounts' }, 'ben')).toEqual(['neon-harbour']);
});

test('the saved list has the latest first, and nothing that is over or still locked', async () => {
  const { events } = callAs(app, 'ada');
  for (const url of ['kinetic', 'kite-day', 'secret-garden'])
    await events.toggleEventLike.mutate({ eventId: sample.event(url)._id });
  expect((await events.getLikedEvents.query()).events.map(({ url }) => url)).toEqual(['kinetic', 'last-call']);

  const cacheScope = sample.account('ada')._id;
  expect(await callAs(app, 'ben').events.getLikedEventIds.query({ cacheScope })).toEqual({ ids: [] });
  expect(await refusalOf(callAs(app, 'DOOR01').events.toggleEventLike.mutate({ eventId: cacheScope }))).toBe(
    'FORBIDDEN',
  );
});

test('anybody may report an event that exists, in a thousand characters', async () => {
  const report = { eventId: sample.event('kinetic')._id, reason: 'other' as const };
  await callAs(app).events.reportEvent.mutate(report);
  await callAs(app, 'DOOR01').events.reportEvent.mutate({ ...report, explanation: 'x'.repeat(1000) });
  const refused = (change: object) => refusalOf(callAs(app).events.reportEvent.mutate({ ...report, ...change }));
  expect(await refused({ explanation: 'x'.repeat(1001) })).toBe('BAD_REQUEST');
  expect(await refused({ eventId: '0'.repeat(24) })).toBe('NOT_FOUND');
  expect(app.world.outbox).toMatchObject(
    Array(2).fill({ to: 'support@vexo.example', subject: expect.stringContaining('Kinetic') }),
  );
});
