/*
 * Works the guest list as the door and as an organizer, with a second door signed in on the same
 * local server. Ticks show on the phone before the server has answered, so most tests hold, lose
 * or break an answer and then check that the circle ends on what the server knows. Where a fresh
 * list could cover up a mistake, the call for the list is held or cut off as well. The remaining
 * tests deal with adding guests, searching, and lists that are missing or forbidden.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { newObjectId } from '@/domain/ids';
import { answered, localServer, renderInApp, sample, signInAs, signInWithPin } from '../../../test/localServer';
import { GuestList } from './GuestList';

function openList() {
  const { groupId, _id } = sample.event('neon-harbour');
  renderInApp(<GuestList />, {
    route: 'groups/[groupId]/event/[eventId]/guest-list',
    url: `/groups/${groupId}/event/${_id}/guest-list`,
  });
}
/**
 * Looks the circle up anew at each call, so a check sees the present state and not an element from
 * an earlier draw.
 */
const circle = (name: string) => screen.getByRole('checkbox', { name: `Check in ${name}` });

test('of two check-ins under way, the one that fails takes back only itself', async () => {
  signInWithPin();
  openList();
  await screen.findByText('Kiri Ota');
  // Does nothing until the first check-in has reached the server; from then on it makes that call
  // fail.
  let fail = () => {};
  localServer.intercept('guestlist.updateGuests', (answer) => {
    // The call under way is already counted: at the first the count is 1 and the answer is held
    // back, at the second it is 2 and goes through.
    if (localServer.callsTo('guestlist.updateGuests').length > 1) return answer();
    return new Promise((resolve) => {
      // The form in which tRPC sends an error, so the app reads it as the server's refusal and not
      // as a lost connection.
      const error = { message: 'Gone', code: -32004, data: { code: 'NOT_FOUND' } };
      fail = () => resolve(Response.json({ error }, { status: 404 }));
    });
  });
  // The list that is asked for afterwards is held back, as it would hide a wrong way back.
  localServer.hold('guestlist.getEventGuestList');

  fireEvent.press(circle('Marisol Vey'));
  fireEvent.press(circle('Ines Calder'));
  // Both must be under way before the first one fails; otherwise this would test two check-ins in
  // a row.
  await waitFor(() => expect(localServer.callsTo('guestlist.updateGuests')).toHaveLength(2));
  await waitFor(() => expect(circle('Marisol Vey')).toBeChecked());
  act(fail);

  await screen.findByText('There was a problem checking the guest in');
  await waitFor(() => expect(circle('Marisol Vey')).not.toBeChecked());
  // Going back to a copy of the whole list from before the first tick would have cleared this one
  // too.
  expect(circle('Ines Calder')).toBeChecked();
});

test('a tick and its end that both fail leave the guest as the server has them', async () => {
  signInWithPin();
  openList();
  await screen.findByText('Kiri Ota');
  // Holds both changes, so the second press is made while the first is still open.
  const release = localServer.hold('guestlist.updateGuests');
  fireEvent.press(circle('Marisol Vey'));
  await waitFor(() => expect(circle('Marisol Vey')).toBeChecked());
  fireEvent.press(circle('Marisol Vey'));
  await waitFor(() => expect(circle('Marisol Vey')).not.toBeChecked());
  // The network breaks before the release, so both changes fail together. The second must not go
  // back to the ticked state that it found, since the server never took that on.
  localServer.breakNetwork();
  release();
  await answered();
  expect(circle('Marisol Vey')).not.toBeChecked();
});

test('of two doors that tick one party off, the second is told; and an open list follows the first', async () => {
  // The app counts as being in the foreground, as it would with the list open at the door.
  AppState.currentState = 'active';
  signInWithPin();
  openList();
  await screen.findByText('Kiri Ota');
  const { _id: eventId } = sample.event('neon-harbour');
  // A second client with a door code of its own, which reaches the server without going through
  // this screen.
  const otherDoor = localServer.as('DOOR02').guestlist;
  const tickThere = async (name: string) => {
    const { guestList } = await otherDoor.getEventGuestList.query({ eventId });
    // Sends back the whole guest with the flag set, the same shape that the screen sends.
    const guests = guestList.filter((guest) => guest.name === name).map((guest) => ({ ...guest, isCheckedIn: true }));
    await otherDoor.updateGuests.mutate({ eventId, guests });
  };

  await tickThere('Marisol Vey');
  // The circle here is still empty, as this phone has not heard of the other door's tick.
  fireEvent.press(circle('Marisol Vey'));
  await screen.findByText('Already checked in');

  // The tick is stored while its answer gets lost, and the list cannot be read again. The phone
  // therefore believes that the check-in failed.
  const mends = [localServer.loseAnswers('guestlist.updateGuests'), localServer.cutOff('guestlist.getEventGuestList')];
  fireEvent.press(circle('Ines Calder'));
  await screen.findByText('There was a problem checking the guest in');
  await waitFor(() => expect(circle('Ines Calder')).not.toBeChecked());
  for (const mend of mends) mend();
  // The guest is already in on the server, but through this same door, so the second try must pass
  // without the warning.
  fireEvent.press(circle('Ines Calder'));
  await answered();
  expect(screen.queryByText('Already checked in')).toBeNull();
  expect(localServer.world.privateGuests.find(({ name }) => name === 'Ines Calder')?.isCheckedIn).toBe(true);

  await tickThere('Captain Ruiz');
  // Nobody touches this phone here; the open list has to pick up the tick by itself.
  await waitFor(() => expect(circle('Captain Ruiz')).toBeChecked());
});

test('who was added on another phone is there when the list is opened again', async () => {
  signInWithPin();
  openList();
  await screen.findByText('Kiri Ota');
  // Closing the screen leaves its data behind, and the list must not be content with that when it
  // opens again.
  screen.unmount();
  const { _id: eventId } = sample.event('neon-harbour');
  localServer.world.privateGuests.push({ _id: newObjectId(), eventId, name: 'Late Addition', isCheckedIn: false });
  openList();
  await screen.findByText('Late Addition');
});

test('a new guest shows at once, is sent once, and can be ticked when the server knows them', async () => {
  signInAs('olivia');
  // Emptied before the list opens, as the button for the first guest shows only when there are
  // none.
  localServer.world.privateGuests = [];
  openList();
  fireEvent.press(await screen.findByText('Add your first guest'));
  const name = await screen.findByPlaceholderText('Name');
  // Spaces alone are no name, so the button stays disabled.
  fireEvent.changeText(name, '   ');
  await screen.findByRole('button', { name: 'Add Guest', disabled: true });
  fireEvent.changeText(name, 'Anna (DJ)');
  // One more guest also changes the label of the button from "Add Guest" to "Add Guests".
  fireEvent.press(screen.getByRole('button', { name: 'Increase Additional guests' }));
  const add = await screen.findByRole('button', { name: 'Add Guests', disabled: false });

  const release = localServer.hold('guestlist.addToGuestList');
  fireEvent.press(add);
  // The second press comes before any answer and must not send a second request; the count of
  // calls below checks that.
  fireEvent.press(add);
  // The row may be drawn behind the window for adding, so hidden elements are searched as well.
  await screen.findByText('Anna (DJ) +1 Guests', { includeHiddenElements: true });
  // Until the server has answered, there is no id by which the guest could be ticked off.
  expect(screen.getByLabelText('Check in Anna (DJ)', { includeHiddenElements: true })).toBeDisabled();
  release();
  await answered();
  expect(localServer.callsTo('guestlist.addToGuestList')).toHaveLength(1);
  expect(circle('Anna (DJ)')).toBeEnabled();

  const search = screen.getByPlaceholderText('Search by name');
  // One letter off, so nothing matches. The offer to add a first guest must not appear, as the
  // list itself is not empty.
  fireEvent.changeText(search, 'anne');
  await screen.findByText('There are no guests that match your input.');
  expect(screen.queryByText('Add your first guest')).toBeNull();
  // An open bracket and small letters: the search has to take the text literally and ignore case.
  fireEvent.changeText(search, '(dj');
  await screen.findByText('Anna (DJ) +1 Guests');
});

test('a guest whose answer got lost is not added twice', async () => {
  signInAs('olivia');
  localServer.world.privateGuests = [];
  openList();
  fireEvent.press(await screen.findByText('Add your first guest'));
  fireEvent.changeText(await screen.findByPlaceholderText('Name'), 'Anna');
  // The server stores the guest, but the phone sees an error and leaves the window open for
  // another try.
  const mend = localServer.loseAnswers('guestlist.addToGuestList');
  fireEvent.press(await screen.findByRole('button', { name: 'Add Guest', disabled: false }));
  await screen.findByText('Error');
  mend();
  fireEvent.press(await screen.findByRole('button', { name: 'Add Guest', disabled: false }));
  await answered();
  // Both requests reached the server, so it must be able to tell that the second means the same
  // guest.
  expect(localServer.world.privateGuests.filter(({ name }) => name === 'Anna')).toHaveLength(1);
  expect(screen.queryByText('Error')).toBeNull();
});

test('a list that did not come is not an empty one', async () => {
  signInAs('olivia');
  localServer.cutOff('guestlist.getEventGuestList');
  openList();
  await screen.findByText('Try again');
  // An empty list would invite the organizer to add guests who may already be on it.
  expect(screen.queryByText('No guests')).toBeNull();
});

test('who may not see the list is told so', async () => {
  signInAs('walt');
  openList();
  await screen.findByText("Sorry, you don't have permission to view this page.");
});
