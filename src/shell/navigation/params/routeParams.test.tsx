import { router, Stack } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { useReducer } from 'react';
import { Text } from 'react-native';
import { NavigationReadyProvider, NavigationReadySignal } from '@/services/navigation/readiness';
import { AuthProvider } from '@/services/session/SessionContext';
import { loadSession } from '@/services/session/session';
import { sentryCaptureFunctions } from '@/services/telemetry/sentry';
import { ToastProvider } from '@/ui/foundation/overlays/Toast';
import { useNavigateToEvent } from '../go/event';
import { useAppHasEnteredFromBackground } from '../useAppHasEnteredFromBackground';
import { useDiscoverPageSearchParams, useEventPlaylistSearchParams } from './discover';
import { usePublicEventPageSearchParams } from './event/usePublicEventPageSearchParams';
import { useReceiptPageSearchParams } from './orders';
import { useEventGroupSearchParams, useSafeEventGroupSearchParams } from './organizer';
import {
  useAccountProfilePageSearchParams,
  useFollowingPageSearchParams,
  useGroupProfilePageSearchParams,
} from './people';

const ID = '6764823a2c5db7d012f832b5';
const BLUR = 'LEHV6n%2d2yk8pyo0adR*.7kCMdn';

/** What a route's reader gave at the last draw of its screen. */
const given: Record<string, unknown> = {};

const routeWith = (name: string, useReader: () => unknown) => () => {
  try {
    // biome-ignore lint/correctness/useHookAtTopLevel: the reader is called at each draw; a strict one fails by throwing
    given[name] = useReader();
  } catch (error) {
    given[name] = (error as Error).message;
  }
  return <Text>{name}</Text>;
};

const heard: string[] = [];
function Listener() {
  const [draw, redraw] = useReducer((count: number) => count + 1, 1);
  useAppHasEnteredFromBackground({
    onEntered: () => heard.push(`entered ${draw}`),
    onExited: () => heard.push(`exited ${draw}`),
  });
  return <Text onPress={redraw}>{draw}</Text>;
}

let navigateToEvent: ReturnType<typeof useNavigateToEvent>;

const routes = {
  _layout: () => (
    <NavigationReadyProvider>
      <AuthProvider>
        <ToastProvider>
          <Stack />
          <NavigationReadySignal />
        </ToastProvider>
      </AuthProvider>
    </NavigationReadyProvider>
  ),
  index: () => {
    navigateToEvent = useNavigateToEvent();
    return <Text>home</Text>;
  },
  'e/[url]/_layout': () => <Stack />,
  'e/[url]/index': routeWith('event', usePublicEventPageSearchParams),
  'e/[url]/activity-feed': routeWith('feed', usePublicEventPageSearchParams),
  'f/[url]': routeWith('short', usePublicEventPageSearchParams),
  'groups/[groupId]/_layout': () => {
    given.layout = useSafeEventGroupSearchParams();
    return <Stack />;
  },
  'groups/[groupId]/index': () => <Text>organization</Text>,
  'groups/[groupId]/event': routeWith('group', useEventGroupSearchParams),
  'receipt/[receiptId]': routeWith('receipt', useReceiptPageSearchParams),
  'p/[identifier]': routeWith('account', useAccountProfilePageSearchParams),
  'g/[identifier]': routeWith('organization', useGroupProfilePageSearchParams),
  'c/[slug]': routeWith('playlist', useEventPlaylistSearchParams),
  'discover/trending': routeWith('discover', useDiscoverPageSearchParams),
  following: routeWith('following', useFollowingPageSearchParams),
};

beforeAll(loadSession);

let captureError: jest.SpyInstance;
beforeEach(() => {
  captureError = jest.spyOn(sentryCaptureFunctions, 'captureError').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['/receipt/1?isUsingShortLink=false', 'receipt', { receiptId: '1', isUsingShortLink: false }],
  ['/receipt/1', 'receipt', 'Invalid receipt page search params'],
  ['/receipt/1?isUsingShortLink=yes', 'receipt', 'Invalid isUsingShortLink'],
  ['/p/ada', 'account', { username: 'ada' }],
  [`/g/id:${ID}`, 'organization', { groupId: ID }],
  ['/g/id:ada', 'organization', 'Invalid group profile search params'],
  ['/c/jazz', 'playlist', { slug: 'jazz', location: { type: 'all', location: 'All Locations' } }],
  ['/c/jazz?initialTotalAttending=many', 'playlist', 'Invalid event playlist search params'],
  ['/following', 'following', { withContactsModalOpen: false, initialTab: 'Accounts' }],
])('%s gives the %s screen %j', (initialUrl, name, params) => {
  renderRouter(routes, { initialUrl });
  expect(given[name]).toEqual(params);
});

test('a discover page keeps its own name when another screen lies on top', () => {
  renderRouter(routes, { initialUrl: '/discover/trending?imageUrl=' });
  expect(given.discover).toMatchObject({ slug: 'trending', imageUrl: expect.stringContaining('trending.webp') });
  act(() => router.push('/p/ada'));
  expect(given.discover).toMatchObject({ slug: 'trending' });
});

test.each(['100% house', '%25', BLUR, '{"a":"b+c&d#%41"}'])('%s arrives as it was sent, on every road', (title) => {
  renderRouter(routes, { initialUrl: `/discover/trending?title=${encodeURIComponent(title)}` });
  expect(given.discover).toMatchObject({ title });
  act(() => router.setParams({ blurHash: title }));
  expect(given.discover).toMatchObject({ blurHash: title });
  act(() => router.push({ pathname: '/receipt/[receiptId]', params: { receiptId: title, isUsingShortLink: 'true' } }));
  expect(given.receipt).toMatchObject({ receiptId: title });
});

describe('an event link', () => {
  test('has its first codes, a usable ratio, and knows its page', () => {
    renderRouter(routes, { initialUrl: '/e/neon?t=first&t=second&flyerAspectRatio=wide' });
    expect(given.event).toMatchObject({ url: 'neon', t: 'first', flyerAspectRatio: 1 });
    expect(given.event).toMatchObject({ isUsingShortLink: false, isOnEventPage: true });

    act(() => router.push('/e/neon/activity-feed'));
    expect(given.feed).toMatchObject({ url: 'neon', isOnEventPage: false });
    expect(given.event).toMatchObject({ isOnEventPage: false });
  });

  test('stays a short one when a full one is opened on top', () => {
    renderRouter(routes, { initialUrl: '/f/abc?openWith=guestlist' });
    act(() => router.push('/e/neon'));
    expect(given.short).toMatchObject({
      url: 'abc',
      openWith: 'guestlist',
      isUsingShortLink: true,
      isOnEventPage: false,
    });
  });

  test('carries the preview of a card', () => {
    renderRouter(routes);
    const preview = {
      name: '100% Neon & "Friends"',
      flyer: 'https://pictures.test/a%20b.jpg',
      timezone: 'America/New_York',
      startUtc: '2025-06-01T20:00:00-04:00',
      endUtc: '2025-06-02T03:00:00Z',
      groupName: 'Harbour Nights',
      flyerBlurHash: BLUR,
      multiSessionEvent: { url: 'harbour-nights', name: 'Harbour Nights' },
    };
    act(() => navigateToEvent({ url: 'neon', preRenderedEventDetails: preview }));
    expect(given.event).toMatchObject({
      url: 'neon',
      preRenderedEventDetails: {
        ...preview,
        endUtc: expect.any(String),
        startUtc: '2025-06-02T00:00:00.000Z',
        venueName: 'No Venue Name',
      },
    });
    expect(given.event).not.toHaveProperty('t');

    const drawn = given.event as { preRenderedEventDetails: object };
    act(() => router.push('/p/ada'));
    expect(given.event).not.toBe(drawn);
    expect((given.event as typeof drawn).preRenderedEventDetails).toBe(drawn.preRenderedEventDetails);

    act(() => router.dismissAll());
    act(() => navigateToEvent({ url: 'late', preRenderedEventDetails: { ...preview, endUtc: 'late' } }));
    expect(given.event).toMatchObject({ url: 'late', preRenderedEventDetails: undefined });
    expect(captureError).not.toHaveBeenCalled();
  });

  test('with a bad value is reported once, and the person goes home', async () => {
    renderRouter(routes, { initialUrl: '/e/neon?openWith=camera' });
    expect(await screen.findByText('Redirecting to home page')).toBeOnTheScreen();
    expect(screen.getByText('home')).toBeOnTheScreen();
    expect(given.event).toMatchObject({ url: '', flyerAspectRatio: 1 });
    expect(captureError.mock.calls).toEqual([
      [
        expect.stringContaining(
          '[usePublicEventPageSearchParams] Invalid eventPageParams detected - {"eventPageParams"',
        ),
      ],
    ]);
  });
});

test('a screen hears when people come and go, through the handlers of its last draw', () => {
  renderRouter({ ...routes, index: Listener });
  fireEvent.press(screen.getByText('1'));
  act(() => router.push('/p/ada'));
  act(() => router.back());
  expect(heard).toEqual(['entered 1', 'exited 2', 'entered 2']);
});

test('of several missing values the first is reported', async () => {
  renderRouter(routes, { initialUrl: '/groups/1/event' });
  await screen.findByText('Navigation Error');
  expect(given.group).toEqual({ eventId: '', groupId: '1' });
  expect(captureError.mock.calls).toEqual([
    [
      '[useEventGroupSearchParams] Invalid eventId detected - ' +
        '{"paramType":"undefined","isArray":false,"arrayLength":null,"pathname":"/groups/1/event"}',
    ],
  ]);
});

test('the layout of an organization follows to the one that takes its place', async () => {
  renderRouter(routes, { initialUrl: `/groups/${ID}` });
  await screen.findByText('organization');
  const other = ID.replace('6', '7');
  act(() => router.replace(`/groups/${other}`));
  expect(given.layout).toEqual({ groupId: other });
  act(() => router.push('/following'));
  act(() => router.back());
  expect(given.layout).toEqual({ groupId: other });
});
