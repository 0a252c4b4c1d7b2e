/*
 * Runs the page of scanner PINs against a local server, signed in as accounts with different
 * rights. Most of it concerns answers that don't arrive: the server may have made or removed a PIN
 * although the page was told nothing, so tests compare the screen with the PINs the server holds.
 * Rights are changed on the server while the page is open, to see a refusal and a late permission.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { answered, gone, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { TicketScanners } from './TicketScanners';

/**
 * Signs in before rendering, so the page's first requests already carry the account whose rights
 * are being tested.
 */
function open(handle: string, url: string) {
  signInAs(handle);
  const { groupId, _id } = sample.event(url);
  renderInApp(<TicketScanners />, {
    route: 'groups/[groupId]/event/[eventId]/ticket-scanners',
    url: `/groups/${groupId}/event/${_id}/ticket-scanners`,
  });
}

/**
 * Returns the server's own record, not a copy to be sent back: changing its keys changes what the
 * server allows from then on, while the page keeps what it has loaded.
 */
const membership = (handle: string) =>
  localServer.world.memberships.find(({ accountId }) => accountId === sample.account(handle)._id);

/**
 * With the question open, its Remove button comes after those of the rows, so the last one
 * confirms. Before that, the last one belongs to the bottom row. The fallback to the root just
 * keeps undefined out of the type.
 */
const lastButton = (name: string) => screen.getAllByRole('button', { name }).at(-1) ?? screen.root;

test('a failed load is no empty list, and two quick presses make one PIN', async () => {
  const mend = localServer.cutOff('events.fetchEventPins');
  open('olivia', 'paper-lanterns');
  await screen.findByText('Something went wrong');
  mend();
  fireEvent.press(screen.getByText('Try again'));

  const create = await screen.findByText('Create a PIN');
  // No await stands between the two presses, so the second one meets a creation that is still
  // running. The single call at the end proves that it was dropped.
  fireEvent.press(create);
  fireEvent.press(create);
  await screen.findByText('New Ticket Scanner PIN');
  fireEvent.press(screen.getByText('Done'));
  await gone('No scanner pins');
  expect(localServer.callsTo('events.createEventPin')).toHaveLength(1);
});

test('a PIN whose answer got lost is shown, and one whose removal got none is gone', async () => {
  open('olivia', 'paper-lanterns');
  const create = await screen.findByText('Create a PIN');
  // The server makes the PIN, but the page gets no answer to its request. The sheet with the new
  // PIN has to appear all the same, without another press.
  localServer.loseNextAnswer('events.createEventPin');
  fireEvent.press(create);
  await screen.findByText('New Ticket Scanner PIN');
  fireEvent.press(screen.getByText('Done'));
  await answered();

  fireEvent.press(lastButton('Remove'));
  await screen.findByText(/^This PIN will be disabled/);
  // Set after the question has opened, right before the press that confirms. The PIN is gone on
  // the server, so the page must show an empty list and no error.
  localServer.loseNextAnswer('events.deleteEventPin');
  fireEvent.press(lastButton('Remove'));
  await screen.findByText('No scanner pins');
  await answered();
  expect(screen.queryByText('Something went wrong')).toBeNull();
});

test('who presses again after no answer came gets the PIN that was made', async () => {
  open('olivia', 'paper-lanterns');
  const create = await screen.findByText('Create a PIN');
  // The list is cut off as well, so the page can't find the new PIN by loading it. That forces the
  // failure message, although the server has made a PIN.
  const mends = [localServer.loseAnswers('events.createEventPin'), localServer.cutOff('events.fetchEventPins')];
  fireEvent.press(create);
  await screen.findByText('There was a problem creating a PIN');
  for (const mend of mends) mend();
  fireEvent.press(screen.getByText('Create a PIN'));
  await screen.findByText('New Ticket Scanner PIN');
  const { _id } = sample.event('paper-lanterns');
  // One PIN on the server after two presses: the second press was given the PIN of the first.
  expect([...localServer.world.scannerPins.values()].filter(({ eventId }) => eventId === _id)).toHaveLength(1);
});

test('who removes a PIN whose answer never came gets a new one at the next press', async () => {
  open('olivia', 'paper-lanterns');
  const create = await screen.findByText('Create a PIN');
  const mend = localServer.loseAnswers('events.createEventPin');
  fireEvent.press(create);
  await screen.findByText('There was a problem creating a PIN');
  mend();
  // The row appears because the list can be loaded, although the creation itself was reported as
  // failed.
  fireEvent.press(await screen.findByRole('button', { name: 'Remove' }));
  await screen.findByText(/^This PIN will be disabled/);
  fireEvent.press(lastButton('Remove'));
  await screen.findByText('No scanner pins');
  await answered();

  fireEvent.press(screen.getByText('Create a PIN'));
  await screen.findByText('New Ticket Scanner PIN');
  const { _id } = sample.event('paper-lanterns');
  const pins = [...localServer.world.scannerPins.values()].filter(({ eventId }) => eventId === _id);
  // The removed PIN must not come back as the result of the earlier try. The server's first
  // remaining PIN is the one the page has to show.
  expect(screen.getAllByText(pins[0].pin)).not.toHaveLength(0);
});

test('a PIN goes after a question, and comes back when the server refuses', async () => {
  open('olivia', 'neon-harbour');
  await screen.findByText('DOOR03');
  await answered();
  const team = membership('olivia');
  // Takes the right to edit away after the page has loaded with it. The Remove button therefore
  // stays, and it is the server that refuses.
  if (team) team.keys = ['view_ticket_scan_pins'];
  // Holding the request makes it visible that the row goes before the server has answered, and
  // that the refusal brings it back.
  const release = localServer.hold('events.deleteEventPin');
  fireEvent.press(lastButton('Remove'));
  await screen.findByText("You've sent it to at least 3 people. Deleting it will log them out immediately.");
  fireEvent.press(lastButton('Remove'));
  await gone('DOOR03');

  release();
  await screen.findByText('There was a problem deleting a PIN');
  await answered();
  expect(screen.getByText('DOOR03')).toBeOnTheScreen();
});

test('who may only see the PINs is offered no removal, until a pull brings the right', async () => {
  open('lola', 'neon-harbour');
  await screen.findByText('DOOR03');
  await answered();
  expect(screen.queryByRole('button', { name: 'Remove' })).toBeNull();

  // Gives the right on the server alone, so the page offers no removal until it asks again.
  membership('lola')?.keys?.push('edit_ticket_scan_pins');
  // Calls the handler of the pull directly, as no gesture is performed here. The three buttons
  // belong to the event's three PINs.
  await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  expect(await screen.findAllByRole('button', { name: 'Remove' })).toHaveLength(3);
});
