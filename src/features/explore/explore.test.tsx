import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, Button } from 'react-native';
import { DAY_MS } from '@/domain/units';
import { useFollowGroup } from '@/features/follows/useFollowGroup';
import type { WebViewProps } from '@/platform/views/webView';
import { accountIdOf, getSession, setAuth } from '@/services/session/session';
import { answered, currentAddress, gone, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { allowLocation } from '../../../test/position';
import { ExplorePageWrapper } from './ExplorePageWrapper';

let loginPage: WebViewProps | undefined;
jest.mock('@/platform/views/webView', () => ({
  WebView(props: WebViewProps) {
    loginPage = props;
    return null;
  },
}));

const FEED = 'events.getExploreEvents';
const FOR_YOU = 'events.getRecommendedExploreEvents';

const openExplore = (query = '') =>
  renderInApp(<ExplorePageWrapper />, { route: 'explore/index', url: `/explore${query}` });
const button = (name: string | RegExp) => screen.getAllByRole('button', { name })[0];
const isSaved = () =>
  button('Save event').props['aria-pressed'] ?? button('Save event').props.accessibilityState?.pressed;
const firstCard = () => screen.findByLabelText('Flyer of Neon Harbour');

async function openMenu() {
  fireEvent(await firstCard(), 'longPress');
  fireEvent.press(await screen.findByRole('button', { name: 'Report' }));
}

test.each([
  ['?where=Boston', { where: 'Boston', secondaryFilters: [] }],
  ['?where=Boston&sort=Oldest', { where: 'Near Me', coordinates: [-74.006, 40.7128] }],
  [
    '?neighborhoods=brooklyn,queens',
    { secondaryFilters: [{ name: 'Neighborhood', chosenValues: ['brooklyn', 'queens'] }] },
  ],
])('the link %s asks once it knows where', async (query, question) => {
  allowLocation();
  openExplore(query);
  await screen.findAllByText(/Get Tickets/);
  expect(localServer.callsTo(FEED)[0]).toMatchObject({ ...question, limit: 5, isEnabled: true });
});

test('without the location nothing is asked, until a city is chosen', async () => {
  openExplore();
  await screen.findByText('You do not have location permissions enabled.');
  expect(localServer.callsTo(FEED)).toEqual([]);

  fireEvent.press(button('Filters'));
  fireEvent.press(await screen.findByRole('radio', { name: 'Miami' }));
  await screen.findByText('No Events Found');
  expect(screen.getByText('in Miami, FL')).toBeTruthy();
  expect(screen.queryByText('Search Radius')).toBeNull();
});

test('a feed that failed says so, and can be asked again', async () => {
  const mend = localServer.cutOff(FEED);
  openExplore('?where=New York City');
  await screen.findByText('Oops, something went wrong.');
  mend();
  fireEvent.press(button('Try again'));
  await firstCard();
});

test('signing in and out changes the tabs, and there are always cards', async () => {
  openExplore('?where=New York City');
  await screen.findByRole('tab', { name: 'Trending' });
  act(() => signInAs('ada'));
  await screen.findByRole('tab', { name: /^Following \(\d+\)$/ });
  await screen.findByText('7+ friends going');
  expect(localServer.callsTo(FOR_YOU)).not.toEqual([]);

  act(() => setAuth(null));
  await gone('Saved');
  await firstCard();
});

test('a bookmark shows at once, leaves a first load alone, and goes back when the save fails', async () => {
  signInAs('ada');
  const releaseCount = localServer.hold(FEED);
  openExplore('?where=New York City');
  await firstCard();

  const releaseSave = localServer.hold('events.toggleEventLike');
  fireEvent.press(button('Save event'));
  await waitFor(() => expect(isSaved()).toBe(true));
  releaseSave();
  releaseCount();
  await screen.findByRole('tab', { name: /^Following \(\d+\)$/ });
  await answered();

  localServer.refuse('events.toggleEventLike', 'No.');
  fireEvent.press(button('Save event'));
  await answered();
  expect(isSaved()).toBe(true);
  expect(localServer.callsTo('events.toggleEventLike')).toHaveLength(2);
});

test.each([
  ['goes through before the feed of the account comes', true],
  ['fails after it', false],
])('the bookmark tells the truth when a save through the sign-in %s', async (_, isCarriedOut) => {
  loginPage = undefined;
  openExplore('?where=New York City');
  await firstCard();
  fireEvent.press(button('Save event'));
  await waitFor(() => expect(loginPage).toBeDefined());

  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  localServer.intercept(FOR_YOU, async (answer) => {
    const early = await answer();
    await released;
    return early;
  });
  if (!isCarriedOut) {
    localServer.intercept('events.toggleEventLike', async () => {
      await firstCard();
      throw new TypeError('Network request failed');
    });
  }
  act(() => {
    signInAs('ada');
    const { auth } = getSession();
    const answer = { success: true, token: auth?.token, accountId: accountIdOf(auth) };
    loginPage?.onMessage?.(JSON.stringify(answer), loginPage.uri);
  });
  await waitFor(() => expect(localServer.callsTo('events.toggleEventLike')).toHaveLength(1));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  release();
  await firstCard();
  await answered();
  expect(isSaved()).toBe(isCarriedOut);
});

test('the friends on a card open its event at the guest list, with a preview', async () => {
  signInAs('ada');
  openExplore('?where=New York City');
  fireEvent.press(await screen.findByText('7+ friends going'));
  await waitFor(() => expect(currentAddress()).toMatch(/^\/e\/neon-harbour\?.*openWith=guestlist/));
  const preview = new URL(currentAddress(), 'http://app').searchParams.get('preRenderedEventDetails');
  expect(JSON.parse(preview ?? '')).toMatchObject({
    name: 'Neon Harbour',
    venueName: 'The Boathouse',
    isVerified: true,
  });
});

function Follow({ groupId }: { groupId: string }) {
  const { mutate } = useFollowGroup();
  return <Button title="Follow the organizer" onPress={() => mutate({ groupId })} />;
}

test('a follow elsewhere shows on the cards of "For You", which keep their order', async () => {
  const { groupId } = sample.event('neon-harbour');
  localServer.world.groupFollows = [];
  signInAs('ada');
  renderInApp(
    <>
      <ExplorePageWrapper />
      <Follow groupId={groupId} />
    </>,
    { route: 'explore/index', url: '/explore?where=New York City' },
  );
  await screen.findByRole('tab', { name: 'For You' });
  await firstCard();
  await answered();
  const organizer = () => screen.getAllByRole('link', { name: localServer.world.groups.get(groupId)?.name })[0];
  const asked = localServer.callsTo(FOR_YOU).length;
  expect(organizer()).not.toHaveTextContent(/Following/);

  fireEvent.press(button('Follow the organizer'));
  await waitFor(() => expect(organizer()).toHaveTextContent(/Following/));
  expect(localServer.callsTo(FOR_YOU)).toHaveLength(asked);
});

test('a visitor reports an event; "Other" needs a word, and the answer comes after the sheet has gone', async () => {
  openExplore('?where=New York City');
  await openMenu();
  fireEvent.press(screen.getByRole('radio', { name: 'Other' }));
  expect(screen.getByText('Reason is required')).toBeTruthy();
  expect(button('Submit')).toBeDisabled();
  fireEvent.changeText(screen.getByPlaceholderText(/Please explain/), 'Too loud');
  // A phone would take a new default for the text, in place of the letters that came since.
  expect(screen.getByPlaceholderText(/Please explain/).props.defaultValue).toBeUndefined();
  fireEvent.press(button('Submit'));
  await screen.findByText('Event Reported');
  expect(localServer.world.outbox).toMatchObject([
    { subject: 'Neon Harbour was reported: other', body: expect.stringContaining('Too loud') },
  ]);

  localServer.breakNetwork();
  await openMenu();
  expect(screen.getByRole('radio', { name: 'Spam' })).toBeChecked();
  fireEvent.changeText(screen.getByPlaceholderText(/Please explain/), 'Still too loud');
  fireEvent.press(button('Submit'));
  await screen.findByText('Error Reporting Event');
  await openMenu();
  expect(screen.getByDisplayValue('Still too loud')).toBeTruthy();
});

/** Holds the places service's answer to one question, until the function that it returns is called. */
function holdPlaces(question: string) {
  const { fetch } = globalThis;
  const hold: { release?: () => void } = {};
  globalThis.fetch = async (address, init) => {
    if (String(address).includes(question))
      await new Promise<void>((resolve) => {
        hold.release = resolve;
      });
    return fetch(address, init);
  };
  return hold;
}

test('of two city searches only the later one counts', async () => {
  const slowAnswer = holdPlaces('input=chic&');
  openExplore();
  fireEvent.press(await screen.findByRole('button', { name: 'Filters' }));
  const field = await screen.findByPlaceholderText('Search for your city');
  fireEvent.changeText(field, 'chic');
  await waitFor(() => expect(slowAnswer.release).toBeDefined());
  fireEvent.changeText(field, 'chico');
  await screen.findByText('Chico, CA, USA');
  slowAnswer.release?.();
  await answered();
  expect(screen.queryByText('Chicago, IL, USA')).toBeNull();

  fireEvent.press(screen.getByText('Chico, CA, USA'));
  await screen.findByText('No Events Found');
  expect(localServer.callsTo(FEED)).toMatchObject([{ where: 'Chico, CA, USA', coordinates: [-121.8375, 39.7285] }]);
});

test('a place that is chosen while a city is still looked up stays', async () => {
  const slowAnswer = holdPlaces('/details/');
  openExplore();
  fireEvent.press(await screen.findByRole('button', { name: 'Filters' }));
  fireEvent.changeText(await screen.findByPlaceholderText('Search for your city'), 'chico');
  fireEvent.press(await screen.findByText('Chico, CA, USA'));
  await waitFor(() => expect(slowAnswer.release).toBeDefined());
  fireEvent.press(screen.getByRole('radio', { name: 'Miami' }));
  await act(async () => slowAnswer.release?.());
  await answered();
  expect(screen.getByText('in Miami, FL')).toBeTruthy();
});

test('"Tonight" is the next night when the app comes back the day after', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  openExplore('?where=New York City');
  fireEvent.press(await screen.findByRole('button', { name: /^Filters/ }));
  fireEvent.press(await screen.findByText('Tonight'));
  await answered();
  const windowEnd = () => Date.parse((localServer.callsTo(FEED).at(-1) as { end: string }).end);
  const firstNight = windowEnd();

  jest.useFakeTimers({ now: Date.now() + DAY_MS, advanceTimers: true });
  act(() => listen.mock.calls.map(([, listener]) => listener('active')));
  await waitFor(() => expect(windowEnd()).toBeGreaterThan(firstNight));
  jest.useRealTimers();
});

test('outside the experiment an account starts on "Trending" too', async () => {
  localServer.world.switches.experiments.explore_for_you_tab_experiment = false;
  signInAs('ada');
  openExplore('?where=New%20York%20City');
  await screen.findByRole('tab', { name: 'Trending' });
  await firstCard();
  expect(localServer.callsTo(FOR_YOU)).toEqual([]);
});
