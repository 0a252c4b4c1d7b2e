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

const {
  stripePublishableKey: STRIPE_PUBLISHABLE_KEY,
  stripeBetaPublishableKey: BETA_STRIPE_PUBLISHABLE_KEY,
  stripeDevPublishableKey: DEV_STRIPE_PUBLISHABLE_KEY,
} = settings;

/** The environment wins over the build variant: a beta build of the production server takes real payments. */
export function stripePublishableKey() {
  if (getFormattedEnvironment() === 'production') return STRIPE_PUBLISHABLE_KEY;
  return isBetaApp ? BETA_STRIPE_PUBLISHABLE_KEY : DEV_STRIPE_PUBLISHABLE_KEY;
}

export function useEnvironment() {
  const environment = getFormattedEnvironment();
  return {
    isDev: environment === 'development',
    isProd: environment === 'production',
    isStaging: environment === 'staging',
  };
}
