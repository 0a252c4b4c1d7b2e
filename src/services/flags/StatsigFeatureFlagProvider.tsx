import { nativeApplicationVersion } from 'expo-application';
import { createContext, type PropsWithChildren, useContext, useEffect, useMemo, useState } from 'react';
import { getLocale } from '@/platform/device/locale';
import { settings } from '@/platform/device/settings';
import { useRegisterSplashScreenTask, useSplashScreenManager } from '../navigation/SplashScreenManager';
import { captureException } from '../telemetry/sentry';
import { getStableIDSingleton } from '../telemetry/stableId';
import type { Gates, GateUser, TellUser } from './gates';
import { startSampleGates } from './sampleGates';
import { startStatsig } from './statsig';
import { useVexoFeatureFlagContext } from './VexoFeatureFlagContext';

const SPLASH_TASK = 'statsig_initialization';

const GatesContext = createContext<Gates | null>(null);

/** The switches as they stand; null outside the provider and when they could not be had. */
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
        return async () => {};
      })
      .then((tell) => {
        setTellUser(() => tell);
        markTaskComplete(SPLASH_TASK);
      });
  }, []);

  useEffect(() => {
    tellUser?.(user);
  }, [tellUser, user]);

  return tellUser ? <GatesContext value={gates}>{children}</GatesContext> : null;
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
