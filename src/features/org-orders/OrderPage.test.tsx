import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { router } from 'expo-router';
import { queryClient } from '@/services/api/trpc';
import { answered, localServer, renderInApp, sample, signInAs, signInWithPin } from '../../../test/localServer';
import { OrderPage } from './OrderPage';

const CHECK_IN = 'scan.scanItems';
const UPDATED = 'Order has been updated by another user';

const theosOrder = () => sample.order('theo-papadakis', 'neon-harbour');
const onServer = () => theosOrder().tickets.map(({ scanned }) => scanned);
const rows = () => screen.getAllByRole('checkbox');
const poll = () => act(() => queryClient.refetchQueries({ type: 'active' }));

async function openOrder(signIn = () => signInWithPin()) {
  const { groupId, _id } = sample.event('neon-harbour');
  signIn();
  renderInApp(<OrderPage />, {
    route: 'groups/[groupId]/event/[eventId]/orders/[orderId]',
    url: `/groups/${groupId}/event/${_id}/orders/${theosOrder()._id}`,
  });
  await screen.findByText(/Order created on/);
}

test.each([
  ['is covered', () => router.push('/elsewhere')],
  ['is taken away', () => router.replace('/elsewhere')],
])('the ticks that are left go out once, when the page %s', async (_, leave) => {
  await openOrder();
  for (const row of [0, 1, 1]) fireEvent.press(rows()[row]);
  await answered();
  expect(onServer()).toEqual([false, false]);

  act(leave);
  await waitFor(() => expect(onServer()).toEqual([true, false]));
  await answered();
  for (const complaint of [UPDATED, /not scanned/]) expect(screen.queryByText(complaint)).toBeNull();
});

test('a scan at another door is told, and leaves the other ticks alone', async () => {
  await openOrder();
  fireEvent.press(rows()[0]);
  theosOrder().tickets[1].scanned = true;
  await poll();
  await screen.findByText(UPDATED);
  for (const row of rows()) expect(row).toBeChecked();
});

test('a check-in that comes second is told', async () => {
  await openOrder();
  fireEvent.press(rows()[0]);
  theosOrder().tickets[0].scanned = true;
  act(() => router.replace('/elsewhere'));
  await screen.findByText('1 ticket was not scanned');
});

test('check-ins that never get through are given up aloud', async () => {
  await openOrder();
  localServer.cutOff(CHECK_IN);
  fireEvent.press(rows()[0]);
  act(() => router.replace('/elsewhere'));
  await screen.findByText('Something went wrong while scanning tickets');
  screen.getByText(`Order #${theosOrder().number}`);
});

test('who may only see the guests is offered no check-in', async () => {
  await openOrder(() => signInAs('lola'));
  await answered();
  for (const row of rows()) expect(row).toBeDisabled();
});
