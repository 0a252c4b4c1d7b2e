import { useQuery } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Button, Text } from 'react-native';
import { useGetEventByUrl } from '@/features/event-data/useGetEventByUrl';
import { queryClient, trpc } from '@/services/api/trpc';
import { answered, localServer, renderInApp, sample, signInAs } from '../../../../test/localServer';
import { type ExploreFilterParams, processExploreParams } from '../processExploreParams';
import { useGetExploreEvents } from '../useGetExploreEvents';
import { useIsEventLiked, useToggleEventLikeForEventPage, useToggleLike } from '../useToggleLike';

const SAVE = 'events.toggleEventLike';
const FEED = 'events.getExploreEvents';
const ANYWHERE: ExploreFilterParams = {
  sort: 'Trending',
  where: 'All Locations',
  minRadius: 0,
  maxRadius: 'infinity',
  minPrice: 0,
  maxPrice: 'infinity',
  neighborhoods: [],
};

const refuse = () => Response.json({ error: { message: '', code: -32600, data: { code: 'FORBIDDEN' } } });

/** Lets saves wait until the function that it returns is called, which refuses them. */
function holdRefusal() {
  let fail = () => {};
  const late = new Promise<void>((resolve) => {
    fail = resolve;
  });
  localServer.intercept(SAVE, () => late.then(refuse));
  return fail;
}

function Bookmark({ event }: { event: string }) {
  const accountId = sample.account('ada')._id;
  const eventId = sample.event(event)._id;
  const { isLiked, isKnown } = useIsEventLiked(eventId, accountId);
  const { mutate } = useToggleLike();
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
  const { data, fetchNextPage } = useGetExploreEvents(processExploreParams(ANYWHERE));
  const card = data?.pages[0].events.find(({ url }) => url === 'neon-harbour');
  return (
    card && (
      <>
        <Text>{card.liked ? 'Saved on explore' : 'Not saved on explore'}</Text>
        <Button title={`After page ${data?.pages.length}`} onPress={() => void fetchNextPage()} />
      </>
    )
  );
}

function OnItsPage() {
  const page = useGetEventByUrl({ url: 'neon-harbour', isUsingShortLink: false }).data;
  return (
    page?.passwordUnlocked && <Text>{page.attendeeData?.isLiked ? 'Saved on its page' : 'Not saved on its page'}</Text>
  );
}

function PageBookmark() {
  const { mutate } = useToggleEventLikeForEventPage();
  const save = () => mutate({ eventId: sample.event('neon-harbour')._id, liked: true });
  return <Button title="Save on its page" onPress={save} />;
}

test("an event's page shows what the server holds, though every answer to its save got lost", async () => {
  localServer.world.eventLikes = [];
  signInAs('ada');
  renderInApp(
    <>
      <PageBookmark />
      <OnItsPage />
    </>,
  );
  await screen.findByText('Not saved on its page');
  localServer.intercept(SAVE, async (answer) => {
    await answer();
    throw new TypeError('Network request failed');
  });
  fireEvent.press(screen.getByText('Save on its page'));
  await waitFor(() => expect(localServer.world.eventLikes).toHaveLength(1));
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  await answered();
  expect(screen.getByText('Saved on its page')).toBeVisible();
});

function InItsPlaylist() {
  const { data } = useQuery(trpc.events.playlists.getEventPlaylist.queryOptions({ slug: 'sc-picks' }));
  const event = data?.playlist.events.find(({ url }) => url === 'neon-harbour');
  return event && <Text>{event.liked ? 'Saved in its playlist' : 'Not saved in its playlist'}</Text>;
}

test('a save shows in every place before its answer, and in none once it has failed', async () => {
  localServer.world.eventLikes = [];
  signInAs('ada');
  renderInApp(
    <>
      <Bookmark event="neon-harbour" />
      <OnExplore />
      <OnItsPage />
      <InItsPlaylist />
    </>,
  );
  const places = ['on explore', 'on its page', 'in its playlist'];
  for (const place of places) await screen.findByText(`Not saved ${place}`);
  const fail = holdRefusal();
  fireEvent.press(await screen.findByText('Save neon-harbour'));
  for (const place of places) await screen.findByText(`Saved ${place}`);
  fail();
  for (const place of places) await screen.findByText(`Not saved ${place}`);
  await screen.findByText('Save neon-harbour');
  expect(localServer.callsTo(FEED)).toHaveLength(1);
});

test('an event that is saved while explore is still loading is saved there too', async () => {
  localServer.world.eventLikes = [];
  signInAs('ada');
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  localServer.intercept(FEED, async (answer) => {
    const early = await answer();
    await released;
    return early;
  });
  renderInApp(
    <>
      <Bookmark event="neon-harbour" />
      <OnExplore />
    </>,
  );
  fireEvent.press(await screen.findByText('Save neon-harbour'));
  await waitFor(() => expect(localServer.world.eventLikes).toHaveLength(1));
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  release();
  await screen.findByText('Saved on explore');
});

test.each(['before', 'after'])(
  'nothing stays of a save that fails %s the next page of explore has come',
  async (moment) => {
    localServer.world.eventLikes = [];
    signInAs('ada');
    renderInApp(
      <>
        <Bookmark event="neon-harbour" />
        <OnExplore />
      </>,
    );
    await screen.findByText('Not saved on explore');
    const fail = holdRefusal();
    fireEvent.press(await screen.findByText('Save neon-harbour'));
    await screen.findByText('Saved on explore');
    const bringPage = localServer.hold(FEED);
    fireEvent.press(screen.getByText('After page 1'));

    if (moment === 'before') {
      fail();
      await screen.findByText('Not saved on explore');
    }
    bringPage();
    await screen.findByText('After page 2');
    fail();
    await answered();
    expect(screen.getByText('Not saved on explore')).toBeVisible();
  },
);
