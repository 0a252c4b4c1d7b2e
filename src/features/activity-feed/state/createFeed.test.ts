/*
 * Tests the feed against the server's own router, run in the same process on a sample world.
 * `openFeed` puts each call of the feed into `calls`, where it waits until a test moves it on with
 * `step` or empties the list with `finish`. One step runs the call on the server and the next
 * hands the answer back, so a test can choose the order and lose either half. One test plays
 * random evenings from fixed seeds, and the others set up single situations by hand. They share
 * one world, of which `openFeed` renews only the feeds, so a test has to put back whatever else it
 * changes.
 */
import type { ToastOptions } from '@/ui/foundation/overlays/Toast';
import { appRouter } from '../../../../server/router';
import { sampleRecords } from '../../../../server/test/sampleRecords';
import { type Context, createCallerFactory } from '../../../../server/trpc';
import { feedOf } from '../../../../server/world/feed/feed';
import { addFeed } from '../../../../server/world/sample/community/feed';
import { createSampleWorld } from '../../../../server/world/sample/createSampleWorld';
import type { FeedItem } from '../FeedItem';
import { createFeed, type Feed } from './createFeed';
import type { CallStream } from './streamCalls';

// The real server's rules behind a network that delays, reorders and loses calls as a test tells it to.

const world = createSampleWorld();
const sample = sampleRecords(() => world);
const EMOJI = [
  { emoji: '🔥', name: 'fire', slug: 'fire' },
  { emoji: '🎉', name: 'party popper', slug: 'party_popper' },
];

/**
 * Acts as the account with this handle. The caller's errors have their `code` at the top, so they
 * are rejected again with it under `data`, where a tRPC client's error carries it.
 */
function serverFor(handle: string) {
  const context = { world, viewer: { type: 'account', account: sample.account(handle) } } as Context;
  const { stream } = createCallerFactory(appRouter)(context);
  const asOverHttp = ({ code, message }: { code: string; message: string }) =>
    Promise.reject({ message, data: { code } });
  return ((procedure, input) =>
    (stream[procedure] as (input: unknown) => Promise<unknown>)(input).catch(asOverHttp)) as CallStream;
}

type Call = { procedure: string; input: object; answer?: Promise<unknown>; end: (answer: Promise<unknown>) => void };

async function openFeed(url = 'neon-harbour') {
  world.feeds.clear();
  addFeed(world);
  const eventId = sample.event(url)._id;
  const server = serverFor('dan');
  const calls: Call[] = [];
  const toasts: ToastOptions[] = [];
  const feed = createFeed({
    eventId,
    viewerId: sample.account('dan')._id,
    showToast: (toast) => void toasts.push(toast),
    call: (procedure, input) => new Promise((end) => calls.push({ procedure, input, end } as Call)),
  });
  // By the time this resolves, the promise callbacks already queued, and those that they queue in
  // turn, have run. The feed has then dealt with an answer before the test looks at it.
  const calm = () => new Promise(process.nextTick);

  /** A call takes two steps: to the server, and back. It can be lost on either. */
  async function step(call: Call, { isLost = false } = {}) {
    // To the feed, both losses look the same. But if `answer` is set, the server has already made
    // the change, and only the news of it is lost.
    if (isLost || call.answer) {
      calls.splice(calls.indexOf(call), 1);
      call.end(isLost || !call.answer ? Promise.reject(new Error('Lost')) : call.answer);
    } else {
      call.answer = server(call.procedure as never, call.input as never);
      // Only this wait ignores a refusal. `call.answer` still rejects, and the second step hands
      // that on to the feed.
      await call.answer.catch(() => {});
    }
    await calm();
  }

  // Returns the procedures that it sent to the server, in order. A call that already had its
  // answer is brought home too, but isn't listed.
  async function finish(except?: Call) {
    const procedures: string[] = [];
    // The list is searched afresh each time, since a step takes calls out and an answer can make
    // the feed send more.
    for (let call = calls.find((one) => one !== except); call; call = calls.find((one) => one !== except)) {
      if (!call.answer) procedures.push(call.procedure);
      await step(call);
    }
    return procedures;
  }

  const poll = () => {
    // Not awaited: the refresh ends only through the steps in `finish`, so waiting for it here
    // would hang.
    void feed.refreshActivities();
    return finish();
  };
  // The first poll only fetches the token, because `refreshActivities` asks for nothing else
  // without one. The second loads the newest page.
  await poll();
  await poll();
  const other = (text: string) => serverFor('olivia')('addEventComment', { eventId, text });
  const shown = () => feed.getSnapshot().activities;
  return { feed, eventId, calls, toasts, step, finish, poll, other, shown, stored: () => feedOf(world, eventId).posts };
}

// Lost calls make the feed warn, which is expected here.
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

const idOf = ({ meta }: FeedItem) => meta.streamActivityId;
const withReplies = (items: FeedItem[]) => items.flatMap((item) => [item, ...(item.replies ?? [])]);
const isOn = (item: FeedItem, slug: string) =>
  item.reactions.some(({ data }) => data.slug === slug && data.userHasReacted);

/**
 * The same seed gives the same sequence of numbers, from 0 up to but not including 1. `pick` gives
 * undefined for an empty list, so its callers check for that.
 */
function randomFrom(seed: number) {
  let state = seed * 2_654_435_761;
  const next = () => {
    state = (state * 1_103_515_245 + 12_345) % 2 ** 31;
    return state / 2 ** 31;
  };
  return { chance: (odds: number) => next() < odds, pick: <T>(list: T[]) => list[Math.floor(next() * list.length)] };
}

/** Somebody taps, writes, deletes and scrolls while others post, and no answer comes in its turn. */
async function busyEvening(seed: number, lossRate: number) {
  const { feed, calls, step, finish, poll, other, shown, stored } = await openFeed();
  const { chance, pick } = randomFrom(seed);
  // What the last tap wanted, by item id and slug, as in `<id> fire`. Neither part may contain a
  // space, because the check at the end splits the key there.
  const lastTaps = new Map<string, boolean>();
  const deleted = new Set<string>();
  const seenOwn = new Set<string>();
  const own = sample.account('dan')._id;
  // Few enough that taps meet: a short and a long list of reactions, and replies.
  const favourites = withReplies(shown())
    .filter(({ body }) => /First round|last ferry|Our hero|half hour/.test(body))
    .map(idOf);
  const favourite = () => pick(withReplies(shown()).filter((item) => favourites.includes(idOf(item))));

  function tap() {
    const [item, emoji] = [favourite(), pick(EMOJI)];
    if (!item) return;
    // Like a person, it goes by what the screen shows, which may be ahead of what the server
    // knows.
    const wantsOn = !isOn(item, emoji.slug);
    lastTaps.set(`${idOf(item)} ${emoji.slug}`, wantsOn);
    (wantsOn ? feed.addReaction : feed.removeReaction)(item, emoji);
  }

  function remove() {
    const item = pick(withReplies(shown()).filter(({ body }) => body === 'Mine'));
    if (!item) return;
    deleted.add(idOf(item));
    void (item.isReply ? feed.deleteCommentReply : feed.deleteActivity)(item);
  }

  // `tap` is listed four times among twelve acts, so a third of the picks are taps.
  const acts = [
    ...[tap, tap, tap, tap, remove],
    () => void feed.addComment('Mine'),
    () => void feed.addReply(favourites[0], 'Mine'),
    () => void feed.refreshActivities(),
    () => void feed.loadMoreActivities(),
    () => void feed.loadMoreReplies(favourites[0], true),
    () => {
      const item = favourite();
      if (item) void feed.loadMoreEmojiReactions(idOf(item), !!item.isReply);
    },
    () => other('Theirs'),
  ];

  /** As long as nothing fails, nothing that the viewer did is ever undone on the screen. */
  function findUndone() {
    const items = withReplies(shown());
    const ids = items.map(idOf);
    for (const item of shown()) if (item.body === 'Mine') seenOwn.add(idOf(item));
    // Finds items shown twice or again after their deletion, own posts that were seen and have
    // gone, and chips that contradict the last tap. An emoji never tapped gives `undefined`, which
    // equals neither boolean, so it is passed over.
    return [
      ...ids.filter((id, index) => deleted.has(id) || ids.indexOf(id) !== index),
      ...[...seenOwn].filter((id) => !deleted.has(id) && !ids.includes(id)),
      ...items.flatMap((item) =>
        EMOJI.filter(({ slug }) => lastTaps.get(`${idOf(item)} ${slug}`) === !isOn(item, slug)).map(({ slug }) => slug),
      ),
    ];
  }

  for (let turn = 0; turn < 100; turn += 1) {
    // The acts on the feed return at once and leave their calls in `calls`. Only a post by
    // somebody else is awaited, as it goes straight to the server.
    if (calls.length > 0 && chance(0.6)) await step(pick(calls), { isLost: chance(lossRate) });
    else await pick(acts)();
    // A lost call may take back what was shown, so this holds only without losses. Seed and turn
    // stand on both sides so that a failure names them.
    if (!lossRate) expect({ seed, turn, undone: findUndone() }).toEqual({ seed, turn, undone: [] });
  }
  // The network mends itself, and the last tap is made on a list that may still be in doubt.
  if (lossRate) lastTaps.clear();
  tap();
  await finish();

  const messages = stored().flatMap((post) => [post, ...post.replies]);
  const isStored = (id: string, slug: string) =>
    !!messages.find(({ _id }) => _id === id)?.reactions.some((one) => one.accountId === own && one.slug === slug);
  // Each tapped item is still stored, since `remove` picks only items that read 'Mine' and no
  // favourite does. A missing reaction therefore means a wrong outcome, not a missing post.
  const opposite = [...lastTaps].filter(([key, wish]) => isStored(...(key.split(' ') as [string, string])) !== wish);

  await poll();
  // A turn adds one post at most, so 100 turns stay well within ten pages of 25. Once there is no
  // cursor, a further load sends nothing.
  for (let pages = 0; pages < 10; pages += 1) {
    void feed.loadMoreActivities();
    await finish();
  }
  const wrongChips = withReplies(shown()).filter((item) =>
    EMOJI.some(({ slug }) => isOn(item, slug) !== isStored(idOf(item), slug)),
  );
  // `hangs` looks through the whole snapshot for an optimistic id or a loading flag that is still
  // on. `posts` is turned round because the screen has the newest first and the server the oldest.
  return {
    opposite,
    wrongChips,
    hangs: /optimistic-id|"isLoading\w*":true/.test(JSON.stringify(feed.getSnapshot())),
    posts: shown().map(idOf).reverse(),
    storedPosts: stored().map(({ _id }) => _id),
  };
}

test.each([
  ['slow', 0],
  ['slow and lost', 0.15],
])(
  'with %s answers the last tap wins, no chip hangs and every post can be reached',
  async (_, lossRate) => {
    for (let seed = 1; seed <= 60; seed += 1) {
      const { storedPosts, ...end } = await busyEvening(seed, lossRate);
      expect({ seed, ...end }).toEqual({ seed, opposite: [], wrongChips: [], hangs: false, posts: storedPosts });
    }
  },
  120_000,
);

test('a reaction whose answer was lost is still taken back by the tap that followed it', async () => {
  const { feed, calls, step, finish, shown, stored } = await openFeed();
  const item = shown()[1];
  feed.addReaction(item, EMOJI[0]);
  feed.removeReaction(item, EMOJI[0]);
  // The second tap sends nothing yet. It waits as a wish until the first request has ended.
  expect(calls).toHaveLength(1);

  // The server stores the reaction and then its answer is lost, so the feed hears of a failure
  // although the reaction exists. The removal must go out all the same.
  await step(calls[0]);
  await step(calls[0], { isLost: true });
  await finish();
  // `[1]` on the screen and `at(-2)` on the server are the same post, counted from opposite ends.
  expect([shown()[1].reactions, stored().at(-2)?.reactions]).toEqual([[], []]);
});

test('an older page that a newest one has overtaken leaves no gap', async () => {
  const { feed, calls, finish, shown, stored } = await openFeed();
  void feed.loadMoreActivities();
  void feed.addComment('Mine');
  // The older page left first and is `calls[0]`. Everything else is finished before it, so its
  // answer comes to a list that has changed.
  await finish(calls[0]);
  await finish();
  // The screen has to match an unbroken run of the newest stored posts, so one skipped post would
  // shift the ids and fail.
  const newest = stored().slice(-shown().length);
  expect(shown().map(idOf).reverse()).toEqual(newest.map(({ _id }) => _id));
});

test('a poll is one request, and one more for each long list that was opened', async () => {
  const { feed, finish, poll, shown } = await openFeed();
  expect(await poll()).toEqual(['getEventFeed']);

  const ferry = () => shown().find(({ body }) => body.includes('last ferry')) as FeedItem;
  void feed.loadMoreEmojiReactions(idOf(ferry()), false);
  feed.openThread(idOf(ferry()));
  await finish();
  // The open thread adds no request, because a list of replies below the limit comes whole with
  // the page. Only the reactions that were opened are loaded again.
  expect(await poll()).toEqual(['getEventFeed', 'getActivityReactions']);
  expect(ferry().reactions.map(({ count }) => count)).toEqual([2, 3, 12]);
});

test('a post that gains many reactions while the feed is open costs no requests of its own', async () => {
  const { eventId, poll, shown } = await openFeed();
  const [post] = shown();
  for (const handle of ['ada', 'cleo', 'olivia', 'petra', 'tess-oconnor', 'theo-papadakis']) {
    await serverFor(handle)('addReaction', { eventId, activityId: idOf(post), emoji: EMOJI[0] });
  }
  expect(await poll()).toEqual(['getEventFeed']);
  expect(await poll()).toEqual(['getEventFeed']);
  // Six accounts reacted, but a page carries only the latest few, so the chip says 5 and the list
  // isn't marked as complete. Nobody opened it, so the polls don't ask for the rest.
  expect(shown()[0]).toMatchObject({ reactions: [{ count: 5 }], hasLoadedAllEmojiReactions: false });
});

test('an empty feed shows its first post, whose thread stays when others push it out and closes when it is deleted', async () => {
  const { feed, eventId, finish, poll, other, shown } = await openFeed('paper-lanterns');
  const { id } = await other('Doors at 9');
  await poll();
  const [post] = shown();
  feed.openThread(id);
  await finish();

  // Thirty newer posts fill the page of 25, so the thread's post is no longer in the list and is
  // held apart from it.
  for (let count = 0; count < 30; count += 1) await other('More');
  await poll();
  expect(shown()).toHaveLength(25);
  expect(feed.getSnapshot()).toMatchObject({ hasMore: true, threadItem: { body: 'Doors at 9' } });

  // Its options were opened before, and their "Reply" is pressed now.
  feed.closeThread();
  // Closing the thread dropped the copy that was held, so the post can be found only through the
  // one passed in.
  feed.openThread(id, post);
  expect(feed.getSnapshot().threadItem).toMatchObject({ body: 'Doors at 9' });
  await finish();

  // A page without the post can't tell whether it was deleted or pushed out. The poll also asks
  // for the thread's replies, and the NOT_FOUND that comes back closes the thread.
  await serverFor('olivia')('deleteActivity', { eventId, activityId: id });
  await poll();
  expect(feed.getSnapshot().threadItem).toBeUndefined();
});

test('a page that fails leaves the list the same array, so that its end does not ask again at once', async () => {
  const { feed, calls, step, finish, shown } = await openFeed();
  void feed.addComment('Mine');
  await finish();
  void feed.deleteActivity(shown()[0]);
  await finish();

  const before = shown();
  void feed.loadMoreActivities();
  await step(calls[0], { isLost: true });
  expect(feed.getSnapshot().error).toBeDefined();
  expect(shown()).toBe(before);
});

test('a post that could not be deleted is back before the network is', async () => {
  const { feed, calls, step, shown } = await openFeed();
  const [newest] = shown();
  void feed.deleteActivity(newest);
  expect(shown()).not.toContain(newest);
  // No other call is stepped, so the post must come back from what the store still holds, without
  // a new page.
  await step(calls[0], { isLost: true });
  expect(shown()[0]).toBe(newest);
});

test('an open thread gets all its replies though their list was lost, and no later loss puts a spinner there', async () => {
  const { feed, eventId, calls, step, poll, shown, stored } = await openFeed();
  const activityId = idOf(shown()[0]);
  // With seven more replies the list is longer than what a page carries. The poll must therefore
  // ask for all of it again, because the thread is open.
  for (let count = 0; count < 7; count += 1) {
    await serverFor('olivia')('addCommentReply', { eventId, activityId, text: 'More' });
  }
  feed.openThread(activityId);
  await step(calls[0], { isLost: true });
  await poll();
  expect(feed.getSnapshot().threadItem?.replies).toHaveLength(stored().at(-1)?.replies.length ?? 0);

  void feed.loadMoreReplies(activityId, true);
  // A failed reload turns off only the loading flag. The full list and its mark stay.
  await step(calls[0], { isLost: true });
  expect(feed.getSnapshot().threadItem?.hasLoadedAllReplies).toBe(true);
});

const WRITES: Record<string, (feed: Feed, post: FeedItem, reply: FeedItem) => unknown> = {
  comment: (feed) => feed.addComment('Mine'),
  reply: (feed, post) => feed.addReply(idOf(post), 'Mine'),
  reaction: (feed, post) => feed.addReaction(post, EMOJI[1]),
  'reaction to a reply': (feed, _, reply) => feed.addReaction(reply, EMOJI[1]),
  deletion: (feed, post) => feed.deleteActivity(post),
  'deletion of a reply': (feed, _, reply) => feed.deleteCommentReply(reply),
  report: (feed, post) => feed.reportActivity(post),
};
const CLOSED = 'Only the organizer can post in this feed.';

test.each([
  ['comment', 'You need to be an attendee to comment on this event', `Failed to add comment: ${CLOSED}`],
  ['reply', 'You need to be an attendee to reply', `Failed to add reply: ${CLOSED}`],
  ['reaction', 'You need to be an attendee to react', CLOSED],
  ['reaction to a reply', 'You need to be an attendee to react', CLOSED],
  ['deletion', 'You can only delete your own activities or be an organizer', undefined],
  ['deletion of a reply', 'You are not authorized to delete this reply', undefined],
  ['report', 'You need to be authenticated to report content', undefined],
])('a refused %s says that it is for guests, or that the feed is closed', async (write, forGuests, closed) => {
  const { feed, eventId, toasts, finish, shown } = await openFeed();
  const event = sample.event('neon-harbour');
  // Some of the writes need a reply, so the post must have one.
  const post = shown().find(({ replies }) => replies?.length) as FeedItem;
  const tryIt = async () => {
    toasts.length = 0;
    void WRITES[write](feed, post, post.replies?.[0] as FeedItem);
    await finish();
    return toasts.map(({ subtitle }) => subtitle);
  };
  // This half comes first, while the viewer is still a guest, so the refusal can only be due to
  // the closed feed.
  if (closed) {
    event.activityFeedDisableInteractivity = true;
    expect(await tryIt()).toEqual([closed]);
    // The world is shared, so the event is opened again for the tests that follow, as the orders
    // are put back below.
    event.activityFeedDisableInteractivity = false;
  }
  const orders = [...world.orders.values()].filter((order) => order.eventId === eventId);
  const own = orders.filter(({ accountId }) => accountId === sample.account('dan')._id);
  // Without an order for this event the viewer no longer counts as a guest.
  for (const { _id } of own) world.orders.delete(_id);
  expect(await tryIt()).toEqual([forGuests]);
  for (const order of own) world.orders.set(order._id, order);
});
