/*
 * Drives the event editor's page as an organizer would, against a local server whose records and
 * received calls the tests read back. `open` signs in, renders the page and waits until it has
 * loaded; `type`, `press` and `pick` then act on what is on the screen. Held, lost or cut-off
 * answers are arranged before the step they are to hit, and the function that comes back ends the
 * disturbance. The tests towards the end render nothing: they give plain records to `findChanges`
 * and `applyChanges`, and plain facts to the functions behind the series question.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns';
import { formatDate } from '@/domain/dates/format';
import { dateInZone, keepWallClock } from '@/domain/dates/timezones';
import { UpdateEventSchema } from '@/domain/events/updateEvent';
import type { EditorTicket } from '@/domain/tickets/ticketSchema';
import { happened } from '@/services/api/happened';
import { queryClient } from '@/services/api/queryClient';
import { trpc } from '@/services/api/trpc';
import { ticketTypesOf } from '../../../server/world/events/ticketTypes';
import { answered, currentAddress, gone, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { comeBackAfter } from '../../../test/pocket';
import { SheetHost } from '../../../test/SheetHost';
import { EditEventVisualsPage } from './EditEventVisualsPage';
import { applyChanges, findChanges } from './edit/eventChanges';
import {
  describeChanges,
  explainLaterDates,
  isSeriesQuestionDue,
  type Situation,
  withoutQuantities,
} from './edit/seriesQuestion';

// A ticket's menu: "Edit", "Delete", "Duplicate".
let mockChoice = 0;
// The menu answers at once with the entry at `mockChoice`. Jest lifts this call above the imports
// and lets its factory use outer variables whose names begin with "mock", so the prefix has to
// stay. The value is read when a menu opens, which lets a test set it beforehand.
jest.mock('@/ui/controls/context-menu/ActionSheetProvider', () => ({
  ...jest.requireActual('@/ui/controls/context-menu/ActionSheetProvider'),
  actionSheetRef: {
    current: { showActionSheetWithOptions: (_menu: object, choose: (at: number) => void) => choose(mockChoice) },
  },
}));

beforeEach(() => {
  // With `advanceTimers` the fake clock keeps pace with the real one, so the waiting queries still
  // come to an end, while a test can also jump ahead by itself.
  jest.useFakeTimers({ advanceTimers: true });
  mockChoice = 0;
});
afterEach(() => jest.useRealTimers());

const SUMMARY = 'Short Event Summary (optional)';

/**
 * `url` is the sample event's short name, and the page gets the id found through it. A test that
 * needs other values in the record changes them before this call, because the editor starts from
 * what it loads here.
 */
async function open(url: string) {
  signInAs('olivia');
  renderInApp(
    <SheetHost>
      <EditEventVisualsPage />
    </SheetHost>,
    {
      route: 'edit-visuals',
      url: `/edit-visuals?eventId=${sample.event(url)._id}`,
    },
  );
  await screen.findByLabelText('Event name');
  await answered();
}

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
// "Save" slides in, but nothing moves in a test, where it stays hidden from screen readers.
const press = async (name: string) => {
  // The button may still be disabled when it turns up, and a press on a disabled one has no effect
  // and raises no error. Waiting first makes the test fail here and not somewhere later.
  const button = await screen.findByText(name, { includeHiddenElements: true });
  await waitFor(() => expect(button).toBeEnabled());
  fireEvent.press(button);
};

test('only what was changed is sent, and what is typed meanwhile outlives the answer', async () => {
  await open('paper-lanterns');
  // The request reaches the server but its answer waits for `release`, which leaves time to type
  // while the editor says "Saving".
  const release = localServer.hold('events.updateEvent');
  type('Event name', 'Renamed ');
  await press('Save');
  await screen.findByText('Saving', { includeHiddenElements: true });
  type(SUMMARY, '');
  release();
  // By default the query trims the text it compares, and "Renamed " would match as well. Leaving
  // the text as it is proves that the name without its last space has replaced the typed one.
  await screen.findByDisplayValue('Renamed', { normalizer: (text) => text });

  await press('Save');
  await screen.findByText('Saved!');
  const sent = { _id: sample.event('paper-lanterns')._id, applyTo: 'just-this' };
  // The second request has no name in it, since that was settled by the first answer. An emptied
  // summary travels as null, but its field goes on showing an empty text.
  expect(localServer.callsTo('events.updateEvent')).toEqual([
    { ...sent, name: 'Renamed ' },
    { ...sent, shortDescription: null },
  ]);
  expect(screen.getByLabelText(SUMMARY).props.value).toBe('');
  await press('View Event');
  await waitFor(() => expect(currentAddress()).toBe('/e/paper-lanterns'));
});

test('a server that knows no changes of lists gets them whole, and the venue too', async () => {
  await open('neon-harbour');
  // Copied before anything is saved, since the save changes the record in the server's world and
  // the expectation needs the old lineup and venue.
  const { _id, venue, lineup } = structuredClone(sample.event('neon-harbour'));
  const [{ id, price, quantityAvailable }, ...tickets] = ticketTypesOf(localServer.world, _id);
  fireEvent.press(screen.getByLabelText('Options for General'));
  fireEvent.changeText(await screen.findByLabelText('Ticket Name'), 'Standing');
  await press('Done');
  fireEvent.press(screen.getByRole('button', { name: `Edit ${lineup[0].name}` }));
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Mara');
  await press('Update');
  await answered();
  type('Venue Name', 'The Pier');
  await press('Save');
  await screen.findByText('Saved!');
  const names = (items: { name: string }[]) => items.map(({ name }) => expect.objectContaining({ name }));
  // The request is compared as `UpdateEventSchema` reads it. One ticket and one act were changed,
  // yet both lists are there from end to end, and the address comes along though the venue's name
  // alone was typed.
  expect(UpdateEventSchema.parse(localServer.callsTo('events.updateEvent')[0])).toEqual({
    _id,
    applyTo: 'just-this',
    tickets: [expect.objectContaining({ id, name: 'Standing', price, quantityAvailable }), ...names(tickets)],
    lineup: names([{ name: 'Mara' }, ...lineup.slice(1)]),
    venue: { name: 'The Pier', address: venue?.address },
  });
});

test('acts that come without ids are changed, changed again and deleted one by one', async () => {
  localServer.becomeLean();
  const event = sample.event('neon-harbour');
  const [first, second] = event.lineup;
  // The twin differs from the first act by its id alone, so without ids nothing but the position
  // tells them apart.
  event.lineup = [first, { ...first, id: 'its twin' }, second];
  await open('neon-harbour');
  const edit = async (at: number, name: string, button = 'Update') => {
    // The lookahead leaves out buttons that begin with "Edit ticket", so `at` counts acts alone.
    fireEvent.press(screen.getAllByRole('button', { name: /^Edit (?!ticket)/ })[at]);
    fireEvent.changeText(await screen.findByLabelText('Name'), name);
    await press(button);
    await answered();
  };
  // Reads the lineup from the event anew at each call, so it shows what the server holds after the
  // latest save. The parameter hides the imported `act` in here.
  const names = () => event.lineup.map((act) => act.name);

  // Position 1 is the twin. The lineup becomes first, Mara, second; had the edit gone to the equal
  // act above, Mara would stand at the top.
  await edit(1, 'Mara');
  const release = localServer.hold('events.updateEvent');
  await press('Save');
  // The act is open again as the saved record comes.
  fireEvent.press(screen.getByRole('button', { name: 'Edit Mara' }));
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Marisa');
  release();
  await answered();
  expect(names()).toEqual([first.name, 'Mara', second.name]);
  // The sheet was opened before the saved record came in, and its edit must still find the act now
  // called Mara. The next step deletes the act above it, which leaves Marisa and the second one.
  await press('Update');
  await answered();
  await edit(0, '', 'Delete');
  await press('Save');
  await screen.findByText('Saved!');
  expect(names()).toEqual(['Marisa', second.name]);
});

test('of two equal acts without ids one stays when the answer to its deletion gets lost', async () => {
  localServer.becomeLean();
  const event = sample.event('neon-harbour');
  const [first] = event.lineup;
  event.lineup = [first, { ...first, id: 'its twin' }];
  await open('neon-harbour');
  const acts = () => screen.queryAllByRole('button', { name: /^Edit (?!ticket)/ });
  fireEvent.press(acts()[0]);
  await press('Delete');
  // The server carries out the deletion, but neither its answer nor a fresh record gets through,
  // so the editor cannot know whether it has happened.
  const mends = [localServer.loseAnswers('events.updateEvent'), localServer.cutOff('events.getEventForVisualEditor')];
  await press('Save');
  await screen.findByText('Error saving event');
  for (const mend of mends) mend();
  // Now the record arrives, with one act left in it. Applying the deletion to it once more would
  // take the equal act away as well, and the list would be empty.
  await act(() => happened('eventChanged'));
  await answered();
  expect(acts()).toHaveLength(1);
});

/** Picks a day or a time in the picker, as the browser shows it. */
async function pick(label: 'Date' | 'Time', field: RegExp, value: string) {
  // A picker that is open already is used as it is, which lets a test open it, change something
  // else and then go on. A day is given as "2099-03-13", a time as minutes since midnight: 22 * 60
  // is 10 PM.
  if (!screen.queryByLabelText(label)) fireEvent.press(screen.getByRole('button', { name: field }));
  fireEvent(await screen.findByLabelText(label), 'change', { target: { value } });
  await press('Confirm');
  await answered();
}

const pickDay = (field: RegExp, day: string) => pick('Date', field, day);

test("a ticket's periods go with the event that is moved, and what was typed in them is kept", async () => {
  const event = sample.event('neon-harbour');
  Object.assign(event, { startUtc: '2099-03-07T02:00:00.000Z', endUtc: '2099-03-07T07:00:00.000Z' }); // Friday, 9 PM
  const [first, second] = ticketTypesOf(localServer.world, event._id);
  // 04:00 UTC is 11 PM in New York on March 6, two hours after the start.
  for (const ticket of [first, second]) ticket.validity = { validAfter: null, validBefore: '2099-03-07T04:00:00.000Z' };
  await open('neon-harbour');
  expect(screen.getAllByText('Valid until Mar 6, 11:00PM')).toHaveLength(2);

  await pickDay(/^Start:/, '2099-03-13');
  await pickDay(/^End:/, '2099-03-14');
  expect(screen.getAllByText('Valid until Mar 13, 11:00PM')).toHaveLength(2);
  await press('Save');
  await screen.findByText('Saved!');
  // The clock still says 9 PM and 2 AM, but New York has changed to daylight time between the two
  // Fridays. That makes 9 PM 01:00 UTC and no longer 02:00, so adding seven times 24 hours would
  // be an hour off.
  const times = { startUtc: '2099-03-14T01:00:00.000Z', endUtc: '2099-03-14T06:00:00.000Z' };
  // The tickets are not part of the request. The server moves their periods along with the event,
  // and the editor shows the same result before and after the save.
  expect(localServer.callsTo('events.updateEvent')).toEqual([{ _id: event._id, applyTo: 'just-this', ...times }]);
  expect(ticketTypesOf(localServer.world, event._id)[0].validity?.validBefore).toBe('2099-03-14T03:00:00.000Z');
  expect(screen.getAllByText('Valid until Mar 13, 11:00PM')).toHaveLength(2);

  // A later end makes room for a ticket that is valid until the second night. Moving the end alone
  // leaves the periods where they are.
  await pickDay(/^End:/, '2099-03-22');
  fireEvent.press(screen.getByLabelText(`Options for ${first.name}`));
  await screen.findByText('Edit ticket');
  // The event's own end has a button that begins with "End:" too, and the date in the pattern
  // picks the ticket's.
  await pickDay(/^End: 3\/13/, '2099-03-14');
  await press('Done');
  await pickDay(/^Start:/, '2099-03-20');
  await press('Save');
  await screen.findByText('Saved!');
  // The start went from March 13 to March 20, so both periods move by seven days: the one typed as
  // March 14, 11 PM ends on March 21, the untouched one on March 20. In UTC that is 03:00 on the
  // day after.
  expect([first, second].map(({ id }) => localServer.world.ticketTypes.get(id)?.validity?.validBefore)).toEqual([
    '2099-03-22T03:00:00.000Z',
    '2099-03-21T03:00:00.000Z',
  ]);
});

test('a new place is saved with its zone, however slow, and after a lost one only if the organizer wants it', async () => {
  await open('neon-harbour');
  // Taken out before the save, which overwrites these times in the event.
  const { _id, startUtc, endUtc } = sample.event('neon-harbour');
  // The same time on the clock in the other zone: 9 PM in New York becomes 9 PM in Los Angeles,
  // three hours later as an instant.
  const inLosAngeles = (instant: string) => keepWallClock(instant, 'America/New_York', 'America/Los_Angeles');
  const release = localServer.hold('utils.getTimezoneMutation');
  type('Address', 'Sunset');
  fireEvent.press(await screen.findByRole('button', { name: /^Sunset Yard/ }));
  await press('Save');
  await screen.findByText('Saving', { includeHiddenElements: true });
  // Half a second passes and still no update has gone out. A save sent before the zone is known
  // would store the new place with times of the old one.
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(localServer.callsTo('events.updateEvent')).toEqual([]);
  release();
  await screen.findByText('Saved!');
  expect(localServer.callsTo('events.updateEvent')).toMatchObject([
    { _id, timezone: 'America/Los_Angeles', startUtc: inLosAngeles(startUtc), endUtc: inLosAngeles(endUtc) },
  ]);

  // This time the zone cannot be found out, so the save asks whether the times are right in the
  // zone the event has.
  localServer.cutOff('utils.getTimezoneMutation');
  type('Address', 'Pier H');
  fireEvent.press(await screen.findByRole('button', { name: /^Pier Hall/ }));
  await press('Save');
  await screen.findByText(/^Are the event's times right in Pacific Time/);
  // More than one "Cancel" can be on the screen, and the dialog's is the last. After it the number
  // of updates is still one, so cancelling has sent nothing.
  fireEvent.press(screen.getAllByText('Cancel').slice(-1)[0]);
  await gone('Save anyway');
  expect(localServer.callsTo('events.updateEvent')).toHaveLength(1);
  await press('Save');
  await press('Save anyway');
  await screen.findByText('Saved!');
  expect(sample.event('neon-harbour').timezone).toBe('America/Los_Angeles');
});

const pressFirst = async (name: RegExp) => fireEvent.press((await screen.findAllByRole('button', { name }))[0]);

// Columns: what is set, the button that opens its picker, the buttons that close the sheet around
// it, and how to read the saved instant. The last is a function because the value is wanted after
// the save.
test.each([
  ['the start', /^Start:/, [], () => sample.event('neon-harbour').startUtc],
  [
    "a ticket's validity",
    /^End$/,
    ['Done'],
    () => ticketTypesOf(localServer.world, sample.event('neon-harbour')._id)[0].validity?.validBefore,
  ],
  ['a set', /^Start time/, ['Update'], () => sample.event('neon-harbour').lineup?.[0].time?.start],
])('%s that is set while the zone of a new place is on its way is a time there', async (what, field, buttons, read) => {
  const times = { startUtc: '2099-03-07T02:00:00.000Z', endUtc: '2099-03-07T07:00:00.000Z' };
  Object.assign(sample.event('neon-harbour'), times);
  await open('neon-harbour');
  const release = localServer.hold('utils.getTimezoneMutation');
  type('Address', 'Sunset');
  await pressFirst(/^Sunset Yard/);
  if (what === 'a set') await pressFirst(/^Edit /);
  if (what === "a ticket's validity") {
    fireEvent.press(screen.getByLabelText('Options for General'));
    // The ticket's end can be picked once a validity period is switched on.
    fireEvent.press(await screen.findByRole('switch', { name: 'Specify Validity Period' }));
  }
  await pressFirst(field);
  fireEvent(await screen.findByLabelText('Time'), 'change', { target: { value: String(22 * 60) } });
  // The zone arrives while the picker is still open with a time chosen in it, before "Confirm"
  // hands that time over.
  release();
  await answered();
  for (const button of ['Confirm', ...buttons, 'Save']) await press(button);
  await screen.findByText('Saved!');
  // Read on a clock in Los Angeles. A time taken as New York's 10 PM would show up here as 7:00
  // PM.
  expect(formatDate(dateInZone(read() ?? '', 'America/Los_Angeles'), 'h:mm A')).toBe('10:00 PM');
});

test("a later save leaves a colleague's place in its zone", async () => {
  await open('neon-harbour');
  const event = sample.event('neon-harbour');
  const { location, timezone } = event;
  type('Address', 'Sunset');
  fireEvent.press(await screen.findByRole('button', { name: /^Sunset Yard/ }));
  await press('Save');
  await screen.findByText('Saved!');
  expect(event.timezone).toBe('America/Los_Angeles');

  // The colleague puts the old place and zone back on the server, and the event makes the editor
  // load them.
  Object.assign(event, { location, timezone });
  await act(() => happened('eventChanged'));
  await answered();
  type('Event name', 'Renamed');
  await press('Save');
  await screen.findByText('Saved!');
  // The zone chosen for the earlier place must not go out again with the new name, or the
  // colleague's place would end up with the hours of Los Angeles.
  expect(event).toMatchObject({ name: 'Renamed', timezone });
});

// The second column is the day the saved event is on. A start set on the old date takes the event
// back to the 3rd; one set after the editor has caught up leaves it on the 18th.
test.each([
  ['before', '03'],
  ['during', '03'],
  ['after', '18'],
  ['without', '03'],
  ['and saved in vain before', '03'],
])(
  'a start that is set %s the return from a pocket is saved with its end, though the event was moved meanwhile',
  async (when, day) => {
    const event = sample.event('neon-harbour');
    // The event lasts from 9 PM to 2 AM in New York. Setting 10 PM turns the start from 02:00 into
    // 03:00 UTC.
    const moveTo = (day: string) =>
      Object.assign(event, { startUtc: `2099-01-${day}T02:00:00.000Z`, endUtc: `2099-01-${day}T07:00:00.000Z` });
    moveTo('03');
    await open('neon-harbour');
    type(SUMMARY, 'Typed');
    const setTime = () => pick('Time', /^Start:/, String(22 * 60));
    // Two rows end in "before", the plain one and the one with the failed save, and both set the
    // time ahead of the move.
    if (when.endsWith('before')) await setTime();
    if (when.startsWith('and saved')) {
      // The update itself is cut off here, as is the record, so the typed start is still unsaved
      // when the event moves.
      const mends = ['events.updateEvent', 'events.getEventForVisualEditor'].map(localServer.cutOff);
      await press('Save');
      await screen.findByText('Error saving event');
      for (const mend of mends) mend();
    }
    // Opens the picker on the old date. `setTime` finds it open further down and confirms the time
    // in it, which is why this row expects the 3rd.
    if (when === 'during') fireEvent.press(screen.getByRole('button', { name: /^Start:/ }));
    moveTo('18');
    if (when !== 'without') comeBackAfter(180);
    await answered();
    if (!when.endsWith('before')) await setTime();
    await press('Save');
    await screen.findByText('Saved!');
    // The end has to go along with the start. Sending the start alone would save an event from the
    // 3rd to the 18th, as the server had already moved the end.
    expect(event).toMatchObject({
      startUtc: `2099-01-${day}T03:00:00.000Z`,
      endUtc: `2099-01-${day}T07:00:00.000Z`,
      shortDescription: 'Typed',
    });
  },
);

test('neither a lost record nor a refusal takes the edits away', async () => {
  await open('paper-lanterns');
  type('Event name', 'Renamed');
  localServer.cutOff('events.getEventForVisualEditor');
  // Makes the editor ask for the record again, which fails. The page goes on showing the editor
  // because it still has the event it loaded before.
  await act(() => happened('eventChanged'));
  localServer.refuse('events.updateEvent', 'Not today.');
  await press('Save');
  expect(await screen.findByText('Not today.')).toBeVisible();
  expect(screen.getByDisplayValue('Renamed')).toBeTruthy();
});

test('a date of a series asks whom the change is for, also while the rights are not known', async () => {
  localServer.cutOff('permissions.hasRole');
  await open('tuesday-jazz-5');
  const laterDate = trpc.events.getEvent.queryOptions({ eventId: sample.event('tuesday-jazz-6')._id });
  // Puts a later date into the cache, so that the end of the test can tell whether saving the
  // series marks it as out of date.
  await queryClient.fetchQuery(laterDate);
  type('Event name', 'Late Jazz');
  const { startUtc, timezone } = sample.event('tuesday-jazz-5');
  await pickDay(/^End:/, formatDate(addDays(dateInZone(startUtc, timezone), 1), 'YYYY-MM-DD'));
  await pickDay(/^Start:/, formatDate(addDays(dateInZone(startUtc, timezone), 1), 'YYYY-MM-DD'));
  await press('Save');
  await screen.findByText('• Name');
  await screen.findByText('Later events will move by as many days as this one.');
  await press('Update this and future events');
  await screen.findByText('Saved!');
  // The date before this one keeps its name, and the one after it gets the new name.
  expect(['tuesday-jazz-4', 'tuesday-jazz-6'].map((url) => sample.event(url).name)).toEqual([
    'Tuesday Jazz Night',
    'Late Jazz',
  ]);
  expect(queryClient.getQueryState(laterDate.queryKey)?.isInvalidated).toBe(true);
});

test('a lost answer is told as a success when the server has the change', async () => {
  await open('paper-lanterns');
  type('Event name', 'Renamed');
  // The server makes the change and just the answer is missing. The record can still be read, and
  // it shows that the save has worked.
  localServer.loseNextAnswer('events.updateEvent');
  await press('Save');
  expect(await screen.findByText('Saved!')).toBeVisible();
});

/** Loses the answer to a save, and cuts off the record that would show it. */
function loseTouch() {
  // With the record out of reach as well, the editor has no way to find out that the server took
  // the change, and reports an error.
  const mends = [localServer.loseAnswers('events.updateEvent'), localServer.cutOff('events.getEventForVisualEditor')];
  return () => {
    for (const mend of mends) mend();
  };
}

test('a change whose answer got lost can be taken back', async () => {
  await open('paper-lanterns');
  const { name } = sample.event('paper-lanterns');
  const mend = loseTouch();
  type('Event name', 'Renamed');
  await press('Save');
  await screen.findByText('Error saving event');
  expect(sample.event('paper-lanterns').name).toBe('Renamed');
  // The old name equals the record the editor loaded. Compared with that alone, nothing would seem
  // changed and the server would keep "Renamed", so the unanswered save has to count as well.
  type('Event name', name);
  mend();
  await press('Save');
  await screen.findByText('Saved!');
  expect(sample.event('paper-lanterns').name).toBe(name);
});

test('a new time can be taken back, too, when the network goes away with the save', async () => {
  const event = sample.event('neon-harbour');
  Object.assign(event, { startUtc: '2099-01-03T02:00:00.000Z', endUtc: '2099-01-03T07:00:00.000Z' });
  await open('neon-harbour');
  await pick('Time', /^Start:/, String(22 * 60));
  // The server finishes the update first; then the network breaks and the request fails with the
  // kind of error `fetch` throws.
  localServer.intercept('events.updateEvent', async (answer) => {
    await answer();
    localServer.breakNetwork();
    throw new TypeError('Network request failed');
  });
  await press('Save');
  await screen.findByText('Error saving event');
  expect(event.startUtc).toBe('2099-01-03T03:00:00.000Z');
  // Back to 9 PM, the time in the record the editor loaded, while the server already has 10 PM.
  await pick('Time', /^Start:/, String(21 * 60));
  localServer.mendNetwork();
  localServer.intercept('events.updateEvent', (answer) => answer());
  await press('Save');
  await screen.findByText('Saved!');
  expect(event.startUtc).toBe('2099-01-03T02:00:00.000Z');
});

test('a new ticket that is saved again after a lost answer stays the same ticket', async () => {
  await open('paper-lanterns');
  fireEvent.press(screen.getByRole('button', { name: 'Add a ticket' }));
  fireEvent.changeText(await screen.findByLabelText('Ticket Name'), 'Latecomers');
  await press('Done');
  const mend = loseTouch();
  await press('Save');
  await screen.findByText('Error saving event');
  mend();
  await press('Save');
  await screen.findByText('Saved!');
  // Both saves carried the new ticket, and the first had arrived. The second must be recognized as
  // the same one, or there would be two.
  expect([...localServer.world.ticketTypes.values()].filter(({ name }) => name === 'Latecomers')).toHaveLength(1);
});

// The third column holds the button that starts the new ticket and, where a question follows, the
// answer to it. The fourth is the order of the saved tickets: a copy stays right below its
// original, while the colleague's ticket lands where the server put it.
test.each([
  [
    'the copy of a ticket',
    'paper-lanterns',
    ['Options for Both days'],
    ['Early', 'Both days', 'Late', 'Lantern workshop'],
  ],
  ['a ticket in place of the RSVP', 'rooftop-rsvp', ['Add a ticket', 'Switch'], ['Late', 'Early']],
])(
  'what is typed into %s changes no other when a colleague adds one above it',
  async (_, url, [button, answer], names) => {
    await open(url);
    const { _id } = sample.event(url);
    // The third entry of the ticket's menu, "Duplicate".
    mockChoice = 2;
    fireEvent.press(screen.getByLabelText(button));
    if (answer) await press(answer);
    await screen.findByLabelText('Ticket Name');
    const ticketChanges = { added: [{ name: 'Early' }], changed: [], removed: [] };
    // Goes straight to the server, past the editor, so the page learns of it through the event
    // that follows.
    await localServer.as('olivia').events.updateEvent.mutate({ _id, ticketChanges });
    await act(() => happened('eventChanged'));
    await answered();

    // The form was opened before "Early" came in and moved the list. A form that remembered a bare
    // position could now write into a neighbour.
    fireEvent.changeText(screen.getByLabelText('Ticket Name'), 'Late');
    await press('Done');
    await screen.findByLabelText('Options for Early');
    await press('Save');
    await screen.findByText('Saved!');
    expect(ticketTypesOf(localServer.world, _id).map(({ name }) => name)).toEqual(names);
  },
);

test('a newer record brings what others did to the tickets, and keeps what was typed here', () => {
  const general = { id: 'a', name: 'General', price: 18, quantityAvailable: 240, quantityTaken: 0 };
  const vip = { id: 'b', name: 'VIP', price: 58, quantityAvailable: 10, quantityTaken: 5 };
  const event = (...tickets: EditorTicket[]) => ({ _id: 'event', tickets });
  // Three edits at once: VIP gets a new name and ten more places, and a ticket without an id is
  // added.
  const typed = event(general, { ...vip, name: 'Lounge', quantityAvailable: 20 }, { name: 'Late', price: 5 });
  const changes = findChanges(typed, [event(general, vip)]);

  const sold = { ...vip, price: 60, quantityAvailable: 9, quantityTaken: 6 };
  const theirs = { id: 'c', name: 'Early', price: 9 };
  const merged = applyChanges(event({ ...general, name: 'Standing' }, sold, theirs), changes);
  // Quantities are merged as differences: 10 was raised to 20, one was sold meanwhile, so 9 + 10
  // gives 19. The price of 60 and the name "Standing" come from the others, as neither was touched
  // here. The own new ticket keeps its place and theirs follows.
  expect(merged.tickets?.map(({ name, price, quantityAvailable }) => [name, price, quantityAvailable])).toEqual([
    ['Standing', 18, 240],
    ['Lounge', 60, 19],
    ['Late', 5, undefined],
    ['Early', 9, undefined],
  ]);
});

const performer = (name: string) => ({ id: name, name, link: 'https://example.org', avi: 'https://example.org/a.jpg' });

test.each([
  ['edited', [performer('A'), { ...performer('New'), name: 'Newer' }]],
  ['deleted', [performer('A')]],
  ['kept, but first', [performer('New'), performer('A')]],
  ['kept, and an older one is as it was before', [{ ...performer('A'), description: 'Old' }, performer('New')]],
])('a new act whose save got no answer is %s by the next one, whether or not it had arrived', (_, lineup) => {
  // The two states the server may be in after the lost answer: without the new act and with the
  // old description, or with both changes made.
  const held = [[{ ...performer('A'), description: 'Old' }], [performer('A'), performer('New')]].map((acts) => ({
    _id: '',
    lineup: acts,
  }));
  const changes = findChanges({ _id: '', lineup }, held);
  // One set of changes has to lead to the same lineup from either state. Taking "Old" back, for
  // instance, changes nothing in the first record but does in the second, so it has to be among
  // the changes.
  for (const record of held) expect(applyChanges(record, changes).lineup).toMatchObject(lineup);
});

test('a newer record keeps what others did to the lineup and to the address', () => {
  const event = (lineup: string[], name: string, address: string) => ({
    _id: 'event',
    lineup: lineup.map(performer),
    venue: { name, address },
  });
  const changes = findChanges(event(['B', 'A', 'Mine'], 'The Pier', '1 Pier'), [
    event(['A', 'B', 'C'], 'Pier', '1 Pier'),
  ]);
  // The new order, the removal of C and the added act are kept, and the act added by others goes
  // to the end. The address was not touched here, so theirs wins, though it belongs to the same
  // venue as the typed name.
  expect(applyChanges(event(['A', 'B', 'C', 'Theirs'], 'Pier', '2 Dock'), changes)).toEqual(
    event(['B', 'A', 'Mine', 'Theirs'], 'The Pier', '2 Dock'),
  );
});

/**
 * Edits that change one existing ticket, by its price unless other fields are given.
 */
const touching = (id: string, fields: object = { price: 1 }) => ({
  ...{ added: [], removed: [] },
  changed: [{ id, ...fields }],
});

// No question is due on the last date, nor when a change that later dates cannot get is among the
// others, such as the lineup or a ticket of this date alone. When the ids of later tickets are
// unknown, the question is asked.
test.each([
  [{ changed: ['name'] }, true],
  [{ changed: ['name'], place: { index: 4, total: 5 } }, false],
  [{ changed: ['lineup', 'passwordEnabled'] }, false],
  [{ changed: ['tickets'], ticketEdits: touching('shared') }, true],
  [{ changed: ['name', 'tickets'], ticketEdits: touching('own') }, false],
  [{ changed: ['tickets'], ticketEdits: touching('own'), futureTicketIds: undefined }, true],
  [{ changed: ['tickets'], ticketEdits: touching('shared', { quantityAvailable: 5, quantityTaken: 1 }) }, false],
  [{ changed: ['name', 'tickets'], ticketEdits: touching('shared', { quantityAvailable: 5 }) }, true],
])('the series question after %j: %s', (facts, isDue) => {
  // The row's facts come last, so an explicit undefined replaces the default list of ids.
  const situation: Situation = { place: { index: 1, total: 5 }, futureTicketIds: ['shared'], ...facts };
  // Quantities are taken out first, since they stay with their date. An edit of nothing else then
  // asks no question, while a new name beside it still does.
  const ticketEdits = withoutQuantities(situation.ticketEdits);
  expect(isSeriesQuestionDue({ ...situation, ticketEdits })).toBe(isDue);
});

test("the series question says that quantities are each date's own", () => {
  const edits = (fields: object) => explainLaterDates(0, touching('shared', fields));
  // A price needs no explanation; a quantity adds one, even when it is set to null.
  expect([edits({ price: 1 }), edits({ price: 1, quantityAvailable: null }).length]).toEqual([[], 1]);
});

test('the series question lists only what later dates can get', () => {
  // The lineup is left out, and the rest keeps its order.
  expect(describeChanges(['name', 'lineup', 'passwordEnabled'])).toEqual(['Name', 'Password Protected']);
});
