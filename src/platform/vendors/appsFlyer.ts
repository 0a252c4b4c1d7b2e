import type appsFlyer from 'react-native-appsflyer';
import { buildInfo } from '../device/buildInfo';

export type AppsFlyerClient = Pick<typeof appsFlyer, 'initSdk' | 'logEvent' | 'setCustomerUserId'>;

/** Loads the library on demand; null in the sandbox client. */
export async function loadAppsFlyer(): Promise<AppsFlyerClient | null> {
  return buildInfo.isSandboxClient ? null : (await import('react-native-appsflyer')).default;
}
