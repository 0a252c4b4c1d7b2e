/** @jest-environment node */
import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { sampleRecords } from '../../test/sampleRecords';
import { feedOf } from './feed';

let app: App;
const sample = sampleRecords(() => app.world);
const stream = (who?: string) => callAs(app, who).stream;
const fire = { emoji: '🔥', name: 'fire', slug: 'fire' };
let eventId: string;

beforeEach(() => {
  app = createApp({ secret: 'test', isDevelopment: true });
  eventId = sample.event('neon-harbour')._id;
});

const page = (who: string | undefined, limit: number, next?: string) =>
  stream(who).getEventFeed.mutate({ eventId, limit, next, withReactions: true });

function post(words: string) {
  const found = feedOf(app.world, eventId).posts.find(({ text }) => text.includes(words));
  if (!found) throw new Error(`Nobody said "${words}"`);
  return found;
}

test.each([
  ['neon-harbour', 'ada', undefined, undefined],
  ['neon-harbour', 'walt', undefined, undefined],
  ['neon-harbour', 'ben', 'FORBIDDEN', 'FORBIDDEN'],
  ['neon-harbour', undefined, 'UNAUTHORIZED', 'UNAUTHORIZED'],
  ['neon-harbour', 'DOOR01', 'FORBIDDEN', 'FORBIDDEN'],
  ['by-request', 'ben', 'FORBIDDEN', 'FORBIDDEN'],
  ['last-call', 'cleo', 'FORBIDDEN', 'FORBIDDEN'],
  ['last-new-year', 'cleo', undefined, 'CONFLICT'],
  ['last-new-year', 'olivia', undefined, undefined],
  ['secret-garden', 'dan', undefined, undefined],
])('the feed of %s for %s: reading %s, writing %s', async (url, who, reading, writing) => {
  eventId = sample.event(url)._id;
  expect(await refusalOf(page(who, 25))).toBe(reading);
  expect(await refusalOf(stream(who).addEventComment.mutate({ eventId, text: 'Hello' }))).toBe(writing);
});

test('who asks for a feed hears whether they lack a session or an account', async () => {
  const askAs = (who?: string) => refusalOf(stream(who).getToken.mutate({}));
  expect([await askAs('ben'), await askAs(), await askAs('DOOR01')]).toEqual([undefined, 'UNAUTHORIZED', 'FORBIDDEN']);
});

test('a feed for updates only is written by the organizer alone, and says so', async () => {
  sample.event('neon-harbour').activityFeedDisableInteractivity = true;
  const write = (who: string) => stream(who).addEventComment.mutate({ eventId, text: 'Hello' });
  await expect(write('ada')).rejects.toThrow('Only the organizer can post in this feed.');
  expect([await refusalOf(page('ada', 25)), await refusalOf(write('olivia'))]).toEqual([undefined, undefined]);
});

test('neither side of a block reads the other, but both read the organizer, who reads all', async () => {
  const [adas, dans] = ["Ada's words", "Dan's words"];
  await stream('ada').addEventComment.mutate({ eventId, text: adas });
  const { id: activityId } = await stream('olivia').addEventComment.mutate({ eventId, text: 'Who is coming?' });
  await stream('dan').addCommentReply.mutate({ eventId, activityId, text: dans });
  for (const who of ['dan', 'olivia'])
    await callAs(app, 'ada').social.account.blockAccount.mutate({ accountId: sample.account(who)._id });

  const reads = async (who: string) => {
    const told = JSON.stringify(await page(who, 25));
    return [adas, dans, 'Who is coming?'].map((text) => told.includes(text));
  };
  expect(await reads('ada')).toEqual([true, false, true]);
  expect(await reads('dan')).toEqual([false, true, true]);
  expect(await reads('olivia')).toEqual([true, true, true]);
});

test('ticket holders and the team open an event without its password', async () => {
  const link = { url: 'secret-garden', isUsingShortLink: false, buildAttendeeData: true };
  const opens = async (who: string) => (await callAs(app, who).events.getEventByUrl.query(link)).passwordUnlocked;
  expect([await opens('dan'), await opens('olivia'), await opens('ada')]).toEqual([true, true, false]);
});

test('pages reach every post once, also when the post at their edge is deleted', async () => {
  const first = await page('ada', 30);
  await stream('olivia').deleteActivity.mutate({ eventId, activityId: first.results[29].id });
  await stream('dan').addEventComment.mutate({ eventId, text: 'Meanwhile' });
  const second = await page('ada', 30, first.next);

  expect(new Set([...first.results, ...second.results].map(({ id }) => id)).size).toBe(60);
  expect(second.next).toBeUndefined();
  expect(second.results[29].latest_reactions?.comment).toHaveLength(5);
  expect((await page('ada', 1000)).results).toHaveLength(60);
});

test('a text has 1 to 1000 units and is not blank', async () => {
  const send = (text: string) => refusalOf(stream('ada').addEventComment.mutate({ eventId, text }));
  const answers = await Promise.all([' \n', '🔥'.repeat(500), `${'🔥'.repeat(500)}!`].map(send));
  expect(answers).toEqual(['BAD_REQUEST', undefined, 'BAD_REQUEST']);
});

test('a reaction is a real emoji under its real name, once for each person, and only they take it back', async () => {
  const target = { eventId, activityId: post('spare ticket')._id };
  const react = (emoji: typeof fire) => stream('ada').addReaction.mutate({ ...target, emoji });
  expect(await refusalOf(react({ ...fire, emoji: 'buy pills' }))).toBe('BAD_REQUEST');

  const { id } = await react({ ...fire, name: 'buy pills', slug: 'pills' });
  expect((await react(fire)).id).toBe(id);
  expect(await refusalOf(stream('olivia').removeReaction.mutate({ eventId, reactionId: id }))).toBe('FORBIDDEN');
  expect(post('spare ticket').reactions).toEqual([expect.objectContaining(fire)]);
});

test('its author or the organizer deletes a message, and never by way of another event', async () => {
  const { _id: activityId, replies } = post('First round');
  const remove = (who: string) => refusalOf(stream(who).deleteActivity.mutate({ eventId, activityId }));
  const removeReply = (who: string) =>
    refusalOf(stream(who).deleteCommentReply.mutate({ eventId, reactionId: replies[0]._id }));
  expect([await remove('ada'), await remove('walt'), await removeReply('dan')]).toEqual(Array(3).fill('FORBIDDEN'));

  await stream('dan').deleteActivity.mutate({ eventId: sample.event('secret-garden')._id, activityId });
  expect(feedOf(app.world, eventId).posts).toHaveLength(60);

  expect([await removeReply('olivia'), await remove('dan'), await remove('dan')]).toEqual(Array(3).fill(undefined));
  expect([replies, feedOf(app.world, eventId).posts.length]).toEqual([[], 59]);
});

test('a reply and the reactions to it reach the guests, and nobody else', async () => {
  const activityId = post('spare ticket')._id;
  const { id: reactionId } = await stream('ada').addCommentReply.mutate({ eventId, activityId, text: 'Mine!' });
  await stream('ada').addReaction.mutate({ eventId, activityId, emoji: fire });
  await stream('dan').addChildReaction.mutate({ eventId, reactionId, emoji: fire });

  const replies = await stream('dan').getActivityReplies.mutate({ eventId, activityId });
  expect(replies.latest_reactions.comment).toMatchObject([{ id: reactionId, data: { text: 'Mine!' } }]);
  const ofPost = await stream('dan').getActivityReactions.mutate({ eventId, activityId });
  const ofReply = await stream('dan').getChildReactions.mutate({ eventId, reactionId });
  const counts = ({ latest_reactions: all, own_reactions: own }: typeof ofPost) => [all.emoji.length, own.emoji.length];
  expect([...counts(ofPost), ...counts(ofReply)]).toEqual([1, 0, 1, 1]);

  const attempts = (who: string, eventId: string) => {
    const [message, reply, feed] = [{ eventId, activityId, isReply: false }, { eventId, reactionId }, stream(who)];
    const calls = [
      feed.getActivityReplies.mutate(message),
      feed.getActivityReactions.mutate(message),
      feed.getChildReactions.mutate(reply),
      feed.getEmojiReactors.query(message),
      feed.addCommentReply.mutate({ ...message, text: 'Let me in' }),
      feed.addReaction.mutate({ ...message, emoji: fire }),
      feed.addChildReaction.mutate({ ...reply, emoji: fire }),
      feed.reportActivity.mutate({ ...message, creatorId: '', contentText: '' }),
    ];
    return Promise.all(calls.map(refusalOf));
  };
  expect(new Set(await attempts('ben', eventId))).toEqual(new Set(['FORBIDDEN']));
  expect(new Set(await attempts('dan', sample.event('secret-garden')._id))).toEqual(new Set(['NOT_FOUND']));
});

test('a report tells our staff what was really said, once', async () => {
  const { _id: activityId, authorId, text } = post('First round');
  for (let presses = 0; presses < 2; presses += 1)
    await stream('ada').reportActivity.mutate({
      eventId,
      activityId,
      isReply: false,
      creatorId: 'x',
      contentText: 'y',
    });
  expect(app.world.outbox).toMatchObject([{ to: 'support@vexo.example', body: expect.stringContaining(text) }]);
  expect(app.world.outbox[0].body).toContain(authorId);
});

test('among those who reacted a private person shows no details, and who blocked the viewer is missing', async () => {
  sample.account('petra').profile.instagram = 'petra';
  await callAs(app, 'vera').social.account.blockAccount.mutate({ accountId: sample.account('dan')._id });
  const input = { eventId, activityId: post('last ferry')._id, isReply: false };
  const hearts = async (who: string) =>
    (await stream(who).getEmojiReactors.query(input)).reactions.find(({ data }) => data.slug === 'red_heart');

  expect((await hearts('dan'))?.usersData).toMatchObject([
    { name: 'Ada Okafor', instagramUsername: 'adaokafor' },
    { name: 'Petra Nowak', instagramUsername: '', numberOfEventsAttended: 0 },
  ]);
  expect((await hearts('ada'))?.count).toBe(3);
});

test("the event's page shows the latest post in the organizer's name", async () => {
  const latest = async () =>
    (await stream('ada').getMostRecentOrganizerActivity.query({ eventId })).mostRecentOrganizerFeedItem?.body;
  await stream('walt').addEventComment.mutate({ eventId, text: 'I only stand at the door' });
  expect(await latest()).toContain('The last ferry');

  const { id } = await stream('olivia').addEventComment.mutate({ eventId, text: 'Doors at 9' });
  expect(await latest()).toBe('Doors at 9');
  await stream('olivia').deleteActivity.mutate({ eventId, activityId: id });
  expect(await latest()).toContain('The last ferry');
});
