import { startOfDay } from 'date-fns';
import { DAY_MS, dateInZone, formatDate, instantAtWallClock, newObjectId } from '@/domain';
import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { sampleRecords } from '../../test/sampleRecords';
import { changeStock } from '../carts/holdings';
import type { Event } from '../events/records';
import { ticketTypesOf } from '../events/ticketTypes';
import { minutesAfter, minutesFromNow } from '../instants';
import { eventIdOf, ticketIdOf } from '../sample/ids';
import { datesOf } from '../series/dates';
import { eventEdit } from './edits';

let app: App;
beforeEach(() => {
  app = createApp({ secret: 'test' });
});

const sample = sampleRecords(() => app.world);
const olivia = () => callAs(app, 'olivia');
type Edit = Parameters<ReturnType<typeof olivia>['events']['updateEvent']['mutate']>[0];

const E1 = eventIdOf('neon-harbour');
const update = (edit: Partial<Edit>) => olivia().events.updateEvent.mutate({ _id: E1, ...edit });
/** An event's tickets as the app sends them when nobody has touched their quantities. */
const ticketsOf = async (eventId: string) =>
  (await olivia().events.getEventForVisualEditor.query({ eventId })).tickets.map(
    ({ quantityAvailable, ...ticket }) => ticket,
  );

test('the title of the lineup is what it was made, also when it was cleared', async () => {
  const title = async (eventId: string) =>
    (await olivia().events.getEventForVisualEditor.query({ eventId })).performanceCategory;
  expect(await title(eventIdOf('last-call'))).toBe('Event Features');
  expect(await title(E1)).toBe('Music');
  await update({ performanceCategory: '' });
  expect(await title(E1)).toBe('');
});

test.each([
  ['olivia', undefined],
  ['walt', 'FORBIDDEN'],
  ['jules', 'FORBIDDEN'],
  ['DOOR01', 'FORBIDDEN'],
  ['ben', 'FORBIDDEN'],
  [undefined, 'UNAUTHORIZED'],
])("%s at an event's editor: %s", async (who, refusal) => {
  const { events, multiSessionEvents, videoStreaming } = callAs(app, who);
  const event = { eventId: E1 };
  const tickets = await ticketsOf(E1);
  const attempts: Promise<unknown>[] = [
    events.getEventForVisualEditor.query(event),
    events.diffTicketUpdates.query({ ...event, tickets }),
    events.updateEvent.mutate({ _id: E1 }),
    events.updateEvent.mutate({ _id: E1, tickets }),
    events.updateEvent.mutate({ _id: E1, status: 'live' }),
    multiSessionEvents.getFutureSeriesTicketIds.query(event),
    videoStreaming.getTusUploadUrl.event.mutate({ ...event, provider: 'cloudflare', videoType: 'short-form' }),
    videoStreaming.getSignedVideoUrl.event.query(event),
    videoStreaming.getSignedThumbnailUrl.event.query(event),
    videoStreaming.removeVideo.event.mutate(event),
  ];
  expect(await Promise.all(attempts.map(refusalOf))).toEqual(attempts.map(() => refusal));
});

test.each<[string, Partial<Edit>]>([
  ['no start', { startUtc: '' }],
  ['an end before the start', { endUtc: '2020-01-01T00:00:00Z' }],
  ['an unknown zone', { timezone: 'Harbour/Time' }],
  ['a flyer from elsewhere', { flyer: 'https://example.org/flyer.jpg' }],
  ['no flyer', { flyer: '' }],
  ['a lock without a password', { passwordEnabled: true }],
  ['no ticket', { tickets: [] }],
  ["another event's ticket", { tickets: [{ id: ticketIdOf('velvet-hour', 'Stalls'), name: 'Stalls' }] }],
  ['limits that nobody can meet', { tickets: [{ name: 'Odd', purchaseMin: 3, purchaseLimit: 2 }] }],
])('an edit with %s changes nothing', async (_, edit) => {
  const snapshot = () => structuredClone([sample.event('neon-harbour'), ticketTypesOf(app.world, E1)]);
  const before = snapshot();
  expect(await refusalOf(update({ name: 'Renamed', ...edit }))).toMatch(/BAD_REQUEST|CONFLICT/);
  expect(snapshot()).toEqual(before);
});

test('what is absent stays, null clears, and a venue keeps its other keys', async () => {
  const { venue, description } = structuredClone(sample.event('neon-harbour'));
  const venueChanges = { name: 'Elsewhere' };
  const asLastSeen = { ...venueChanges, address: 'Before a colleague changed it' };
  await update({ song: null, lineup: null, venue: asLastSeen, venueChanges, endUtc: '2099-01-01T01:00:00+01:00' });
  expect(sample.event('neon-harbour')).toMatchObject({
    description,
    song: null,
    lineup: [],
    venue: { ...venue, name: 'Elsewhere' },
    endUtc: '2099-01-01T00:00:00.000Z',
  });
});

test('tickets sent back as they came are no change, whatever was sold meanwhile', async () => {
  const tickets = await ticketsOf(E1);
  sample.ticket('neon-harbour', 'General').quantityAvailable -= 3;
  const before = structuredClone(ticketTypesOf(app.world, E1));
  const diff = await olivia().events.diffTicketUpdates.query({ eventId: E1, tickets });
  expect(diff).toEqual({ newTickets: [], updatedTickets: [], deletedTickets: [] });
  await update({ tickets });
  expect(ticketTypesOf(app.world, E1)).toEqual(before);
});

test('a changed lineup keeps what others have done to it since, however often it is sent', async () => {
  const { lineup, flyer: avi } = sample.event('neon-harbour');
  const [marisol, pontoon, ines] = lineup.map(({ id }) => id);
  const act = (name: string) => ({ id: newObjectId(), name, link: 'example.org', avi });
  const [mine, theirs] = [act('Mine'), act('Theirs')];
  const time = { start: '2099-01-01T01:00:00.000Z' };
  await update({ lineupChanges: { changed: [theirs, { id: pontoon, time }], removed: [ines] } });
  const changed = [mine, { id: pontoon, name: 'Pontoon' }, { id: ines, description: 'Closes the night' }];
  for (let saves = 0; saves < 2; saves++)
    await update({
      lineup: [{ ...mine, link: '' }],
      lineupChanges: { changed, removed: [marisol], order: [mine.id, pontoon, ines] },
    });
  expect(sample.event('neon-harbour').lineup).toEqual([
    { ...mine, link: 'https://example.org' },
    { ...lineup[1], name: 'Pontoon', time },
    { ...theirs, link: 'https://example.org' },
  ]);
});

const NO_CHANGES = { added: [], changed: [], removed: [] };

test('a change to a ticket type holds only what was changed', () => {
  const ticketChanges = { ...NO_CHANGES, changed: [{ id: newObjectId() }] };
  expect(eventEdit.parse({ _id: E1, ticketChanges })).toEqual({ _id: E1, ticketChanges });
});

test('a change to one ticket type leaves what a colleague did to the others, and is refused for one that they removed', async () => {
  const [general, vip, backstage] = ticketTypesOf(app.world, E1);
  const added = [{ id: newObjectId(), name: 'Early', price: 5, after: general.id }];
  await update({ ticketChanges: { added, changed: [{ id: vip.id, price: 60 }], removed: [backstage.id] } });
  const theirs = structuredClone(ticketTypesOf(app.world, E1));
  expect(theirs.map(({ name }) => name).slice(0, 3)).toEqual(['General', 'Early', 'VIP']);

  await update({ ticketChanges: { ...NO_CHANGES, changed: [{ id: general.id, purchaseLimit: null }] } });
  theirs[0].purchaseLimit = null;
  expect(ticketTypesOf(app.world, E1)).toEqual(theirs);
  const late = { ...NO_CHANGES, changed: [{ id: backstage.id, price: 1 }] };
  await expect(update({ ticketChanges: late })).rejects.toThrow('"Backstage" has been removed meanwhile.');
});

test('a quantity counts from when it was typed, however often it is saved and whatever is sold meanwhile', async () => {
  const { id, quantityTaken } = sample.ticket('neon-harbour', 'Terrace');
  const sell = (quantity: number) => changeStock(app.world, { ticketTypeId: id, quantity }, -quantity);
  const left = () => sample.ticket('neon-harbour', 'Terrace').quantityAvailable;
  const save = (quantityAvailable: number) =>
    update({ ticketChanges: { ...NO_CHANGES, changed: [{ id, quantityAvailable, quantityTaken }] } });
  const outcomes = [];
  for (const step of [() => sell(1), () => save(5), () => save(5), () => sell(2), () => save(6), () => save(2)]) {
    await step();
    outcomes.push(left());
  }
  expect(outcomes).toEqual([0, 4, 4, 2, 3, 0]);
});

test('a type that was sold can be removed: it leaves the sale and stays in the orders', async () => {
  const [general, , ...others] = await ticketsOf(E1);
  await update({ tickets: [{ name: 'Early', price: 5 }, general, ...others] });
  const ada = callAs(app, 'ada');
  const { ticketGroups } = await ada.events.getEventTickets.query({ eventId: E1, availabilityFilter: 'event_page' });
  expect(ticketGroups[0].tickets.map(({ name }) => name)).toEqual(['Early', 'General']);
  expect(sample.order('ada', 'neon-harbour').tickets).toContainEqual(expect.objectContaining({ name: 'VIP' }));
});

test('paid tickets go live only where payments can be taken', async () => {
  await expect(update({ _id: eventIdOf('nachtzug'), status: 'live' })).rejects.toThrow('enable ticket sales');
  const _id = eventIdOf('bare-draft');
  await update({ _id, status: 'live' });
  await expect(update({ _id, tickets: [{ name: 'Paid', price: 5 }] })).rejects.toThrow('enable ticket sales');
});

test("a moved event takes its tickets' periods along, keeps what the edit sets, and ends no sale that has begun", async () => {
  const start = '2099-03-07T02:00:00.000Z'; // Friday, 9 PM, before the clocks go forward
  Object.assign(sample.event('neon-harbour'), { startUtc: start, endUtc: '2099-03-07T07:00:00.000Z' });
  const onSaleUtc = minutesFromNow(-60);
  const validity = { validAfter: null, validBefore: '2099-03-07T04:00:00.000Z' };
  const [general, vip] = ticketTypesOf(app.world, E1);
  for (const ticket of [general, vip]) Object.assign(ticket, { onSaleUtc, endSaleUtc: start, validity });

  const moved = { startUtc: '2099-03-14T01:00:00.000Z', endUtc: '2099-03-14T06:00:00.000Z' };
  const changed = [{ id: vip.id, endSaleUtc: '2099-03-01T00:00:00.000Z' }];
  for (let saves = 0; saves < 2; saves++) await update({ ...moved, ticketChanges: { ...NO_CHANGES, changed } });
  const late = { onSaleUtc, validity: { validAfter: null, validBefore: '2099-03-14T03:00:00.000Z' } };
  expect(ticketTypesOf(app.world, E1)).toMatchObject([
    { ...late, endSaleUtc: moved.startUtc },
    { ...late, endSaleUtc: changed[0].endSaleUtc },
    ...ticketTypesOf(app.world, E1).slice(2),
  ]);
});

describe('an edit of this date and all future ones', () => {
  const applyTo = 'this-and-all-future';
  const dates = () => datesOf(app.world, sample.series('tuesday-jazz-nights')._id);
  const onTheClock = ({ startUtc, timezone }: Event, hours: number, there: string) => {
    const midnight = startOfDay(dateInZone(startUtc, timezone));
    return instantAtWallClock(
      [midnight.getFullYear(), midnight.getMonth(), midnight.getDate(), hours, 0],
      there,
    ).toISOString();
  };
  const clock = ({ startUtc, endUtc, timezone }: Event) =>
    [startUtc, endUtc].map((instant) => formatDate(dateInZone(instant, timezone), 'ddd h:mm A')).join(' to ');

  test('takes rights for more than this date', async () => {
    const { _id, groupId } = dates()[5];
    const accountId = sample.account('cleo')._id;
    app.world.memberships.push({ accountId, groupId, eventId: _id, role: 'admin', isDefault: false });
    const { updateEvent } = callAs(app, 'cleo').events;
    expect(await refusalOf(updateEvent.mutate({ _id, applyTo, name: 'Late Jazz' }))).toBe('FORBIDDEN');
    await updateEvent.mutate({ _id, applyTo: 'just-this', name: 'Late Jazz' });
    expect(dates().filter(({ name }) => name === 'Late Jazz')).toHaveLength(1);
  });

  test('carries the shared fields, the day and the hours, and leaves earlier dates alone', async () => {
    const { _id, startUtc, endUtc } = dates()[5];
    await update({
      ...{ _id, applyTo, name: 'Late Jazz', performanceCategory: 'Trio', passwordEnabled: true, password: 'blue' },
      startUtc: minutesAfter(startUtc, 24 * 60 + 90),
      endUtc: minutesAfter(endUtc, 24 * 60 + 120),
    });
    const [before, edited, ...later] = dates().slice(4);
    expect(before).toMatchObject({ name: 'Tuesday Jazz Night', passwordEnabled: false });
    expect(clock(edited)).toBe('Wed 8:30 PM to Thu 1:00 AM');
    for (const date of later) {
      expect(date).toMatchObject({
        name: 'Late Jazz',
        performanceCategory: 'Event Features',
        passwordEnabled: true,
        password: 'blue',
      });
      expect(clock(date)).toBe('Wed 8:30 PM to Thu 1:00 AM');
    }
  });

  test('leaves early birds of later dates where they end, and gives each new date its own', async () => {
    const earlyBirdOf = ({ _id }: Event) => ticketTypesOf(app.world, _id)[0];
    for (const date of dates()) earlyBirdOf(date).endSaleUtc = minutesAfter(date.startUtc, -10 * 24 * 60);
    const { _id, startUtc, endUtc } = dates()[5];
    const [start, end] = [startUtc, endUtc].map((time) => minutesAfter(time, 24 * 60));
    await update({ _id, applyTo, startUtc: start, endUtc: end });
    const { _id: id, groupId } = sample.series('tuesday-jazz-nights');
    const total = dates().length + 1;
    await olivia().multiSessionEvents.updateMultiSessionEvent.mutate({ id, groupId, total });
    const daysBefore = (date: Event) =>
      Math.round((Date.parse(date.startUtc) - Date.parse(earlyBirdOf(date).endSaleUtc ?? '')) / DAY_MS);
    expect(dates().slice(4).map(daysBefore)).toEqual([10, ...Array(total - 6).fill(11), 10]);
  });

  test('takes the later dates past midnight with it', async () => {
    const { _id, startUtc, endUtc } = dates()[5];
    await update({ _id, applyTo, startUtc: minutesAfter(startUtc, 6 * 60), endUtc: minutesAfter(endUtc, 5 * 60) });
    for (const date of dates().slice(5)) expect(clock(date)).toBe('Wed 1:00 AM to Wed 4:00 AM');
  });

  test('keeps the later dates on their days when this one had got hours far from theirs', async () => {
    const [{ _id, startUtc, endUtc }] = dates().slice(5);
    await update({ _id, applyTo, startUtc: minutesAfter(startUtc, 4 * 60), endUtc: minutesAfter(endUtc, 2 * 60) });
    await update({ _id, startUtc: minutesAfter(startUtc, -10 * 60) });
    await update({ _id, applyTo, endUtc });
    for (const date of dates().slice(5)) expect(clock(date)).toBe('Tue 9:00 AM to Tue 11:00 PM');
  });

  test.each([
    [{ endUtc: 60 }, 'Tue 5:00 PM to Wed 12:00 AM'],
    [{ startUtc: 60 }, 'Tue 8:00 PM to Tue 9:00 PM'],
    [{ startUtc: 180 }, 'Tue 10:00 PM to Tue 11:00 PM'], // it would end before it begins
    [{ startUtc: 60, endUtc: 0 }, 'Tue 8:00 PM to Tue 9:00 PM'], // the app sends both
  ])('takes an event from 5 to 9 PM, after one from 7 to 11 PM was changed by %j, to %s', async (changes, outcome) => {
    const [date, next] = dates().slice(5);
    await update({
      _id: next._id,
      startUtc: minutesAfter(next.startUtc, -120),
      endUtc: minutesAfter(next.endUtc, -120),
    });
    const times = Object.entries(changes).map(([field, by]) => [field, minutesAfter(date[field as 'endUtc'], by)]);
    await update({ _id: date._id, applyTo, ...Object.fromEntries(times) });
    expect(clock(next)).toBe(outcome);
  });

  test('a new end of sale stops no later sale that has begun, and leaves none that ends before it begins', async () => {
    const [{ _id }, next, last] = dates().slice(5);
    const saleOf = (eventId: string) => ticketTypesOf(app.world, eventId)[0];
    const [begun, tomorrow, muchLater] = [-2, 1, 80].map((days) => minutesFromNow(days * 24 * 60));
    saleOf(_id).onSaleUtc = minutesFromNow(-60);
    saleOf(next._id).onSaleUtc = begun;
    saleOf(last._id).onSaleUtc = muchLater;
    const changed = [{ id: saleOf(_id).id, endSaleUtc: tomorrow }];
    await update({ _id, applyTo, ticketChanges: { ...NO_CHANGES, changed } });
    expect(saleOf(next._id)).toMatchObject({ onSaleUtc: begun, endSaleUtc: expect.any(String) });
    const { onSaleUtc, endSaleUtc } = saleOf(last._id);
    expect(Date.parse(onSaleUtc ?? '')).toBeLessThan(Date.parse(endSaleUtc ?? ''));
  });

  test('carries the whole of what belongs together, also when this date had the rest of it already', async () => {
    const { _id } = dates()[5];
    const club = { name: 'Sunset Yard', address: '1 Sunset Boulevard, Los Angeles' };
    const location = { type: 'Point' as const, coordinates: [-118.3, 34.1] as [number, number] };
    const alone = { passwordEnabled: true, password: 'blue', venue: club, location, timezone: 'America/Los_Angeles' };
    // 10 PM to 3 AM there, as the editor moves it.
    const [start, end] = [22, 27].map((hours) => onTheClock(dates()[5], hours, alone.timezone));
    await update({ _id, ...alone, startUtc: start, endUtc: end });

    await update({ _id, applyTo, password: 'red', venue: { name: 'Sunset Club' }, endUtc: minutesAfter(end, 60) });
    const [edited, ...later] = dates().slice(5);
    expect(clock(edited)).toBe('Tue 10:00 PM to Wed 4:00 AM');
    for (const date of later) {
      expect(date).toMatchObject({ ...alone, password: 'red', venue: { ...club, name: 'Sunset Club' } });
      expect(clock(date)).toBe('Tue 7:00 PM to Wed 4:00 AM');
    }
  });

  test("moves no later date because a colleague's move of this one alone is undone with it", async () => {
    const { _id, startUtc, endUtc } = dates()[5];
    const aDayLater = { startUtc: minutesAfter(startUtc, 24 * 60), endUtc: minutesAfter(endUtc, 24 * 60) };
    await update({ _id, ...aDayLater });
    const edit = { _id, applyTo, startUtc, endUtc: minutesAfter(endUtc, -60) } as const;
    const timesSeen = [{ startUtc, endUtc }];
    await update({ ...edit, timesSeen });
    // The answer got lost, and the end is set once more.
    timesSeen.push({ startUtc, endUtc: edit.endUtc });
    const earlier = minutesAfter(endUtc, -30);
    await update({ ...edit, endUtc: earlier, timesSeen });
    expect(dates().slice(5).map(clock)).toEqual(Array(5).fill('Tue 7:00 PM to Tue 10:30 PM'));
    // And again, this time back to the first one.
    timesSeen.push({ startUtc, endUtc: earlier });
    await update({ ...edit, endUtc, timesSeen });
    expect(dates().slice(5).map(clock)).toEqual(Array(5).fill('Tue 7:00 PM to Tue 11:00 PM'));
  });

  test('changes nothing else on the later dates', async () => {
    const [{ _id }, next] = dates().slice(5);
    const own = { lightmode: true, displayGroupImage: null, activityFeedDisableInteractivity: true };
    Object.assign(next, own);
    await update({ _id, applyTo, accentColor: '#123456', displayGroupName: 'Jazz Club', enableEventActivity: true });
    expect(next).toMatchObject({ ...own, accentColor: '#123456', displayGroupName: 'Jazz Club' });
  });

  test.each([
    ['its own limit', [2, 10], [1, 8], { purchaseMin: 4 }, [4, 8]],
    ['the new one, if its own lies below the new minimum', [2, 10], [1, 3], { purchaseMin: 4 }, [4, 10]],
    ['the minimum, if its own lies above the new limit', [2, 10], [4, 10], { purchaseLimit: 3 }, [2, 3]],
  ])('leaves a later ticket %s', async (_, here, there, change, expected) => {
    const [ticket, later] = dates()
      .slice(5)
      .map((date) => ticketTypesOf(app.world, date._id)[1]);
    Object.assign(ticket, { purchaseMin: here[0], purchaseLimit: here[1] });
    Object.assign(later, { purchaseMin: there[0], purchaseLimit: there[1] });
    const ticketChanges = { ...NO_CHANGES, changed: [{ id: ticket.id, ...change }] };
    await update({ _id: ticket.eventId, applyTo, ticketChanges });
    const { purchaseMin, purchaseLimit } = ticketTypesOf(app.world, later.eventId)[1];
    expect([purchaseMin, purchaseLimit]).toEqual(expected);
  });

  test('reaches the later dates also when this one has it already, and only once', async () => {
    const [{ _id }, next] = dates().slice(5);
    const [seat, table] = ticketTypesOf(app.world, _id);
    const ticketChanges = {
      added: [{ id: newObjectId(), name: 'Standing', quantityAvailable: 30, after: seat.id }],
      changed: [{ id: seat.id, price: 20, quantityAvailable: 99, quantityTaken: 0 }],
      removed: [table.id],
    };
    await update({ _id, ticketChanges });
    for (let saves = 0; saves < 2; saves++) await update({ _id, applyTo, ticketChanges });
    const facts = (eventId: string) =>
      ticketTypesOf(app.world, eventId).map(({ name, price, quantityAvailable }) => [name, price, quantityAvailable]);
    expect(facts(_id)).toEqual([
      ['Bar seat', 20, 99],
      ['Standing', 0, 30],
    ]);
    expect(facts(next._id)).toEqual([
      ['Bar seat', 20, 40],
      ['Standing', 0, 30],
    ]);
  });

  test('carries what changed in the tickets, but not their stock', async () => {
    const [{ _id }, next] = dates().slice(5);
    const [seat, table] = await ticketsOf(_id);
    Object.assign(ticketTypesOf(app.world, next._id)[0], { quantityAvailable: 7, description: 'Its own' });
    const future = () => olivia().multiSessionEvents.getFutureSeriesTicketIds.query({ eventId: _id });
    expect(await future()).toEqual({ ticketIds: [seat.id, table.id] });

    await update({
      _id,
      applyTo,
      tickets: [
        { ...seat, price: 20, quantityAvailable: 99 },
        { name: 'Standing', quantityAvailable: 30 },
      ],
    });
    expect(ticketTypesOf(app.world, next._id)).toMatchObject([
      { name: 'Bar seat', price: 20, quantityAvailable: 7, description: 'Its own' },
      { name: 'Standing', quantityAvailable: 30 },
    ]);
    expect((await future()).ticketIds).toHaveLength(2);
  });
});
