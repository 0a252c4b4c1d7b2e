import { settings } from '@/platform/device/settings';
import { getFormattedEnvironment } from '../environment';
import { type DynamicConfig, type GateSource, PATIENCE_MS } from './gates';

export const startStatsig: GateSource = async (user, publish) => {
  const { StatsigClientExpo } = await import('@statsig/expo-bindings');
  const client = new StatsigClientExpo(settings.statSigApiKey, user, {
    environment: { tier: getFormattedEnvironment() },
    // In a browser the address may hold a sign-in link's token or an order's id.
    includeCurrentPageUrlWithEvents: false,
  });
  client.on('values_updated', ({ status, values }) => {
    if (status !== 'Ready') return;
    publish(
      values && {
        checkGate: (key) => client.checkGate(key),
        getExperiment: (key) => client.getExperiment(key),
        getDynamicConfig: (key) => client.getDynamicConfig(key) as DynamicConfig,
      },
    );
  });
  await client.initializeAsync({ timeoutMs: PATIENCE_MS });
  return (nextUser) => client.updateUserAsync(nextUser);
};
