import { act, fireEvent, screen } from '@testing-library/react-native';
import { useController } from 'react-hook-form';
import { Text, TextInput } from 'react-native';
import { queryClient } from '@/services/api/trpc';
import { localServer, renderInApp, sample } from '../../../../test/localServer';
import { useTicketSale } from './useTicketSale';

const MainButton = ({ eventId }: { eventId: string }) => (
  <Text>{useTicketSale(eventId).sale?.eventPageButtonInfo?.text}</Text>
);
/** Whether the field for a ticket password shows that one is being checked. */
function Password({ eventId }: { eventId: string }) {
  const { sale, isFetching, passwordControl: control, onPasswordSubmit } = useTicketSale(eventId);
  const { field } = useController({ control, name: 'password' });
  return (
    <>
      <TextInput aria-label="Password" onChangeText={field.onChange} onSubmitEditing={onPasswordSubmit} />
      <Text>{isFetching ? 'Checking' : sale?.eventPageButtonInfo?.text}</Text>
    </>
  );
}
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function sellOut() {
  const seat = sample.ticket('tuesday-jazz', 'Bar seat');
  for (const ticket of localServer.world.ticketTypes.values()) {
    if (ticket.eventId === seat.eventId) Object.assign(ticket, { quantityAvailable: 0, waitlistMetadata: undefined });
  }
  return seat;
}

test('a sold-out event shows that a password is being checked, but not its watch', async () => {
  const { eventId } = sellOut();
  renderInApp(<Password eventId={eventId} />);
  await screen.findByText('This event is sold out');
  await wait(15);
  expect(localServer.callsTo('events.getEventTickets')).toHaveLength(2);

  fireEvent.changeText(screen.getByLabelText('Password'), 'backstage');
  const mend = localServer.cutOff('events.getEventTickets');
  fireEvent(screen.getByLabelText('Password'), 'submitEditing');
  expect(screen.getByText('Checking')).toBeVisible();
  await screen.findByText('This event is sold out');
  await screen.findByText('Failed to check password');

  mend();
  const release = localServer.hold('events.getEventTickets');
  await wait(15);
  expect(screen.queryByText('Checking')).toBeNull();
  release();
  await wait(15);
  expect(screen.queryByText('Invalid password')).toBeNull();

  fireEvent(screen.getByLabelText('Password'), 'submitEditing');
  expect(screen.getByText('Checking')).toBeVisible();
  await screen.findByText('Invalid password');
});

test('a list that is read anew is no check of a password, before one or after it', async () => {
  const { _id: eventId } = sample.event('neon-harbour');
  renderInApp(<Password eventId={eventId} />);
  const readAnew = async () => {
    await screen.findByText(/^Buy tickets/);
    const release = localServer.hold('events.getEventTickets');
    void queryClient.refetchQueries();
    await wait(1);
    expect(screen.queryByText('Checking')).toBeNull();
    release();
  };
  await readAnew();
  fireEvent.changeText(screen.getByLabelText('Password'), 'backstage');
  fireEvent(screen.getByLabelText('Password'), 'submitEditing');
  expect(screen.getByText('Checking')).toBeVisible();
  await readAnew();
});

test('a sold-out sale is watched until its last tickets come free, and no longer', async () => {
  const seat = sellOut();
  renderInApp(<MainButton eventId={seat.eventId} />);
  await screen.findByText('This event is sold out');

  seat.quantityAvailable = 1;
  await wait(15);
  await screen.findByText(/^Buy tickets from/);
  await wait(60);
  expect(localServer.callsTo('events.getEventTickets')).toHaveLength(2);
});
