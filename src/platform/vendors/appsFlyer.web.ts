import type { AppsFlyerClient } from './appsFlyer';

export const loadAppsFlyer = async (): Promise<AppsFlyerClient | null> => null;
