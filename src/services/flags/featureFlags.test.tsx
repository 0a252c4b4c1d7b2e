import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ExperimentKey, FeatureFlag } from '@/domain/featureFlags';
import { settings } from '@/platform/device/settings';
import { retryFailedReads } from '../api/queryClient';
import { SplashScreenManagerProvider } from '../navigation/SplashScreenManager';
import { AuthProvider } from '../session/SessionContext';
import { setAuth } from '../session/session';
import { FeatureFlagProvider } from './FeatureFlagProvider';
import { useDynamicConfig } from './useDynamicConfig';
import { useExperiment } from './useExperiment';
import { useFeatureGate } from './useFeatureGate';
import { useVexoFeatureFlagContext } from './VexoFeatureFlagContext';

jest.mock('@/platform/device/settings', () => ({ settings: { apiUrl: 'http://server' } }));

const mockStatsig = { users: [] as object[] };
jest.mock('@statsig/expo-bindings', () => ({
  StatsigClientExpo: class {
    listener = (_: object) => {};
    constructor(_key: string, user: object) {
      mockStatsig.users.push(user);
    }
    on = (_event: string, listener: (_: object) => void) => {
      this.listener = listener;
    };
    initializeAsync = async () => this.listener({ status: 'Ready', values: {} });
    updateUserAsync = async (user: object) => mockStatsig.users.push(user);
    checkGate = () => true;
    getDynamicConfig = () => ({ get: () => 'from Statsig' });
    getExperiment = (name: string) => ({ name, ruleID: 'rule', value: {} });
  },
}));

let setScope: ReturnType<typeof useVexoFeatureFlagContext>['setFeatureFlagState'];

function Screen() {
  setScope = useVexoFeatureFlagContext().setFeatureFlagState;
  const gate = useFeatureGate({ featureFlagKey: FeatureFlag.CANCEL_RSVP });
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

const off = JSON.stringify([false, false, { value: false, name: '', ruleID: '' }, undefined]);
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
    expect(global.fetch).toHaveBeenCalledTimes(1);
  });

  test('on a slow network it is drawn after a second, and takes up what comes late', async () => {
    let respond = (_: object) => {};
    global.fetch = jest.fn(() => new Promise<never>((resolve) => (respond = resolve as typeof respond)));
    renderApp();
    await act(async () => jest.advanceTimersByTime(900));
    expect(screen.toJSON()).toBeNull();
    await act(async () => jest.advanceTimersByTime(100));
    expect(screen.getByText(off)).toBeTruthy();
    await act(async () => respond(answer));
    expect(screen.getByText(on)).toBeTruthy();
  });
});

test('Statsig evaluates for whoever is signed in and for the screen in focus', async () => {
  settings.statSigApiKey = 'client-key';
  renderApp();
  await act(async () => {});
  // An experiment without values has none to give.
  const experiment = { value: undefined, name: 'open_sharecut_v2', ruleID: 'rule' };
  expect(screen.getByText(JSON.stringify([true, false, experiment, 'from Statsig']))).toBeTruthy();

  const { users } = mockStatsig;
  expect(users[0]).toMatchObject({ locale: 'en-US' });
  const { stableID } = (users.at(-1) as { customIDs: { stableID: string } }).customIDs;
  expect(stableID).toHaveLength(36);

  await act(async () => setAuth({ type: 'pin', pinId: 'pin1', pin: 'DOOR01', groupId: 'g', eventId: 'e', token: 't' }));
  expect(users.at(-1)).toMatchObject({ userID: 'pin1' });
  expect(JSON.stringify(users)).not.toContain('DOOR01');

  await act(async () => setScope({ groupId: 'g1', eventId: 'e1' }));
  expect(users.at(-1)).toMatchObject({
    custom: { groupId: 'g1', eventId: 'e1' },
    customIDs: { groupId: 'g1', eventId: 'e1', stableID },
  });

  const told = users.length;
  await act(async () => setScope({ groupId: 'g1', eventId: 'e1' }));
  expect(users).toHaveLength(told);
});
