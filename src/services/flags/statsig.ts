import { settings } from '@/platform/device/settings';
import { getFormattedEnvironment } from '../environment';
import { getStableIDSingleton } from '../telemetry/stableId';
import { type DynamicConfig, type GateSource, PATIENCE_MS } from './gates';

export const startStatsig: GateSource = async (user, publish) => {
  // The client stores its values under this id, and would lose them if it changed later.
  const stableID = await getStableIDSingleton();
  const firstUser = { ...user, stableID, customIDs: { ...user.customIDs, stableID } };
  const { StatsigClientExpo } = await import('@statsig/expo-bindings');
  const client = new StatsigClientExpo(settings.statSigApiKey, firstUser, {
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

  let wanted = user;
  return async (nextUser) => {
    wanted = nextUser;
    // The client drops its values as soon as it is given another user, so the new ones are fetched before that.
    await client.dataAdapter.prefetchData(nextUser);
    const isHere = wanted === nextUser && !!client.dataAdapter.getDataSync(nextUser);
    return isHere ? client.updateUserSync(nextUser, { disableBackgroundCacheRefresh: true }) : { success: false };
  };
};
