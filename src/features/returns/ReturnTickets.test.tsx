import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { router } from 'expo-router';
import { happened } from '@/services/api/happened';
import type { Release } from '../../../server/world/waitlist/records';
import { moveRelease } from '../../../server/world/waitlist/releases';
import { answered, currentAddress, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { chosenIds, listByType } from './page/returnChoices';
import { ReturnTickets } from './ReturnTickets';

/** Cleo's four: kept, on its way to Dan, waiting for a buyer, on offer to Ada. */
const order = () => sample.order('cleo', 'velvet-hour');
const returns = () => order().tickets.map(({ returned }) => returned?.status);
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const open = () =>
  renderInApp(<ReturnTickets />, { route: 'orders/return/[orderId]', url: `/orders/return/${order()._id}` });

test('a first return: the choice outlasts a refetch and a failure, and the success its change of mode', async () => {
  for (const ticket of order().tickets) ticket.returned = undefined;
  signInAs('cleo');
  open();
  expect(await screen.findByRole('button', { name: 'Select tickets to return' })).toBeDisabled();
  await press('Increase Balcony');
  sample.event('velvet-hour').name = 'Velvet Hour, renamed';
  void happened('ordersChanged');
  await screen.findByText('Velvet Hour, renamed');

  const mend = localServer.intercept('waitlist.returnTickets', async () =>
    Response.json({ result: { data: { success: false, offeredTicketIds: [] } } }),
  );
  await press('Return to waitlist');
  await screen.findByText('Check your connection and try again.');
  mend();
  await press('Return to waitlist');
  await screen.findByText('Your ticket has been returned');
  await answered();
  expect(screen.getByText('Your ticket has been returned')).toBeVisible();
  expect(returns()).toEqual(['pending', undefined, undefined, undefined]);
});

test('a failure goes once the returns are saved', async () => {
  for (const ticket of order().tickets) ticket.returned = undefined;
  signInAs('cleo');
  open();
  await press('Increase Balcony');
  const mend = localServer.loseAnswers('waitlist.returnTickets');
  await press('Return to waitlist');
  await screen.findByText('Check your connection and try again.');
  mend();
  await press('Cancel all returns');
  await press('Yes');
  await waitFor(() => expect(returns()[0]).toBe('cancelled'));
  await answered();
  expect(screen.queryByText('Check your connection and try again.')).toBeNull();
});

test('an unchanged choice withdraws what waits, after a question, and leaves the offer alone', async () => {
  signInAs('cleo');
  open();
  await press('Increase Balcony');
  await screen.findByText('Update ticket returns');
  await press('Decrease Balcony');
  await press('Cancel all returns');
  await screen.findByText('Cancel return?');
  await press('Yes');
  await waitFor(() => expect(currentAddress()).toBe('/home'));
  await screen.findByText('A ticket could not be taken back');
  expect(returns()).toEqual([undefined, undefined, 'cancelled', 'pending-offered']);
});

test.each([
  ['was offered', 'offered', 'pending-offered', /It stays yours unless they claim it/],
  ['has bought', 'offered-purchased', 'completed', /it is no longer yours/],
] as const)('a return taken back says so when somebody %s the ticket meanwhile', async (_, status, returned, words) => {
  signInAs('cleo');
  open();
  await screen.findByText('Cancel all returns');
  const waiting = order().tickets[2].returned?.ticketReleaseUniqueId ?? '';
  moveRelease(localServer.world, localServer.world.ticketReleases.get(waiting) as Release, status);
  await press('Cancel all returns');
  await press('Yes');
  await screen.findByText(words);
  expect(returns()[2]).toBe(returned);
});

test('returns that are all on offer are not said to be cancelled, and nothing is sent', async () => {
  order().tickets[2].returned = undefined;
  signInAs('cleo');
  open();
  await screen.findByText('Cancel all returns');
  await press('Cancel all returns');
  await screen.findByText(/It stays yours unless they claim it/);
  expect(currentAddress()).toBe('/home');
  expect(localServer.callsTo('waitlist.updateReturnedTickets')).toEqual([]);
});

test('who has left hears that the tickets are returned, and is not sent back once more', async () => {
  order().tickets[3].returned = undefined;
  signInAs('cleo');
  open();
  const arrive = localServer.hold('waitlist.updateReturnedTickets');
  await press('Cancel all returns');
  await press('Yes');
  await waitFor(() => expect(localServer.callsTo('waitlist.updateReturnedTickets')).toHaveLength(1));
  act(() => router.replace('/orders'));
  arrive();
  await screen.findByText('Your ticket returns have been saved');
  expect(currentAddress()).toBe('/orders');
});

test('a ticket that waits keeps its place when another type changes', () => {
  const ticket = (id: string, typeID: string, isPendingReturn = false) => ({
    id,
    typeID,
    isPendingReturn,
    isReturnable: !isPendingReturn,
    isReturnOffered: false,
  });
  const types = listByType([ticket('kept', 'stalls'), ticket('waiting', 'stalls', true), ticket('added', 'balcony')]);
  expect(chosenIds(types, { stalls: 1, balcony: 1 })).toEqual(['waiting', 'added']);
});

test('somebody else’s order shows the error screen', async () => {
  signInAs('ben');
  open();
  await screen.findByText('Party Foul...');
});
