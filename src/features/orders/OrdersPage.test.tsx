import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { router } from 'expo-router';
import { HeaderHeightContext } from 'expo-router/react-navigation';
import { Text } from 'react-native';
import { FeatureFlag } from '@/domain/featureFlags';
import { LISTED_ORDERS, useGetUpcomingOrders } from '@/features/order-data/useGetAccountOrders';
import { happened } from '@/services/api/happened';
import { queryClient, trpcClient } from '@/services/api/trpc';
import { setAuth } from '@/services/session/session';
import { TabBarSettingsContext } from '@/ui/foundation/layout/TabBarSettings';
import { answered, currentAddress, gone, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { comeBackAfter } from '../../../test/pocket';
import { KeepOrdersOnDevice, keptOrders } from './KeepOrdersOnDevice';
import { OrdersPage } from './OrdersPage';

jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true }),
  getIpAddressAsync: async () => '127.0.0.1',
}));

const tabBar = { height: 0, onPressOverrides: {}, setOnPressOverrides: () => {} };

const openTab = (query = '') =>
  renderInApp(
    <TabBarSettingsContext value={tabBar}>
      <HeaderHeightContext.Provider value={64}>
        <KeepOrdersOnDevice />
        <OrdersPage />
      </HeaderHeightContext.Provider>
    </TabBarSettingsContext>,
    { route: 'orders/index', url: `/orders${query}` },
  );

test('the next tickets stay on the device as long as their owner', async () => {
  signInAs('ada');
  const accountId = sample.account('ada')._id;
  openTab();
  await screen.findByText('Rooftop Season Opener');
  await waitFor(async () => expect(await keptOrders.read(accountId)).toBeTruthy());
  expect(await keptOrders.read(sample.account('ben')._id)).toBeNull();
  act(() => setAuth(null));
  await waitFor(async () => expect(await keptOrders.read(accountId)).toBeNull());
});

test('the code needs no network', async () => {
  signInAs('ada');
  const page = await trpcClient.accounts.getAccountOrders.query(LISTED_ORDERS);
  const orders = { pages: [page], pageParams: [null] };
  await keptOrders.write({ accountId: sample.account('ada')._id, orders });
  localServer.breakNetwork();
  const warn = jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  openTab();
  fireEvent.press(await screen.findByText('Rooftop Season Opener'));
  await screen.findByRole('img', { name: 'QR code' });
  await answered();
  expect(screen.getByRole('img', { name: 'QR code' })).toBeVisible();
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('All switches stay off'), expect.anything());
});

function MorePages() {
  const { upcomingOrders, fetchNextPage } = useGetUpcomingOrders(LISTED_ORDERS);
  return <Text onPress={() => fetchNextPage()}>{upcomingOrders?.length} orders</Text>;
}

test('only the first page is kept, however far its owner scrolls', async () => {
  signInAs('dan');
  renderInApp(
    <>
      <KeepOrdersOnDevice />
      <MorePages />
    </>,
  );
  fireEvent.press(await screen.findByText('25 orders'));
  await screen.findByText('30 orders');
  await waitFor(async () => expect((await keptOrders.read(sample.account('dan')._id))?.orders.pages).toHaveLength(1));
});

test('tickets that came while the app was closed are there when it starts', async () => {
  signInAs('ada');
  const accountId = sample.account('ada')._id;
  const before = { orders: { upcomingOrders: [], pastOrders: [] } };
  await keptOrders.write({ accountId, orders: { pages: [before], pageParams: [null] } });
  renderInApp(<KeepOrdersOnDevice />, { route: 'orders/index', url: '/orders' });
  await waitFor(async () =>
    expect((await keptOrders.read(accountId))?.orders.pages[0].orders.upcomingOrders).not.toEqual([]),
  );
});

test('a link opens its order once', async () => {
  const event = sample.event('rooftop-rsvp');
  signInAs('ada');
  openTab(`?eventId=${event._id}`);
  await screen.findByText('Your Order');
  await waitFor(() => expect(currentAddress()).not.toContain(event._id));
  fireEvent.press(screen.getAllByLabelText('Bottom sheet backdrop')[0]);
  await gone('Your Order');
  event.name = 'Rooftop, renamed';
  void queryClient.refetchQueries();
  await screen.findByText('Rooftop, renamed');
  expect(screen.queryByText('Your Order')).toBeNull();
});

test('an order that was made while the tab stays open comes with its link', async () => {
  signInAs('ada');
  const order = sample.order('ada', 'rooftop-rsvp');
  localServer.world.orders.delete(order._id);
  openTab();
  await screen.findByText('Neon Harbour');
  await answered();
  localServer.world.orders.set(order._id, order);

  act(() => router.setParams({ accountOrderId: order._id }));
  await screen.findByText('Your Order');
  fireEvent.press(screen.getAllByLabelText('Bottom sheet backdrop')[0]);
  await gone('Your Order');
  await screen.findByText('Rooftop Season Opener');
});

test('a link to an event opens the first order that lets one in', async () => {
  const [first] = sample.orders('ada', 'rooftop-rsvp');
  const { orders } = localServer.world;
  const tickets = first.tickets.map((ticket) => ({ ...ticket, id: 'f'.repeat(24), sentToTransferId: undefined }));
  const second = { ...first, _id: 'f'.repeat(24), number: 7777, tickets };
  orders.set(second._id, second);
  for (const ticket of first.tickets) ticket.sentToTransferId = 'f'.repeat(24);
  signInAs('ada');
  openTab(`?eventId=${first.eventId}`);
  await screen.findByText('Your Order');
  await screen.findAllByText('#7777');
  fireEvent.press(screen.getAllByLabelText('Bottom sheet backdrop')[0]);
  await gone('Your Order');

  for (const ticket of first.tickets) ticket.sentToTransferId = undefined;
  await act(() => happened('ordersChanged'));
  act(() => router.setParams({ eventId: first.eventId }));
  await screen.findByText('Your Order');
  await screen.findAllByText(`#${first.number}`);
});

test('one of two RSVPs can be cancelled, after a second thought', async () => {
  const own = sample.order('ada', 'rooftop-rsvp');
  const tickets = own.tickets.map((ticket) => ({ ...ticket, id: 'f'.repeat(24) }));
  localServer.world.orders.set('f'.repeat(24), { ...own, _id: 'f'.repeat(24), cartId: undefined, tickets });
  signInAs('ada');
  openTab();
  fireEvent.press((await screen.findAllByText('Rooftop Season Opener'))[0]);
  fireEvent.press(await screen.findByText('Cancel RSVP'));
  fireEvent.press(await screen.findByText('Confirm'));
  await gone('Your Order');
  await waitFor(() => expect(screen.getAllByText('Rooftop Season Opener')).toHaveLength(1));
  expect(sample.orders('ada', 'rooftop-rsvp').filter(({ withdrawnAt }) => !withdrawnAt)).toHaveLength(1);
});

test('a ticket that comes out of a pocket tells the new name of its event', async () => {
  signInAs('ada');
  openTab();
  await screen.findByText('Rooftop Season Opener');
  await answered();
  sample.event('rooftop-rsvp').name = 'Rooftop, moved indoors';
  comeBackAfter(60);
  await screen.findByText('Rooftop, moved indoors');
});

test('the code of an RSVP that was cancelled on another phone goes', async () => {
  signInAs('ada');
  openTab();
  fireEvent.press(await screen.findByText('Rooftop Season Opener'));
  await screen.findByText('Your Order');
  await localServer.as('ada').events.cancelRSVP.mutate({ eventId: sample.event('rooftop-rsvp')._id });
  await act(() => happened('ordersChanged'));
  await gone('Your Order');
});

test('that an RSVP could not be cancelled is told also after its sheet has closed', async () => {
  localServer.cutOff('events.cancelRSVP');
  signInAs('ada');
  openTab();
  fireEvent.press(await screen.findByText('Rooftop Season Opener'));
  fireEvent.press(await screen.findByText('Cancel RSVP'));
  fireEvent.press(await screen.findByText('Confirm'));
  fireEvent.press(screen.getAllByLabelText('Bottom sheet backdrop')[0]);
  await screen.findByText('Failed to cancel RSVP');
  expect(screen.queryByText('Your Order')).toBeNull();
});

test('tickets that others have sent can be accepted while the own ones fail to load', async () => {
  localServer.cutOff('accounts.getAccountOrders');
  signInAs('ada');
  openTab();
  await screen.findAllByText("Couldn't load your tickets");
  expect(await screen.findByText(/sent 3 tickets/)).toBeVisible();
});

test.each([
  [FeatureFlag.CANCEL_RSVP, 'ada', 'Rooftop Season Opener', /^Cancel RSVP$/],
  [FeatureFlag.WAITLIST_USER_FACING, 'ada', 'Neon Harbour', /^Waitlist$/],
  [FeatureFlag.WAITLIST_RETURN_TICKETS_USER_FACING, 'cleo', 'Velvet Hour', /^Return (pending|ticket to waitlist)$/],
])('neither the list nor an order offers what %s switches off', async (gate, who, event, offer) => {
  localServer.world.switches.gates[gate] = false;
  signInAs(who);
  openTab();
  fireEvent.press(await screen.findByText(event));
  await screen.findByText('Add to Calendar');
  await answered();
  expect(screen.queryAllByText(offer, { includeHiddenElements: true }).length).toBe(0);
});

test('a lost answer hides neither the waitlist nor what others have sent', async () => {
  signInAs('ada');
  const mend = ['waitlist.getUserHasWaitlistEntries', 'order.transfer.getTransferredOrders'].map(localServer.cutOff);
  openTab();
  await screen.findByText('Waitlisted');
  const retry = await screen.findByRole('button', { name: 'Try again' });
  for (const undo of mend) undo();
  fireEvent.press(retry);
  await screen.findByText(/You've been sent 3 tickets!/);
});

test('the old cards show the code, and turn to the flyer', async () => {
  localServer.world.switches.gates[FeatureFlag.NEW_ORDER_LIST_STYLING] = false;
  signInAs('ada');
  openTab();
  fireEvent.press(await screen.findByText('Neon Harbour'));
  fireEvent.press(await screen.findByText('Show Event Flyer'));
  await screen.findByText('Show QR Code');
  await answered();
});

test('a banner whose transfer was taken back meanwhile says so, and goes', async () => {
  signInAs('ada');
  openTab();
  const banner = await screen.findByText(/sent 3 tickets/);
  await answered();
  for (const transfer of localServer.world.transfers.values()) transfer.status = 'cancelled';
  fireEvent.press(banner);
  await screen.findByText(/This transfer has been cancelled/);
  fireEvent.press(screen.getByText('Close'));
  await gone(/sent 3 tickets/);
  await answered();
});

test('tickets that wait for a number which is not proved say so, and lead to proving it', async () => {
  const { _id } = sample.transferTo('invited');
  signInAs('mick');
  openTab(`?transfer=${_id}`);
  await screen.findByText(/sent to the phone number that ends in 98/);
  fireEvent.press(screen.getByText('Confirm'));
  await waitFor(() => expect(currentAddress()).toMatch(`/account/accountSettings/changePhone?transfer=${_id}`));
  await answered();
});

test('a transfer that only the list knew still says how it ended', async () => {
  localServer.cutOff('order.transfer.getTransferredOrder');
  signInAs('ada');
  openTab();
  fireEvent.press(await screen.findByText(/sent 3 tickets/));
  fireEvent.press(await screen.findByText('Decline'));
  fireEvent.press(await screen.findByText('Yes'));
  await gone(/sent 3 tickets/);
  expect(screen.getByText("No worries, we've sent the tickets back to Cleo")).toBeVisible();
  fireEvent.press(screen.getByText('Close'));
  await gone('Close');
  await answered();
});
