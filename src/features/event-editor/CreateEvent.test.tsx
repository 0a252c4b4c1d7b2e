import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { pendingEventIdOf } from '../../../server/world/sample/editor';
import { answered, currentAddress, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { SheetHost } from '../../../test/SheetHost';
import { CreateEvent } from './CreateEvent';
import { CreateEventIntroPage } from './CreateEventIntroPage';

beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

const UPDATE = 'pendingEvents.updatePendingEvent';

function open(name: 'N1' | 'N2') {
  signInAs('olivia');
  const _id = pendingEventIdOf(name);
  renderInApp(
    <SheetHost>
      <CreateEvent />
    </SheetHost>,
    { route: 'create', url: `/create?pendingEventId=${_id}` },
  );
  return () => localServer.world.pendingEvents.get(_id)?.details;
}

// "Save" slides in, and in a test nothing moves.
const press = async (name: string) => {
  const button = await screen.findByText(name, { includeHiddenElements: true });
  await waitFor(() => expect(button).toBeEnabled());
  fireEvent.press(button);
};
const rename = async (name: string) => {
  fireEvent.changeText(await screen.findByLabelText('Event name'), name);
  await answered();
};
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('two presses on a card begin one event', async () => {
  renderInApp(<CreateEventIntroPage />);
  const card = await screen.findByRole('button', { name: 'RSVP Only' });
  fireEvent.press(card);
  fireEvent.press(card);
  await waitFor(() => expect(currentAddress()).toMatch(/^\/create\?pendingEventId=\w+$/));
  expect(localServer.callsTo('pendingEvents.createPendingEvent')).toHaveLength(1);
});

test('the form saves itself while it is valid and when it is left, and keeps its accent', async () => {
  const stored = open('N1');
  await rename('');
  await pass(2000);
  expect(stored()?.name).toBe('Neon Harbour Encore');

  await rename('Encore');
  await pass(2000);
  await answered();
  expect(stored()).toMatchObject({ name: 'Encore', accentColor: '#FF8800' });

  await rename('At the last moment');
  screen.unmount();
  await waitFor(() => expect(stored()?.name).toBe('At the last moment'));
});

test('"Save" waits for a slow autosave, so that the newer values are launched', async () => {
  const stored = open('N1');
  await rename('Older');
  const release = localServer.hold(UPDATE);
  await pass(2000);
  const sent = localServer.callsTo(UPDATE).length;
  fireEvent.changeText(screen.getByLabelText('Event name'), 'Newer');
  await press('Save');
  await pass(100);
  expect(localServer.callsTo(UPDATE)).toHaveLength(sent);

  release();
  await press('Launch');
  await waitFor(() => expect(currentAddress()).toMatch(/^\/groups\//));
  expect(stored()?.name).toBe('Newer');
});

test('who has organizations is never asked to name one, nor sent to the onboarding before its organization is known', async () => {
  const mend = localServer.cutOff('accounts.getAllGroups');
  open('N2');
  await press('Save');
  await screen.findByText('Something went wrong');
  expect(screen.queryByText('Name your organization to continue')).toBeNull();

  mend();
  await press('Try again');
  const release = localServer.hold('groups.getGroup');
  await press('Continue');
  await screen.findByText('Loading...');
  await pass(100);
  expect(screen.queryByText('Enable Ticket Sales')).toBeNull();

  release();
  await screen.findByText('Ready to launch your 6 events?');
  await press('Save draft');
  await waitFor(() => expect(currentAddress()).toMatch(/multisessionevents\/\w+\?from=createEvent/));
  expect(currentAddress()).toContain(sample.group('harbour-nights')._id);
});

test('an event that failed to load shows no form to save over it', async () => {
  const mend = localServer.cutOff('pendingEvents.getPendingEvent');
  open('N1');
  await screen.findByText('Something went wrong');
  expect(screen.queryByLabelText('Event name')).toBeNull();
  mend();
  await press('Try again');
  expect(await screen.findByDisplayValue('Neon Harbour Encore')).toBeTruthy();
});
