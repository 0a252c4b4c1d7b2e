import { act, fireEvent, screen } from '@testing-library/react-native';
import { Button } from 'react-native';
import { answered, localServer, renderInApp, sample, signInAs } from '../../../../test/localServer';
import { useIsEventLiked } from '../useLikedEventIds';
import { useToggleLike } from '../useToggleLike';

const SAVE = 'events.toggleEventLike';

function Bookmark({ event }: { event: string }) {
  const accountId = sample.account('ada')._id;
  const eventId = sample.event(event)._id;
  const { isLiked, isKnown } = useIsEventLiked(eventId, accountId);
  const { mutate } = useToggleLike(accountId);
  return isKnown && <Button title={`${isLiked ? 'Saved' : 'Save'} ${event}`} onPress={() => mutate({ eventId })} />;
}

test('the end of one save takes back nothing of the next, which the server does not know yet', async () => {
  localServer.world.eventLikes = [];
  signInAs('ada');
  renderInApp(
    <>
      <Bookmark event="neon-harbour" />
      <Bookmark event="velvet-hour" />
    </>,
  );
  const releaseFirst = localServer.hold(SAVE);
  fireEvent.press(await screen.findByText('Save neon-harbour'));
  await screen.findByText('Saved neon-harbour');
  const releaseSecond = localServer.hold(SAVE);
  fireEvent.press(screen.getByText('Save velvet-hour'));
  await screen.findByText('Saved velvet-hour');

  releaseFirst();
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(screen.getByText('Saved velvet-hour')).toBeVisible();

  releaseSecond();
  await answered();
  expect(screen.getByText('Saved neon-harbour')).toBeVisible();
  expect(screen.getByText('Saved velvet-hour')).toBeVisible();
});
