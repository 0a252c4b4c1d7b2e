import { settings } from '@/platform/device/settings';

export const appVariant = settings.appVariant || 'production';
export const isBetaApp = appVariant === 'beta';

/** Follows the address that the build was made for, whatever address the debug screens choose later. */
export function getFormattedEnvironment() {
  const { apiUrl, productionOrigin, stagingOrigin } = settings;
  if (!apiUrl) return 'development';
  if (apiUrl === productionOrigin) return 'production';
  return apiUrl === stagingOrigin ? 'staging' : 'development';
}

export function useEnvironment() {
  const environment = getFormattedEnvironment();
  return {
    isDev: environment === 'development',
    isProd: environment === 'production',
    isStaging: environment === 'staging',
  };
}
