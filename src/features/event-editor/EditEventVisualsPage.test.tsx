import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { happened } from '@/services/api/happened';
import { queryClient } from '@/services/api/queryClient';
import { trpc } from '@/services/api/trpc';
import { answered, currentAddress, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { SheetHost } from '../../../test/SheetHost';
import { EditEventVisualsPage } from './EditEventVisualsPage';
import { getChanges, keepEdits } from './edit/eventChanges';
import { isSeriesQuestionDue } from './edit/seriesQuestion';

beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

const SUMMARY = 'Short Event Summary (optional)';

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
// "Save" slides in, and in a test nothing moves.
const press = async (name: string) => {
  const button = await screen.findByText(name, { includeHiddenElements: true });
  await waitFor(() => expect(button).toBeEnabled());
  fireEvent.press(button);
};

test('only what was changed is sent, and what is typed meanwhile outlives the answer', async () => {
  await open('paper-lanterns');
  const release = localServer.hold('events.updateEvent');
  type('Event name', 'Renamed ');
  await press('Save');
  await screen.findByText('Saving', { includeHiddenElements: true });
  type(SUMMARY, '');
  release();
  await screen.findByDisplayValue('Renamed', { normalizer: (text) => text });

  await press('Save');
  await screen.findByText('Saved!');
  const sent = { _id: sample.event('paper-lanterns')._id, applyTo: 'just-this' };
  expect(localServer.callsTo('events.updateEvent')).toEqual([
    { ...sent, name: 'Renamed ' },
    { ...sent, shortDescription: null },
  ]);
  expect(screen.getByLabelText(SUMMARY).props.value).toBe('');
  await press('View Event');
  await waitFor(() => expect(currentAddress()).toBe('/e/paper-lanterns'));
});

test('neither a lost record nor a refusal takes the edits away', async () => {
  await open('paper-lanterns');
  type('Event name', 'Renamed');
  localServer.cutOff('events.getEventForVisualEditor');
  await act(() => happened('eventChanged'));
  localServer.refuse('events.updateEvent', 'Not today.');
  await press('Save');
  expect(await screen.findByText('Not today.')).toBeVisible();
  expect(screen.getByDisplayValue('Renamed')).toBeTruthy();
});

test('a date of a series asks whom the change is for', async () => {
  await open('tuesday-jazz-5');
  const laterDate = trpc.events.getEvent.queryOptions({ eventId: sample.event('tuesday-jazz-6')._id });
  await queryClient.fetchQuery(laterDate);
  type('Event name', 'Late Jazz');
  await press('Save');
  await screen.findByText('• Name');
  await press('Update this and future events');
  await screen.findByText('Saved!');
  expect(['tuesday-jazz-4', 'tuesday-jazz-6'].map((url) => sample.event(url).name)).toEqual([
    'Tuesday Jazz Night',
    'Late Jazz',
  ]);
  expect(queryClient.getQueryState(laterDate.queryKey)?.isInvalidated).toBe(true);
});

test('a new ticket that is saved again after a lost answer stays the same ticket', async () => {
  await open('paper-lanterns');
  fireEvent.press(screen.getByRole('button', { name: 'Add a ticket' }));
  fireEvent.changeText(await screen.findByLabelText('Ticket Name'), 'Latecomers');
  await press('Done');
  const mend = localServer.loseAnswers('events.updateEvent');
  await press('Save');
  await screen.findByText('Error saving event');
  mend();
  await press('Save');
  await screen.findByText('Saved!');
  expect([...localServer.world.ticketTypes.values()].filter(({ name }) => name === 'Latecomers')).toHaveLength(1);
});

test('tickets sold while the organizer edits are not put back on sale', () => {
  const list = (general: number, vip: number, name = 'VIP') => ({
    _id: 'event',
    tickets: [
      { id: 'a', name: 'General', price: 18, quantityAvailable: general },
      { id: 'b', name, price: 58, quantityAvailable: vip },
    ],
  });
  const newer = list(237, 9);
  const merged = keepEdits(list(240, 20, 'Lounge'), list(240, 10), newer);
  expect(merged).toEqual(list(237, 20, 'Lounge'));
  expect(getChanges(merged, newer).tickets?.map(({ quantityAvailable }) => quantityAvailable)).toEqual([undefined, 20]);
});

const touching = (id: string) => ({ newTickets: [], deletedTickets: [], updatedTickets: [{ id, name: '' }] });

test.each([
  [{ changed: ['name'] }, true],
  [{ changed: ['name'], place: { index: 4, total: 5 } }, false],
  [{ changed: ['lineup', 'passwordEnabled'] }, false],
  [{ changed: ['tickets'], ticketDiff: touching('shared') }, true],
  [{ changed: ['name', 'tickets'], ticketDiff: touching('own') }, false],
])('the series question after %j: %s', (situation, isDue) => {
  expect(
    isSeriesQuestionDue({ place: { index: 1, total: 5 }, futureTicketIds: new Set(['shared']), ...situation }),
  ).toBe(isDue);
});
