import { settings } from '@/platform/device/settings';
import { getFormattedEnvironment, isBetaApp } from '@/services/environment';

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
