/** @jest-environment node */
import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { sampleRecords } from '../../test/sampleRecords';
import type { EventSummary } from '../discover/eventSummary';

let app: App;
const sample = sampleRecords(() => app.world);
const as = (who?: string) => callAs(app, who);
const idOf = (handle: string) => ({ accountId: sample.account(handle)._id });

beforeEach(() => {
  app = createApp({ secret: 'test', isDevelopment: true });
});

const profileOf = async (username: string, viewer?: string) =>
  (await as(viewer).accounts.getAccountPublicProfile.query({ username })).accountPublicProfile;

const pastOf = async (username: string, viewer?: string) =>
  (await as(viewer).accounts.getAccountProfilePreviousEvents.query({ username, limit: 100 })).events;

describe('a profile', () => {
  test.each([
    // public, shows events, viewer, gets details, gets events
    [true, true, undefined, true, true],
    [true, false, 'ben', true, false],
    [false, true, 'ben', false, false],
    [false, true, 'ada', false, false], // who follows her
    [false, false, 'vera', true, true],
  ])(
    'public %s, showing events %s, seen by %s',
    async (isPublicProfile, showGoingToEvents, viewer, details, events) => {
      Object.assign(sample.account('vera').profilePermissions, { isPublicProfile, showGoingToEvents });
      const profile = await profileOf('vera', viewer);

      expect(/rooftops|veracastell|Count|Clicks|eventsAttended|mutual/.test(JSON.stringify(profile))).toBe(details);
      expect(profile.upcomingEvent?.url).toBe(events ? 'neon-harbour' : undefined);
      expect(await pastOf('vera', viewer)).toHaveLength(events ? 16 : 0);
      expect(profile.attendedGroupIds.length > 0).toBe(viewer === 'vera');
      expect(profile).toMatchObject({ firstName: 'Vera', profile: { vexoVerified: true } });
    },
  );

  it('names an event that lies behind a password to its owner alone', async () => {
    const [latest] = await pastOf('vera');
    for (const url of [latest.url, 'neon-harbour']) sample.event(url).passwordEnabled = true;
    expect((await pastOf('vera')).map(({ url }) => url)).not.toContain(latest.url);
    expect((await profileOf('vera')).upcomingEvent).toBeUndefined();

    expect((await pastOf('vera', 'vera')).map(({ url }) => url)).toContain(latest.url);
    expect((await profileOf('vera', 'vera')).upcomingEvent?.url).toBe('neon-harbour');
  });

  it.each([
    ['no session', undefined, 'UNAUTHORIZED'],
    ['door staff', 'DOOR01', 'FORBIDDEN'],
  ])("is nobody's own for %s, and only a session that has ended is said to be one", async (_, who, code) => {
    expect(await refusalOf(as(who).accounts.getAccountPublicProfile.query({}))).toBe(code);
    expect(await refusalOf(as(who).accounts.getAccountProfilePreviousEvents.query({ limit: 1 }))).toBe(code);
  });

  it("counts others' views, and not its owner's", async () => {
    for (const viewer of ['ben', 'ada']) await as(viewer).accounts.addProfileView.mutate({ username: 'ada' });
    expect((await profileOf('ada')).guestlistClicks).toBe(1501);
  });

  it("lists an organization's events page by page: coming ones first, then the latest past ones, no drafts", async () => {
    const events: Pick<EventSummary, 'id' | 'url' | 'startUtc' | 'endUtc'>[] = [];
    let cursor: string | undefined;
    do {
      const page = await as().groups.getGroupProfileEvents.query({ url: 'harbour-nights', limit: 10, cursor });
      events.push(...page.events);
      cursor = page.nextCursor;
    } while (cursor);

    const now = new Date().toISOString();
    const starts = (ended: boolean) => events.filter(({ endUtc }) => endUtc <= now === ended).map((e) => e.startUtc);
    expect(events.map(({ startUtc }) => startUtc)).toEqual([...starts(false).sort(), ...starts(true).sort().reverse()]);
    expect(events.map(({ id }) => app.world.events.get(id)).filter((event) => event?.status !== 'live')).toEqual([]);
    expect(events.map(({ url }) => url)).not.toContain('secret-garden');
    expect((await as().groups.getGroupProfile.query({ url: 'harbour-nights' })).totalEvents).toBe(events.length);
  });
});

describe('a block', () => {
  const guestsSeenBy = async (viewer: string) => {
    const eventId = sample.event('neon-harbour')._id;
    const { guestlist } = await as(viewer).events.fetchEventGuestlist.query({ eventId, limit: 100 });
    return guestlist.map(({ attendeeAccountId }) => attendeeAccountId);
  };

  it('ends the follows both ways and hides the blocker, until it is lifted', async () => {
    const [ada, vera] = [as('ada'), as('vera')];
    const { accountId: veraId } = idOf('vera');
    const book = { emails: ['vera@example.com'], phoneNumbers: [] };
    await vera.social.account.followAccount.mutate(idOf('ada'));
    for (const _again of [1, 2]) await vera.social.account.blockAccount.mutate(idOf('ada'));

    expect(await refusalOf(profileOf('vera', 'ada'))).toBe('NOT_FOUND');
    expect(await refusalOf(pastOf('vera', 'ada'))).toBe('NOT_FOUND');
    expect(await refusalOf(ada.social.account.followAccount.mutate(idOf('vera')))).toBe('NOT_FOUND');
    expect(await refusalOf(vera.social.account.followAccount.mutate(idOf('ada')))).toBe('FORBIDDEN');
    expect(await guestsSeenBy('ada')).not.toContain(veraId);
    expect(await guestsSeenBy('ben')).toContain(veraId);
    expect((await ada.social.getAccountsFromContactImport.mutate(book)).accounts).toEqual([]);
    expect(await profileOf('ada', 'vera')).toMatchObject({ isViewerFollowing: false });
    expect((await vera.social.account.listAccountBlocking.query({})).blocking).toHaveLength(1);

    await vera.social.account.unblockAccount.mutate(idOf('ada'));
    expect(await profileOf('vera', 'ada')).toMatchObject({ isViewerFollowing: false });
  });

  it('and a follow are not for oneself, and a list with one bad id follows nobody', async () => {
    const { account } = as('ada').social;
    expect(await refusalOf(account.blockAccount.mutate(idOf('ada')))).toBe('BAD_REQUEST');
    for (const bad of ['ada', 'xenia']) {
      const accountId = [idOf('ben').accountId, idOf(bad).accountId];
      expect(await refusalOf(account.followAccount.mutate({ accountId }))).toBeDefined();
    }
    expect(await profileOf('ben', 'ada')).toMatchObject({ isViewerFollowing: false });
  });
});

test('a private profile can be followed, which opens nothing of it', async () => {
  const before = await profileOf('petra', 'ben');
  await as('ben').social.account.followAccount.mutate(idOf('petra'));
  expect(await profileOf('petra', 'ben')).toEqual({ ...before, isViewerFollowing: true });
});

test('a like tells nothing about who goes that the guest list would not', async () => {
  const like = (url: string, handle: string) =>
    refusalOf(
      as('ben').events.likeAttendee.mutate({ eventId: sample.event(url)._id, attendeeId: idOf(handle).accountId }),
    );

  expect([await like('secret-garden', 'dan'), await like('secret-garden', 'cleo')]).toEqual(['FORBIDDEN', 'FORBIDDEN']);
  expect(await like('neon-harbour', 'vera')).toBeUndefined();
  sample.account('dan').hideMeFromGuestLists = true;
  expect(await like('neon-harbour', 'dan')).toBe('NOT_FOUND');
  sample.event('neon-harbour').guestlistEnabled = false;
  expect(await like('neon-harbour', 'ada')).toBe('NOT_FOUND');
});

test('an address book finds each person once, by the address as it was sent, and never its owner', async () => {
  const { accounts } = await as('ada').social.getAccountsFromContactImport.mutate({
    emails: ['VERA@example.com', 'dan@example.com', 'ada@example.com', ''],
    phoneNumbers: ['+12125550144', '+447911123456', '+12125550198', ''],
  });
  expect(accounts.map(({ username, matchedValue }) => [username, matchedValue]).sort()).toEqual([
    ['dan', '+12125550144'],
    ['petra', '+447911123456'],
    ['vera', 'VERA@example.com'],
  ]);
});

test("a private person's number tells nobody how many events they went to", async () => {
  const eventsOfDan = async () => {
    const addressBook = { emails: [], phoneNumbers: [sample.account('dan').phone ?? ''] };
    const { accounts } = await as('ben').social.getAccountsFromContactImport.mutate(addressBook);
    return accounts.map(({ numEventsAttended }) => numEventsAttended);
  };
  expect(await eventsOfDan()).toEqual([expect.any(Number)]);
  sample.account('dan').profilePermissions.isPublicProfile = false;
  expect(await eventsOfDan()).toEqual([undefined]);
});

test('who follows an organization follows somebody', async () => {
  const { account } = as('ada').social;
  app.world.accountFollows = [];
  app.world.groupFollows = [];
  await account.followGroup.mutate({ groupId: sample.event('neon-harbour').groupId });
  expect(await account.getAccountSocialMetrics.query()).toMatchObject({ following: 1 });
});
