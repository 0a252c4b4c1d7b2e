/*
 * Drives the organizer's orders page through its Pending tab against a local server, from opening
 * the list to the server's state after a decision. Each test starts with openRequests, directly or
 * after preparing data, and then acts by visible names and labels as a user would. The tests share
 * the sample event "quayside-supper", for which three requests wait.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { answered, gone, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { OrgOrdersPage } from './OrgOrdersPage';

/**
 * The user is signed in before the page renders, and showPending in the address opens the Pending
 * tab. Waiting for Priya Raman means the list has loaded before a test touches it.
 */
async function openRequests(who: string) {
  const { groupId, _id } = sample.event('quayside-supper');
  signInAs(who);
  renderInApp(<OrgOrdersPage />, {
    route: 'groups/[groupId]/event/[eventId]/orders',
    url: `/groups/${groupId}/event/${_id}/orders?showPending=true`,
  });
  await screen.findByText('Priya Raman');
}
/**
 * Waits for the button, because the confirmation's buttons appear only after an earlier press.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const selectAll = () => fireEvent.press(screen.getByRole('checkbox', { name: 'Select all' }));

test('"all" is only what the search shows, and nothing is sent without a yes', async () => {
  await openRequests('olivia');
  // Mixed case and a single letter of the last name must still find Kenji.
  fireEvent.changeText(screen.getByPlaceholderText('Search by Name, Email, Phone'), 'KENJI m');
  await gone('Priya Raman');
  selectAll();
  // One row is in sight but three requests wait, hence "1 of 3".
  await press('Approve 1 of 3');
  await screen.findByText('Are you sure you want to approve this order?');
  await press('Cancel');
  await answered();
  expect(localServer.callsTo('order.updatePendingApprovals')).toEqual([]);

  await press('Approve 1 of 3');
  await press('Approve');
  await screen.findByText('Approval status updated.');
  // Kenji now has one order and Priya none, so the rows hidden by the search were left alone.
  expect(['kenji-morita', 'priya-raman'].map((handle) => sample.orders(handle, 'quayside-supper').length)).toEqual([
    1, 0,
  ]);
});

test('who has asked since the last visit stands in the list', async () => {
  const { _id } = sample.account('kenji-morita');
  const carts = [...localServer.world.carts.values()];
  const request = carts.find(({ accountId, status }) => accountId === _id && status === 'requested');
  // Changes the server's own cart object, so Kenji's request is missing on the first visit and
  // back on the second.
  Object.assign(request ?? {}, { status: 'closed' });
  await openRequests('olivia');
  expect(screen.queryByText('Kenji Morita')).toBeNull();
  // The first page has to go, so that the second one is a new visit.
  screen.unmount();
  Object.assign(request ?? {}, { status: 'requested' });
  await openRequests('olivia');
  await screen.findByText('Kenji Morita');
});

test('who is approved stands among the orders at once', async () => {
  await openRequests('olivia');
  await screen.findByText('No orders');
  await press('Approve Kenji Morita');
  await press('Approve');
  // "No orders" belongs to the Orders tab, which is therefore rendered while Pending is open.
  await gone('No orders');
  await screen.findByText('Kenji Morita');
});

test('when one card fails, its request alone comes back', async () => {
  await openRequests('olivia');
  selectAll();
  await press('Approve all');
  await press('Approve');
  await screen.findByText('1 of 3 failed: The card could not be charged.');
  await answered();
  // Two of the three were decided, so only Finn's row is left below "Select all".
  expect(screen.getAllByRole('checkbox').map(({ props }) => props.accessibilityLabel)).toEqual([
    'Select all',
    'Select Finn Gallagher',
  ]);
});

test('who is ticked while a decision is under way stays ticked', async () => {
  await openRequests('olivia');
  // Keeps the server's answer back until release is called, which leaves time to tick another
  // guest.
  const release = localServer.hold('order.updatePendingApprovals');
  await press('Approve Kenji Morita');
  await press('Approve');
  // The row leaves the list before the answer has come.
  await gone('Kenji Morita');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Select Priya Raman' }));
  release();
  await screen.findByText('Approval status updated.');
  await answered();
  expect(screen.getByRole('checkbox', { name: 'Select Priya Raman' })).toBeChecked();
});

test('answers show to who decides, files only to who may open them', async () => {
  await openRequests('jules');
  fireEvent.press(screen.getByText('Kenji Morita'));
  await screen.findByText('You do not have access to download this file.');
  screen.getByRole('link', { name: 'https://kenji-cooks.example/about?from=vexo&lang=en' });
  screen.getByText('No answer given');
  // The file's name must not show either, only the notice that access is missing.
  expect(screen.queryByText('miso-soup.pdf')).toBeNull();
});
