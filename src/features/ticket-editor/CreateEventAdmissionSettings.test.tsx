import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { newObjectId } from '@/domain/ids';
import { UNCLEAR_AMOUNT } from '@/domain/money/typedNumbers';
import { MAX_TICKET_QUANTITY, RSVP_TICKET_PRESET } from '@/domain/tickets/ticketPresets';
import type { EditorTicket } from '@/domain/tickets/ticketSchema';
import { EventVisualsPaletteOverrideProvider } from '@/features/event-visuals/EventVisualsContext';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { answered, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { SheetHost } from '../../../test/SheetHost';
import { CreateEventAdmissionSettings } from './CreateEventAdmissionSettings';
import { getWaitlistReleaseHint } from './sheet/getWaitlistReleaseHint';

// A ticket's menu: "Edit", "Delete", "Duplicate".
let mockChoice = 0;
jest.mock('@/ui/controls/context-menu/ActionSheetProvider', () => ({
  ...jest.requireActual('@/ui/controls/context-menu/ActionSheetProvider'),
  actionSheetRef: {
    current: { showActionSheetWithOptions: (_menu: object, choose: (at: number) => void) => choose(mockChoice) },
  },
}));

beforeEach(() => {
  jest.useFakeTimers({ advanceTimers: true });
  mockChoice = 0;
});
afterEach(() => jest.useRealTimers());

const CALCULATE = 'events.calculateTicketPrice';
const general = { name: 'General', price: 18, rawPrice: 18, grossPrice: 18, totalPrice: 20 };

let getFormValues: () => EventVisualsFormValues;

function Form({ defaultValues }: { defaultValues: EventVisualsFormValues }) {
  const { control, setValue, getValues } = useForm({ defaultValues });
  getFormValues = getValues;
  return (
    <EventVisualsPaletteOverrideProvider accentColor="#FF8800">
      <CreateEventAdmissionSettings control={control} setValue={setValue} />
    </EventVisualsPaletteOverrideProvider>
  );
}

async function open(tickets: EditorTicket[], more?: Partial<EventVisualsFormValues>) {
  renderInApp(
    <SheetHost>
      <Form defaultValues={{ _id: sample.event('neon-harbour')._id, tickets, ...more }} />
    </SheetHost>,
  );
  await screen.findByRole('button', { name: 'Add a ticket' });
  return () => getFormValues().tickets ?? [];
}

const button = (name: string) => screen.getByRole('button', { name });
const toggle = (name: string) => fireEvent.press(screen.getByRole('switch', { name }));
const displayPrice = () => screen.getByLabelText('Display Price');
const pause = () => act(() => jest.advanceTimersByTimeAsync(500));

async function startPaidTicket() {
  fireEvent.press(button('Add a ticket'));
  fireEvent.changeText(await screen.findByLabelText('Ticket Name'), 'Late');
  toggle('Make this a free ticket');
  await answered();
}

test('the price that is typed is the price that is sold', async () => {
  const tickets = await open([general]);
  await startPaidTicket();

  const release = localServer.hold(CALCULATE);
  fireEvent.changeText(displayPrice(), '50');
  expect(button('Done')).toBeDisabled();
  await pause();
  fireEvent.changeText(displayPrice(), '25.');
  release();
  await answered();
  expect(button('Done')).toBeDisabled();

  await pause();
  await waitFor(() => expect(button('Done')).toBeEnabled());
  // Free and back, it is the typed price again.
  toggle('Make this a free ticket');
  toggle('Make this a free ticket');
  await waitFor(() => expect(button('Done')).toBeEnabled());
  fireEvent.press(button('Done'));
  expect(await screen.findByText('$25.00')).toBeVisible();
  expect(tickets()[1]).toMatchObject({ name: 'Late', price: 22.55 });
});

test('a price that could not be computed, or not be read, is never saved', async () => {
  await open([general]);
  await startPaidTicket();
  const mend = localServer.cutOff(CALCULATE);
  fireEvent.changeText(displayPrice(), '50');
  await pause();
  expect(await screen.findByText('Error calculating the price')).toBeVisible();
  expect(button('Done')).toBeDisabled();

  mend();
  for (const key of ['1', '1,', '1,2', '1.25', '1.250']) fireEvent.changeText(displayPrice(), key);
  fireEvent(displayPrice(), 'blur');
  await pause();
  expect(screen.getByText(UNCLEAR_AMOUNT)).toBeVisible();
  expect(button('Done')).toBeDisabled();

  fireEvent.changeText(displayPrice(), '1250');
  await waitFor(() => expect(button('Done')).toBeEnabled());
  expect(displayPrice().props.value).toBe('1250');
});

test('a price that got lost is computed at the next change, and when the network is back', async () => {
  await open([general]);
  await startPaidTicket();
  async function lose(price: string) {
    const mend = localServer.cutOff(CALCULATE);
    fireEvent.changeText(displayPrice(), price);
    await pause();
    await answered();
    mend();
    expect(button('Done')).toBeDisabled();
  }
  await lose('50');
  fireEvent.changeText(screen.getByLabelText('Ticket Name'), 'Later');
  await waitFor(() => expect(button('Done')).toBeEnabled());

  act(() => onlineManager.setOnline(false));
  await lose('60');
  act(() => onlineManager.setOnline(true));
  await waitFor(() => expect(button('Done')).toBeEnabled());

  await lose('70');
  const grossPrice = () => screen.getByLabelText('Gross Price');
  fireEvent.changeText(grossPrice(), '1,250');
  fireEvent.changeText(screen.getByLabelText('Ticket Name'), 'Latest');
  await answered();
  expect(grossPrice().props.value).toBe('1,250');
  expect(button('Done')).toBeDisabled();
});

test('a ticket that leaves the event page stays on sale at the door, in each country', async () => {
  signInAs('olivia');
  const tickets = await open([{ ...general, availableForSaleVia: ['event_page', 'tap_to_pay'] }], {
    groupId: sample.group('gleis-neun')._id,
  });
  await answered();
  fireEvent.press(screen.getByLabelText('Options for General'));
  fireEvent.press(await screen.findByRole('button', { name: 'Ticket Channels' }));
  expect(screen.getByRole('switch', { name: 'Available In-Person' })).toBeChecked();
  toggle('Available Online');
  fireEvent.press(button('Done'));
  await answered();
  expect(tickets()[0].availableForSaleVia).toEqual(['tap_to_pay']);
});

test('no price is in dollars because the organization could not be read', async () => {
  localServer.cutOff('groups.getGroup');
  await open([general], { groupId: sample.group('gleis-neun')._id });
  await answered();
  screen.getByText('20.00');
});

test('the copy of a ticket can be saved, however long the name', async () => {
  const name = 'x'.repeat(100);
  const tickets = await open([{ ...general, name }]);
  mockChoice = 2;
  fireEvent.press(screen.getByLabelText(`Options for ${name}`));
  await screen.findByText('Edit ticket');
  await answered();
  expect(tickets()[1].name).toMatch(/^x+ \(Copy\)$/);
  expect(button('Done')).toBeEnabled();
});

test('a name or description ends where it is too long to be saved, and what was longer before stays whole', async () => {
  await open([general, { ...general, name: 'Old', description: 'x'.repeat(600) }]);
  const description = () => screen.getByLabelText('Add a description for your ticket');
  fireEvent.press(screen.getByLabelText('Options for Old'));
  await screen.findByText('Please shorten the description to 500 characters');
  expect(description()).toHaveProp('maxLength', 600);
  fireEvent.changeText(description(), 'x'.repeat(500));
  expect(screen.queryByText(/^Please shorten/)).toBeNull();
  expect(button('Done')).toBeEnabled();
  fireEvent.press(button('Done'));
  fireEvent.press(await screen.findByLabelText('Options for General'));
  await waitFor(() => expect(description()).toHaveProp('maxLength', 500));
  expect(screen.getByLabelText('Ticket Name')).toHaveProp('maxLength', 100);
});

test('a quantity counts what is left and what the waitlist is offered, and stays as it was typed', async () => {
  const stock = { quantityAvailable: 10, quantityTaken: 34, activeTicketReleasesCount: 2 };
  const tickets = await open([{ ...general, id: newObjectId(), ...stock }]);
  const edit = () => {
    fireEvent.press(screen.getByLabelText('Options for General'));
    return screen.findByLabelText('Quantity');
  };
  expect((await edit()).props.value).toBe('12');
  for (const key of ['', '1', '15']) {
    fireEvent.changeText(screen.getByLabelText('Quantity'), key);
    expect(screen.getByLabelText('Quantity').props.value).toBe(key);
  }
  fireEvent.press(button('Done'));
  await answered();
  expect(tickets()[0].quantityAvailable).toBe(13);
  expect((await edit()).props.value).toBe('15');
  await answered();
});

test('a ticket has no waitlist while they are switched off', async () => {
  localServer.world.switches.gates.waitlist_organizer_facing = false;
  await open([general]);
  await startPaidTicket();
  fireEvent.press(button('Ticket Channels'));
  await screen.findByRole('switch', { name: /In.Person/i });
  expect(screen.queryByRole('switch', { name: 'Waitlist Enabled' })).toBeNull();
  await answered();
});

test('approval takes transfers, the door and the waitlist away in one go', async () => {
  const tickets = await open([general]);
  await startPaidTicket();
  fireEvent.press(button('Ticket Channels'));
  fireEvent.press(button('Ticket Privacy Settings'));
  fireEvent.press(await screen.findByRole('switch', { name: 'Waitlist Enabled' }));
  toggle('Require Approval');
  fireEvent.press(button('Done'));
  expect(tickets()[1]).toMatchObject({
    approvalRequired: true,
    isTransferable: false,
    availableForSaleVia: ['event_page'],
    waitlistMetadata: { enabled: false, minsToAcceptOffer: 30 },
  });
  await answered();
});

test('transfers can be switched off on a ticket that was just added', async () => {
  const tickets = await open([general]);
  await startPaidTicket();
  fireEvent.press(button('Done'));
  await answered();
  fireEvent.press(screen.getByLabelText('Options for Late'));
  await screen.findByText('Edit ticket');
  await answered();
  fireEvent.press(button('Ticket Privacy Settings'));
  toggle('Allow Ticket Transfers');
  fireEvent.press(button('Done'));
  await answered();
  expect(tickets()[1]).toMatchObject({ name: 'Late', isTransferable: false });
});

test('a ticket is never left open to everybody, or for sale nowhere, by mistake', async () => {
  await open([general]);
  await startPaidTicket();
  fireEvent.press(button('Ticket Privacy Settings'));
  toggle('Password Protected Ticket');
  expect(button('Done')).toBeDisabled();
  fireEvent.changeText(screen.getByPlaceholderText('Enter password*'), 'moonflower');
  expect(button('Done')).toBeEnabled();

  fireEvent.press(button('Ticket Channels'));
  toggle('Available Online');
  expect(button('Done')).toBeEnabled();
  toggle('Make this a free ticket');
  expect(button('Done')).toBeDisabled();
  screen.getByText('Tickets must be available for sale via at least one channel');
  await answered();
});

test('an emptied capacity stays under the finger, and 0 is no way to say unlimited', async () => {
  const tickets = await open([RSVP_TICKET_PRESET]);
  toggle('Limit event capacity');
  const capacity = () => screen.getByLabelText('Capacity');
  fireEvent.changeText(capacity(), '');
  fireEvent.changeText(capacity(), '0');
  expect(tickets()[0].quantityAvailable).toBe(0);

  fireEvent.changeText(capacity(), '');
  fireEvent(capacity(), 'blur');
  expect(screen.queryByLabelText('Capacity')).toBeNull();
  expect(tickets()[0].quantityAvailable).toBe(MAX_TICKET_QUANTITY);
  await answered();
});

test.each([{ password: 'moonflower' }, { disabled: true }, { purchaseMin: 2 }, { endSaleUtc: '2030-01-01T00:00:00Z' }])(
  'an RSVP with %j is edited as a ticket, where that can be seen and changed',
  async (restriction) => {
    await open([{ ...RSVP_TICKET_PRESET, ...restriction }]);
    expect(screen.getByLabelText('Options for RSVP')).toBeVisible();
    expect(screen.queryByText('RSVP Settings')).toBeNull();
    await answered();
  },
);

test('a ticket takes the place of an RSVP that has no id yet', async () => {
  const tickets = await open([RSVP_TICKET_PRESET]);
  fireEvent.press(button('Add a ticket'));
  fireEvent.press(await screen.findByText('Switch'));
  fireEvent.changeText(await screen.findByLabelText('Ticket Name'), 'General');
  await answered();
  fireEvent.press(button('Done'));
  expect(tickets().map(({ name }) => name)).toEqual(['General']);
  await answered();
});

test('a capacity counts the guests who are coming already, and is never below them', async () => {
  const tickets = await open([{ ...RSVP_TICKET_PRESET, quantityTaken: 34 }]);
  toggle('Limit event capacity');
  const capacity = () => screen.getByLabelText('Capacity');
  expect([capacity().props.value, tickets()[0].quantityAvailable]).toEqual(['100', 66]);
  fireEvent.changeText(capacity(), '20');
  expect([capacity().props.value, tickets()[0].quantityAvailable]).toEqual(['20', 0]);
  fireEvent(capacity(), 'blur');
  expect(capacity().props.value).toBe('34');
  await answered();
});

test.each([
  [{ onSaleUtc: '2030-01-01T00:00:00.000Z' }, 1],
  [{}, 0],
])('a series tells of the periods that it takes from %j', async (period, notices) => {
  const { recurrence } = sample.series('tuesday-jazz-nights').eventTemplate;
  const tickets = await open([{ ...general, ...period }], { recurrence });
  await answered();
  expect(screen.queryAllByText('Heads Up!')).toHaveLength(notices);
  expect(tickets()[0].onSaleUtc).toBeFalsy();
});

test.each([
  [10, undefined],
  [11, 'Increasing 1 ticket will release 1 ticket to the waitlist'],
  [20, 'Increasing 10 tickets will release 3 tickets to the waitlist and 7 tickets for general sale'],
  [undefined, expect.stringContaining('to unlimited will release 3 tickets')],
])('from 10 to %s tickets while 3 are waited for', (quantityAvailable, hint) => {
  expect(
    getWaitlistReleaseHint({ quantityAvailable, activeWaitlistedTicketsCount: 3 }, { quantityAvailable: 10 }),
  ).toEqual(hint);
});
