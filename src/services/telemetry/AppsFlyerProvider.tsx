/*
 * Starts the attribution client after the provider has mounted and hands it down through a
 * context. The context holds null until loading is done, and keeps it when there is no key, no
 * client or loading fails.
 */
import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { settings } from '@/platform/device/settings';
import { type AppsFlyerClient, loadAppsFlyer } from '@/platform/vendors/appsFlyer';
import { captureException } from './sentry';

const AppsFlyerContext = createContext<AppsFlyerClient | null>(null);

/** The attribution client; null until it is ready, and where there is none. */
export const useAppsFlyer = () => useContext(AppsFlyerContext);

export function AppsFlyerProvider({ children }: PropsWithChildren) {
  const [client, setClient] = useState<AppsFlyerClient | null>(null);

  useEffect(() => {
    // Loading may end after the unmount; the client is then dropped instead of being set.
    let isMounted = true;
    initAppsFlyer()
      .then((started) => isMounted && setClient(started))
      .catch((error) => captureException(error));
    return () => {
      isMounted = false;
    };
  }, []);

  return <AppsFlyerContext value={client}>{children}</AppsFlyerContext>;
}

async function initAppsFlyer() {
  // Without a key, loadAppsFlyer is not even called.
  if (!settings.appsFlyerKey) return null;
  const client = await loadAppsFlyer();
  client?.initSdk(
    {
      devKey: settings.appsFlyerKey,
      isDebug: false,
      appId: settings.appsFlyerAppId,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
      timeToWaitForATTUserAuthorization: 10,
    },
    () => console.log('Appsflyer Init'),
    (error) => {
      captureException(error);
      console.log('AppsFlyer initSdk error:', error);
    },
  );
  return client;
}
