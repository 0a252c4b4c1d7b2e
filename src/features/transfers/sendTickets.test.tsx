import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as locale from '@/platform/device/locale';
import { queryClient } from '@/services/api/trpc';
import { everyMinute } from '../../../server/world/everyMinute';
import { answered, currentAddress, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { TransferTicketsPage } from './TransferTicketsPage';
import { TransferTicketsPageAddRecipient } from './TransferTicketsPageAddRecipient';
import { TransferTicketsPageConfirmTransfer } from './TransferTicketsPageConfirmTransfer';
import { ViewTransfer } from './ViewTransfer';

const order = () => sample.order('dan', 'neon-harbour');
const button = (name: string) => screen.getByRole('button', { name });
const SEND = "All Good, Let's Send";

function openStep(screenOfStep: React.ReactElement, step: string, params: Record<string, string> = {}) {
  const query = new URLSearchParams({ itemIds: order().tickets[0].id, numTicketsTotal: '6', ...params });
  renderInApp(screenOfStep, {
    route: `orders/transfer-tickets/[orderId]/${step || 'index'}`,
    url: `/orders/transfer-tickets/${order()._id}/${step}?${query}`,
  });
}

beforeEach(() => signInAs('dan'));

test('only free tickets can be chosen, and they go on in the order of choosing', async () => {
  openStep(<TransferTicketsPage />, '');
  await screen.findByText('Scanned');
  expect(screen.getAllByRole('heading').map(({ props }) => props.children)).toEqual([
    'Non-transferrable',
    'Pending transfer',
    'Transferred',
    'Scanned',
  ]);
  expect(button('Continue')).toBeDisabled();
  const free = screen.getAllByRole('checkbox', { disabled: false });
  expect(free).toHaveLength(2);
  for (const row of free.reverse()) fireEvent.press(row);
  fireEvent.press(button('Continue'));
  const [first, second] = order().tickets;
  await waitFor(() => expect(decodeURIComponent(currentAddress())).toContain(`itemIds=${second.id},${first.id}`));
});

test('after a failed load the only free ticket is chosen by itself', async () => {
  order().tickets[0].scanned = true;
  const mend = localServer.cutOff('accounts.getAccountOrders');
  openStep(<TransferTicketsPage />, '');
  const retry = await screen.findByRole('button', { name: 'Try again' });
  mend();
  fireEvent.press(retry);
  expect(await screen.findByRole('checkbox', { checked: true })).toBeVisible();
  expect(button('Continue')).toBeEnabled();
});

test('nobody goes on with the person of the number before', async () => {
  openStep(<TransferTicketsPageAddRecipient />, 'add-recipient');
  const field = await screen.findByPlaceholderText('Enter phone number');
  fireEvent.changeText(field, '(212) 555-0142');
  await screen.findByRole('checkbox', { name: 'Ben', checked: true });
  expect(button('Continue')).toBeEnabled();

  fireEvent.changeText(field, '+12125550199');
  expect(button('Continue')).toBeDisabled();
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Invite +12125550199', checked: false }));
  fireEvent.press(button('Continue'));
  await waitFor(() => expect(currentAddress()).toContain('phoneNumber=%2B12125550199'));
});

test('a lost search invites nobody in place of a friend', async () => {
  const mend = localServer.cutOff('search.searchForAccounts');
  openStep(<TransferTicketsPageAddRecipient />, 'add-recipient');
  fireEvent.changeText(await screen.findByPlaceholderText('Enter phone number'), '(212) 555-0142');
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByRole('checkbox')).toBeNull();
  mend();
  fireEvent.press(retry);
  await screen.findByRole('checkbox', { name: 'Ben', checked: true });
});

test('a contact gives its number, where the device has a picker', async () => {
  const numbers = [
    ['212 555 0143', '212 555 0142'],
    ['+52 1 55 1234 5678'],
    ['0057 321 1234567'],
    ['347 234 5678'],
    ['07400 123456'],
  ];
  const picked = [[], ...numbers].map((tel) => [{ tel }]);
  Object.defineProperty(globalThis, 'navigator', {
    configurable: true,
    value: { contacts: { select: async () => picked.shift() } },
  });
  openStep(<TransferTicketsPageAddRecipient />, 'add-recipient');
  fireEvent.press(await screen.findByText('Choose from contacts'));
  fireEvent.press(await screen.findByText('Allow'));
  await screen.findByText('No phone number found');
  fireEvent.press(screen.getByText('Choose from contacts'));
  await screen.findByRole('checkbox', { name: 'Cleo Marchetti', checked: true });

  for (const [region, number] of [
    ['MX', '+525512345678'],
    ['CO', '+573211234567'],
    ['IT', '+393472345678'],
  ]) {
    jest.spyOn(locale, 'getRegion').mockReturnValue(region);
    fireEvent.press(screen.getByText('Choose from contacts'));
    await screen.findByRole('checkbox', { name: `Invite ${number}` });
  }

  fireEvent.press(screen.getByRole('button', { name: /^Country/ }));
  fireEvent.changeText(await screen.findByLabelText('Search countries'), 'United Kingdom');
  fireEvent.press(screen.getByRole('radio', { name: /United Kingdom/ }));
  fireEvent.press(screen.getByText('Choose from contacts'));
  await screen.findByRole('checkbox', { name: 'Invite +447400123456' });
});

test('a link can’t put a friend’s name on somebody else', async () => {
  const answer = localServer.hold('accounts.getAccountPublicProfile');
  openStep(<TransferTicketsPageConfirmTransfer />, 'confirm', {
    needsInvite: 'false',
    accountId: sample.account('mick')._id,
    name: 'Cleo',
  });
  await waitFor(() => expect(queryClient.isFetching()).toBe(1)); // the order is there, the name isn't
  expect(button(SEND)).toBeDisabled();
  answer();
  await screen.findByText('Mick Donovan');
  expect(screen.queryByText('Cleo')).toBeNull();
});

test('two presses and a lost answer make one invitation’s account and one transfer', async () => {
  const { accounts, transfers } = localServer.world;
  const expected = [accounts.size + 1, transfers.size + 1];
  const mend = localServer.loseAnswers('order.transfer.transferTickets');
  openStep(<TransferTicketsPageConfirmTransfer />, 'confirm', { needsInvite: 'true', phoneNumber: '+12125550199' });
  await screen.findByText('+12125550199');
  const send = button(SEND);
  fireEvent.press(send);
  fireEvent.press(send);
  await screen.findByText('Failed to transfer tickets');

  mend();
  fireEvent.press(await screen.findByRole('button', { name: SEND }));
  await waitFor(() => expect(currentAddress()).toContain('/done?'));
  expect([accounts.size, transfers.size]).toEqual(expected);
});

const openStatus = ({ _id }: { _id: string }) =>
  renderInApp(<ViewTransfer />, {
    route: 'orders/transfers/[orderId]/[transferId]',
    url: `/orders/transfers/${order()._id}/${_id}`,
  });

test('a transfer that the order doesn’t hold is said to be missing, and can be asked for again', async () => {
  const transfer = sample.transferTo('invited');
  localServer.world.transfers.delete(transfer._id);
  openStatus(transfer);
  await screen.findByText("We couldn't find that transfer.");
  localServer.world.transfers.set(transfer._id, transfer);
  fireEvent.press(button('Try again'));
  await screen.findByText('Pending Transfer');
});

test.each([
  ['its sender', /^You canceled this transfer/],
  ['the end of its event', /did not accept this ticket before the event ended/],
])('after the event, a transfer that was cancelled by %s says so', async (who, text) => {
  const transfer = sample.transferTo('invited');
  const cancel = { transferId: transfer._id, status: 'cancelled' } as const;
  if (who === 'its sender') await localServer.as('dan').order.transfer.updateTransferredOrder.mutate(cancel);
  sample.event('neon-harbour').endUtc = new Date().toISOString();
  await everyMinute(localServer.world);
  openStatus(transfer);
  await screen.findByText(text);
});

test('the cancel sheet tells of a failure, and outlasts its success', async () => {
  const transfer = sample.transferTo('invited');
  openStatus(transfer);
  fireEvent.press(await screen.findByRole('button', { name: 'Cancel Transfer' }));
  await screen.findByText(/Are you sure you want/);
  const confirm = () => fireEvent.press(screen.getAllByRole('button', { name: 'Cancel Transfer' })[1]);
  const mend = localServer.refuse('order.transfer.updateTransferredOrder', 'Not now.');
  confirm();
  await screen.findByText('Error canceling transfer: Not now.');

  mend();
  confirm();
  await screen.findByText('Cancelled Transfer');
  await answered();
  expect(screen.getByText("Transfer cancelled. We'll tell +12125550198")).toBeVisible();
});
