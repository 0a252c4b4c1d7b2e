import { act, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { localServer, renderInApp, signInAs } from '../../../test/localServer';
import { setAuth } from '../session/session';
import { useTrackUserEventContext } from './useTrackUserEventContext';

let leavePage: undefined | (() => void);

function EventPage() {
  const { trackUserEventContext } = useTrackUserEventContext();
  const [{ _id: eventId }] = localServer.world.events.values();
  // A listener that was made at the first draw, when nobody was signed in.
  leavePage ??= () =>
    trackUserEventContext({ eventId, timeViewedAt: Date.now() - 12_000, eventType: 'viewed_event_page' });
  return <Text>Event</Text>;
}

test('a visit counts for whoever is signed in when the page is left', async () => {
  renderInApp(<EventPage />);
  await screen.findByText('Event');
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  leavePage?.();
  expect(warn).toHaveBeenCalledWith(expect.stringMatching(/^User is not authenticated, .*, auth: null$/));

  act(() => signInAs('ada'));
  leavePage?.();
  await waitFor(() => expect(localServer.world.viewingTimes).toHaveLength(1));
  const [visit] = localServer.world.viewingTimes;
  expect(visit.eventType).toBe('viewed_event_page');
  expect(Math.floor(visit.timeSpentMS / 1000)).toBe(12);

  act(() => setAuth(null));
  leavePage?.();
  expect(warn).toHaveBeenCalledTimes(2);
});
