import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, BackHandler } from 'react-native';
import { STAND_IN_READER_KEY, type StandInReaderKind } from '@/platform/payments/standInReader.web';
import { standInPushes } from '@/platform/push/pushes.web';
import { happened } from '@/services/api/happened';
import { everyMinute } from '../../../server/world/everyMinute';
import {
  answered,
  currentAddress,
  gone,
  localServer,
  renderInApp,
  sample,
  signInWithPin,
} from '../../../test/localServer';
import { allowLocation } from '../../../test/position';
import { TapToPayCheckoutPage } from './TapToPayCheckoutPage';

async function open(reader: StandInReaderKind = 'found') {
  await AsyncStorage.setItem(STAND_IN_READER_KEY, reader);
  signInWithPin();
  const { groupId, _id } = sample.event('neon-harbour');
  renderInApp(<TapToPayCheckoutPage />, {
    route: 'groups/[groupId]/event/[eventId]/tap-to-pay/checkout',
    url: `/groups/${groupId}/event/${_id}/tap-to-pay/checkout`,
  });
}

async function press(name: string) {
  const button = await screen.findByRole('button', { name, disabled: false });
  await act(async () => void fireEvent.press(button)); // the payment sheet comes and goes a moment after its press
}
const total = (amount: string) => screen.findByLabelText(`Total ${amount}`);
const doorOrders = () =>
  [...localServer.world.orders.values()].filter((order) => order.isTapToPayOrder && order.cartId);

async function checkOut(name = 'General') {
  await press(`Increase ${name}`);
  await press('Checkout');
  await screen.findByText('Including fees and taxes');
}

/** The provider takes the money, but none of its answers come back. */
function loseProviderAnswers() {
  const { fetch } = globalThis;
  globalThis.fetch = async (address, init) => {
    const response = await fetch(address, init);
    if (String(address).endsWith('/payments/confirm')) throw new TypeError('Network request failed');
    return response;
  };
}

beforeEach(() => {
  AppState.currentState = 'active';
  allowLocation();
});

test('a sale on the reader, then one by hand: each receipt has its own card', async () => {
  await open();
  for (const email of ['first@example.com', 'second@example.com']) {
    await checkOut();
    const isTyped = email.startsWith('second');
    if (isTyped) fireEvent.press(screen.getByRole('radio', { name: 'Manual' }));
    await press('Charge');
    await press(isTyped ? 'Pay' : 'Tap card');
    await screen.findByText('Order Confirmed');
    fireEvent.press(screen.getByText('use email'));
    fireEvent.changeText(screen.getByLabelText('Email address'), email);
    await press('Send Receipt');
    await press('OK');
    await total('$0.00');
  }
  const [tapped, typed] = localServer.world.outbox.slice(-2);
  expect(tapped).toMatchObject({ to: 'first@example.com', body: expect.stringContaining('AID') });
  expect(typed).toMatchObject({ to: 'second@example.com', body: expect.not.stringContaining('AID') });
});

test('a tap that is called off on the reader is no failure', async () => {
  await open();
  await checkOut();
  await press('Charge');
  await press('Cancel');
  await screen.findByRole('button', { name: 'Charge', disabled: false });
  expect(screen.queryByText('Error collecting card details')).toBeNull();
});

test('a count goes with its ticket when the list changes', async () => {
  await open();
  await press('Increase General');
  await press('Increase VIP');
  await total('$76.00');
  sample.ticket('neon-harbour', 'General').closed = true;
  await act(() => happened('ticketsOnSaleChanged'));
  await total('$58.00');
  await press('Checkout');
  await screen.findByText('1x VIP');
  expect(screen.queryByText('1x General')).toBeNull();
});

test('no count changes while its cart is being made, which would not sell it', async () => {
  await open();
  await press('Increase General');
  const release = localServer.hold('tapToPay.createTapToPayCart');
  await press('Checkout');
  fireEvent.press(screen.getByRole('button', { name: 'Increase General' }));
  await total('$18.00');
  release();
  await screen.findByText('1x General');
});

test('"Back" from a payment whose answer was lost leads to its receipt, not to a second charge', async () => {
  await open();
  await checkOut();
  loseProviderAnswers();
  await press('Charge');
  await press('Tap card');
  await screen.findByText('Error confirming payment');

  const mend = localServer.cutOff('checkout.getOrderByCartId');
  await press('Back');
  await screen.findByText('This sale may have been paid');
  mend();
  await press('Back');
  await screen.findByText('Order Confirmed');
  expect(doorOrders()).toHaveLength(1);
});

test.each(['our', 'another'])('on %s server, a typed card whose answer was lost is found paid', async (server) => {
  if (server === 'another') localServer.becomeLean();
  await open();
  await checkOut();
  fireEvent.press(screen.getByRole('radio', { name: 'Manual' }));
  localServer.loseAnswers('checkout.updateCartWithPaymentIntent');
  await press('Charge');
  await press('Pay');
  await screen.findByText('Error charging payment method');
  await press('Cancel');
  await screen.findByText('Order Confirmed');
});

test.each(['our', 'another'])('on %s server, a card declined unheard is charged anew, and once', async (server) => {
  if (server === 'another') localServer.becomeLean();
  await open();
  await checkOut();
  fireEvent.press(screen.getByRole('radio', { name: 'Manual' }));
  const mend = localServer.loseAnswers('checkout.updateCartWithPaymentIntent');
  await press('Charge');
  await press('Decline');
  await screen.findByText('Error charging payment method');
  mend();
  await press('Cancel');
  await press('Charge');
  expect(screen.queryByText('Order Confirmed')).toBeNull();
  await press('Pay');
  await screen.findByText('Order Confirmed');
  expect(doorOrders()).toHaveLength(1);
});

test('a typed card pays no other price than the one that its sheet shows', async () => {
  await open();
  await checkOut();
  fireEvent.press(screen.getByRole('radio', { name: 'Manual' }));
  await press('Charge');
  sample.ticket('neon-harbour', 'General').price = 28;
  for (let presses = 0; presses < 2; presses++) {
    await press('Pay');
    await screen.findByText(/The total has changed/);
  }
  expect(doorOrders()).toEqual([]);

  await press('Cancel');
  await total('$31.00');
  await press('Charge');
  await press('Pay');
  await screen.findByText('Order Confirmed');
  expect(doorOrders()).toMatchObject([{ price: { total: 3100 } }]);
});

test('neither Back nor a push message leaves a payment that is under way', async () => {
  const handlers: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    handlers.push(handler);
    return { remove: () => void handlers.splice(handlers.indexOf(handler), 1) };
  });
  const goBack = () => act(async () => handlers.at(-1)?.({ type: 'hardwareBackPress', timeStamp: 0 }));
  await open();
  await checkOut();
  expect(await goBack()).toBe(true);
  await total('$0.00');

  await checkOut();
  const release = localServer.hold('checkout.updateCartWithPaymentIntent');
  await press('Charge');
  expect(await goBack()).toBe(true);
  act(() => standInPushes.open({ identifier: '1', content: { data: { deepLinking: { url: '/orders' } } } }));
  await press('Keep editing');
  release();
  await press('Tap card');
  await screen.findByText('Order Confirmed');
  expect(await goBack()).toBe(true);
  screen.getByText('Order Confirmed');
});

test('a door that was refused the last ticket sees it again with the next sale', async () => {
  await open();
  await press('Increase Terrace');
  const terrace = sample.ticket('neon-harbour', 'Terrace');
  terrace.quantityAvailable = 0;
  await press('Checkout');
  await total('$0.00');
  terrace.quantityAvailable = 1;
  await checkOut();
  await press('Back');
  await screen.findByLabelText('Increase Terrace');
});

test("only the server's word makes an order a failed one", async () => {
  await open();
  await checkOut();
  localServer.world.checkoutSettings.nextOrderFails = true;
  const mend = localServer.cutOff('checkout.getOrderByCartId');
  await press('Charge');
  await press('Tap card');
  await waitFor(() => expect(localServer.callsTo('checkout.getOrderByCartId').length).toBeGreaterThan(1));
  expect(screen.getByText('Confirming order...')).toBeOnTheScreen();
  expect(screen.queryAllByText(/^Order (Failed|Confirmed)$/)).toEqual([]);

  mend();
  await screen.findByText('Order Failed');
  fireEvent.changeText(screen.getByLabelText('Email address'), 'buyer@example.com');
  const hear = localServer.loseAnswers('tapToPay.sendEmailReceipt');
  await press('Send Receipt');
  await screen.findByText('Error Sending Receipt');
  hear();
  await press('Send Receipt');
  await screen.findByText('Failure Receipt Sent');
  expect(localServer.world.outbox.filter(({ to }) => to === 'buyer@example.com')).toHaveLength(1);
  await total('$0.00');
});

test('whoever skips the receipt of tickets for a later day learns how their buyer gets in', async () => {
  await open();
  await checkOut();
  await press('Charge');
  await press('Tap card');
  await screen.findByText('Order Confirmed');
  await press('Skip');
  await screen.findByText(new RegExp(`have not been scanned.* order #${doorOrders()[0].number} `));
});

test('a PIN that is removed during a payment signs the phone out with a word, and the sale counts', async () => {
  await open();
  await checkOut();
  const release = localServer.hold('checkout.getOrderByCartId');
  await press('Charge');
  await press('Tap card');
  localServer.world.scannerPins.delete(sample.pin('DOOR01')._id);
  release();
  await screen.findByText(/the organizer finds the sale among the orders/);
  await press('OK');
  await everyMinute(localServer.world);
  expect(doorOrders()).toHaveLength(1);
});

test('a door without a ticket to sell says so', async () => {
  for (const ticket of localServer.world.ticketTypes.values()) ticket.price = 0;
  await open();
  await screen.findByText(/No tickets are for sale at the door/);
});

test('whoever skips the receipt of a failed order is not told that its tickets are in', async () => {
  await open();
  await checkOut();
  localServer.world.checkoutSettings.nextOrderFails = true;
  await press('Charge');
  await press('Tap card');
  await screen.findByText('Order Failed');
  await press('Skip');
  await screen.findByText('Skipped Receipt');
  expect(screen.queryByText(/automatically scanned/)).toBeNull();
  await press('OK');
  await total('$0.00');
});

test('a reader update covers the sale, and gives it back as it was', async () => {
  await open('update due');
  await screen.findByText('The Tap to Pay Reader is Updating. Hang tight!');
  fireEvent.press(screen.getByLabelText('Increase General', { includeHiddenElements: true }));
  await screen.findByText('Tap to Pay reader has been updated!');
  await gone('Tap to Pay reader has been updated!');
  await total('$18.00');
});

test('a door that is switched off says so, starts no reader, and can be left', async () => {
  sample.event('neon-harbour').isTapToPayDisabled = true;
  await open('none');
  await screen.findByText(/not enabled for this event/);
  await answered();
  expect(screen.queryByText('No NFC Reader Found')).toBeNull();
  await press('Close');
  await waitFor(() => expect(currentAddress()).not.toContain('checkout'));
});

test('a sale that has begun goes on when the door is switched off, and the next one is refused', async () => {
  await open();
  await checkOut();
  await press('Charge');
  sample.event('neon-harbour').isTapToPayDisabled = true;
  await act(() => happened('tapToPayChanged'));
  await press('Tap card');
  await screen.findByText('Order Confirmed');
  await press('Skip');
  await press('OK');

  await press('Increase General');
  await press('Checkout');
  await screen.findByText(/disabled for this event/);
  expect(doorOrders()).toHaveLength(1);
});

test('where no card may be typed, "Charge" goes to the reader', async () => {
  localServer.world.switches.gates.ipp_manual_card_entry = false;
  await open();
  await checkOut();
  expect(screen.queryAllByRole('radio').length).toBe(0);
  await press('Charge');
  await press('Tap card');
  await screen.findByText('Order Confirmed');
});
