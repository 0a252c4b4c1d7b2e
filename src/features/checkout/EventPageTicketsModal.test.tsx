import { QueryObserver, useQuery } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type Href, router } from 'expo-router';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { BackHandler, Keyboard } from 'react-native';
import { EventPageContextProvider } from '@/features/event-look/EventPageContext';
import { getEventPagePalette } from '@/features/event-look/getEventPagePalette';
import { useGetWaitlistEntryById } from '@/features/waitlist/waitlistEntries';
import { standInSheet } from '@/platform/payments/standInPayments';
import { queryClient, trpc, trpcClient } from '@/services/api/trpc';
import { usePublicEventPageSearchParams } from '@/shell/navigation/params/event/usePublicEventPageSearchParams';
import { answered, currentAddress, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { EventPageTicketsModal } from './EventPageTicketsModal';

const palette = getEventPagePalette({ lightMode: false, accentColor: '#3366CC' });

/** The bottom of an event's page, without the page. */
function BottomOfPage() {
  const { url, cartId, waitlistEntryId = '' } = usePublicEventPageSearchParams();
  const { _id: eventId = '', isRSVPEvent = false, questions = [] } = sample.event(url) ?? {};
  const [isExpanded, setIsExpanded] = useState(!!cartId);
  const { control } = useForm({ defaultValues: { password: '' } });
  const tickets = useQuery(
    trpc.events.getEventTickets.queryOptions({
      eventId,
      availabilityFilter: 'event_page',
      includeEventPageButtonInfo: true,
    }),
  );
  const offer = useGetWaitlistEntryById({ waitlistEntryId }, { enabled: !!waitlistEntryId }).data?.waitlistEntry;
  return (
    <EventPageContextProvider palette={palette} eventId={eventId}>
      <EventPageTicketsModal
        eventTickets={tickets.data}
        eventName="Neon Harbour"
        eventType={{ isRSVPEvent, eventHasCustomCheckoutFields: questions.length > 0 }}
        currencySymbol="$"
        checkoutInfoProps={{ groupId: '', eventName: 'A night', orgName: 'Us', venueName: '', formattedDate: '' }}
        isExpanded={isExpanded}
        setIsExpanded={setIsExpanded}
        onUpdateCanViewerPurchaseTickets={() => {}}
        passwordControl={control}
        passwordResult={undefined}
        onPasswordSubmit={() => {}}
        refetchTickets={tickets.refetch}
        isFetchingTickets={tickets.isFetching}
        isFetchingEventData={false}
        mixpanelEventParams={{ isRSVPEvent }}
        waitlistEntry={
          offer && {
            ...offer,
            countdownDisplayTime: '5 : 00',
            countdownDisplayMinutes: 5,
            hasRunOut: offer.status === 'offered-expired',
          }
        }
      />
    </EventPageContextProvider>
  );
}

const newPayments = () =>
  [...localServer.world.standInPayments.records.values()].filter(({ id }) => !id.startsWith('pi_65b8d180'));

const open = (address: string) => renderInApp(<BottomOfPage />, { route: 'e/[url]', url: `/e/${address}` });
const press = async (name: string | RegExp, times = 1) => {
  const button = await screen.findByRole('button', { name });
  await waitFor(() => expect(button).toBeEnabled());
  await act(async () => {
    for (let time = 0; time < times; time++) fireEvent.press(button);
  });
};
const pressTwice = (name: string | RegExp) => press(name, 2);
const paymentSheet = () => screen.findByRole('button', { name: 'Pay' });
const receipt = () => waitFor(() => expect(currentAddress()).toMatch(/^\/receipt\/[0-9a-f]{24}\?/));

async function chooseTwo() {
  open('neon-harbour');
  await press('Buy tickets from $20.00');
  await press('Increase General');
  await press('Increase General');
  await pressTwice(/^Checkout/);
  await screen.findByText('$40');
}

beforeEach(() => signInAs('ben'));

test.each(['our', 'another'])('on %s server, pressed twice, declined, dismissed, paid: one order', async (server) => {
  if (server === 'another') localServer.becomeLean();
  await chooseTwo();
  await pressTwice('Purchase tickets');
  await paymentSheet();
  await press('Decline');
  await screen.findByText('Your card was declined.');
  await press('Cancel');
  await waitFor(() => expect(screen.queryByText('Your card was declined.')).not.toBeOnTheScreen());
  expect(sample.orders('ben', 'neon-harbour')).toEqual([]);

  await pressTwice('Purchase tickets');
  await pressTwice('Pay');
  await receipt();
  expect(newPayments()).toMatchObject([{ cents: 4000, status: 'paid' }]);
  expect(sample.orders('ben', 'neon-harbour')).toHaveLength(1);
});

test('people read what a ticket holds where they choose it', async () => {
  open('neon-harbour');
  await press('Buy tickets from $20.00');
  await screen.findByText('Both rooms, all night.');
});

test('the answer to a payment gets lost: the receipt opens all the same, and so does the old link', async () => {
  await chooseTwo();
  const checkout = currentAddress();
  await press('Purchase tickets');
  await press('Pay, lose the answer');
  await receipt();
  screen.unmount();

  open(checkout.replace('/e/', ''));
  await receipt();
  expect(newPayments()).toHaveLength(1);
  expect(sample.orders('ben', 'neon-harbour')).toHaveLength(1);
});

test.each(['over the network', 'without a network', 'on another server'])(
  'paid unknowingly and dismissed %s: the receipt opens, not the way to a second purchase',
  async (place) => {
    if (place === 'on another server') localServer.becomeLean();
    await chooseTwo();
    await press('Purchase tickets');
    await paymentSheet();
    localServer.world.standInPayments.sheet.confirm(newPayments()[0].clientSecret, 'pay');
    if (place === 'without a network') localServer.breakNetwork();
    await press('Cancel');
    await receipt();
  },
);

test('a receipt that asked before the payment was through asks again', async () => {
  await chooseTwo();
  await press('Purchase tickets');
  await paymentSheet();
  const order = trpc.checkout.getOrderByCartId.queryOptions({ cartId: newPayments()[0].key });
  const early = new QueryObserver(queryClient, order);
  const stop = early.subscribe(() => {});
  await waitFor(() => expect(early.getCurrentResult().error?.message).toMatch('You have not been charged'));
  await press('Pay');
  await waitFor(() => expect(early.getCurrentResult().data).toHaveProperty('orderInfo'));
  await receipt();
  stop();
});

const leaveBefore = async (procedure: string, name: string) => {
  const arrive = localServer.hold(procedure);
  await press(name);
  await waitFor(() => expect(localServer.callsTo(procedure)).toHaveLength(1));
  act(() => router.replace('/elsewhere'));
  arrive();
  await answered();
};

test('who leaves before the payment is set up is not asked to pay', async () => {
  await chooseTwo();
  await leaveBefore('checkout.updateCartWithPaymentIntent', 'Purchase tickets');
  await act(() => new Promise((resolve) => setTimeout(resolve, 50))); // the sheet asks for the payment first
  expect(standInSheet.current()).toBeUndefined();
});

test('who leaves before an RSVP is answered stays there and hears of it', async () => {
  open('rooftop-rsvp');
  await leaveBefore('checkout.createFreeOrder', 'RSVP');
  await screen.findByText('Your RSVP has been sent');
  expect(currentAddress()).toBe('/elsewhere');
});

test('who leaves before a free order is answered stays there and hears of it', async () => {
  await chooseTwo();
  fireEvent.changeText(screen.getByLabelText('Promo code'), 'allfree');
  await press('Enter');
  await screen.findByText('Discount Applied');
  await leaveBefore('checkout.createFreeOrder', 'Get tickets');
  await screen.findByText('Your order has been sent');
  expect(currentAddress()).toBe('/elsewhere');
});

test('an RSVP for two at least is chosen in the list, and leaves it closed', async () => {
  Object.assign(sample.ticket('rooftop-rsvp', 'RSVP'), { purchaseMin: 2, purchaseLimit: 4 });
  open('rooftop-rsvp');
  await press('RSVP');
  await press('Increase RSVP');
  await press(/^Checkout/);
  await receipt();
  expect(sample.order('ben', 'rooftop-rsvp').tickets).toHaveLength(2);
  expect(screen.queryByRole('button', { name: 'Increase RSVP' })).toBeNull();
});

test('without a network buying fails at once, and is not made up for later', async () => {
  await chooseTwo();
  localServer.breakNetwork();
  await press('Purchase tickets');
  expect(await screen.findByText('Error checking out')).toBeVisible();
  localServer.mendNetwork();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Purchase tickets' })).toBeEnabled());
  expect(newPayments()).toEqual([]);
});

test('nobody pays a price that was not on the screen', async () => {
  await chooseTwo();
  sample.ticket('neon-harbour', 'General').price = 28;
  await press('Purchase tickets');
  expect(await screen.findByText(/The total has changed/)).toBeVisible();
  expect(await screen.findByText('$62')).toBeVisible();
  await press('Purchase tickets');
  await paymentSheet();
  expect(screen.getByText('$62.00')).toBeVisible();
  await press('Cancel');
});

test('a cart that has run out says so, and leads back to the tickets that are left', async () => {
  await chooseTwo();
  const [cart] = [...localServer.world.carts.values()].slice(-1);
  cart.status = 'closed';
  sample.ticket('neon-harbour', 'VIP').quantityAvailable = 0;
  await press('Purchase tickets');
  expect(await screen.findByText("Couldn't get that cart")).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Purchase tickets' })).toBeNull();
  await press('Back');
  expect(await screen.findByRole('button', { name: 'Increase General' })).toBeVisible();
  expect(await screen.findByText('Sold Out')).toBeVisible();
});

test("the phone's Back button goes back one step, and leaves the page alone", async () => {
  const handlers: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    handlers.push(handler);
    return { remove: () => void handlers.splice(handlers.indexOf(handler), 1) };
  });
  await chooseTwo();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Purchase tickets' })).toBeEnabled());
  expect(await act(async () => handlers.at(-1)?.({ type: 'hardwareBackPress', timeStamp: 0 }))).toBe(true);
  expect(await screen.findByRole('button', { name: 'Increase General' })).toBeVisible();
  expect(currentAddress()).toMatch(/^\/e\/neon-harbour/);
});

test('promo codes: refused, accepted, and free', async () => {
  await chooseTwo();
  const enter = async (code: string) => {
    fireEvent.changeText(screen.getByLabelText('Promo code'), code);
    await press('Enter');
  };
  // The return key is how people put the keyboard away.
  await act(async () => fireEvent(screen.getByLabelText('Promo code'), 'submitEditing'));
  expect(queryClient.getMutationCache().find({ mutationKey: trpc.checkout.updateCart.mutationKey() })).toBeUndefined();

  await enter('OLD');
  await screen.findByText('Invalid or expired promo code');
  await waitFor(() => expect(screen.getByLabelText('Promo code')).toHaveProp('value', ''));
  expect(screen.getByText('$40')).toBeVisible();

  await enter(' allfree ');
  await screen.findByText('–$36');
  expect(screen.queryByLabelText('Promo code')).toBeNull();
  await pressTwice('Get tickets');
  await receipt();
  expect(newPayments()).toEqual([]);
  expect(sample.orders('ben', 'neon-harbour')).toMatchObject([{ price: { total: 0 } }]);
});

test('a promo code is sent by its arrow alone: the button pays, also with a correction in the field', async () => {
  await chooseTwo();
  const arrive = localServer.hold('checkout.updateCart');
  fireEvent.changeText(screen.getByLabelText('Promo code'), 'TENN');
  await press('Enter');
  fireEvent.changeText(screen.getByLabelText('Promo code'), 'TEN');
  arrive();
  await screen.findByText('Invalid or expired promo code');
  expect(screen.getByLabelText('Promo code')).toHaveProp('value', 'TEN');
  await press('Purchase tickets');
  await press('Pay');
  await receipt();
  expect(newPayments()).toMatchObject([{ cents: 4000, status: 'paid' }]);
});

test('a code whose answer got lost is on the screen before anybody pays', async () => {
  await chooseTwo();
  localServer.loseAnswers('checkout.updateCart');
  fireEvent.changeText(screen.getByLabelText('Promo code'), 'TEN');
  await press('Enter');
  await screen.findByText('There was a problem entering your promo code');
  expect(await screen.findByText('$36.40')).toBeVisible();
  await press('Purchase tickets');
  await press('Pay');
  await receipt();
  expect(newPayments()).toMatchObject([{ cents: 3640, status: 'paid' }]);
});

test('the keyboard, which hides the buttons for a while, makes nobody pay twice', async () => {
  const listeners: (() => void)[] = [];
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    if (event === 'keyboardDidShow' || event === 'keyboardDidHide') listeners.push(listener as () => void);
    return { remove() {} } as ReturnType<typeof Keyboard.addListener>;
  });
  await chooseTwo();
  const setUp = localServer.hold('checkout.updateCartWithPaymentIntent');
  await press('Purchase tickets');
  const [show, hide] = listeners.slice(-2);
  await act(async () => show());
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  await act(async () => hide());
  expect(screen.getByRole('button', { name: 'Back' })).toBeDisabled();
  setUp();
  await press('Pay');
  await receipt();
});

test('sold out in the last second: the list says so, and nothing is in the cart', async () => {
  open('neon-harbour');
  await press('Buy tickets from $20.00');
  await press('Increase General');
  sample.ticket('neon-harbour', 'General').quantityAvailable = 0;
  await press(/^Checkout/);
  await screen.findByText('"General" is sold out.');
  await screen.findByText('Sold Out');
  expect(screen.getByRole('button', { name: 'Select tickets to checkout' })).toBeDisabled();
});

test('who holds as many tickets as one person may buy is told so by the plus', async () => {
  signInAs('ada');
  sample.ticket('neon-harbour', 'General').purchaseLimit = 2;
  open('neon-harbour');
  await press(/^Buy tickets/);
  await press('Increase General');
  await screen.findByText('You already have as many of "General" as one person may buy.');
});

test('an RSVP takes one press, and neither a second one nor a lost answer makes two', async () => {
  localServer.loseNextAnswer('checkout.createFreeOrder');
  open('rooftop-rsvp');
  await pressTwice('RSVP');
  await receipt();
  expect(sample.orders('ben', 'rooftop-rsvp')).toHaveLength(1);
});

test('an RSVP that the server has made is no failure, though no answer to it comes through', async () => {
  localServer.loseAnswers('checkout.createFreeOrder');
  open('rooftop-rsvp');
  await press('RSVP');
  await receipt();
  expect(screen.queryByText('There was an issue securing your spot')).toBeNull();
  screen.unmount();

  sample.event('paper-lanterns').isRSVPEvent = true;
  localServer.intercept('checkout.createFreeOrder', async (answer) => {
    await answer();
    localServer.breakNetwork();
    throw new TypeError('Network request failed');
  });
  open('paper-lanterns');
  await press('RSVP');
  fireEvent.changeText(await screen.findByLabelText('What will you write on your lantern?'), 'Be kind');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Boat' }));
  await press('Continue');
  await screen.findByText('There was an issue securing your spot');
  await answered();
  localServer.mendNetwork();
  await press('Continue');
  await receipt();
  expect(screen.queryByText('Checkout Error')).toBeNull();
});

test('an RSVP on a dead network says so within half a minute', async () => {
  open('rooftop-rsvp');
  const button = await screen.findByRole('button', { name: 'RSVP' });
  await waitFor(() => expect(button).toBeEnabled());
  for (const call of ['checkout.createFreeOrder', 'checkout.getOrderByCartId']) localServer.hold(call);
  jest.useFakeTimers();
  fireEvent.press(button);
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  jest.useRealTimers();
  expect(screen.getByText('There was an issue securing your spot')).toBeVisible();
});

test("somebody else's cart is no order of one's own", async () => {
  sample.event('paper-lanterns').isRSVPEvent = true;
  open('paper-lanterns');
  await press('RSVP');
  fireEvent.changeText(await screen.findByLabelText('What will you write on your lantern?'), 'Be kind');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Boat' }));
  const [cart] = [...localServer.world.carts.values()].slice(-1);
  cart.accountId = sample.account('ada')._id;
  await press('Continue');
  await screen.findByText('Checkout Error');
});

test('an event that begins to ask for money, or ends it, still lets people have what they have chosen', async () => {
  const pay = async () => {
    await press('Purchase ticket');
    await press('Pay');
    await receipt();
  };
  open('rooftop-rsvp');
  await screen.findByRole('button', { name: 'RSVP' });
  sample.ticket('rooftop-rsvp', 'RSVP').price = 18;
  await press('RSVP');
  await screen.findByText('This order costs $20.00.');
  await pay();
  screen.unmount();

  sample.ticket('paper-lanterns', 'Both days').price = 18;
  sample.event('paper-lanterns').isRSVPEvent = true;
  const { cartId } = await trpcClient.checkout.createCart.mutate({
    eventId: sample.event('paper-lanterns')._id,
    items: [{ resourceId: sample.ticket('paper-lanterns', 'Both days').id, quantity: 1, resourceType: 'ticket' }],
  });
  open(`paper-lanterns?cartId=${cartId}`);
  fireEvent.changeText(await screen.findByLabelText('What will you write on your lantern?'), 'Be kind');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Boat' }));
  await press('Continue');
  await pay();
});

test('answers outlive a failed save and a look back from the price, and change no more once they are on their way', async () => {
  open('paper-lanterns');
  await press('RSVP');
  await press('Increase Both days');
  await press(/^Checkout/);
  const answer = await screen.findByLabelText('What will you write on your lantern?');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  fireEvent.changeText(answer, 'Be kind');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Boat' }));

  localServer.breakNetwork();
  await press('Continue');
  await screen.findByText('Checkout Error');
  expect(answer).toHaveProp('value', 'Be kind');
  localServer.mendNetwork();
  fireEvent.press(screen.getByRole('checkbox', { name: 'Lotus' }));
  const arrive = localServer.hold('checkout.updateCart');
  await press('Continue');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Boat' }));
  expect(screen.getByRole('checkbox', { name: 'Boat' })).toBeChecked();
  arrive();
  await screen.findByRole('button', { name: 'Get ticket' });
  await press('Back');
  expect(await screen.findByLabelText('What will you write on your lantern?')).toHaveProp('value', 'Be kind');
  for (const name of ['Lotus', 'Boat']) expect(screen.getByRole('checkbox', { name })).toBeChecked();
  await press('Continue');
  await press('Get ticket');
  await receipt();
});

test('answers go along when somebody goes back for one more ticket, the cart runs out, or another page comes', async () => {
  const choose = async () => {
    await press('Increase Both days');
    await press(/^Checkout/);
    return screen.findByLabelText('What will you write on your lantern?');
  };
  open('paper-lanterns');
  await press('RSVP');
  fireEvent.changeText(await choose(), 'Be kind');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Boat' }));
  await press('Back');
  fireEvent.changeText(await choose(), 'Be brave');
  const [cart] = [...localServer.world.carts.values()].slice(-1);
  cart.status = 'closed';
  await press('Continue');
  await screen.findByText("Couldn't get that cart");
  await press('Back');
  expect(await choose()).toHaveProp('value', 'Be brave');
  const checkout = currentAddress();
  screen.unmount();
  open(checkout.replace('/e/', ''));
  expect(await screen.findByLabelText('What will you write on your lantern?')).toHaveProp('value', 'Be brave');
  expect(screen.getByRole('checkbox', { name: 'Boat' })).toBeChecked();
});

test.each(['our', 'another'])('on %s server, an offer is claimed with the tickets that it names', async (server) => {
  if (server === 'another') localServer.becomeLean();
  signInAs('ada');
  const offered = sample.waitlistEntry('ada offered');
  open(`velvet-hour?waitlistEntryId=${offered._id}`);
  await press('View Offer');
  await press('Decline offer');
  await press('Cancel');
  await press('Purchase ticket');
  await press('Pay');
  await receipt();
  expect(offered?.status).toBe('offered-purchased');
});

test('who holds an offer, or is made one on joining, is led to it', async () => {
  signInAs('ada');
  open('velvet-hour');
  await press('Get Tickets');
  await press('View Offer');
  await waitFor(() => expect(currentAddress()).toContain(sample.waitlistEntry('ada offered')._id));
  screen.unmount();

  signInAs('ben');
  open('velvet-hour');
  await press('Get Tickets');
  const [, balcony] = await screen.findAllByRole('button', { name: 'Join waitlist' });
  fireEvent.press(balcony); // somebody has returned a ticket there
  const buttons = await screen.findAllByRole('button', { name: 'Join waitlist' });
  fireEvent.press(buttons[buttons.length - 1]);
  await waitFor(() => expect(currentAddress()).toContain('waitlistEntryId='));
});

test('an ordinary purchase beside an offer that has run out knows nothing of it', async () => {
  signInAs('ada');
  const offered = Object.assign(sample.waitlistEntry('ada offered'), { status: 'offered-expired' });
  Object.assign(sample.ticket('velvet-hour', 'Balcony'), { quantityAvailable: 9, waitlistMetadata: undefined });
  open(`velvet-hour?waitlistEntryId=${offered._id}`);
  await press(/tickets/i);
  await press('Increase Balcony');
  await press(/^Checkout/);
  await screen.findByRole('button', { name: 'Purchase ticket' });
  expect(screen.queryByRole('timer')).toBeNull();
  await press('Back');
  await screen.findByRole('button', { name: 'Increase Balcony' });
});

describe('leaving an offer goes back one screen', () => {
  beforeEach(async () => {
    signInAs('ada');
    renderInApp(<BottomOfPage />, { route: 'e/[url]', url: '/home' });
    const offer = `/e/velvet-hour?waitlistEntryId=${sample.waitlistEntry('ada offered')._id}`;
    for (const address of ['/orders', offer] as const) await act(async () => router.push(address as Href));
    await press('View Offer');
  });
  afterEach(() => waitFor(() => expect(currentAddress()).toBe('/orders')));

  test('also when it is left before the answer to a decline', async () => {
    const arrive = localServer.hold('waitlist.updateWaitlistEntry');
    await press('Decline offer');
    await press('Decline');
    await waitFor(() => expect(localServer.callsTo('waitlist.updateWaitlistEntry')).toHaveLength(1));
    act(() => router.back());
    arrive();
    await answered();
  });

  test('declined over a slow network', async () => {
    const decline = localServer.hold('waitlist.updateWaitlistEntry');
    await press('Decline offer');
    await press('Decline');
    await waitFor(() => expect(screen.getByRole('button', { name: 'Decline offer' })).toBeDisabled());
    decline();
  });

  test('run out, and "Back" pressed twice', async () => {
    await waitFor(() => expect(screen.getByRole('button', { name: 'Purchase ticket' })).toBeEnabled());
    const [cart] = [...localServer.world.carts.values()].slice(-1);
    cart.status = 'closed';
    await press('Purchase ticket');
    await screen.findByText("Couldn't get that cart");
    await pressTwice('Back');
  });
});

test('without waitlists, what is sold out is only sold out', async () => {
  localServer.world.switches.gates.waitlist_user_facing = false;
  signInAs('ben');
  open('velvet-hour');
  await press('Get Tickets');
  expect(await screen.findAllByText('Sold Out')).toHaveLength(3);
  expect(screen.queryAllByText('Join waitlist').length).toBe(0);
});
