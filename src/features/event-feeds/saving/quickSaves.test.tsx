import { act, fireEvent, screen } from '@testing-library/react-native';
import { Button, Text } from 'react-native';
import { answered, localServer, renderInApp, sample, signInAs } from '../../../../test/localServer';
import { type ExploreFilterParams, processExploreParams } from '../processExploreParams';
import { useGetExploreEvents } from '../useGetExploreEvents';
import { useIsEventLiked, useToggleLike } from '../useToggleLike';

const SAVE = 'events.toggleEventLike';
const ANYWHERE: ExploreFilterParams = {
  sort: 'Trending',
  where: 'All Locations',
  minRadius: 0,
  maxRadius: 'infinity',
  minPrice: 0,
  maxPrice: 'infinity',
  neighborhoods: [],
};

function Bookmark({ event }: { event: string }) {
  const accountId = sample.account('ada')._id;
  const eventId = sample.event(event)._id;
  const { isLiked, isKnown } = useIsEventLiked(eventId, accountId);
  const { mutate } = useToggleLike(accountId);
  return (
    isKnown && (
      <Button title={`${isLiked ? 'Saved' : 'Save'} ${event}`} onPress={() => mutate({ eventId, liked: !isLiked })} />
    )
  );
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

test('a save whose answer got lost shows what the server holds, and the next press takes it back', async () => {
  localServer.world.eventLikes = [];
  signInAs('ada');
  renderInApp(<Bookmark event="neon-harbour" />);
  const mend = localServer.intercept(SAVE, async (answer) => {
    await answer();
    throw new TypeError('Network request failed');
  });
  fireEvent.press(await screen.findByText('Save neon-harbour'));
  await answered();
  expect(screen.getByText('Saved neon-harbour')).toBeVisible();
  mend();
  fireEvent.press(screen.getByText('Saved neon-harbour'));
  await screen.findByText('Save neon-harbour');
  await answered();
  expect(localServer.world.eventLikes).toEqual([]);
});

test('failed saves go back to what the server holds, each by its own event, and hold up no other', async () => {
  localServer.world.eventLikes = [];
  signInAs('ada');
  renderInApp(
    <>
      <Bookmark event="neon-harbour" />
      <Bookmark event="velvet-hour" />
    </>,
  );
  const refuse = () => Response.json({ error: { message: '', code: -32600, data: { code: 'FORBIDDEN' } } });
  const pressWhen = async (ends: Promise<void>, button: string) => {
    localServer.intercept(SAVE, () => ends.then(refuse));
    fireEvent.press(await screen.findByText(button));
  };
  let end = () => {};
  const late = new Promise<void>((resolve) => {
    end = resolve;
  });
  await pressWhen(late, 'Save neon-harbour');
  await pressWhen(late, 'Saved neon-harbour');
  await pressWhen(Promise.resolve(), 'Save velvet-hour');
  await screen.findByText('Save velvet-hour');
  await pressWhen(late, 'Save velvet-hour');
  localServer.cutOff('events.getLikedEventIds');
  end();
  await answered();
  expect(screen.getByText('Save neon-harbour')).toBeVisible();
  expect(screen.getByText('Save velvet-hour')).toBeVisible();
});

function OnExplore() {
  const feed = useGetExploreEvents(processExploreParams(ANYWHERE));
  const card = feed.data?.pages[0].events.find(({ url }) => url === 'neon-harbour');
  return card && <Text>{card.liked ? 'Saved on explore' : 'Not saved on explore'}</Text>;
}

test('an event that is saved on another tab is saved on explore too, without a call', async () => {
  localServer.world.eventLikes = [];
  signInAs('ada');
  renderInApp(
    <>
      <Bookmark event="neon-harbour" />
      <OnExplore />
    </>,
  );
  await screen.findByText('Not saved on explore');
  fireEvent.press(await screen.findByText('Save neon-harbour'));
  await screen.findByText('Saved on explore');
  expect(localServer.callsTo('events.getExploreEvents')).toHaveLength(1);
});
