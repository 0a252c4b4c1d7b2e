/*
 * Drives the scanner page against a local server: codes go in through the test field, presses
 * follow, and the outcome is read from the texts on the screen, the haptic verdicts, the server's
 * call log and its stored tickets. The shared setup signs in with a PIN and opens the page before
 * a test begins, so a test that needs other conditions unmounts that page and opens it again.
 * Requests can be held, cut off or robbed of their answer, which fixes the order in which presses,
 * answers and other doors meet. Time is moved by mocking performance.now, on which the rest period
 * of a code depends.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as Haptics from 'expo-haptics';
import { router, Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { AppState } from 'react-native';
import { queryClient } from '@/services/api/trpc';
import { NavigationReadySignal } from '@/services/navigation/readiness';
import { getSession } from '@/services/session/session';
import { Providers } from '@/start/Providers';
import { answered, currentAddress, localServer, renderInApp, sample, signInWithPin } from '../../../test/localServer';
import { IndividualOrderPageInStack } from './IndividualOrderPageInStack';
import { OrdersPageInScanStack } from './OrdersPageInScanStack';
import { Scan } from './Scan';

jest.mock('@/platform/device/buildInfo', () => ({ buildInfo: { isSandboxClient: false } }));

/**
 * Looks the order up at the moment of the call, so an expectation that follows a check-in reads
 * the ticket flags as they are by then.
 */
const orderOf = (handle: string) => sample.order(handle, 'neon-harbour');
/**
 * Waits for the button to appear, so it can directly follow a step that is still rendering. It
 * rejects when two buttons carry the same name.
 */
const press = async (name: string) => void fireEvent.press(await screen.findByRole('button', { name }));
/**
 * Refetches the queries that have a mounted observer, so a test can bring about a refresh at a
 * chosen moment. Inside act the resulting render is done before the test goes on.
 */
const poll = () => act(() => queryClient.refetchQueries({ type: 'active' }));

/**
 * The scanner renders this field only while its camera is active, so finding it also waits until
 * the page is ready for a code.
 */
async function show(code: string) {
  const field = await screen.findByLabelText('Test code');
  fireEvent.changeText(field, code);
  fireEvent(field, 'submitEditing', { nativeEvent: { text: code } });
}

/**
 * Goes straight to the server under another door's PIN, so the page under test learns of it only
 * through a later answer or refetch. The call passes while scan.scanItems is held and doesn't
 * appear in callsTo, which is why tests can expect an empty log after it.
 */
const scanAtOtherDoor = (handle: string, index: number) =>
  localServer.as('DOOR02').scan.scanItems.mutate({
    orderId: orderOf(handle)._id,
    items: [{ itemId: orderOf(handle).tickets[index].id, scanned: true }],
    from: 'ticket_scanner',
  });

/**
 * The kinds of haptic feedback in the order in which they were given, such as error and then
 * success. Its length matters as much as its content: a second entry would mean the staff were
 * told twice.
 */
let verdicts: string[];

/**
 * Waiting for the counter means that the event has loaded before a test shows its first code. The
 * sample event begins with 5 of 120 tickets in; a test that reopens the page after one check-in
 * has to pass 6.
 */
async function openScanner(scanned = 5) {
  const { groupId, _id } = sample.event('neon-harbour');
  renderInApp(<Scan />, {
    route: 'groups/[groupId]/event/[eventId]/scan',
    url: `/groups/${groupId}/event/${_id}/scan`,
  });
  await screen.findByText(`${scanned}/120 Tickets Scanned`);
}

beforeEach(async () => {
  verdicts = [];
  // Records the kind in place of a vibration, and resolves to undefined because void drops the new
  // length that push returns.
  jest.spyOn(Haptics, 'notificationAsync').mockImplementation(async (kind) => void verdicts.push(String(kind)));
  signInWithPin();
  await openScanner();
});

// The order has one ticket, so reading its code is enough: the counter goes from 5 to 6 without a
// press on Scan.
test('a lone ticket is checked in without a press, and its code is ignored while its guest walks in', async () => {
  const code = `https://vexo.example/tickets/${orderOf('tess-oconnor')._id}`;
  await show(code);
  await screen.findByText('1 ticket scanned');
  await screen.findByText('6/120 Tickets Scanned');
  expect(verdicts).toEqual(['success']);

  // The repeated code should have no effect while it rests, and the unusable one after it shows
  // that the scanner still reads others. Ten seconds later the first code is looked up again, but
  // its one ticket is used. The single entry in the call log proves that neither repetition sent a
  // check-in.
  await show(code);
  await show('https://x/');
  await screen.findByText('Invalid Ticket');
  const now = performance.now();
  jest.spyOn(performance, 'now').mockReturnValue(now + 10_000);
  await show(code);
  await screen.findByText('No available tickets');
  expect(localServer.callsTo('scan.scanItems')).toHaveLength(1);
});

test('the door that comes second is told so, and feels no success', async () => {
  const release = localServer.hold('scan.scanItems');
  await show(orderOf('tariq-aziz')._id);
  // The request has to be on its way before the other door scans. Otherwise the order could load
  // with that ticket already in, and this door would have nothing to send.
  await waitFor(() => expect(localServer.callsTo('scan.scanItems')).toHaveLength(1));
  await scanAtOtherDoor('tariq-aziz', 2);
  release();
  await screen.findByText('Already scanned');
  expect(verdicts).not.toContain('success');
});

test('of two guests the one who is in already is named too', async () => {
  await show(orderOf('theo-papadakis')._id);
  await press('Select all available tickets');
  // Both tickets are selected while free, and then one is taken elsewhere without a refetch here.
  // The check-in therefore goes out with an outdated selection, and the result splits into one
  // ticket scanned and one not.
  await scanAtOtherDoor('theo-papadakis', 0);
  await press('Scan');
  await screen.findByText('1 ticket scanned');
  screen.getByText('1 ticket was not scanned');
});

test("an open order shows another door's scan, and the ticket that is left over is not checked in unasked", async () => {
  AppState.currentState = 'active';
  await show(orderOf('theo-papadakis')._id);
  await screen.findByText('Select all available tickets');
  await scanAtOtherDoor('theo-papadakis', 0);
  // The label changes from all tickets to one ticket because two free ones became one. poll isn't
  // called, so the page has to find this out by itself. A lone ticket is normally checked in
  // without a press; the empty call log shows that one left over by another door is not.
  await screen.findByText('Select available ticket');
  expect(localServer.callsTo('scan.scanItems')).toEqual([]);
});

test('without a network the order and the selection stay, and a check-in whose answer got lost still admits', async () => {
  await show(orderOf('theo-papadakis')._id);
  fireEvent.press((await screen.findAllByRole('checkbox'))[0]);
  // The refetch that follows fails, and the order and the ticked box must outlast it, or the press
  // on Scan below would have nothing to send.
  const mendLookup = localServer.cutOff('order.getOrderAndAccountData');
  await poll();
  // Here the request does reach the server and takes effect; just its answer is lost. The page
  // can't tell this from a request that never arrived.
  const mendCheckIn = localServer.loseAnswers('scan.scanItems');
  await press('Scan');
  await screen.findByText('Something went wrong while scanning tickets');

  mendCheckIn();
  // The ticket is already in on the server by now, yet the second try has to count as an admission
  // and not as a ticket used by someone else. The flags at the end show that the unselected ticket
  // was left alone.
  await press('Scan');
  await screen.findByText('1 ticket scanned');
  mendLookup();
  expect(verdicts).toEqual(['error', 'success']);
  expect(orderOf('theo-papadakis').tickets.map(({ scanned }) => scanned)).toEqual([true, false]);
});

test('two friends whose check-in got no answer are let in by the next try, also from a new reading of their code', async () => {
  const code = orderOf('theo-papadakis')._id;
  await show(code);
  await press('Select all available tickets');
  const mend = localServer.loseAnswers('scan.scanItems');
  await press('Scan');
  await screen.findByText('Something went wrong while scanning tickets');
  // The refetched order says that both tickets are used, but these guests haven't been told of
  // their admission. Scan has to stay enabled so that the staff can try again.
  await poll();
  expect(orderOf('theo-papadakis').tickets.map(({ scanned }) => scanned)).toEqual([true, true]);
  expect(screen.getByRole('button', { name: 'Scan' })).toBeEnabled();

  // Leaves the order altogether, so the next try starts from a new reading of the code. Both
  // tickets must still be offered then, although the server holds them as scanned.
  await press('Clear selection');
  await press('Cancel');
  mend();
  await show(code);
  await press('Select all available tickets');
  // One lost answer is made good without another press: the text for two tickets appears, and the
  // verdicts hold just the error from the first try.
  localServer.loseNextAnswer('scan.scanItems');
  await press('Scan');
  await screen.findByText('2 tickets scanned');
  expect(verdicts).toEqual(['error', 'success']);
});

test.each(['gone on to the next guest', 'left the page'])(
  'a guest whose check-in arrives after the staff have %s is let in by the next reading',
  async (way) => {
    const code = orderOf('tess-oconnor')._id;
    const release = localServer.hold('scan.scanItems');
    await show(code);
    // The check-in is held on the server, so clearing the selection and cancelling take the staff
    // away from an order whose answer is still to come.
    await press('Clear selection');
    if (way === 'left the page') screen.unmount();
    else {
      await press('Cancel');
      await show(orderOf('theo-papadakis')._id);
      await press('Cancel');
    }
    release();
    await answered();
    expect(orderOf('tess-oconnor').tickets[0].scanned).toBe(true);

    // Coming back to the page needs a count of 6, since the late check-in has taken effect in the
    // meantime.
    if (way === 'left the page') await openScanner(6);
    // The server already holds this ticket as scanned, but nobody at the door was told. The new
    // reading therefore admits the guest, and the single success shows that the late answer itself
    // gave no signal.
    await show(code);
    await screen.findByText('1 ticket scanned');
    expect(verdicts).toEqual(['success']);
  },
);

// The first column completes the test's title, and the second picks the path through its body. The
// four cases differ in which page lies on top when the answer comes and in how the staff leave it.
test.each([
  ['told on the way back, and lets in no copy of the code', 'goes back'],
  ['not told if it was taken back there', 'takes it back'],
  ['told by that page, if the tab bar closes both', 'leaves'],
  ['still open to the guest, if all orders lay there instead', 'searches and leaves'],
])("a check-in that is answered under the order's page is %s", async (_, who) => {
  // The shared setup renders the scanner as a single route. This test needs the scanner, the order
  // list and the order's page in one real stack, so that the scanner stays mounted beneath the
  // other two.
  screen.unmount();
  const { groupId, _id } = sample.event('neon-harbour');
  const order = orderOf('tess-oconnor');
  renderRouter(
    {
      _layout: () => (
        <Providers>
          <Stack />
          <NavigationReadySignal />
        </Providers>
      ),
      'groups/[groupId]/event/[eventId]/scan/index': Scan,
      'groups/[groupId]/event/[eventId]/scan/orders/index': OrdersPageInScanStack,
      'groups/[groupId]/event/[eventId]/scan/orders/[orderId]': IndividualOrderPageInStack,
    },
    { initialUrl: `/groups/${groupId}/event/${_id}/scan` },
  );
  // Placed after renderRouter, so whatever timers that has set up, the requests and waits below
  // run on real ones.
  jest.useRealTimers();
  const release = localServer.hold('scan.scanItems');
  await show(order._id);
  const orderLink = await screen.findByRole('link', { name: /^Order #/ });
  // The list of orders doesn't tell the staff about this guest. Once the answer has arrived
  // beneath it and both pages are closed, the code must still admit.
  if (who === 'searches and leaves') {
    await press('Search orders');
    await screen.findByRole('tab', { name: 'Orders' });
    release();
    // The answer has to be in before the pages close, or this would test a check-in that arrives
    // after leaving instead.
    await waitFor(() => expect(queryClient.isMutating()).toBe(0));
    screen.unmount();
    await openScanner(6);
    await show(order._id);
    await screen.findByText('1 ticket scanned');
    return;
  }
  fireEvent.press(orderLink);
  await screen.findByText(/Order created on/);
  release();
  // The time of the scan on the order's page shows that the answer has arrived and that the staff
  // could read it there.
  await screen.findByText(/^Scanned .* at /);
  // The order's page has told of the admission, so a later reading of the code finds its ticket
  // used. This is the opposite of the case with the order list above.
  if (who === 'leaves') {
    screen.unmount();
    await openScanner(6);
    await show(order._id);
    await screen.findByText('No available tickets');
    return;
  }
  // Unticking the box on the order's page undoes the check-in before the scanner is visible again,
  // so there is no admission left to announce and no haptic is expected.
  if (who === 'takes it back') fireEvent.press(screen.getByRole('checkbox'));
  act(() => router.back());

  if (who === 'takes it back') {
    await waitFor(() => expect(order.tickets[0].scanned).toBe(false));
    expect(verdicts).toEqual([]);
    return;
  }
  await screen.findByText('1 ticket scanned');
  // The code still rests right after the admission is told. Moving the clock by 10,000 ms lets it
  // be read again, and a copy of it then finds no ticket.
  const now = performance.now();
  jest.spyOn(performance, 'now').mockReturnValue(now + 10_000);
  await show(order._id);
  await screen.findByText('No available tickets');
});

test('a check-in that arrives while its code is looked up again is told once the order shows', async () => {
  const code = orderOf('tess-oconnor')._id;
  const releaseCheckIn = localServer.hold('scan.scanItems');
  await show(code);
  await press('Clear selection');
  await press('Cancel');
  const releaseLookup = localServer.hold('order.getOrderAndAccountData');
  await show(code);
  // Both requests are held, and the check-in is let go first. Its answer then falls into the gap
  // in which the code has been read again but the order isn't on the screen yet; the success must
  // wait for the lookup.
  releaseCheckIn();
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  expect(verdicts).toEqual([]);
  releaseLookup();
  await screen.findByText('1 ticket scanned');
  expect(verdicts).toEqual(['success']);
});

test('a ticket that was sent to a friend is not used up unasked by who comes back in', async () => {
  const { _id: orderId, tickets } = orderOf('theo-papadakis');
  await localServer.as('theo-papadakis').order.transfer.transferTickets.mutate({
    orderId,
    recipientAccountId: sample.account('ben')._id,
    orderItems: [tickets[1].id],
  });
  // One ticket is on its way to a friend and the other is used, so a single available one remains.
  // It may belong to the friend, so reading the code must not use it up; that takes a selection
  // and a press on Scan.
  await scanAtOtherDoor('theo-papadakis', 0);
  await show(orderId);
  await screen.findByText('Sent to a friend, not accepted yet');
  await press('Select available ticket');
  expect(localServer.callsTo('scan.scanItems')).toEqual([]);
  await press('Scan');
  await screen.findByText('1 ticket scanned');
  expect(screen.queryByText('Sent to a friend, not accepted yet')).toBeNull();
});

test('a ticket that was returned for sale is not used up unasked by who goes on holding the code there', async () => {
  const { _id: orderId, tickets } = orderOf('theo-papadakis');
  // Borrows the value from a ticket that was returned in another order, which gives this one the
  // same form of data.
  tickets[1].returned = sample.order('cleo', 'velvet-hour').tickets[2].returned;
  await scanAtOtherDoor('theo-papadakis', 0);
  await show(orderId);
  await press('Select available ticket');
  expect(localServer.callsTo('scan.scanItems')).toEqual([]);
});

test('a friend who comes later is let in by the same code, which rests for ten seconds, and no longer if it is held there', async () => {
  const letInAt = performance.now();
  // Freezes the clock at the moment of admission, so the elapsed time is exactly what the test
  // sets below.
  const clock = jest.spyOn(performance, 'now').mockReturnValue(letInAt);
  const code = orderOf('theo-papadakis')._id;
  await show(code);
  fireEvent.press((await screen.findAllByRole('checkbox'))[0]);
  await press('Scan');
  await screen.findByText('1 ticket scanned');
  await screen.findByText('6/120 Tickets Scanned');
  await show(orderOf('tess-oconnor')._id);
  await screen.findByText('7/120 Tickets Scanned');

  // Readings at 4, 7 and 9.9 seconds are ignored, and they must not restart the rest either. If
  // they did, the reading at 10 seconds would come just 0.1 seconds into a new one and be ignored
  // too.
  for (const seconds of [4, 7, 9.9]) {
    clock.mockReturnValue(letInAt + seconds * 1000);
    await show(code);
  }
  // Two calls so far: one for the first friend and one for the other order in between. The third
  // comes from the reading at 10 seconds, without a press.
  expect(localServer.callsTo('scan.scanItems')).toHaveLength(2);
  clock.mockReturnValue(letInAt + 10_000);
  await show(code);
  await screen.findByText('1 ticket scanned');
  expect(localServer.callsTo('scan.scanItems')).toHaveLength(3);
});

test("a late answer doesn't pass for the next guest's", async () => {
  const release = localServer.hold('scan.scanItems');
  await show(orderOf('tess-oconnor')._id);
  await press('Clear selection');
  await press('Cancel');
  await show(orderOf('theo-papadakis')._id);
  await screen.findByText('Select all available tickets');
  // The first guest's answer arrives while the second guest's order is open. It must change
  // neither the panel nor the haptics, since the staff would take it for the guest in front of
  // them.
  release();
  await answered();
  expect(screen.getByText('Select all available tickets')).toBeOnTheScreen();
  expect(verdicts).toEqual([]);
});

test.each([
  ['Scan valid tickets only', [true, false, false]],
  ['Scan Anyway', [true, true, true]],
])('tickets outside their time are asked about: %s', async (answer, scanned) => {
  await show(orderOf('tomas-rivera')._id);
  // Ticks the boxes one by one. Two of the three tickets are outside their time, so the first
  // answer admits one and the second admits three.
  for (const row of await screen.findAllByRole('checkbox')) fireEvent.press(row);
  await press('Scan');
  await screen.findByText('2 tickets are invalid');
  await press(answer);
  await screen.findByText(/^\d tickets? scanned$/);
  expect(orderOf('tomas-rivera').tickets.map((ticket) => ticket.scanned)).toEqual(scanned);
});

test('the same bad code is refused each time, and a removed PIN ends the session', async () => {
  // The number of the round is also the number of errors expected so far: one entry after the
  // first reading, two after the second.
  for (const refusals of [1, 2]) {
    await show('hello');
    await screen.findByText('Invalid ticket');
    expect(verdicts).toEqual(Array(refusals).fill('error'));
    // The message has to be gone before the next round, or the next search would find the old one
    // and pass without a second refusal.
    await waitFor(() => expect(screen.queryAllByText('Invalid ticket').length).toBe(0));
  }
  await show(orderOf('theo-papadakis')._id);
  await press('Select all available tickets');
  // The PIN disappears on the server while the page is open, so the session learns of it through
  // the refused check-in.
  localServer.world.scannerPins.delete(sample.pin('DOOR01')._id);
  await press('Scan');
  await waitFor(() => expect(getSession().auth).toBeNull());
  await press('OK');
});

test('each membership tag is checked once', async () => {
  // The second round begins on the page that the first one left behind, so its button for going on
  // must bring the scanner back. Two calls for two tags prove that a tag isn't validated twice.
  for (const [tag, verdict, next] of [
    ['Good membership tag', 'Membership Validated', 'Scan Another'],
    ['Refused membership tag', 'This membership has expired', 'Try Again'],
  ]) {
    await press('Sell at the door');
    await press('Check-In');
    const sampleTag = await screen.findByRole('button', { name: tag });
    await act(async () => fireEvent.press(sampleTag)); // the reader hands the tag over a moment later
    await screen.findByText(verdict);
    await press(next);
  }
  expect(localServer.callsTo('scanning.scanAndValidateNFC')).toHaveLength(2);
  expect(verdicts).toEqual(['success', 'error']);
});

test.each(['Unreadable tag', 'Good membership tag'])(
  'an order that came while a tag was awaited stays on the screen: %s',
  async (tag) => {
    await press('Sell at the door');
    await press('Check-In');
    const sampleTag = await screen.findByRole('button', { name: tag });
    // The code is read after the tag reader was started, so the tag arrives while an order is
    // already open. An unreadable one must not replace the order with an error, nor a good one
    // with a membership.
    await show(orderOf('theo-papadakis')._id);
    await screen.findByText('Select all available tickets');
    await act(async () => fireEvent.press(sampleTag));
    await answered();
    expect(screen.getByText('Select all available tickets')).toBeOnTheScreen();
  },
);

test.each(['set up', 'not known'])('tickets are sold at a door whose payments are %s', async (state) => {
  if (state === 'not known') {
    screen.unmount();
    // The setup has already loaded the group. Without emptying the cache the page would still know
    // the state of payments, and cutting off the request would change nothing.
    queryClient.clear();
    localServer.cutOff('groups.getGroupForTapToPay');
    await openScanner();
  }
  await press('Sell at the door');
  await press('Sell Tickets');
  await waitFor(() => expect(currentAddress()).toContain('/tap-to-pay/checkout'));
});

test('where the event was switched off, the scanner says so', async () => {
  screen.unmount();
  queryClient.clear();
  sample.event('neon-harbour').isTapToPayDisabled = true;
  await openScanner();
  await press('Sell at the door');
  // The sale is refused only once the state is known; a press before the answer would lead to the
  // checkout.
  await answered();
  await press('Sell Tickets');
  await screen.findByText('In-Person Payments Unavailable');
});

test('tags are read only where that is switched on', async () => {
  screen.unmount();
  localServer.world.switches.gates.nfc_scanning = false;
  await openScanner();
  await press('Sell at the door');
  await screen.findByText('Sell Tickets');
  // Waits for the answers, so that the missing button is due to the switch and not to a value that
  // hasn't loaded yet.
  await answered();
  expect(screen.queryAllByText('Check-In').length).toBe(0);
});
