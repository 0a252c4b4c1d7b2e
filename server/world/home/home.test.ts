import { createHash } from 'node:crypto';
import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { sampleRecords } from '../../test/sampleRecords';
import { minutesFromNow } from '../instants';

let app: App;
beforeEach(() => {
  app = createApp({ secret: 'test', isDevelopment: true });
});
const sample = sampleRecords(() => app.world);

const DAY = 24 * 60;
const inNewYork = () => ({ coordinates: [-74.006, 40.7128] as [number, number], end: minutesFromNow(31 * DAY) });
const urlsOf = (events: { url: string }[]) => events.map(({ url }) => url);

describe('carousels', () => {
  const carouselsFor = async (who?: string, filters = {}) => {
    const question = { ...inNewYork(), limit: 10, isDateFilterSelected: false, ...filters };
    return (await callAs(app, who).events.getHomeTabCarousels.query(question)).carousels;
  };

  test.each([
    [undefined, ['trending']],
    ['DOOR01', ['trending']],
    ['ben', ['for-you']],
    ['ada', ['for-you', 'spotify-taste']],
  ])('of %s begin with %j', async (who, first) => {
    const ids = (await carouselsFor(who)).map(({ id }) => id);
    expect(ids).toEqual([...first, 'food-and-drink', 'live-music', 'festivals']);
  });

  test('put the kinds of event first that a new person has picked', async () => {
    const workshopsForNina = async () =>
      (await carouselsFor('nina'))[0].events.filter(({ category }) => category === 'workshops').length;
    const before = await workshopsForNina();
    await callAs(app, 'nina').accounts.updateAccountSettings.mutate({ selectedTopCategories: ['workshops'] });
    expect(await workshopsForNina()).toBeGreaterThan(before);
  });

  test('keep to the limit, the place and the price', async () => {
    expect((await carouselsFor()).map(({ events }) => events.length)).toEqual([10, 10, 9, 2]);
    const [inBoston] = await carouselsFor(undefined, { coordinates: [-71.0589, 42.3601] });
    expect(urlsOf(inBoston.events).sort()).toEqual(['beacon', 'night-owls', 'slow-boats']);
    const cheap = (await carouselsFor('ada', { maxPrice: 20 })).flatMap(({ events }) => events);
    expect(Math.max(...cheap.map(({ minTicketPrice }) => minTicketPrice))).toBe(20);
  });

  test('end with those that are empty', async () => {
    Object.assign(app.world.categories.get('food-and-drink') ?? {}, { subCategories: [] });
    expect((await carouselsFor()).at(-1)).toMatchObject({ id: 'food-and-drink', events: [] });
  });

  test('match artists before genres, and keep to the days only when the person chose them', async () => {
    const tasteFor = async (isDateFilterSelected: boolean) =>
      (await carouselsFor('ada', { end: minutesFromNow(1), isDateFilterSelected }))[1].events;
    const [first, second] = await tasteFor(false);
    expect(first.spotifyMatch?.label.split(', ')).toHaveLength(5);
    expect(first.spotifyMatch?.artistImages).toHaveLength(2);
    expect(second).toMatchObject({ url: 'neon-harbour', spotifyMatch: { type: 'genre', label: 'Disco' } });
    expect(await tasteFor(true)).toEqual([]);
  });
});

test('a category comes page by page, each event once; one that is gone is empty', async () => {
  const { getEventsForCategory } = callAs(app).events;
  const question = { ...inNewYork(), category: 'food-and-drink', limit: 20 };
  const first = await getEventsForCategory.query(question);
  const second = await getEventsForCategory.query({ ...question, cursor: first.nextCursor });
  expect([first.events.length, second.events.length, second.nextCursor]).toEqual([20, 1, undefined]);
  expect(urlsOf(first.events)).not.toContain(second.events[0].url);
  expect(await getEventsForCategory.query({ ...question, category: 'karaoke' })).toEqual({ events: [] });
});

describe('playlists', () => {
  const boston = { type: 'preset', location: 'Boston', lat: 42.3601, long: -71.0589 } as const;
  const playlists = () => callAs(app).events.playlists;

  test('are offered where they have events, or everywhere, and keep to the place that is chosen on their page', async () => {
    const offered = (await playlists().getFeaturedEventPlaylists.query(boston)).playlists;
    expect(offered.map(({ slug }) => slug)).toEqual(['rooftops', 'everywhere']);
    const [rooftops, everywhere] = offered;
    expect(urlsOf(rooftops.events)).toEqual(['beacon']);
    expect(urlsOf(everywhere.events)).toContain('paper-lanterns');
    const { playlist } = await playlists().getEventPlaylist.query({ slug: 'everywhere', location: boston });
    expect(urlsOf(playlist.events).sort()).toEqual(['night-owls', 'slow-boats']);
    expect(await playlists().getEventPlaylist.query({ slug: 'rooftops', location: boston })).toEqual({
      playlist: rooftops,
    });
    expect(await refusalOf(playlists().getEventPlaylist.query({ slug: 'nothing' }))).toBe('NOT_FOUND');
  });

  test('show no locked event, and count no attendance that is hidden', async () => {
    sample.event('kinetic').passwordEnabled = true;
    sample.event('mirrorball-motel').status = 'draft';
    sample.event('neon-harbour').attendanceDisplayDisabled = true;
    const { playlist } = await playlists().getEventPlaylist.query({ slug: 'sc-picks' });
    expect([urlsOf(playlist.events), playlist.totalAttending]).toEqual([['neon-harbour'], 0]);
  });

  test.each([
    ['sc-picks', 'neon-harbour', true],
    ['sc-picks', 'velvet-hour', false],
    ['sc-nothing', 'neon-harbour', false],
  ])('%s holds %s: %s', async (slug, url, exists) => {
    expect(await playlists().checkEventInPlaylist.query({ slug, eventId: sample.event(url)._id })).toEqual({ exists });
  });
});

describe('Spotify', () => {
  const codeVerifier = 'only the app knows this';
  const redirectUri = 'app.vexo://home';
  const askAt = (redirect: string) => {
    const challenge = createHash('sha256').update(codeVerifier).digest('base64url');
    const query = new URLSearchParams({
      redirect_uri: redirect,
      code_challenge: challenge,
      code_challenge_method: 'S256',
    });
    return app.handle(new Request(`http://localhost:4000/stand-ins/spotify/authorize?${query}`));
  };
  const agree = async () => /\?code=([\w-]+)/.exec(await (await askAt(redirectUri)).text())?.[1] ?? '';
  const exchange = (code: string, changes = {}) =>
    refusalOf(
      callAs(app, 'ben').spotifyOAuth.exchangeSpotifyCode.mutate({ code, redirectUri, codeVerifier, ...changes }),
    );

  test.each([
    'https://evil.example/home',
    'other.app://home',
    'http://localhost:8081@evil.example/home',
    'javascript:alert(1)',
  ])('sends no code to %s', async (redirect) => expect((await askAt(redirect)).status).toBe(400));

  test('a code works once, with its verifier and its address', async () => {
    const code = await agree();
    expect(await exchange(code, { codeVerifier: 'a guess' })).toBe('BAD_REQUEST');
    expect(await exchange(code, { redirectUri: 'app.vexo://spotifySync' })).toBe('BAD_REQUEST');
    expect(await refusalOf(callAs(app, 'ben').spotifyOAuth.syncSpotifyAccount.mutate())).toBe('BAD_REQUEST');
    expect(await exchange(code)).toBeUndefined();
    expect(await callAs(app, 'ben').spotifyOAuth.checkSpotifyAuthStatus.query()).toEqual({ isConnected: true });
    expect(await exchange(code)).toBe('BAD_REQUEST');
  });

  test('a code that has run out is refused', async () => {
    const code = await agree();
    for (const issued of app.world.standInSpotify.codes.values()) issued.expiresAt = minutesFromNow(-1);
    expect(await exchange(code)).toBe('BAD_REQUEST');
  });
});

test('a location report is checked, and one without a position leaves the last', async () => {
  const report = callAs(app, 'ada').accounts.updateLastKnownLocation.mutate;
  await report({ deviceLatitude: 40.7, deviceLongitude: -74 });
  for (const nothing of [undefined, {}]) await report(nothing);
  expect(await refusalOf(report({ deviceLatitude: 91, deviceLongitude: 0 }))).toBe('BAD_REQUEST');
  expect(app.world.lastKnownLocations.get(sample.account('ada')._id)).toMatchObject({ latitude: 40.7, longitude: -74 });
});
