import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { HeaderHeightContext } from 'expo-router/react-navigation';
import { queryClient, trpcClient } from '@/services/api/trpc';
import { setAuth } from '@/services/session/session';
import { TabBarSettingsContext } from '@/ui/foundation/layout/TabBarSettings';
import { currentAddress, localServer, renderInApp, signInAs } from '../../../test/localServer';
import { KeepOrdersOnDevice } from './KeepOrdersOnDevice';
import { OrdersPage } from './OrdersPage';
import { keptOrders } from './offline/keptOrders';
import { LISTED_ORDERS } from './useGetAccountOrders';

// Nothing is laid out here, and a list draws what has room.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const place = () => ({ x: 0, y: 0, width: 400, height: 900 });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: place,
    measureFirstChildLayout: place,
    measureItemLayout: () => ({ ...place(), height: 100 }),
  };
});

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

const accountIdOf = (name: string) =>
  [...localServer.world.accounts.values()].find(({ username }) => username === name)?._id ?? '';

test('the next tickets stay on the device as long as their owner', async () => {
  signInAs('ada');
  const accountId = accountIdOf('ada');
  openTab();
  await screen.findByText('Rooftop Season Opener');
  await waitFor(async () => expect(await keptOrders.read(accountId)).toBeTruthy());
  expect(await keptOrders.read(accountIdOf('ben'))).toBeNull();
  act(() => setAuth(null));
  await waitFor(async () => expect(await keptOrders.read(accountId)).toBeNull());
});

test('the code needs no network', async () => {
  signInAs('ada');
  const page = await trpcClient.accounts.getAccountOrders.query(LISTED_ORDERS);
  const orders = { pages: [page], pageParams: [null] };
  await keptOrders.write({ accountId: accountIdOf('ada'), orders });
  localServer.breakNetwork();
  openTab();
  fireEvent.press(await screen.findByText('Rooftop Season Opener'));
  await screen.findByRole('img', { name: 'QR code' });
});

test('tickets that came while the app was closed are there when it starts', async () => {
  signInAs('ada');
  const accountId = accountIdOf('ada');
  const before = { orders: { upcomingOrders: [], pastOrders: [] } };
  await keptOrders.write({ accountId, orders: { pages: [before], pageParams: [null] } });
  renderInApp(<KeepOrdersOnDevice />, { route: 'orders/index', url: '/orders' });
  await waitFor(async () =>
    expect((await keptOrders.read(accountId))?.orders.pages[0].orders.upcomingOrders).not.toEqual([]),
  );
});

test('a link opens its order once', async () => {
  const event = [...localServer.world.events.values()].find(({ url }) => url === 'rooftop-rsvp');
  signInAs('ada');
  openTab(`?eventId=${event?._id}`);
  await screen.findByText('Your Order');
  fireEvent.press(screen.getAllByLabelText('Bottom sheet backdrop')[0]);
  await waitFor(() => expect(currentAddress()).not.toContain(event?._id));
  await act(() => queryClient.refetchQueries());
  expect(screen.queryByText('Your Order')).toBeNull();
});

test('an RSVP can be cancelled, after a second thought', async () => {
  signInAs('ada');
  openTab();
  fireEvent.press(await screen.findByText('Rooftop Season Opener'));
  fireEvent.press(await screen.findByText('Cancel RSVP'));
  fireEvent.press(await screen.findByText('Confirm'));
  await waitFor(() => expect(screen.queryByText('Rooftop Season Opener')).toBeNull());
  expect(screen.queryByText('Your Order')).toBeNull();
});
