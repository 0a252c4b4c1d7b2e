import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { newObjectId } from '@/domain/ids';
import { DAY_MS } from '@/domain/units';
import { captureView } from '@/platform/media/captureView';
import { queryClient, trpc } from '@/services/api/trpc';
import { setAuth } from '@/services/session/session';
import { groupOptIn, vexoOptIn } from '../../../server/world/opt-ins/optIns';
import { connectDebitCard } from '../../../server/world/sharecuts/sharecuts';
import { currentAddress, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { comeBackAfter } from '../../../test/pocket';
import { ReceiptPage } from './ReceiptPage';

const mockScreenshotListeners = new Set<() => void>();
let mockIsFocused = true;
jest.mock('@/platform/media/captureView');
jest.mock('@/platform/device/screenshots', () => ({
  onScreenshot(listener: () => void) {
    mockScreenshotListeners.add(listener);
    return () => void mockScreenshotListeners.delete(listener);
  },
}));
// In the app a receipt stays mounted below the next screen; here only one screen is drawn at a time.
jest.mock('expo-router', () => ({ ...jest.requireActual('expo-router'), useIsFocused: () => mockIsFocused }));

const GOING = "YOU'RE GOING";

const findCart = (username: string, eventUrl: string) => {
  const { accounts, events, carts } = localServer.world;
  const account = [...accounts.values()].find((candidate) => candidate.username === username);
  const event = [...events.values()].find(({ url }) => url === eventUrl);
  const cart = [...carts.values()].find(
    ({ accountId, eventId }) => accountId === account?._id && eventId === event?._id,
  );
  if (!event || !cart) throw new Error(`${username} has nothing from ${eventUrl}`);
  return { event, cart };
};

const open = (cartId: string, query = 'isUsingShortLink=false&eventUrl=neon-harbour') =>
  renderInApp(<ReceiptPage />, { route: 'receipt/[receiptId]', url: `/receipt/${cartId}?${query}` });

const findBanner = (name: string) => screen.findByRole('heading', { name });

beforeEach(() => {
  AppState.currentState = 'active';
  mockIsFocused = true;
  signInAs('ada');
});
afterEach(() => AsyncStorage.clear()); // every second receipt may ask for a review in the store

test('a purchase is secured however long it takes, and whatever the network does', async () => {
  const { cart } = findCart('ada', 'neon-harbour');
  const eventPage = trpc.events.getEventByUrl.queryKey({ url: 'neon-harbour' });
  queryClient.setQueryData(eventPage, {} as never);
  localServer.world.checkoutSettings.secondsUntilOrderAppears = 1e9;
  open(cart._id);
  await findBanner('SECURING ORDER');

  localServer.breakNetwork();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await act(() => new Promise((resolve) => setTimeout(resolve, 1500)));
  expect(screen.getByRole('heading', { name: 'SECURING ORDER' })).toBeVisible();
  expect(queryClient.getQueryState(eventPage)?.isInvalidated).toBe(false);

  localServer.world.checkoutSettings.secondsUntilOrderAppears = 0;
  localServer.mendNetwork();
  await findBanner(GOING);
  expect(queryClient.getQueryState(eventPage)?.isInvalidated).toBe(true);

  fireEvent.press(screen.getByRole('button', { name: 'View Tickets' }));
  await waitFor(() => expect(currentAddress()).toBe(`/orders?accountOrderId=${cart.orderId}`));
});

test.each([
  ['isUsingShortLink=false&eventUrl=neon-harbour', 'Back to Event Page', '/e/neon-harbour'],
  ['isUsingShortLink=true&eventUrl=4f2a', 'Back to Event Page', '/f/4f2a'],
  ['isUsingShortLink=false', 'Explore Events', '/explore'],
])('a refused order leads back: %s', async (query, label, address) => {
  const { cart } = findCart('ada', 'neon-harbour');
  Object.assign(cart, { status: 'refunded', orderId: undefined });
  open(cart._id, query);
  expect(await screen.findByText('Something went wrong while placing your order')).toBeVisible();
  expect(screen.getByText(/Your payment has been refunded in full/)).toBeVisible();
  fireEvent.press(screen.getByRole('button', { name: label }));
  await waitFor(() => expect(currentAddress()).toBe(address));
});

test("somebody else's order stays theirs", async () => {
  open(findCart('cleo', 'neon-harbour').cart._id);
  expect(await screen.findByText('You are not the owner of this order...')).toBeVisible();
});

test('a request waits for its approval', async () => {
  signInAs('ben');
  open(findCart('ben', 'by-request').cart._id);
  await findBanner('REQUESTED TO GO');
  expect(screen.getByText('Your request to attend is pending')).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Transfer' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Continue Exploring' }));
  await waitFor(() => expect(currentAddress()).toBe('/home'));
});

test('who comes back to a receipt keeps it whatever the network does, until the server says otherwise', async () => {
  signInAs('ben');
  const { cart } = findCart('ben', 'by-request');
  open(cart._id);
  await findBanner('REQUESTED TO GO');
  async function comeBack() {
    comeBackAfter(1);
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  }

  localServer.breakNetwork();
  await comeBack();
  localServer.mendNetwork();
  const mend = localServer.refuse('checkout.getOrderByCartId', 'Slow down.', 'TOO_MANY_REQUESTS');
  await comeBack();
  mend();
  await findBanner('REQUESTED TO GO');

  cart.status = 'denied';
  await comeBack();
  expect(await screen.findByText(/^The organizer has not approved your request/)).toBeVisible();
  expect(screen.queryByRole('heading', { name: 'REQUESTED TO GO' })).toBeNull();
});

test('who goes on to the tickets is asked to allow messages, and gets them on this phone', async () => {
  const { cart } = findCart('ada', 'neon-harbour');
  localServer.world.pushTokens = [];
  open(cart._id);
  fireEvent.press(await screen.findByRole('button', { name: 'View Tickets' }));
  fireEvent.press(await screen.findByText('Allow'));
  await waitFor(() => expect(localServer.world.pushTokens).toMatchObject([{ holderId: cart.accountId }]));
});

test('an event without a flyer and without a colour still has a receipt', async () => {
  const { event, cart } = findCart('ada', 'neon-harbour');
  Object.assign(event, { flyer: '', flyerPalette: undefined, accentColor: 'none' });
  localServer.world.optIns = [];
  open(cart._id);
  await findBanner(GOING);
  expect(await screen.findByRole('button', { name: 'Enable Notifications' })).toBeVisible();
});

test('the shared picture says who goes, and the buttons come back, also when no picture could be taken', async () => {
  jest.mocked(captureView).mockRejectedValueOnce(new Error()).mockResolvedValueOnce('file:///receipt.jpg');
  open(findCart('ada', 'neon-harbour').cart._id);
  await findBanner(GOING);
  for (const isTaken of [false, true]) {
    fireEvent.press(screen.getByRole('button', { name: 'Share' }));
    await findBanner("I'M GOING");
    expect(screen.queryByRole('button', { name: 'Share' })).toBeNull();
    if (isTaken) {
      expect(await screen.findByText('Share With Friends')).toBeVisible();
      fireEvent.press(screen.getByText('Done'));
    }
    await findBanner(GOING);
    expect(screen.getByRole('button', { name: 'Share' })).toBeVisible();
  }
});

test('the shared picture keeps an address that is hidden from others', async () => {
  const { cart, event } = findCart('ada', 'neon-harbour');
  Object.assign(event, {
    isLocationHiddenUntilEventDate: true,
    startUtc: new Date(Date.now() + 9 * DAY_MS).toISOString(),
  });
  jest.mocked(captureView).mockResolvedValue('file:///receipt.jpg');
  open(cart._id);
  const address = event.venue?.address ?? '';
  await screen.findByText(address);
  fireEvent.press(screen.getByRole('button', { name: 'Share' }));
  await findBanner("I'M GOING");
  expect(screen.getByText('Location TBA')).toBeVisible();
  expect(screen.queryByText(address)).toBeNull();
});

test.each([
  ['the receipt starts', true, "I'M GOING"],
  ['the ticket above it does not start', false, GOING],
])('a screenshot of %s the sharing', async (_, isFocused, banner) => {
  mockIsFocused = isFocused;
  jest.mocked(captureView).mockResolvedValue('file:///receipt.jpg');
  const cartId = findCart('ada', 'neon-harbour').cart._id;
  await queryClient.prefetchQuery(trpc.checkout.getOrderByCartId.queryOptions({ cartId })); // a covered receipt doesn't ask
  open(cartId);
  await findBanner(GOING);
  await act(async () => {
    for (const listener of mockScreenshotListeners) listener();
  });
  expect(screen.getByRole('heading', { name: banner })).toBeVisible();
  if (isFocused) expect(await screen.findByText('Share With Friends')).toBeVisible();
});

test('nobody sees a receipt without signing in', async () => {
  setAuth(null);
  open(findCart('ada', 'neon-harbour').cart._id);
  expect(await screen.findByRole('button', { name: 'Login or Sign up' })).toBeVisible();
});

test('one answer turns on the texts of the organizer and of the platform', async () => {
  const { event, cart } = findCart('ada', 'neon-harbour');
  const owner = { id: newObjectId(), accountId: cart.accountId ?? '' };
  const off = { smsOptIn: 'no-application' as const };
  const platform = { ...owner, optInType: 'vexo-sms' as const, optIns: { marketing: off, transactional: off } };
  localServer.world.optIns = [platform];
  open(cart._id);

  fireEvent.press(await screen.findByRole('button', { name: 'Enable Notifications' }));
  expect(await screen.findByText(/^By pressing confirm, I agree .* from Vexo and Harbour Nights /)).toBeVisible();
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));

  await waitFor(() => expect(screen.getByRole('button', { name: 'Enable Notifications' })).toBeDisabled());
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Confirm' })).not.toBeOnTheScreen());
  const on = { smsOptIn: 'yes' };
  expect(localServer.world.optIns).toEqual([
    expect.objectContaining({ optIns: { marketing: on, transactional: on } }),
    expect.objectContaining({ groupId: event.groupId, optIns: on }),
  ]);
});

test('a Sharecut link that could not be had comes with the next press', async () => {
  connectDebitCard(localServer.world, sample.account('ada')._id);
  open(findCart('ada', 'neon-harbour').cart._id);
  const button = await screen.findByRole('button', { name: 'Sharecut Enabled' });
  localServer.breakNetwork();
  fireEvent.press(button);
  expect(await screen.findByText('There was an issue getting your Sharecut link!')).toBeVisible();
  localServer.mendNetwork();
  fireEvent.press(screen.getByRole('button', { name: 'Sharecut Enabled' }));
  expect(await screen.findByText('Your Sharecut Link is Ready')).toBeVisible();
});

test("who has said yes to the organizer's texts is not asked again, with those of the platform off", async () => {
  const { cart, event } = findCart('ada', 'neon-harbour');
  const accountId = sample.account('ada')._id;
  vexoOptIn(localServer.world, accountId).optIns.marketing = { smsOptIn: 'no-application' };
  const { optIns } = groupOptIn(localServer.world, accountId, event.groupId);
  optIns.smsOptIn = 'no-application';

  open(cart._id);
  fireEvent.press(await screen.findByText('Yes, text me updates →'));
  await waitFor(() => expect(optIns.smsOptIn).toBe('yes'));

  open(cart._id);
  await findBanner(GOING);
  await act(() => new Promise((resolve) => setTimeout(resolve, 2500)));
  expect(screen.queryByText('Stay in the loop')).toBeNull();
});
