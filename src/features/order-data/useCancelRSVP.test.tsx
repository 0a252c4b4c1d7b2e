import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useGetEventByUrl } from '@/features/event-data/useGetEventByUrl';
import { useGetEventPageTickets } from '@/features/event-data/useGetEventPageTickets';
import { answered, localServer, renderInApp, signInAs } from '../../../test/localServer';
import { useCancelRSVP } from './useCancelRSVP';

function RsvpState() {
  const { data } = useGetEventByUrl({ url: 'rooftop-rsvp', isUsingShortLink: false });
  const eventId = data?.eventData.eventId ?? '';
  const tickets = useGetEventPageTickets({ eventId, includeEventPageButtonInfo: true }, { enabled: !!eventId });
  const { cancelRSVP } = useCancelRSVP();
  return (
    <>
      <Text>{data?.passwordUnlocked && data.isAttendee ? 'Has tickets' : 'Has none'}</Text>
      <Text onPress={() => cancelRSVP({ eventId })}>{tickets.data?.eventPageButtonInfo?.text}</Text>
    </>
  );
}

test("a cancelled RSVP changes both the event's record and its button, whoever cancels", async () => {
  signInAs('ada');
  renderInApp(<RsvpState />);
  await screen.findByText('Has tickets');
  fireEvent.press(await screen.findByText('Cancel your RSVP'));
  await screen.findByText('RSVP');
  await screen.findByText('Has none');
});

test('an RSVP whose cancelling only lost its answer is gone, and no failure is told', async () => {
  localServer.loseNextAnswer('events.cancelRSVP');
  signInAs('ada');
  renderInApp(<RsvpState />);
  fireEvent.press(await screen.findByText('Cancel your RSVP'));
  await screen.findByText('Has none');
  await answered();
  expect(screen.queryByText('Failed to cancel RSVP')).toBeNull();
});
