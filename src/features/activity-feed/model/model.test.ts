import { formatPostTime, getActivityDisplayInfo, normalizeActivityText } from './display';
import { transformStreamActivities } from './mapToFeedItem';
import { mapAndSortEmojiReactions, mapStreamReactionsToFeedReactions } from './reactions';
import { parseStreamCursor, parseToEpochMs } from './streamRecords';

test.each([
  [-60, 'just now'],
  [59, 'just now'],
  [60, '1 minute ago'],
  [5 * 60, '5 minutes ago'],
  [3 * 24 * 60 * 60, '3 days ago'],
  [Number.NaN, ''],
])('a post of %d seconds ago was made "%s"', (seconds, text) => {
  expect(formatPostTime(-seconds * 1000, new Date(0))).toBe(text);
});

test('a post keeps its paragraphs and loses stray blanks', () => {
  expect(normalizeActivityText('  Doors \n \n\n\n at\t  nine \n')).toBe('Doors\n\nat nine');
});

test.each([
  ['1970-01-01T03:00:00.000000', 3],
  ['1970-01-01T03:00:00Z', 3],
  ['1970-01-01T03:00:00+02:00', 1],
  ['next 5', Number.NaN],
  [undefined, Number.NaN],
])('the time %s is hour %d', (time, hours) => {
  expect(parseToEpochMs(time) / 3_600_000).toBe(hours);
});

test.each([
  ['', undefined],
  ['42', '42'],
  ['/api/v1.0/feed/event/1/?limit=25&id_lt=a%2Db', 'a-b'],
  ['https://example.com/feed?limit=25', 'https://example.com/feed?limit=25'],
])('the cursor of "%s" is %s', (next, cursor) => {
  expect(parseStreamCursor(next)).toBe(cursor);
});

test("chips count people, and the viewer's own come first, then the popular ones, then by name", () => {
  const entry = (id: string, user_id: string, name: string) => ({ id, user_id, data: { emoji: '·', name } });
  const latest = [entry('1', 'a', 'wave'), entry('2', 'a', 'wave'), entry('3', 'a', 'star'), entry('4', 'b', 'tree')];
  const own = { emoji: [entry('6', 'me', 'zebra')] };
  const groups = mapStreamReactionsToFeedReactions({ emoji: [...latest, entry('5', 'c', 'tree')] }, own);

  expect(
    mapAndSortEmojiReactions(groups).map(({ slug, count, ownReactionIds }) => [slug, count, ownReactionIds]),
  ).toEqual([
    ['zebra', 1, ['6']],
    ['tree', 2, []],
    ['star', 1, []],
    ['wave', 1, []],
  ]);
  expect(mapStreamReactionsToFeedReactions({}, own)).toEqual([]);
});

test('a page gives an item for each record that it can read, and passes over the others', () => {
  const skipped = jest.fn();
  const replies = ['new', 'old'].map((text) => ({ id: text, user_id: 'u', data: { text } }));
  const items = transformStreamActivities(
    [
      { id: '1', verb: 'comment', actor: 'u', latest_reactions: { comment: replies } },
      { id: '2', verb: 'poll', actor: null },
      null,
      { id: '3', verb: 'sms_blast', actor: null, groupId: 'g', campaignNumber: '12' },
      { id: '4', verb: 'stream_alert', actor: { id: 'u', data: { name: 'Una' } } },
      { id: '5', verb: 'event_alert', actor: null },
    ],
    'event',
    skipped,
  );

  expect(items).toMatchObject([
    { id: 'stream:1', body: '', replies: [{ id: 'stream-reply:old' }, { body: 'new' }] },
    { id: 'sms_blast:3', author: { id: 'group:g' }, meta: { campaignNumber: 12, source: 'event-dashboard' } },
    { id: 'stream:4', type: 'alert' },
    { id: 'event_alert:5', type: 'alert' },
  ]);
  expect(skipped.mock.calls).toEqual([[new Error('Unknown source type: poll')]]);
  const names = items.map((item) => getActivityDisplayInfo(item, { name: 'Club', isVerified: true }).displayName);
  expect(names).toEqual(['Anonymous User', 'Club', 'Anonymous User', 'Club']);
});
