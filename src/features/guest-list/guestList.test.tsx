import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { useGetEventAttendees } from '@/features/event-data/useGetEventAttendees';
import { EventPageContextProvider } from '@/features/event-look/EventPageContext';
import { getEventPagePalette } from '@/features/event-look/getEventPagePalette';
import { queryClient } from '@/services/api/trpc';
import { useSession } from '@/services/session/SessionContext';
import { accountIdOf } from '@/services/session/session';
import { answered, currentAddress, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { EventPageGuestlistModal } from './EventPageGuestlistModal';
import { EventPageGuestlistPreview } from './EventPageGuestlistPreview';

const palette = getEventPagePalette({ lightMode: false, accentColor: '#FFFFFF' });

type PreviewProps = Partial<Parameters<typeof EventPageGuestlistPreview>[0]>;

function Guests({ eventId, ...preview }: { eventId: string } & PreviewProps) {
  const { auth } = useSession();
  const [isOpen, setOpen] = useState(false);
  const { data, isPending } = useGetEventAttendees({ eventId, limit: 4 });
  return (
    <EventPageContextProvider palette={palette} eventId={eventId}>
      {data && <Text>The event</Text>}
      <EventPageGuestlistPreview
        guests={data?.guestlist}
        isLoading={isPending}
        attendingCount={60}
        openGuestlist={() => setOpen(true)}
        {...preview}
      />
      <EventPageGuestlistModal
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        viewerId={accountIdOf(auth)}
        isOnEventPage
      />
    </EventPageContextProvider>
  );
}

const neonHarbour = () => sample.event('neon-harbour')._id;

const draw = (props?: PreviewProps) => renderInApp(<Guests eventId={neonHarbour()} {...props} />);

async function openList() {
  draw({ attendanceDisplayDisabled: true });
  fireEvent.press(await screen.findByText('View guestlist'));
  await screen.findByRole('link', { name: 'Leo Castellanos' });
}

const hearts = (name: 'Like' | 'Unlike') => screen.queryAllByRole('button', { name });

test.each<[string, PreviewProps]>([
  ['Leo and 119 others going', { totalTicketsSold: 120 }],
  ['Leo and 59 others going', {}],
  ['Leo and others going', { totalTicketsSold: 120, attendanceDisplayDisabled: true }],
])('the preview says "%s"', async (sentence, props) => {
  signInAs('ada');
  draw(props);
  expect(await screen.findByText(sentence)).toBeVisible();
});

test.each<[string, PreviewProps]>([
  ['four people go', { attendingCount: 4 }],
  ['the organizer hides the list', { hideIf: true }],
  ['nobody is on the list', { guests: [], isLoading: false }],
])('there is no preview when %s', async (_, props) => {
  draw(props);
  await screen.findByText('The event');
  expect(screen.queryByText('View guestlist')).toBeNull();
});

test('the way to the list stays when its first faces were lost', async () => {
  signInAs('ada');
  const mend = localServer.cutOff('events.fetchEventGuestlist');
  draw();
  const way = await screen.findByText('View guestlist');
  mend();
  fireEvent.press(way);
  await screen.findByRole('link', { name: 'Leo Castellanos' });
});

test('people have a heart for everybody but themselves, and each face leads to its profile', async () => {
  signInAs('leo-castellanos');
  await openList();
  const faces = screen.getAllByRole('link');
  expect([...hearts('Like'), ...hearts('Unlike')]).toHaveLength(faces.length - 1);
  fireEvent.press(faces[0]);
  await waitFor(() => expect(currentAddress()).toMatch(`?guestlistEventId=${neonHarbour()}`));
});

test('a like shows at once, and is taken back when it could not be sent', async () => {
  signInAs('ada');
  await openList();
  const likesBefore = localServer.world.attendeeLikes.length;
  fireEvent.press(hearts('Like')[0]);
  await waitFor(() => expect(hearts('Unlike')).toHaveLength(1));
  await waitFor(() => expect(localServer.world.attendeeLikes).toHaveLength(likesBefore + 1));

  localServer.breakNetwork();
  fireEvent.press(hearts('Unlike')[0]);
  expect(await screen.findByText('There was an error liking this attendee')).toBeVisible();
  expect(hearts('Unlike')).toHaveLength(1);
});

test('a like that is taken back before it has arrived is gone', async () => {
  signInAs('ada');
  await openList();
  const likesBefore = localServer.world.attendeeLikes.length;
  const letLikeThrough = localServer.hold('events.likeAttendee');
  fireEvent.press(hearts('Like')[0]);
  await waitFor(() => expect(hearts('Unlike')).toHaveLength(1));
  fireEvent.press(hearts('Unlike')[0]);
  await waitFor(() => expect(hearts('Unlike')).toHaveLength(0));
  letLikeThrough();
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  expect(localServer.world.attendeeLikes).toHaveLength(likesBefore);
});

test('a like and its end that both fail leave the heart as the server has it', async () => {
  signInAs('ada');
  await openList();
  const release = localServer.hold('events.likeAttendee');
  fireEvent.press(hearts('Like')[0]);
  await waitFor(() => expect(hearts('Unlike')).toHaveLength(1));
  fireEvent.press(hearts('Unlike')[0]);
  await waitFor(() => expect(hearts('Unlike')).toHaveLength(0));
  localServer.breakNetwork();
  release();
  await answered();
  expect(hearts('Unlike')).toHaveLength(0);
});

test('a list that could not be loaded is not an empty one, and can be asked for again', async () => {
  signInAs('ada');
  draw({ attendanceDisplayDisabled: true });
  await screen.findByText('The event');
  localServer.breakNetwork();
  fireEvent.press(screen.getByText('View guestlist'));
  await screen.findByText('Check your connection and try again.');
  expect(screen.queryByText('No guests to show')).toBeNull();

  localServer.mendNetwork();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByRole('link', { name: 'Leo Castellanos' });
});
