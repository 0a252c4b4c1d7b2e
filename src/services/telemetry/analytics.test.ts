/*
 * Checks what leaves the app through the two analytics clients, with the vendors, the settings and
 * the route parameters mocked. Both trackers are taken from their hooks once, and each call reads
 * the session anew, so `setAuth` decides who an event belongs to. The tests cover merging order,
 * removed fields and failures that must not reach the caller.
 */
import { renderHook } from '@testing-library/react-native';
import { type RudderStackClient, rudderStack } from '@/platform/vendors/rudderStack';
import { setAuth } from '../session/session';
import { getStableIDSingleton } from './stableId';
import { useMixpanel } from './useMixpanel';
import { useTrackRudderStackEvent } from './useTrackRudderStackEvent';

// The RudderStack client is null unless its key and its URL are both set, and Mixpanel doesn't
// start without a key, so all three need a value.
jest.mock('@/platform/device/settings', () => ({
  settings: { mixpanelKey: 'key', rudderStackWriteKey: 'key', rudderStackDataPlaneUrl: 'https://plane' },
}));

jest.mock('@/platform/vendors/rudderStack', () => ({
  rudderStack: {
    track: jest.fn(),
    screen: jest.fn(),
    identify: jest.fn(),
    // Mixpanel takes its `distinct_id` from this id, although RudderStack supplies it.
    getRudderContext: async () => ({ traits: { anonymousId: 'anonymous' } }),
  },
}));
const { track, screen } = jest.mocked(rudderStack as RudderStackClient);

const mockMixpanel = { registerSuperProperties: jest.fn(), identify: jest.fn(), track: jest.fn() };
// The factory runs before the constant above is assigned, so the object is read only when
// `startMixpanel` is called. Jest lets a factory refer to it because its name starts with `mock`.
jest.mock('@/platform/vendors/mixpanel', () => ({ startMixpanel: async () => mockMixpanel }));

jest.mock('../navigation/useOwnParams', () => ({
  useOwnParams: () => ({ url: 'neon-harbour', token: 'secret', place: 'route' }),
}));

const account = { type: 'account', userId: 'u1', token: 'secret' } as const;

beforeEach(() => {
  // This forgets calls but keeps implementations: one set with `mockImplementation` still applies
  // in the tests that follow.
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  setAuth(account);
});

describe('Mixpanel', () => {
  // Rendering once is enough, because only the route parameters are fixed at render time and the
  // mock returns the same ones each time.
  const { trackEvent } = renderHook(useMixpanel).result.current;

  test('gets the event, the person and the parameters of the screen, but no secret', async () => {
    await trackEvent({
      eventName: 'Mobile-  Share-  Event Page',
      mixpanelEventParams: { place: 'event', agent: 'event', orderId: 'ticket', accountOrderId: 'ticket' },
    });
    // The route's `place` replaces the event's, and the fixed `agent` replaces both. The route's
    // `token` and the two order ids are gone.
    expect(mockMixpanel.track).toHaveBeenCalledWith('Mobile-  Share-  Event Page', {
      userId: 'u1',
      url: 'neon-harbour',
      place: 'route',
      agent: 'mobile-app',
    });
    expect(mockMixpanel.identify).toHaveBeenCalledWith('u1');
    expect(mockMixpanel.registerSuperProperties.mock.calls[0][0]).toMatchObject({ distinct_id: 'anonymous' });
  });

  test('an event is sent although super properties fail, and for nobody in particular when signed out', async () => {
    setAuth(null);
    // Super properties have a try block of their own in `send`, so this error is reported and
    // `track` still runs.
    mockMixpanel.registerSuperProperties.mockImplementation(() => {
      throw new Error('refused');
    });
    await trackEvent({ eventName: 'Mobile- Screenshot' });
    expect(mockMixpanel.track.mock.calls[0][1].userId).toBeUndefined();
    expect(mockMixpanel.identify).not.toHaveBeenCalled();
  });

  test('a failing client fails nobody', async () => {
    mockMixpanel.track.mockImplementationOnce(() => {
      throw new Error('refused');
    });
    await expect(trackEvent({ eventName: 'Mobile- Screenshot' })).resolves.toBeUndefined();
  });
});

describe('RudderStack', () => {
  const trackers = renderHook(useTrackRudderStackEvent).result.current;

  test('an event carries its value, the ids and what the caller and the experiment add', async () => {
    const experiment = { name: 'open_sharecut_v2', value: true, ruleID: 'r1' };
    const params = { sessionID: 's1', environment: 'mine', orderId: 'ticket' };
    await trackers.trackEventCardClick('e1', { params, experiment });
    // `sessionID` has moved into the ids, the caller's `environment` has replaced the computed
    // one, and `orderId` has been removed.
    expect(track).toHaveBeenCalledWith('event_card_click', {
      value: 'e1',
      userId: 'u1',
      statsigCustomIDs: ['stableID', await getStableIDSingleton(), 'sessionID', 's1'],
      environment: 'mine',
      experimentName: 'open_sharecut_v2',
      experimentValue: true,
      experimentRuleID: 'r1',
    });
  });

  test('a profile view is a screen and then an event', async () => {
    const sent: string[] = [];
    // Both mocks write to one list, because separate call records wouldn't show which came first.
    screen.mockImplementation(async (name) => void sent.push(`screen ${name}`));
    track.mockImplementation(async (name, properties) => void sent.push(`track ${name} ${properties?.value}`));
    await trackers.trackGroupProfileView('g1');
    expect(sent).toEqual(['screen group_profile_view', 'track group_profile_view g1']);
  });

  test('a failing client fails nobody', async () => {
    screen.mockRejectedValue(new Error('refused'));
    await expect(trackers.trackSearchScreenView()).resolves.toBeUndefined();
  });
});
