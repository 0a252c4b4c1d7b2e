import { createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { findPerson } from '../sample/people';

const app = createApp({ secret: 'test' });
const { search } = callAs(app);

const events = async (searchQuery: string, showPreviousEvents = false) =>
  (await search.searchForEvents.query({ searchQuery, showPreviousEvents, limit: 100 })).events.map(({ url }) => url);
const people = async (input: { searchQuery: string } | { phone: string }, who?: string) =>
  (await callAs(app, who).search.searchForAccounts.query(input)).accounts;

test.each([
  ['  OYSTER ', ['oyster-hour']],
  ['kaléidoscope', ['kaleidoscope']],
  ['marisol vey', ['neon-harbour']],
  ['tuesday jazz night', ['tuesday-jazz']],
  [' pi ', []],
  ['.*.', []],
  ['Flushing', []],
  ['wear green', []],
  ['Off & On', []],
  ['Zephyr', []],
])('"%s" finds %j', async (searchQuery, found) => expect(await events(searchQuery)).toEqual(found));

test('past events come only when asked for, and then in sight', async () => {
  const all = await events('pier', true);
  expect(all.slice(0, 3).sort()).toEqual(['big-wheel-ball', 'kite-day', 'night-market']);
  expect(await events('pier')).toEqual(all.slice(3));
});

test('organizations come five at a time, and none without an address', async () => {
  const first = await search.searchForOrganizations.query({ searchQuery: 'pier' });
  const second = await search.searchForOrganizations.query({ searchQuery: 'pier', cursor: first.nextCursor });
  expect([first.organizations.length, second.organizations.length, second.nextCursor]).toEqual([5, 1, undefined]);
  expect((await search.searchForOrganizations.query({ searchQuery: 'Corner Table' })).organizations).toEqual([]);
});

test('people keep their privacy and their blocks', async () => {
  // As on their profiles: who hides which events they go to still has a number, and a private profile has none.
  const cleo = findPerson(app.world, 'cleo');
  Object.assign(cleo?.profilePermissions ?? {}, { isPublicProfile: true, showGoingToEvents: false });
  const { accountPublicProfile } = await callAs(app).accounts.getAccountPublicProfile.query({ username: 'cleo' });
  const [{ numberOfEvents }] = await people({ searchQuery: 'cleo' });
  expect(numberOfEvents).toBeGreaterThan(0);
  expect(numberOfEvents).toBe(accountPublicProfile.eventsAttended);
  const [petra] = await people({ searchQuery: 'Petra Nowak' });
  expect(petra).toMatchObject({ name: 'Petra Nowak' });
  expect(petra.numberOfEvents).toBeUndefined();
  expect(await people({ searchQuery: 'Xenia' }, 'ben')).toHaveLength(1);
  expect(await people({ searchQuery: 'Xenia' }, 'ada')).toEqual([]);
});

test('a username typed in full comes first, with or without its "@"', async () => {
  Object.assign(findPerson(app.world, 'reuben-katz') ?? {}, { vexoVerified: true });
  for (const searchQuery of ['@Ben ', 'ben'])
    expect((await people({ searchQuery })).map(({ url }) => url)).toEqual(['ben', 'reuben-katz']);
});

test('a phone number finds somebody only whole, confirmed, and for an account', async () => {
  expect(await people({ phone: '+12125550144' }, 'ada')).toMatchObject([{ url: 'dan' }]);
  for (const phone of ['+1212555014', '2125550144', '+12125550198', ''])
    expect(await people({ phone }, 'ada')).toEqual([]);
  expect(await people({ searchQuery: '2125550144' }, 'ada')).toEqual([]);
  expect(await refusalOf(people({ phone: '+12125550144' }))).toBe('UNAUTHORIZED');
  expect(await refusalOf(people({ phone: '+12125550144' }, 'DOOR01'))).toBe('FORBIDDEN');
});
