/*
 * Plays the receiver of a ticket transfer against a local server: each test renders the sheet
 * through `Arrival`, presses what a user would press and waits for the texts that follow. The
 * records from `sample` are the ones the server works with, so a test can alter a transfer or an
 * event directly and later read from it what the app has sent. When a record is altered matters:
 * before rendering, the sheet opens on the change; afterwards, the sheet still holds the older
 * state and learns of the change from the server's reply.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useGetTransferredOrder } from '@/features/order-data/ticketTransfers';
import { useGetUpcomingOrders } from '@/features/order-data/useGetAccountOrders';
import { answered, currentAddress, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { TicketTransferSheet } from './TicketTransferSheet';

/**
 * One mock serves the whole file. It is checked for not being called in the first test, before any
 * other test here could have called it.
 */
const onClose = jest.fn();
/**
 * `getByText` throws at once when the text is absent, so this suits only what is already on
 * screen. Texts that depend on a reply are awaited with `findByText` first.
 */
const press = (text: string) => fireEvent.press(screen.getByText(text));

/**
 * Renders nothing until the transfer has loaded, as the sheet needs one from its first render.
 * Cancelled and accepted transfers come through this same query in the tests below.
 */
function Arrival({ transferId }: { transferId: string }) {
  const { data } = useGetTransferredOrder({ transferId, transferRole: 'receiver', status: 'pending' });
  return (
    data && (
      <TicketTransferSheet
        isOpen
        clickedOnTicketTransferBanner={false}
        ticketTransfer={data.transfer}
        onClose={onClose}
      />
    )
  );
}

test('the organizer’s questions come first, and the answers outlast a second thought and go along', async () => {
  const [transfer, event] = [sample.transferTo('dan'), sample.event('velvet-hour')];
  const ask = (fieldId: string, prompt: string) => ({ fieldId, prompt, type: 'input' as const, required: true });
  // Both questions are required, so the message about missing answers has to join two prompts.
  event.questions.push(ask('0'.repeat(24), 'Your seat neighbour'), ask('1'.repeat(24), 'Allergies'));
  signInAs('dan');
  renderInApp(<Arrival transferId={transfer._id} />);

  await screen.findByText('Cleo sent you a ticket!');
  press('Accept Transfer');
  // Blanks alone don't count as an answer: the message below names this field along with the
  // untouched one.
  fireEvent.changeText(screen.getByLabelText('Allergies'), '  ');
  press('Continue');
  await screen.findByText('Please fill out: Your seat neighbour and Allergies');

  fireEvent.changeText(screen.getByLabelText('Your seat neighbour'), 'Cleo');
  fireEvent.changeText(screen.getByLabelText('Allergies'), 'None');
  press('Continue');
  // Going back from the confirmation mounts the questions again. The text is still there because
  // the sheet holds the answers, not the step that asks for them.
  fireEvent.press(await screen.findByText('No'));
  expect(screen.getByLabelText('Allergies')).toHaveDisplayValue('None');
  press('Continue');
  fireEvent.press(await screen.findByText('Yes'));
  fireEvent.press(await screen.findByText('View Ticket'));
  await waitFor(() => expect(currentAddress()).toContain(`accountOrderId=${transfer.toOrderId}`));
  // Answers are keyed by `fieldId`, not by prompt, and each is wrapped in an object.
  expect(transfer.answers).toEqual({ ['0'.repeat(24)]: { answer: 'Cleo' }, ['1'.repeat(24)]: { answer: 'None' } });
  expect(onClose).not.toHaveBeenCalled();
});

test('the card names the day of the event, not the day on which the tickets were sent', async () => {
  const transfer = sample.transferTo('dan');
  transfer.createdAt = '2026-01-05T12:00:00.000Z';
  // One o'clock UTC on March 7 is 20:00 on Saturday, March 6 in New York. A card that ignored the
  // event's time zone would show Sunday, and one that used `createdAt` would show January.
  Object.assign(sample.event('velvet-hour'), { startUtc: '2027-03-07T01:00:00.000Z', timezone: 'America/New_York' });
  signInAs('dan');
  renderInApp(<Arrival transferId={transfer._id} />);
  await screen.findByText('Sat, Mar 6, 2027');
});

test('a transfer that was taken back meanwhile is not accepted', async () => {
  const transfer = sample.transferTo('dan');
  signInAs('dan');
  renderInApp(<Arrival transferId={transfer._id} />);
  await screen.findByText('Cleo sent you a ticket!');
  // Changed only after the sheet has loaded, so the app still offers acceptance and the refusal
  // has to come from the server.
  transfer.status = 'cancelled';
  press('Accept Transfer');
  press('Yes');
  await screen.findByText('There was an issue securing these tickets');
  await screen.findByText('This transfer has been cancelled.');
  press('No');
  await screen.findByText(/Reach out to Cleo/);
});

test('tickets that were taken back by who has deleted their account since name nobody to reach out to', async () => {
  const transfer = sample.transferTo('dan');
  // The test never touches the transfer's status: deleting the sender's account is what cancels
  // it, before the sheet is first rendered.
  await localServer.as('cleo').accounts.deleteOwnAccount.mutate();
  signInAs('dan');
  renderInApp(<Arrival transferId={transfer._id} />);
  // A string given to `findByText` must match the whole text, so a name added to this sentence
  // would fail the test.
  expect(await screen.findByText('This transfer has been cancelled.')).toBeVisible();
});

test('the link of tickets that were accepted leads to them', async () => {
  const transfer = sample.transferTo('dan');
  signInAs('dan');
  const first = renderInApp(<Arrival transferId={transfer._id} />);
  fireEvent.press(await screen.findByText('Accept Transfer'));
  press('Yes');
  await screen.findByText('View Ticket');
  // Unmounting drops the sheet's own state. The second one starts at its first step and can know
  // of the acceptance only through the transfer itself.
  first.unmount();

  renderInApp(<Arrival transferId={transfer._id} />);
  fireEvent.press(await screen.findByText('View Ticket'));
  await waitFor(() => expect(currentAddress()).toContain(`accountOrderId=${transfer.toOrderId}`));
});

test('a reply with another status is no acceptance', async () => {
  signInAs('dan');
  // The request succeeds but reports another status, so success alone must not count as
  // acceptance.
  localServer.intercept('order.transfer.updateTransferredOrder', async () =>
    Response.json({ result: { data: { status: 'cancelled' } } }),
  );
  renderInApp(<Arrival transferId={sample.transferTo('dan')._id} />);
  fireEvent.press(await screen.findByText('Accept Transfer'));
  press('Yes');
  await screen.findByText('There was an issue securing these tickets');
  // The confirmation stays, which lets the user try again.
  expect(screen.getByText('Yes')).toBeVisible();
});

function OwnOrders() {
  const { upcomingOrders } = useGetUpcomingOrders({ eventIds: [sample.event('velvet-hour')._id] });
  return <Text testID="orders">{upcomingOrders?.length}</Text>;
}

test('tickets are among the own ones also when only the answer to their acceptance got lost', async () => {
  localServer.loseAnswers('order.transfer.updateTransferredOrder');
  signInAs('dan');
  renderInApp(
    <>
      <OwnOrders />
      <Arrival transferId={sample.transferTo('dan')._id} />
    </>,
  );
  const accept = await screen.findByText('Accept Transfer');
  await answered();
  // Read only once the orders are there: an empty text would give NaN, and the comparison at the
  // end could never match.
  const before = Number(screen.getByTestId('orders').children[0]);
  fireEvent.press(accept);
  press('Yes');
  await screen.findByText('There was an issue securing these tickets');
  // The count has to rise by one although the user was shown a failure, so the orders must be
  // fetched again after an error too.
  await waitFor(() => expect(screen.getByTestId('orders')).toHaveTextContent(String(before + 1)));
});
