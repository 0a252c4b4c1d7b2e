import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { router } from 'expo-router';
import { AppState, RefreshControl } from 'react-native';
import { queryClient } from '@/services/api/trpc';
import { feedOf } from '../../../server/world/feed/feed';
import { messageIdOf } from '../../../server/world/sample/community/feed';
import { answered, currentAddress, gone, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { tracked } from '../../../test/rudderStack';
import { ActivityFeedAvatar } from './ActivityFeedAvatar';
import { ActivityFeedPage } from './ActivityFeedPage';

jest.mock('@/services/telemetry/useRudderStack', () => jest.requireActual('../../../test/rudderStack'));

function open(who: string | undefined, url: string, query = '') {
  if (who) signInAs(who);
  renderInApp(<ActivityFeedPage />, { route: 'e/[url]/activity-feed', url: `/e/${url}/activity-feed${query}` });
}

const button = (name: string | RegExp) => screen.findByRole('button', { name });
const hold = async (text: string | RegExp) => fireEvent(await screen.findByText(text), 'longPress');
const stored = (url: string) => feedOf(localServer.world, sample.event(url)._id).posts;

async function press(name: string | RegExp) {
  const target = await button(name);
  await act(async () => void fireEvent.press(target));
}

afterEach(() => jest.useRealTimers());

test.each([
  ['ben', 'neon-harbour', /You need to have a ticket/],
  [undefined, 'secret-garden', /You need to have a ticket/],
  ['ben', 'by-request', /You need to RSVP/],
  ['cleo', 'last-call', 'Activity feed!'],
  ['cleo', 'nowhere', 'Activity feed!'],
])('%s is kept out of the feed of %s, and no page is asked for', async (who, url, text) => {
  open(who, url);
  await screen.findByText(text);
  await answered();
  expect(localServer.callsTo('stream.getEventFeed')).toEqual([]);
});

test('a comment that fails is back in the field, and two presses send one', async () => {
  open('dan', 'secret-garden');
  const field = await screen.findByPlaceholderText('Add a comment');
  fireEvent.changeText(field, ' ');
  await press('Send');
  expect(localServer.callsTo('stream.addEventComment')).toEqual([]);

  const mend = localServer.cutOff('stream.addEventComment');
  fireEvent.changeText(field, 'Is moss green?');
  await press('Send');
  await screen.findByText('Comment Failed');
  await screen.findByDisplayValue('Is moss green?');

  mend();
  const send = await button('Send');
  await act(async () => {
    fireEvent.press(send);
    fireEvent.press(send);
  });
  await screen.findByText('Is moss green?');
  expect(stored('secret-garden')).toHaveLength(3);
});

test('a comment and a reply are there once, however many of their answers get lost', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  open('dan', 'secret-garden');
  const texts = () =>
    stored('secret-garden').flatMap(({ text, replies }) => [text, ...replies.map((reply) => reply.text)]);
  const write = async (field: string, text: string) => {
    fireEvent.changeText(await screen.findByPlaceholderText(field), text);
    await press('Send');
  };
  localServer.loseNextAnswer('stream.addEventComment');
  await write('Add a comment', 'Is moss green?');
  fireEvent.press(await screen.findByText('Is moss green?'));
  expect(screen.queryByText('Comment Failed')).toBeNull();

  const mends = ['stream.addCommentReply', 'stream.getActivityReplies'].map(localServer.loseAnswers);
  await write('Add a reply', 'Mostly');
  await screen.findByText('Reply Failed');
  for (const mend of mends) mend();
  await screen.findByDisplayValue('Mostly');
  await press('Send');
  await answered();
  expect(screen.queryByDisplayValue('Mostly')).toBeNull();
  expect(texts().filter((text) => /moss green|Mostly/.test(text))).toEqual(['Is moss green?', 'Mostly']);
});

test('a comment that fails while the next one is being written comes back above it', async () => {
  open('dan', 'secret-garden');
  const field = await screen.findByPlaceholderText('Add a comment');
  const mend = localServer.cutOff('stream.addEventComment');
  fireEvent.changeText(field, 'Is moss green?');
  const send = await button('Send');
  await act(async () => {
    fireEvent.press(send);
    fireEvent.changeText(field, 'And soft?'); // before the failure, however busy the machine is
  });
  await waitFor(() => expect(field).toHaveProp('value', 'Is moss green?\nAnd soft?'));
  mend();
  await press('Send');
  await waitFor(() => expect(stored('secret-garden').at(-1)?.text).toBe('Is moss green?\nAnd soft?'));
});

test('a comment that fails once its page has gone is in the field for who comes back', async () => {
  open('dan', 'secret-garden');
  fireEvent.changeText(await screen.findByPlaceholderText('Add a comment'), 'Who has the keys?');
  const mend = localServer.cutOff('stream.addEventComment');
  await press('Send');
  act(() => router.replace('/elsewhere'));
  await screen.findByText('Comment Failed');
  mend();
  act(() => router.replace('/e/secret-garden/activity-feed'));
  await screen.findByDisplayValue('Who has the keys?');
  await press('Send');
  await screen.findByText('Who has the keys?');
  expect(screen.queryByDisplayValue('Who has the keys?')).toBeNull();
});

test('each thread keeps its own draft, and deleting its post closes it', async () => {
  open('ada', 'rooftop-rsvp');
  fireEvent.changeText(await screen.findByPlaceholderText('Add a comment'), 'For everybody');
  fireEvent.press(await screen.findByText('Is there any shade up there?'));
  fireEvent.changeText(await screen.findByPlaceholderText('Add a reply'), 'Found it');
  await press('Back');
  await screen.findByDisplayValue('For everybody');
  fireEvent.press(screen.getByText('Is there any shade up there?'));
  await press('Send');
  await screen.findByText('Found it');

  await hold('Is there any shade up there?');
  expect(screen.queryByRole('button', { name: /Report|^Reply/ })).toBeNull();
  await press('Delete');
  await screen.findByText('Delete Comment');
  await press('Delete');
  await screen.findByText('Event Activity');
  await gone('Is there any shade up there?');
  await waitFor(() => expect(stored('rooftop-rsvp')).toHaveLength(1));
});

test.each([
  ['', 'Behind the bar'],
  ['For everybody', 'For everybody'],
])('a reply whose comment is deleted goes on in the main field unless that has a text: "%s"', async (begun, left) => {
  open('ada', 'rooftop-rsvp');
  fireEvent.changeText(await screen.findByPlaceholderText('Add a comment'), begun);
  fireEvent.press(await screen.findByText('Is there any shade up there?'));
  fireEvent.changeText(await screen.findByPlaceholderText('Add a reply'), 'Behind the bar');

  const eventId = sample.event('rooftop-rsvp')._id;
  const [post] = stored('rooftop-rsvp').filter(({ text }) => text.includes('shade'));
  await localServer.as('olivia').stream.deleteActivity.mutate({ eventId, activityId: post._id });
  act(() => screen.UNSAFE_getAllByType(RefreshControl)[1].props.onRefresh());
  await screen.findByText('That comment is no longer there.');
  expect(screen.getByPlaceholderText('Add a comment')).toHaveProp('value', left);
  await press('Send');
  await waitFor(() => expect(stored('rooftop-rsvp').at(-1)?.text).toBe(left));
});

test('a reply that is refused because its comment is gone is back as a comment', async () => {
  open('ada', 'rooftop-rsvp');
  fireEvent.press(await screen.findByText('Is there any shade up there?'));
  fireEvent.changeText(await screen.findByPlaceholderText('Add a reply'), 'Behind the bar');
  stored('rooftop-rsvp').length = 0;
  await press('Send');
  await waitFor(() => expect(screen.getByPlaceholderText('Add a comment')).toHaveProp('value', 'Behind the bar'));
  await press('Send');
  await waitFor(() => expect(stored('rooftop-rsvp')).toMatchObject([{ text: 'Behind the bar' }]));
});

test.each([
  ['opens it with all its replies', 'rooftop-rsvp', 1, 'Replies'],
  ['shows the feed if it is on no first page', 'neon-harbour', 0, 'Event Activity'],
])('a link to a comment %s', async (_, url, place, title) => {
  open('ada', url, `?activityId=${messageIdOf(url, place)}`);
  await screen.findByText(title);
  await answered();
  expect(screen.getByText(title)).toBeTruthy();
  expect(localServer.callsTo('stream.getEventFeed')).toHaveLength(1);
});

test('an emoji is picked by its name, and a refused one goes again', async () => {
  open('ada', 'rooftop-rsvp');
  await screen.findByText('Is there any shade up there?');
  fireEvent.press(screen.getAllByRole('button', { name: 'Add a reaction' })[0]);
  const search = await screen.findByPlaceholderText('Search');
  fireEvent.changeText(search, 'phoenix'); // an emoji too new for many phones
  await screen.findByText('No emojis found');
  fireEvent.changeText(search, 'UMBRELLA on');
  await press('umbrella on ground');
  await button('umbrella on ground, 1');
  await waitFor(() => expect(stored('rooftop-rsvp')[1].reactions).toHaveLength(1));

  sample.event('rooftop-rsvp').activityFeedDisableInteractivity = true;
  await press('tropical drink, 5');
  await screen.findByText('Only the organizer can post in this feed.');
  await button('tropical drink, 5');
});

test('in a feed that can only be read a chip shows who reacted, to follow or to visit', async () => {
  open('cleo', 'last-new-year');
  await press('party popper, 3');
  expect(screen.queryByPlaceholderText('Add a comment')).toBeNull();

  const mend = localServer.cutOff('social.account.followAccount');
  await button('Follow Dahlia Weiss');
  const mendList = localServer.hold('stream.getEmojiReactors');
  await press('Follow Dahlia Weiss');
  await waitFor(() => expect(localServer.callsTo('social.account.followAccount')).toHaveLength(1));
  await button('Follow Dahlia Weiss');

  mend();
  const release = localServer.hold('social.account.followAccount');
  await press('Follow Dahlia Weiss');
  await press('Following Dahlia Weiss');
  await button('Follow Dahlia Weiss');
  localServer.breakNetwork();
  release();
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  await button('Follow Dahlia Weiss');

  localServer.mendNetwork();
  await press('Follow Dahlia Weiss');
  await button('Following Dahlia Weiss');
  mendList();
  await answered();

  fireEvent.press(screen.getByText('Dahlia Weiss'));
  await waitFor(() => expect(decodeURIComponent(currentAddress())).toBe(`/p/id:${sample.account('dahlia-weiss')._id}`));
});

test.each([
  ['cleo', 'Delete'],
  ['dan', 'Report'],
])(
  'in a feed that can only be read one may still answer a post of %s with "%s", and with nothing else',
  async (who, action) => {
    const post = stored('last-new-year')[0];
    Object.assign(post, { text: 'What a night', authorId: sample.account(who)._id, isByOrganizer: false });
    open('cleo', 'last-new-year');
    await hold('What a night');
    await press(action);
    await screen.findByText(`${action} Comment`);
    expect(screen.queryByRole('button', { name: 'Reply' })).toBeNull();
    await press(action);
    const { world } = localServer;
    await waitFor(() =>
      expect([stored('last-new-year').includes(post), world.feedReports.length]).toEqual(
        action === 'Delete' ? [false, 0] : [true, 1],
      ),
    );
  },
);

test('analytics hear of one view, and of each write that the server took', async () => {
  stored('rooftop-rsvp')[1].authorId = sample.account('dan')._id;
  open('ada', 'rooftop-rsvp');
  const field = await screen.findByPlaceholderText('Add a comment');
  await press('tropical drink, 5');
  await answered();
  await press('tropical drink, 6');
  await answered();

  const mend = localServer.refuse('stream.addEventComment', 'No');
  fireEvent.changeText(field, 'Hi 🍹');
  await press('Send');
  await screen.findByDisplayValue('Hi 🍹');
  mend();
  await press('Send');
  await hold('Hi 🍹');
  await press('Delete');
  await screen.findByText('Delete Comment');
  await press('Delete');

  await hold('Is there any shade up there?');
  await press('Report');
  await screen.findByText('Report Comment');
  await press('Report');
  fireEvent.press(screen.getByText('Is there any shade up there?'));
  await press('Add a reaction');
  await answered();

  const { _id: eventId, groupId } = sample.event('rooftop-rsvp');
  const facts = { eventId, groupId, isAttendee: true, isOrganizer: false };
  const reaction = { ...facts, emojiName: 'tropical drink', isReply: false, totalReactionsOnActivity: 1 };
  expect(tracked.mock.calls).toMatchObject([
    ['activity_feed_view', { ...facts, canInteract: true }],
    ['activity_feed_reaction_added', reaction],
    ['activity_feed_reaction_removed', reaction],
    ['activity_feed_comment_added', { ...facts, commentLength: 5, isReply: false }],
    ['activity_feed_comment_deleted', { ...facts, isOwnComment: true }],
    ['activity_feed_comment_reported', facts],
    ['activity_feed_replies_clicked', { ...facts, numberOfReplies: 0 }],
    ['activity_feed_emoji_picker_opened', { ...facts, value: true, isReply: false, triggerSource: 'add_button' }],
  ]);
});

test('a picture that failed is not asked for again when the default one fails too', () => {
  render(<ActivityFeedAvatar uri="https://example.com/ada.jpg" />);
  const picture = () => screen.UNSAFE_getByType(Image);
  fireEvent(picture(), 'error', {});
  fireEvent(picture(), 'error', {});
  expect(picture().props.source.uri).toContain('default-avi');
});

test('a refused token request is not repeated', async () => {
  AppState.currentState = 'active';
  jest.useFakeTimers({ advanceTimers: true });
  open(undefined, 'rooftop-rsvp');
  await screen.findByText(/You need to RSVP/);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(localServer.callsTo('stream.getToken')).toHaveLength(1);
});

test('a lost token request is repeated three times, then by hand, and from then on the feed polls', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  AppState.currentState = 'active';
  jest.useFakeTimers({ advanceTimers: true });
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  const mend = localServer.cutOff('stream.getToken');
  open('ada', 'rooftop-rsvp');
  await screen.findByText('Error: Check your connection and try again.');
  for (const seconds of [2, 5, 15, 60]) await pass(seconds);
  expect(localServer.callsTo('stream.getToken')).toHaveLength(4);

  mend();
  await press('Retry');
  await screen.findByText('Is there any shade up there?');
  await localServer
    .as('olivia')
    .stream.addEventComment.mutate({ eventId: sample.event('rooftop-rsvp')._id, text: 'Yes' });
  await pass(30);
  await screen.findByText('Yes');
});
