import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { router } from 'expo-router';
import { HeaderHeightContext } from 'expo-router/react-navigation';
import { EventPageContextProvider } from '@/features/event-look/EventPageContext';
import { getEventPagePalette } from '@/features/event-look/getEventPagePalette';
import { queryClient, trpc } from '@/services/api/trpc';
import { currentAddress, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { SheetHost } from '../../../test/SheetHost';
import { EventSeriesNextEvents } from './EventSeriesNextEvents';
import { MultiSessionEventOverview } from './MultiSessionEventOverview';
import { MultiSessionEventPage_url } from './MultiSessionEventPage';

// The list draws its rows by a timer, which must not fire between the steps of a test.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const jazz = () => sample.series('tuesday-jazz-nights');

const page = (screen: React.ReactNode) => (
  <SheetHost>
    <HeaderHeightContext.Provider value={64}>{screen}</HeaderHeightContext.Provider>
  </SheetHost>
);

const openPublicPage = (url = '/series/tuesday-jazz-nights') =>
  renderInApp(page(<MultiSessionEventPage_url />), { route: 'series/[url]', url });

const overviewUrl = () => `/groups/${jazz().groupId}/multisessionevents/${jazz()._id}` as const;

function openOverviewAs(handle: string, url: string = overviewUrl()) {
  signInAs(handle);
  renderInApp(page(<MultiSessionEventOverview />), { route: 'groups/[groupId]/multisessionevents/[mseId]', url });
}

async function openEditor() {
  openOverviewAs('olivia');
  fireEvent.press(await screen.findByRole('button', { name: 'Edit' }));
}

const button = (name: string) => screen.getByRole('button', { name });
const nameField = () => screen.getByLabelText('Name');

test('guests see the dates, open one, and change nothing', async () => {
  openPublicPage();
  const [next] = await screen.findAllByRole('link', { name: /Tuesday Jazz Night/ });
  expect(screen.queryByRole('button', { name: 'Edit' })).toBeNull();
  fireEvent.press(next);
  await waitFor(() => expect(currentAddress()).toBe('/e/tuesday-jazz?t=vexo-series'));
});

test('a doorman reaches the dates, and is offered no change', async () => {
  openOverviewAs('walt');
  await screen.findAllByRole('link', { name: /Tuesday Jazz Night/ });
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.queryByRole('button', { name: /^(Edit|Go Live|(Revert )?To Draft|Add a description)/ })).toBeNull();
});

test('a series that is not there, and one that could not be loaded', async () => {
  openPublicPage('/series/nothing');
  expect(await screen.findByText('Uh oh, this series does not exist')).toBeVisible();
  screen.unmount();

  const mend = localServer.cutOff('multiSessionEvents.getMultiSessionEvent');
  openPublicPage();
  const retry = await screen.findByRole('button', { name: 'Retry' });
  mend();
  fireEvent.press(retry);
  expect(await screen.findByText('Tuesday Jazz Nights')).toBeVisible();
});

test('what an organizer types outlives new records and failed saves, until it is saved', async () => {
  await openEditor();
  fireEvent.changeText(nameField(), ' ');
  fireEvent.press(button('Save'));
  expect(await screen.findByText('Please give the series a name.')).toBeVisible();

  fireEvent.changeText(nameField(), 'Jazz at the Door');
  jazz().description = 'Written by somebody else';
  await act(() => queryClient.invalidateQueries());
  expect(await screen.findByDisplayValue('Written by somebody else')).toBeVisible();
  expect(nameField()).toHaveDisplayValue('Jazz at the Door');

  fireEvent.press(button('Save'));
  expect(await screen.findByRole('button', { name: 'Done' })).toBeVisible();
  expect(jazz()).toMatchObject({ name: 'Jazz at the Door', description: 'Written by somebody else' });
});

test('an organizer can rename a series whose rule the app is too old to know', async () => {
  Object.assign(jazz().eventTemplate.recurrence?.options ?? {}, { type: 'Fortnightly' });
  await openEditor();
  fireEvent.changeText(nameField(), 'Jazz');
  fireEvent.press(button('Save'));
  await waitFor(() => expect(jazz().name).toBe('Jazz'));
});

test('who goes back is asked before a change is lost', async () => {
  openOverviewAs('olivia', '/events');
  act(() => router.push(overviewUrl()));
  fireEvent.press(await screen.findByRole('button', { name: 'Edit' }));
  fireEvent.changeText(nameField(), 'Jazz at the Door');
  act(() => router.back());
  fireEvent.press(await screen.findByRole('button', { name: 'Keep editing' }));
  expect(nameField()).toHaveDisplayValue('Jazz at the Door');

  act(() => router.back());
  fireEvent.press(await screen.findByRole('button', { name: 'Leave' }));
  await waitFor(() => expect(currentAddress()).toBe('/events'));
});

test('saving the description leaves the name that a colleague has just given the series', async () => {
  await openEditor();
  jazz().name = 'Named by somebody else';
  fireEvent.changeText(screen.getByLabelText('Description'), 'New words');
  fireEvent.press(button('Save'));
  expect(await screen.findByDisplayValue('Named by somebody else')).toBeVisible();
  expect(jazz()).toMatchObject({ name: 'Named by somebody else', description: 'New words' });
});

test('a series grows by the dates that its organizer has confirmed, and never shrinks', async () => {
  sample.event('tuesday-jazz-6').status = 'deleted';
  await openEditor();
  const dates = () => [...localServer.world.events.values()].filter(({ seriesId }) => seriesId === jazz()._id);
  expect(dates()).toHaveLength(10);

  fireEvent.press(button('Extend Series'));
  const count = await screen.findByLabelText('Number of Occurrences');
  fireEvent.changeText(count, '9');
  expect(screen.getByText(/^You cannot reduce/)).toBeVisible();
  const done = screen.getAllByRole('button', { name: 'Done' })[1]; // the first one ends the editing
  expect(done).toBeDisabled();
  fireEvent.changeText(count, '12');
  fireEvent.press(done);

  fireEvent.press(button('Save'));
  expect(await screen.findByText('This will add 2 new events to your event series.')).toBeVisible();
  const mend = localServer.cutOff('multiSessionEvents.updateMultiSessionEvent');
  fireEvent.press(button('Extend'));
  expect(await screen.findByText('Error updating event series.')).toBeVisible();
  mend();
  fireEvent.press(await screen.findByRole('button', { name: 'Save', disabled: false }));
  localServer.loseNextAnswer('multiSessionEvents.updateMultiSessionEvent');
  fireEvent.press(await screen.findByRole('button', { name: 'Extend' }));
  await waitFor(() => expect(dates()).toHaveLength(12));
  const { queryKey } = trpc.multiSessionEvents.getMultiSessionEvent.queryOptions({
    id: jazz()._id,
    groupId: jazz().groupId,
  });
  await waitFor(() => expect(queryClient.getQueryData(queryKey)?.events).toHaveLength(11));
  expect(await screen.findByRole('button', { name: 'Edit' })).toBeVisible();
});

test('a series without guests goes back to a draft with all its dates, and stays live when that fails', async () => {
  const { world } = localServer;
  const seriesEvents = () => [...world.events.values()].filter(({ seriesId }) => seriesId === jazz()._id);
  const ids = new Set(seriesEvents().map(({ _id }) => _id));
  for (const { _id, eventId } of world.orders.values()) if (ids.has(eventId)) world.orders.delete(_id);
  await openEditor();
  fireEvent.press(button('Done'));

  localServer.breakNetwork();
  fireEvent.press(await screen.findByRole('button', { name: 'Revert To Draft' }));
  expect(await screen.findByText("Error updating series status to 'draft'.")).toBeVisible();
  expect(await screen.findByRole('button', { name: 'Revert To Draft' })).toBeVisible();

  localServer.mendNetwork();
  fireEvent.press(button('Revert To Draft'));
  await waitFor(() => expect(jazz().status).toBe('draft'));
  await waitFor(() => expect(screen.queryByRole('button', { name: 'To Draft' })).toBeNull());
  expect(screen.getAllByRole('button', { name: 'Go Live' }).length).toBeGreaterThan(5);
});

test('an event offers the next dates of its series, without itself', async () => {
  const palette = getEventPagePalette({ lightMode: false, accentColor: '#FFFFFF' });
  const first = sample.event('tuesday-jazz');
  sample.event('tuesday-jazz-5').displayEndTime = false;
  renderInApp(
    <EventPageContextProvider palette={palette} eventId={first._id}>
      <EventSeriesNextEvents mse={{ id: jazz()._id, url: jazz().url }} eventId={first._id} />
    </EventPageContextProvider>,
  );
  const cards = await screen.findAllByRole('link', { name: /Get Tickets/ });
  expect(cards).toHaveLength(5);
  expect(cards.slice(0, 2).map((card) => !!within(card).queryByText(/ - /))).toEqual([true, false]);
  fireEvent.press(cards[0]);
  await waitFor(() => expect(currentAddress()).toBe('/e/tuesday-jazz-4'));
});
