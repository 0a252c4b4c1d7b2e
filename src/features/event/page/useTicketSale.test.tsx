import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { localServer, renderInApp, sample } from '../../../../test/localServer';
import { useTicketSale } from './useTicketSale';

const MainButton = ({ eventId }: { eventId: string }) => (
  <Text>{useTicketSale(eventId).sale?.eventPageButtonInfo?.text}</Text>
);
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a sold-out sale is watched until its last tickets come free, and no longer', async () => {
  const seat = sample.ticket('tuesday-jazz', 'Bar seat');
  for (const ticket of localServer.world.ticketTypes.values()) {
    if (ticket.eventId === seat.eventId) Object.assign(ticket, { quantityAvailable: 0, waitlistMetadata: undefined });
  }
  renderInApp(<MainButton eventId={seat.eventId} />);
  await screen.findByText('This event is sold out');

  seat.quantityAvailable = 1;
  await wait(15);
  await screen.findByText(/^Buy tickets from/);
  await wait(60);
  expect(localServer.callsTo('events.getEventTickets')).toHaveLength(2);
});
