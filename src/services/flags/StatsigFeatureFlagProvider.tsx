import { useQueries } from '@tanstack/react-query';
import { nativeApplicationVersion } from 'expo-application';
import { createContext, type PropsWithChildren, useContext, useEffect, useMemo, useState } from 'react';
import { getLocale } from '@/platform/device/locale';
import { settings } from '@/platform/device/settings';
import { queryClient } from '../api/queryClient';
import { useRegisterSplashScreenTask, useSplashScreenManager } from '../navigation/SplashScreenManager';
import { captureException } from '../telemetry/sentry';
import { getStableIDSingleton } from '../telemetry/stableId';
import type { Gates, GateUser, TellUser } from './gates';
import { startSampleGates } from './sampleGates';
import { startStatsig } from './statsig';
import { useVexoFeatureFlagContext } from './VexoFeatureFlagContext';

const SPLASH_TASK = 'statsig_initialization';

const GatesContext = createContext<Gates | null>(null);

/** The switches as they stand; null outside the provider and while they are not known. */
export const useGates = () => useContext(GatesContext);

export function StatsigFeatureFlagProvider({ children }: PropsWithChildren) {
  useRegisterSplashScreenTask(SPLASH_TASK);
  const { markTaskComplete } = useSplashScreenManager();
  const user = useGateUser();
  const [gates, setGates] = useState<Gates | null>(null);
  const [tellUser, setTellUser] = useState<TellUser>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for the life of the app; later users follow below
  useEffect(() => {
    const start = settings.statSigApiKey ? startStatsig : startSampleGates;
    start(user, setGates)
      .catch((error): TellUser => {
        captureException(error);
        return async () => ({ success: false });
      })
      .then((tell) => {
        setTellUser(() => tell);
        markTaskComplete(SPLASH_TASK);
      });
  }, []);

  // A lost answer must not count as "off". As a query it is fetched again by retries, a pull and a new network.
  const askedFor = tellUser && user.stableID ? [user] : [];
  const queries = askedFor.map((user) => ({
    queryKey: ['gates', user],
    queryFn: () => demandGates(tellUser, user),
    gcTime: 0,
  }));
  useQueries({ queries }, queryClient);

  return tellUser ? <GatesContext value={gates}>{children}</GatesContext> : null;
}

async function demandGates(tellUser: TellUser | undefined, user: GateUser) {
  const answer = await tellUser?.(user);
  if (!answer?.success) throw answer?.error ?? new Error('The feature gates are not known');
  return answer;
}

function useGateUser(): GateUser {
  const { accountId, groupId, eventId } = useVexoFeatureFlagContext();
  const [stableID, setStableID] = useState<string>();
  const locale = getLocale();

  useEffect(() => {
    getStableIDSingleton().then(setStableID, (error) => captureException(error));
  }, []);

  // A new user is sent to the gate service, so it must be a new object only when something has changed.
  return useMemo(
    () => ({
      userID: accountId,
      stableID,
      locale,
      appVersion: nativeApplicationVersion ?? undefined,
      custom: { groupId, eventId },
      customIDs: { groupId, eventId, stableID },
    }),
    [accountId, locale, groupId, eventId, stableID],
  );
}
