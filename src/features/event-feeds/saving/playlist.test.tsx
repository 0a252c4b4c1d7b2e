import { useQuery } from '@tanstack/react-query';
import { fireEvent, screen } from '@testing-library/react-native';
import { Button } from 'react-native';
import { trpc } from '@/services/api/trpc';
import { answered, localServer, renderInApp, signInAs } from '../../../../test/localServer';
import { useToggleEventLikeForPlaylist } from '../useToggleEventLikeForPlaylist';

const SAVE = 'events.toggleEventLike';

function FirstEvent({ slug }: { slug: string }) {
  const event = useQuery(trpc.events.playlists.getEventPlaylist.queryOptions({ slug })).data?.playlist.events[0];
  const { mutate } = useToggleEventLikeForPlaylist(slug);
  return (
    event && (
      <Button
        title={event.liked ? 'Saved' : 'Save'}
        onPress={() => mutate({ eventId: event.id, liked: !event.liked })}
      />
    )
  );
}

test('a save shows in the playlist before the answer, and one that fails is turned back', async () => {
  localServer.world.eventLikes = [];
  signInAs('ada');
  const { playlists } = await localServer.as('ada').events.playlists.getFeaturedEventPlaylists.query();
  renderInApp(<FirstEvent slug={playlists[0].slug} />);

  const release = localServer.hold(SAVE);
  fireEvent.press(await screen.findByText('Save'));
  await screen.findByText('Saved');
  release();
  await answered();

  localServer.refuse(SAVE, 'Not today.');
  fireEvent.press(screen.getByText('Saved'));
  await answered();
  expect(localServer.callsTo(SAVE)).toHaveLength(2);
  expect(screen.getByText('Saved')).toBeVisible();
});
