/*
 * Tests event series through the same calls that a client makes, as different people, against the
 * sample world. Most tests work on one weekly series of ten dates and either read the answer or
 * look into `app.world` directly. Some set stock, status or secrecy right in the world first,
 * where a call would be a detour. Much of it is about what a newly added date copies: the series'
 * template, its model, or the stock of the dates around it.
 */
import { dateInZone, formatDate, getFormattedRecurrenceDescription, MAX_TICKET_QUANTITY } from '@/domain';
import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { changeStock } from '../carts/holdings';
import { eventById } from '../events/events';
import { ticketTypesOf } from '../events/ticketTypes';
import { minutesAfter } from '../instants';
import { sampleId } from '../sample/ids';
import { datesOf } from './dates';

/**
 * Carries the group as well as the series. With a `groupId` the page demands a right in that
 * group, while a question by `url` alone is open to everybody.
 */
const SERIES = { id: sampleId('series', 'tuesday-jazz-nights'), groupId: sampleId('group', 'harbour-nights') };
const idOf = (url: string) => sampleId('event', url);

/**
 * Made anew for each test, since the tests change its world in place and count on the sample's ten
 * dates.
 */
let app: App;
beforeEach(() => {
  app = createApp({ secret: 'test' });
});

test('only the team changes an event or a series, whatever ids a link carries', async () => {
  // Nobody signed in, a signed-in guest, and a third caller who is known but may not edit.
  for (const who of [undefined, 'ada', 'DOOR01']) {
    const client = callAs(app, who);
    const expected = who ? 'FORBIDDEN' : 'UNAUTHORIZED';
    expect(await refusalOf(client.events.updateEvent.mutate({ _id: idOf('neon-harbour'), name: 'Mine' }))).toBe(
      expected,
    );
    expect(await refusalOf(client.multiSessionEvents.updateMultiSessionEvent.mutate({ ...SERIES, name: 'Mine' }))).toBe(
      expected,
    );
    // Here even the caller without a sign-in gets FORBIDDEN: the page can be read by anyone, and
    // it is the demand for the group's right that refuses.
    expect(await refusalOf(client.multiSessionEvents.getMultiSessionEvent.query(SERIES))).toBe('FORBIDDEN');
  }
  // Olivia may edit the series above, but that right doesn't reach an event like this one.
  expect(
    await refusalOf(callAs(app, 'olivia').events.updateEvent.mutate({ _id: idOf('vinyl-swap'), name: 'Mine' })),
  ).toBe('FORBIDDEN');
});

test('a series shows its drafts to its organizers alone', async () => {
  const link = { url: 'tuesday-jazz-nights' };
  const open = async (who?: string) => {
    const { events } = await callAs(app, who).multiSessionEvents.getMultiSessionEvent.query(link);
    return {
      all: events.length,
      soldOut: events.filter(({ soldOut }) => soldOut).length,
      drafts: events.filter(({ status }) => status === 'draft').length,
    };
  };
  // The sample has ten dates, one of them a draft. The public count is one lower, and the sold-out
  // date is among the nine that everybody sees.
  expect(await open()).toEqual({ all: 9, soldOut: 1, drafts: 0 });
  expect(await open('olivia')).toEqual({ all: 10, soldOut: 1, drafts: 1 });
});

test('a longer series gets its new dates with tickets and without guests', async () => {
  const olivia = callAs(app, 'olivia');
  // New dates get fresh ids, so the ids known beforehand tell them apart from the old ones.
  const known = new Set(app.world.events.keys());
  // The rule now has twelve dates and ten exist, so two are added.
  await olivia.multiSessionEvents.updateMultiSessionEvent.mutate({ ...SERIES, total: 12 });
  const { events } = await olivia.multiSessionEvents.getMultiSessionEvent.query(SERIES);
  expect(events).toHaveLength(12);
  // Each date needs an address of its own, though all are built from the same series url.
  expect(new Set(events.map(({ url }) => url)).size).toBe(12);
  const added = events.filter(({ _id }) => !known.has(_id));
  expect(added).toHaveLength(2);
  const list = await olivia.events.getEventTickets.query({ eventId: added[0]._id, availabilityFilter: 'event_page' });
  expect(list).toMatchObject({ totalTicketsSold: 0, ticketGroups: [{ name: '' }, { name: 'Tables' }] });
  await expect(olivia.multiSessionEvents.updateMultiSessionEvent.mutate({ ...SERIES, name: ' ' })).rejects.toThrow(
    'name',
  );
});

/** The new date lies where the rule puts it, which for most of a year is before the sample's last date. */
async function addDate() {
  // Found by id rather than by taking the last, because the list is sorted by start. A total of 11
  // is one more than the sample has, so exactly one date is new.
  const known = new Set(app.world.events.keys());
  await callAs(app, 'olivia').multiSessionEvents.updateMultiSessionEvent.mutate({ ...SERIES, total: 11 });
  return datesOf(app.world, SERIES.id).filter(({ _id }) => !known.has(_id))[0];
}

test('a new date has all the places of the last ones, also those in carts there, and is as public as its series', async () => {
  const dates = datesOf(app.world, SERIES.id);
  for (const { _id } of dates) {
    const [{ id: ticketTypeId, quantityAvailable }] = ticketTypesOf(app.world, _id);
    // Leaves no date with a free place. The new date then has to take its number from what the
    // last one had in all, which is 40.
    changeStock(app.world, { ticketTypeId, quantity: quantityAvailable }, -quantityAvailable);
  }
  // The last date is what new ones are copied from, so this shows that the status comes from the
  // series and not from the copy.
  eventById(app.world, dates[9]._id).status = 'draft';

  const added = await addDate();
  expect(added.status).toBe('live');
  expect(ticketTypesOf(app.world, added._id)[0].quantityAvailable).toBe(40);
});

test('new dates take over what was changed for all later ones, but not what was changed for the last alone', async () => {
  const { updateEvent } = callAs(app, 'olivia').events;
  // Reaches the template of the series, from which the new date takes its name.
  await updateEvent.mutate({ _id: idOf('tuesday-jazz-5'), name: 'Late Jazz', applyTo: 'this-and-all-future' });
  // The first edit of a single date. The series keeps how its last date was before it, so 'Finale'
  // stays with this one.
  await updateEvent.mutate({ _id: datesOf(app.world, SERIES.id)[9]._id, name: 'Finale', applyTo: 'just-this' });
  // A deleted date still counts as made. Otherwise its place in the rule would be filled again and
  // two dates would be new.
  await updateEvent.mutate({ _id: idOf('tuesday-jazz-6'), status: 'deleted' });

  expect((await addDate()).name).toBe('Late Jazz');
  const names = datesOf(app.world, SERIES.id).map(({ name }) => name);
  // Sorted by name because the new date can lie before or after 'Finale', depending on the day on
  // which the test runs.
  expect(names.slice(-3).sort()).toEqual(['Finale', 'Late Jazz', 'Late Jazz']);
});

test('a new date has the price and the places of the series, not those of a last date in a larger room', async () => {
  const last = datesOf(app.world, SERIES.id)[9]._id;
  const { id } = ticketTypesOf(app.world, last)[0];
  // Both numbers differ from the series' own, 14 and 40, so a copy of this date would show at
  // once.
  const changed = [{ id, price: 30, quantityAvailable: 60, quantityTaken: 0 }];
  const ticketChanges = { added: [], changed, removed: [] };
  await callAs(app, 'olivia').events.updateEvent.mutate({ _id: last, venue: { name: 'Hall' }, ticketChanges });

  const added = await addDate();
  // The venue and the price come from the model kept before the edit. The places come from the
  // dates at that venue, and the one in the hall is not among them.
  expect(added.venue?.name).toBe('The Blue Door');
  expect(ticketTypesOf(app.world, added._id)[0]).toMatchObject({ price: 14, quantityAvailable: 40 });
});

// Each case gives the stock of the last three dates and the places expected of a new one. In the
// first, the last date has 12 free and 3 taken, so 15. In the second, the last is sold out and the
// one before is closed, so the number comes from the date with 25 still free. In the third nothing
// is free anywhere, and the last date that ever had places counts: 0 + 25.
test.each<[string, [available: number, taken: number][], number]>([
  [
    'the last one',
    [
      [25, 0],
      [60, 0],
      [12, 3],
    ],
    15,
  ],
  [
    'none that was closed, also after some were sold',
    [
      [25, 0],
      [0, 0],
      [0, 12],
    ],
    25,
  ],
  [
    'the last one of all that are sold out',
    [
      [0, 40],
      [0, 25],
      [0, 0],
    ],
    25,
  ],
])(
  'a new date has as many places as %s at its venue, and never those without limit that the series began with',
  async (_, last, places) => {
    const dates = datesOf(app.world, SERIES.id);
    // Seven dates without any places, then the three of the case, make up the ten of the series.
    const stocks = [...Array(7).fill([0, 0]), ...last];
    // Has to happen before the edit below, which makes the series keep a model. That model then
    // holds the number for no limit, and the new date must not take it over.
    for (const { _id } of dates) ticketTypesOf(app.world, _id)[0].quantityAvailable = MAX_TICKET_QUANTITY;
    const { updateEvent } = callAs(app, 'olivia').events;
    await updateEvent.mutate({ _id: dates[0]._id, name: 'Opening' }); // the first edit of a single date
    for (const [index, { _id }] of dates.entries()) {
      const [quantityAvailable, quantityTaken] = stocks[index];
      // Only the dates change now, so model and dates disagree and the result shows which of them
      // was asked.
      Object.assign(ticketTypesOf(app.world, _id)[0], { quantityAvailable, quantityTaken });
    }
    const added = await addDate();
    expect(ticketTypesOf(app.world, added._id)[0].quantityAvailable).toBe(places);
  },
);

test('a series that was moved grows where and when it takes place now, whatever the last date alone has', async () => {
  const { updateEvent } = callAs(app, 'olivia').events;
  const dates = () => datesOf(app.world, SERIES.id);
  const [{ _id, startUtc, endUtc }] = dates().slice(5);
  const last = dates()[9];
  // What the last date alone gets: another room, a password and an end one hour later. None of it
  // may show up on the new date.
  const alone = {
    venue: { name: 'Hall' },
    passwordEnabled: true,
    password: 'finale',
    endUtc: minutesAfter(last.endUtc, 60),
  };
  await updateEvent.mutate({ _id: last._id, ...alone });
  // Twenty-five hours move a date from Tuesday to Wednesday and from 7 PM to 8 PM.
  await updateEvent.mutate({
    ...{ _id, applyTo: 'this-and-all-future', venue: { name: 'Cellar' } },
    ...{ startUtc: minutesAfter(startUtc, 25 * 60), endUtc: minutesAfter(endUtc, 25 * 60) },
  });

  const added = await addDate();
  const clock = [added.startUtc, added.endUtc].map((at) => formatDate(dateInZone(at, added.timezone), 'ddd h A'));
  // Four hours long, as the series is, and not five, as the last date became. The end falls on the
  // next day.
  expect(clock).toEqual(['Wed 8 PM', 'Thu 12 AM']);
  expect(added).toMatchObject({ venue: { name: 'Cellar' }, passwordEnabled: false });
});

test('a series ends on the day on which its last event begins there, not in Greenwich', async () => {
  // Next year, so that the new ending lies behind the dates there are: a series can't be made
  // shorter.
  const year = new Date().getFullYear() + 1;
  const { updateMultiSessionEvent, getMultiSessionEvent } = callAs(app, 'olivia').multiSessionEvents;
  await updateMultiSessionEvent.mutate({ ...SERIES, endDate: `${year}-12-16T00:00:00.000Z` }); // 7 PM of the 15th
  const { eventTemplate } = await getMultiSessionEvent.query(SERIES);
  expect(getFormattedRecurrenceDescription(eventTemplate.recurrence)).toContain(`until Dec 15, ${year}`);
});

test('a series shows no picture from elsewhere', async () => {
  const flyer = 'https://example.org/flyer.jpg';
  // The series and its template each have a flyer, and both ways in must refuse.
  for (const change of [{ flyer }, { eventTemplate: { flyer } }]) {
    const call = callAs(app, 'olivia').multiSessionEvents.updateMultiSessionEvent.mutate({ ...SERIES, ...change });
    expect(await refusalOf(call)).toBe('BAD_REQUEST');
  }
});

// Five is fewer than the rule gives already, and 5000 is more than is accepted.
test.each([5, 5000])('a series is not changed at all by a wish for %d dates', async (total) => {
  // A copy, because an update writes to the series object in place and would change `before` along
  // with it.
  const before = structuredClone(app.world.series.get(SERIES.id));
  // The name alone would be fine. It is there to show that nothing is written before the ending
  // has been checked.
  const change = { ...SERIES, name: 'Other', total };
  expect(await refusalOf(callAs(app, 'olivia').multiSessionEvents.updateMultiSessionEvent.mutate(change))).toBe(
    'BAD_REQUEST',
  );
  expect(app.world.series.get(SERIES.id)).toEqual(before);
});

test('a series tells no place that the page of its date keeps secret', async () => {
  // Two ways to keep a place secret: a hidden location is named in general words, and a password
  // leaves the venue out.
  eventById(app.world, idOf('tuesday-jazz-5')).isLocationHiddenUntilEventDate = true;
  eventById(app.world, idOf('tuesday-jazz-6')).passwordEnabled = true;
  const { events } = await callAs(app).multiSessionEvents.getMultiSessionEvent.query({ url: 'tuesday-jazz-nights' });
  // The third date has no secret and shows that the others are the exception.
  expect(events.slice(4, 7).map(({ venue }) => venue?.name)).toEqual(['Location TBA', undefined, 'The Blue Door']);
});

test('an edit keeps a sold-out ticket sold out, and all its waitlist settings', async () => {
  const olivia = callAs(app, 'olivia');
  const _id = idOf('velvet-hour');
  // Copied before the edit, to compare with afterwards.
  const settings = structuredClone(ticketTypesOf(app.world, _id)[0].waitlistMetadata);
  // Sends back only a part of the waitlist settings, as well as the 0 places that a sold-out
  // ticket has. What isn't sent must survive the edit, and the 0 must not turn into new places.
  const tickets = ticketTypesOf(app.world, _id).map(({ id, name, price, quantityAvailable, waitlistMetadata }) => ({
    id,
    name: `${name}!`,
    price,
    quantityAvailable,
    waitlistMetadata: waitlistMetadata && { enabled: true, minsToAcceptOffer: 45, maxTicketsPerUser: 4 },
  }));
  await olivia.events.updateEvent.mutate({ _id, tickets });

  const [stalls] = ticketTypesOf(app.world, _id);
  expect(stalls).toMatchObject({ name: 'Stalls!', quantityAvailable: 0 });
  expect(stalls.waitlistMetadata).toEqual({ ...settings, minsToAcceptOffer: 45 });
});

test('an event with guests does not go back to a draft', async () => {
  const change = (url: string) => callAs(app, 'olivia').events.updateEvent.mutate({ _id: idOf(url), status: 'draft' });
  // `refusalOf` gives the code of a refusal, or undefined when the call goes through, as it does
  // for the date without guests.
  expect(await refusalOf(change('neon-harbour'))).toBe('CONFLICT');
  expect(await refusalOf(change('tuesday-jazz-5'))).toBeUndefined();
});
