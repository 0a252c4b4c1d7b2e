/*
 * Opens the overview of an event as different people and checks what each may see and do, and what
 * the page does when the server is slow, silent or says no. `localServer` is both the tool and the
 * witness: a test holds, cuts off or loses single calls, then reads from its records what was
 * asked and what was stored. Most of the waits on `answered()` are there so that an absence is
 * checked after the answers are in, not before.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { EventMetricsTable } from '@/features/org-look/EventMetricsTable';
import { happened } from '@/services/api/happened';
import { answered, gone, localServer, renderInApp, sample, signInAs, signInWithPin } from '../../../test/localServer';
import { comeBackAfter } from '../../../test/pocket';
import { EventOverviewPage } from './EventOverviewPage';

/**
 * The page takes its ids from the address, so they are looked up by the event's short name and put
 * into the route.
 */
function openOverview(url: string) {
  const { groupId, _id } = sample.event(url);
  renderInApp(<EventOverviewPage />, {
    route: 'groups/[groupId]/event/[eventId]',
    url: `/groups/${groupId}/event/${_id}`,
  });
}

/**
 * Picks out the labels of actions from all the text on the page. A new action has to be added
 * here, or the test below will not notice it.
 */
const ACTIONS =
  /^(Scan Tickets|Orders|Approve .*|Private .*|In-Person .*|.* Event Page|Tracking .*|Ticket Scanners|Logout)$/;

// The order counts as well: the labels are compared in the order in which they stand on the page.
test.each([
  ['walt', ['Scan Tickets', 'Orders', 'In-Person Payments', 'View Event Page']],
  ['lola', ['Orders', 'In-Person Payments', 'View Event Page', 'Ticket Scanners']],
  ['the door', ['Scan Tickets', 'Orders', 'In-Person Payments', 'Private Guest List', 'Logout']],
])('%s gets these actions, and no figures', async (who, actions) => {
  if (who === 'the door') signInWithPin();
  else signInAs(who);
  openOverview('neon-harbour');
  await screen.findByText('In-Person Payments');
  await answered();
  expect(screen.getAllByText(ACTIONS).map(({ props }) => props.children)).toEqual(actions);
  // Whoever may not see the figures must not cause a request for them either; hiding them would
  // not be enough.
  expect(localServer.callsTo('events.getEventAnalytics')).toEqual([]);
});

test('who opens an event from its card, comes back in the morning, or opens it again, reads the figures anew', async () => {
  signInAs('olivia');
  // Stands in for the card in a list of events, which asks for the same figures and could leave
  // them in the cache.
  renderInApp(<EventMetricsTable eventId={sample.event('neon-harbour')._id} />);
  await answered();
  screen.unmount();
  openOverview('neon-harbour');
  await answered();
  const asked = () => localServer.callsTo('events.getEventAnalytics').length;
  // One request from the card and one from the overview, which did not settle for what the card
  // had loaded.
  expect(asked()).toBe(2);
  comeBackAfter(600);
  await waitFor(() => expect(asked()).toBe(3));
  await answered();
  screen.unmount();
  openOverview('neon-harbour');
  // The fourth request shows that opening the page again asks anew, even right after the third.
  await waitFor(() => expect(asked()).toBe(4));
  await answered();
});

test('no action leaves while the records are asked for anew', async () => {
  signInAs('olivia');
  openOverview('neon-harbour');
  await screen.findByText('In-Person Payments');
  await answered();
  const asked = () => localServer.callsTo('groups.getGroupForTapToPay').length;
  // The count so far is noted, as opening the page has already asked for this record.
  const before = asked();
  // The answer is held back to keep the page in the state between question and answer, where the
  // action could drop out.
  const release = localServer.hold('groups.getGroupForTapToPay');
  act(() => void happened('groupRecordWanted'));
  await waitFor(() => expect(asked()).toBeGreaterThan(before));
  // `getByText` throws when nothing is found, so this line is the check itself.
  screen.getByText('In-Person Payments');
  release();
});

test.each(['olivia', 'the door'])('the way to the door’s sales stays for %s when their record is lost', async (who) => {
  if (who === 'the door') signInWithPin();
  else signInAs(who);
  // Cut off before the page opens, so there is no earlier record to fall back on.
  localServer.cutOff('groups.getGroupForTapToPay');
  openOverview('neon-harbour');
  await screen.findByText('In-Person Payments');
  // A lost record says nothing about whether payments are set up, so the page must not offer to
  // enable them.
  expect(screen.queryByText('Enable In-Person Payments')).toBeNull();
});

// The first half lets two changes fail, the second lets one succeed without the phone hearing of
// it.
test('the switch of the door’s sales ends as the server has it, also after two quick presses', async () => {
  signInAs('olivia');
  openOverview('neon-harbour');
  // Finds the switch by its present state, so each press also waits until the one before it shows.
  const flip = async (checked: boolean) => fireEvent.press(await screen.findByRole('switch', { checked }));
  await screen.findByRole('switch');
  // With the event itself out of reach, no fresh read can put the switch right; it has to find its
  // way back alone.
  const mendRead = localServer.cutOff('events.getEvent');
  // Each change fails only after half a second, so the second press falls while the first is still
  // under way.
  const mend = localServer.intercept('tapToPay.toggleEventTapToPayAbility', async () => {
    await new Promise((resolve) => setTimeout(resolve, 500));
    throw new TypeError('Network request failed');
  });
  await flip(true);
  await flip(false);
  await answered();
  // On, off and on again, and both changes failed: it ends where it began.
  screen.getByRole('switch', { checked: true });

  mend();
  mendRead();
  // The server carries out the change, but its answer does not arrive. The page has to end on the
  // stored state, not on the one before the press.
  localServer.loseNextAnswer('tapToPay.toggleEventTapToPayAbility');
  await flip(true);
  await answered();
  screen.getByRole('switch', { checked: false });
  // The stored field is the opposite of the switch: disabled is true when the switch is off.
  expect(sample.event('neon-harbour').isTapToPayDisabled).toBe(true);
});

test('figures that did not come are not zero', async () => {
  signInAs('olivia');
  localServer.cutOff('events.getEventAnalytics');
  openOverview('neon-harbour');
  // One for each of the three figures.
  expect(await screen.findAllByText('N/A')).toHaveLength(3);
});

test('says nothing of payments until it knows the organization', async () => {
  signInAs('olivia');
  // Only the organization is held back. The event arrives, so the page is drawn while it is still
  // unknown whether payments are set up.
  const release = localServer.hold('groups.getGroup');
  openOverview('nachtzug');
  await screen.findByText('Edit Event Page');
  expect(screen.queryByText('Tap here to enable ticket sales.')).toBeNull();
  release();
  await screen.findByText('Tap here to enable ticket sales.');
});

test('a draft goes live after a question, or says why not', async () => {
  signInAs('olivia');
  openOverview('bare-draft');
  const goLive = async () => {
    fireEvent.press(await screen.findByText('This event is a draft. Tap to go live.'));
    fireEvent.press(await screen.findByRole('button', { name: 'Go live' }));
  };

  // The refusal comes first and leaves the event a draft, so the same steps can be taken again.
  const allow = localServer.refuse('events.updateEvent', 'Not today.');
  await goLive();
  await screen.findByText('Not today.');
  allow();
  // The event goes live on the server while the phone gets no answer. The banner must go all the
  // same, and no request to try again may remain.
  localServer.loseNextAnswer('events.updateEvent');
  await goLive();
  await answered();
  await gone(/is a draft/);
  expect(sample.event('bare-draft').status).toBe('live');
  await gone(/try again/);
});

test.each([
  ['walt', 1],
  ['lola', 0],
])('an event in progress asks %s to scan, if they may', async (who, banners) => {
  // Written into the sample before the page opens, with a span wide enough that the present falls
  // inside it.
  Object.assign(sample.event('neon-harbour'), { startUtc: '2020-01-01T00:00:00Z', endUtc: '2099-01-01T00:00:00Z' });
  signInAs(who);
  openOverview('neon-harbour');
  await screen.findByText('View Event Page');
  await answered();
  expect(screen.queryAllByText(/^This event is in progress/)).toHaveLength(banners);
});
