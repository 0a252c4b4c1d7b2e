import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { HOUR_MS } from '@/domain/units';
import { queryClient } from '@/services/api/trpc';
import {
  answered,
  currentAddress,
  gone,
  localServer,
  renderInApp,
  sample,
  signInAs,
  signInWithPin,
} from '../../../test/localServer';
import { comeBackAfter } from '../../../test/pocket';
import { allowLocation } from '../../../test/position';
import { DiscoverPage } from './discoverPages';
import { EventPlaylistPage } from './EventPlaylistPage';
import { FilterModals } from './filters/FilterModals';
import { HomeTabFiltersProvider } from './filters/HomeTabFiltersContext';
import { HomeTabModalsProvider } from './filters/HomeTabModalsContext';
import { HomeTab } from './HomeTab';

const CAROUSELS = 'events.getHomeTabCarousels';
const CATEGORY = 'events.getEventsForCategory';
const CALLOUT = 'see your top artists live';

const inTab = (page: ReactElement) => (
  <HomeTabFiltersProvider>
    <HomeTabModalsProvider>
      {page}
      <FilterModals />
    </HomeTabModalsProvider>
  </HomeTabFiltersProvider>
);

async function openHome() {
  renderInApp(inTab(<HomeTab />), { route: 'home', url: '/home' });
  await screen.findAllByText('Neon Harbour');
  await answered();
}

const openCategory = (slug: string) =>
  renderInApp(inTab(<DiscoverPage />), { route: 'discover/[slug]', url: `/discover/${slug}` });
async function press(name: string) {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(button));
}

afterEach(() => AsyncStorage.clear());

describe('home', () => {
  test('without a position it is New York, and nothing is asked before that is known', async () => {
    await openHome();
    expect(screen.getByText('Find your world in')).toBeVisible();
    expect(screen.getByText('New York')).toBeVisible();
    for (const input of localServer.callsTo(CAROUSELS))
      expect(input).toMatchObject({ coordinates: [-74.006, 40.7128] });
    expect(localServer.callsTo('spotifyOAuth.checkSpotifyAuthStatus')).toEqual([]);
  });

  test('cards tell no end where the organizer hides it', async () => {
    await openHome();
    const ends = () => screen.queryAllByText(/ at .+ - /).length;
    expect(ends()).toBeGreaterThan(0);
    for (const event of localServer.world.events.values()) event.displayEndTime = false;
    await act(() => queryClient.refetchQueries());
    await waitFor(() => expect(ends()).toBe(0));
  });

  test('who comes back to the app in the evening is offered what is still to come', async () => {
    await openHome();
    Object.assign(sample.event('neon-harbour'), {
      startUtc: '2020-01-01T20:00:00.000Z',
      endUtc: '2020-01-02T01:00:00.000Z',
    });
    comeBackAfter(600);
    await gone('Neon Harbour');
  });

  test('another place keeps the headings while it loads, and an empty one can be undone', async () => {
    allowLocation();
    await openHome();
    const release = localServer.hold(CAROUSELS);
    await press('Nearby');
    fireEvent.press(await screen.findByText('Miami'));
    await gone('Neon Harbour');
    expect(screen.getByText('played in the room, for the room')).toBeOnTheScreen();
    release();
    fireEvent.press((await screen.findAllByRole('button', { name: 'Reset Filters' }))[0]);
    await screen.findAllByText('Neon Harbour');
    expect(screen.getByText('Find your world')).toBeVisible();
  });

  test.each([
    ['where one is now', { latitude: 41.8781, longitude: -87.6298 }, [-87.6298, 41.8781]],
    ['where one was last, if that is all that the phone knows', undefined, [-71.0589, 42.3601]],
  ])('"Nearby" is %s', async (_, current, coordinates) => {
    await openHome();
    await press('New York');
    allowLocation();
    jest
      .spyOn(navigator.geolocation, 'getCurrentPosition')
      .mockImplementation((onFix, onNone, { maximumAge = 0, timeout } = {}) => {
        const known = maximumAge > HOUR_MS ? { latitude: 42.3601, longitude: -71.0589 } : timeout ? current : undefined;
        if (known) onFix({ coords: known } as GeolocationPosition);
        else if (!timeout) onNone?.({} as GeolocationPositionError);
      });
    fireEvent.press(await screen.findByText('Nearby'));
    await waitFor(() => expect(localServer.callsTo(CAROUSELS).at(-1)).toMatchObject({ coordinates }));
  });

  test('"Nearby" without a position says so and changes nothing', async () => {
    await openHome();
    await press('New York');
    fireEvent.press(await screen.findByText('Nearby'));
    await screen.findByText('Error getting location');
    expect(screen.getByText('Find your world in')).toBeVisible();
  });

  test('a city that was searched for shows the events around it', async () => {
    await openHome();
    await press('New York');
    fireEvent.changeText(await screen.findByPlaceholderText('Search for your city'), 'camb');
    fireEvent.press(await screen.findByRole('button', { name: 'Cambridge, MA, USA' }));
    await screen.findByText('Cambridge');
    await answered();
    expect(localServer.callsTo(CAROUSELS).at(-1)).toMatchObject({ coordinates: [-71.1097, 42.3736] });
  });

  test('when nothing loads one press brings all back, and a later failure takes nothing away', async () => {
    localServer.breakNetwork();
    jest.spyOn(console, 'warn').mockImplementation(() => {});
    renderInApp(inTab(<HomeTab />), { route: 'home', url: '/home' });
    await screen.findByText('Oops, looks like a hiccup!');
    await gone('discover more');
    localServer.mendNetwork();
    await press('Refresh');
    await screen.findByRole('link', { name: 'Up on the Roof' });

    localServer.breakNetwork();
    await act(() => queryClient.refetchQueries());
    await answered();
    expect(screen.getAllByText('Neon Harbour')[0]).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: 'Open comedy category' })).toBeOnTheScreen();
    expect(screen.getByRole('link', { name: 'Up on the Roof' })).toBeOnTheScreen();
  });

  test("a playlist's address doesn't tell exactly where the person stands", async () => {
    allowLocation();
    await openHome();
    fireEvent.press(screen.getByRole('link', { name: 'Up on the Roof' }));
    await waitFor(() =>
      expect(decodeURIComponent(currentAddress())).toMatch(/^\/c\/rooftops.*"lat":40.71,"long":-74.01}/),
    );
  });

  test.each([
    [23, 0, true],
    [25, 1, true],
    [25, 0, false],
    [-48, 1, true], // the clock was wrong then
  ])('%i hours after the last location report come %i more (switched on: %s)', async (hours, reports, isOn) => {
    localServer.world.switches.gates.user_location_tracking = isOn;
    allowLocation();
    signInAs('ada');
    await AsyncStorage.setItem('last_location_update_timestamp', String(Date.now() - hours * 3_600_000));
    await openHome();
    screen.unmount();
    await openHome();
    expect(localServer.callsTo('accounts.updateLastKnownLocation')).toHaveLength(reports);
  });

  test.each([
    [{ dismissCount: 1, days: 6 }, false],
    [{ dismissCount: 1, days: 8 }, true],
    [{ dismissCount: 2, days: 800 }, false],
    [{ dismissCount: '2', days: 0 }, true],
  ])("after %j Spotify's call-out shows: %s", async ({ dismissCount, days }, shows) => {
    signInAs('ben');
    const key = `spotify-sync-callout-state-${sample.account('ben')._id}`;
    await AsyncStorage.setItem(key, JSON.stringify({ dismissCount, lastDismissedAt: Date.now() - days * 86_400_000 }));
    await openHome();
    expect(!!screen.queryByText(CALLOUT)).toBe(shows);
    if (!shows) return;
    await press('Dismiss');
    await gone(CALLOUT);
  });
});

describe('a category', () => {
  const bookmarks = (name: 'Save event' | 'Remove bookmark') => screen.queryAllByRole('button', { name });
  const savesOf = (handle: string, url: string) =>
    localServer.world.eventLikes.filter(
      ({ accountId, eventId }) => accountId === sample.account(handle)._id && eventId === sample.event(url)._id,
    );

  test('a failure is no empty list, also with a filter, and can be tried again', async () => {
    openCategory('comedy');
    await screen.findByText('Tight Five');
    const mend = localServer.cutOff(CATEGORY);
    await press('Location');
    fireEvent.press(await screen.findByText('Boston'));
    await screen.findByText('Failed to load events. Please try again.');
    expect(screen.queryByText(/Relax your filters/)).toBeNull();
    mend();
    await press('Try again');
    await press('Reset Filters');
    await screen.findByText('Tight Five');
  });

  test("prices have the organizer's currency on any server", async () => {
    for (const group of localServer.world.groups.values()) group.currency = 'GBP';
    localServer.becomeLean();
    openCategory('comedy');
    expect(await screen.findAllByText(/^£\d/)).not.toEqual([]);
  });

  test('a bookmark shows at once, and is taken back when the save fails', async () => {
    signInAs('ben');
    openCategory('comedy');
    await screen.findByText('Tight Five');
    await answered();
    let fail = () => {};
    const outage = new Promise<never>((_, reject) => {
      fail = () => reject(new TypeError());
    });
    localServer.intercept('events.toggleEventLike', () => outage);
    await press('Save event');
    await press('Remove bookmark');
    await waitFor(() => expect(localServer.callsTo('events.toggleEventLike')).toHaveLength(1));
    fail();
    await screen.findByRole('button', { name: 'Save event' });
  });

  test.each([0, 1])(
    'pressed before the saved events are known, an event that was saved %i times ends up saved',
    async (times) => {
      if (times) await localServer.as('ben').events.toggleEventLike.mutate({ eventId: sample.event('tight-five')._id });
      signInAs('ben');
      const release = localServer.hold('events.getLikedEventIds');
      openCategory('comedy');
      await press('Save event');
      release();
      await screen.findByRole('button', { name: 'Remove bookmark' });
      await answered();
      expect(savesOf('ben', 'tight-five')).toHaveLength(1);
    },
  );

  test('door staff save nothing', async () => {
    signInWithPin();
    openCategory('comedy');
    await press('Save event');
    await answered();
    expect(localServer.callsTo('events.toggleEventLike')).toEqual([]);
    expect(bookmarks('Remove bookmark')).toEqual([]);
  });
});

describe('a playlist', () => {
  const open = (address: string) => renderInApp(<EventPlaylistPage />, { route: 'c/[slug]', url: `/c/${address}` });

  test('draws its header from the link, keeps its cards while another place loads, and counts one view', async () => {
    let release = localServer.hold('events.playlists.getEventPlaylist');
    open('rooftops?initialTitle=Roofs&initialTotalAttending=1234&initialImageColor=nonsense');
    await screen.findByText('1,234+ attending');
    release();
    await screen.findByText('Curated by Vera Castell');

    release = localServer.hold('events.playlists.getEventPlaylist');
    await press('All Locations');
    fireEvent.press(await screen.findByText('Miami'));
    await screen.findByRole('button', { name: 'Miami' });
    expect(screen.getByText('Oyster Hour')).toBeVisible();
    release();
    await screen.findByText('Nothing found here');
    expect(screen.queryByText(/attending/)).toBeNull();
    expect(localServer.world.playlists.get('rooftops')?.views).toBe(1);
  });

  test('opens its events with its own tracking link', async () => {
    open('sc-picks');
    fireEvent.press(await screen.findByRole('link', { name: 'Event: Neon Harbour' }));
    await waitFor(() => expect(currentAddress()).toMatch(/^\/e\/neon-harbour\?t=vexo-playlist-sc-picks&/));
  });

  test('that does not exist says so', async () => {
    open('nothing');
    expect(await screen.findByText("We couldn't find that playlist")).toBeVisible();
  });
});
