/*
 * Renders the flag providers around a probe screen that prints the hooks' results as JSON, and
 * drives them with fake timers and a replaced fetch. The first group covers the server's sample
 * switches: waiting, failing, a 404 and a late answer. The last test sets a Statsig key on the
 * shared settings mock, which turns the provider to the other source from then on, so tests
 * without a key have to run before it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ExperimentKey, FeatureFlag } from '@/domain/featureFlags';
import { settings } from '@/platform/device/settings';
import { queryClient, retryFailedReads } from '../api/queryClient';
import { SplashScreenManagerProvider } from '../navigation/SplashScreenManager';
import { AuthProvider } from '../session/SessionContext';
import { setAuth } from '../session/session';
import { FeatureFlagProvider } from './FeatureFlagProvider';
import { useDynamicConfig } from './useDynamicConfig';
import { useExperiment } from './useExperiment';
import { useFeatureGate } from './useFeatureGate';
import { useVexoFeatureFlagContext } from './VexoFeatureFlagContext';

jest.mock('@/platform/device/settings', () => ({ settings: { apiUrl: 'http://server' } }));

let setScope: ReturnType<typeof useVexoFeatureFlagContext>['setFeatureFlagState'];

function Screen() {
  setScope = useVexoFeatureFlagContext().setFeatureFlagState;
  const gate = useFeatureGate({ featureFlagKey: FeatureFlag.CANCEL_RSVP });
  // Stays false even in `on`, where this same gate is open: `enabled` wins over the answer.
  const disabled = useFeatureGate({ featureFlagKey: FeatureFlag.CANCEL_RSVP, enabled: false });
  const experiment = useExperiment({ experimentKey: ExperimentKey.OPEN_SHARECUT_V2 });
  const config = useDynamicConfig({ dynamicConfigKey: 'app_update_config' });
  return <Text>{JSON.stringify([gate.value, disabled.value, experiment, config?.get('show', 'unset')])}</Text>;
}

const renderApp = () =>
  render(
    <SplashScreenManagerProvider>
      <AuthProvider>
        <FeatureFlagProvider>
          <Screen />
        </FeatureFlagProvider>
      </AuthProvider>
    </SplashScreenManagerProvider>,
  );

/**
 * JSON writes the undefined of an absent config as null, here and in Screen alike. The empty name
 * is useExperiment's fallback while there are no gates.
 */
const off = JSON.stringify([false, false, { value: false, name: '', ruleID: '' }, undefined]);
/**
 * The experiment's true is the first value of { enabled: true }. The config's false is the
 * server's own, as a missing key would print "unset".
 */
const on = JSON.stringify([true, false, { value: true, name: 'open_sharecut_v2', ruleID: '' }, false]);
const answer = {
  ok: true,
  json: async () => ({
    gates: { cancel_rsvp: true },
    experiments: { open_sharecut_v2: { enabled: true } },
    dynamicConfigs: { app_update_config: { show: false } },
  }),
};

beforeEach(() => jest.useFakeTimers());
// The client is shared by the whole module, so queries left by one test would still be there in
// the next.
afterEach(() => queryClient.clear());

describe('without a Statsig key', () => {
  test('the first screen waits for the switches of the server', async () => {
    let respond = (_: object) => {};
    global.fetch = jest.fn(() => new Promise<never>((resolve) => (respond = resolve as typeof respond)));
    renderApp();
    expect(screen.toJSON()).toBeNull();

    await act(async () => respond(answer));
    expect(screen.getByText(on)).toBeTruthy();
    expect(global.fetch).toHaveBeenCalledWith('http://server/sample-gates');
  });

  test('without a network it is drawn at once, everything off until a retry', async () => {
    jest.spyOn(console, 'warn').mockImplementation();
    global.fetch = jest.fn().mockRejectedValue(new TypeError('Network request failed'));
    renderApp();
    await act(async () => {});
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    expect(screen.getByText(off)).toBeTruthy();

    global.fetch = jest.fn().mockResolvedValue(answer);
    await act(() => retryFailedReads());
    expect(screen.getByText(on)).toBeTruthy();
    await act(async () => setScope({ groupId: 'g1' }));
    // This mock was put in just before the retry, which makes the one call. The new scope makes a
    // new query, but that is given the kept answer.
    expect(global.fetch).toHaveBeenCalledTimes(1);
  });

  test('a server that has none is not asked again', async () => {
    global.fetch = jest.fn().mockResolvedValue({ ok: false, status: 404 });
    renderApp();
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    await act(() => retryFailedReads());
    // A 404 becomes an empty set of answers and counts as a success, so neither the gate query nor
    // the retry has anything left to fetch.
    expect(global.fetch).toHaveBeenCalledTimes(1);
  });

  test('on a slow network it is drawn after a second, and takes up what comes late', async () => {
    let respond = (_: object) => {};
    global.fetch = jest.fn(() => new Promise<never>((resolve) => (respond = resolve as typeof respond)));
    renderApp();
    await act(async () => jest.advanceTimersByTime(900));
    expect(screen.toJSON()).toBeNull();
    // 900 + 100 reaches PATIENCE_MS, 1000, when the start stops waiting although the request is
    // still open.
    await act(async () => jest.advanceTimersByTime(100));
    expect(screen.getByText(off)).toBeTruthy();
    await act(async () => respond(answer));
    expect(screen.getByText(on)).toBeTruthy();
  });
});

/** Stands in for the gate service. Its client writes what it sends backwards. */
function answerAsStatsig() {
  const service = { asked: [] as object[], isOnline: true };
  const gate = { name: 'cancel_rsvp', value: true, rule_id: 'rule', secondary_exposures: [] };
  const answer = JSON.stringify({
    ...{ has_updates: true, time: 1, hash_used: 'none' },
    ...{ feature_gates: { cancel_rsvp: gate }, dynamic_configs: {}, layer_configs: {} },
  });
  global.fetch = jest.fn(async (address: string, { body }: RequestInit) => {
    // Each answer takes 200 ms, which leaves a gap where a gate could close. The online check
    // comes after it and before the user is noted, so a failed request doesn't appear in `asked`.
    await new Promise((resolve) => setTimeout(resolve, 200));
    if (!service.isOnline) throw new TypeError('Network request failed');
    const text = Buffer.from([...String(body)].reverse().join(''), 'base64').toString();
    if (address.includes('/initialize')) service.asked.push(JSON.parse(text).user);
    return { ok: true, status: 200, headers: new Headers(), text: async () => answer };
  }) as never;
  return service;
}

test('Statsig evaluates for whoever is signed in and for the screen in focus, and closes no gate meanwhile', async () => {
  settings.statSigApiKey = 'client-key';
  jest.spyOn(console, 'error').mockImplementation();
  const service = answerAsStatsig();
  renderApp();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  const isOpen = () => JSON.parse(screen.getByText(/^\[/).props.children)[0];
  const stableID = expect.stringMatching(/^.{36}$/);
  expect(service.asked[0]).toMatchObject({ locale: 'en-US', customIDs: { stableID } });

  const change = async (to: () => void) => {
    await act(async () => to());
    // Ten steps of 50 ms make 500, well past the 200 ms of an answer, so the gate is looked at
    // before, while and after the new user's values arrive.
    for (let moments = 0; moments < 10; moments++) {
      await act(() => jest.advanceTimersByTimeAsync(50));
      expect(isOpen()).toBe(true);
    }
  };
  await change(() => setAuth({ type: 'pin', pinId: 'pin1', pin: 'DOOR01', groupId: 'g', eventId: 'e', token: 't' }));
  expect(service.asked.at(-1)).toMatchObject({ userID: 'pin1' });
  expect(JSON.stringify(service.asked)).not.toContain('DOOR01');

  service.isOnline = false;
  const scope = { groupId: 'g1', eventId: 'e1' };
  await change(() => setScope(scope));
  service.isOnline = true;
  // The failed request has left the old values in place; a retry of the query now gets through
  // with the new scope.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(service.asked.at(-1)).toMatchObject({ custom: scope, customIDs: { ...scope, stableID } });

  const told = service.asked.length;
  // For equal ids in a new object the reducer keeps its old scope, so the user and the query key
  // stay the same and nothing is sent.
  await change(() => setScope({ ...scope }));
  expect(service.asked).toHaveLength(told);
});
