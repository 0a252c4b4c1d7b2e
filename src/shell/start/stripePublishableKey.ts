import { settings } from '@/platform/settings';
import { getFormattedEnvironment, isBetaApp } from '@/services/environment';

/** The environment wins over the build variant: a beta build of the production server takes real payments. */
export function stripePublishableKey() {
  if (getFormattedEnvironment() === 'production') return settings.stripePublishableKey;
  return isBetaApp ? settings.stripeBetaPublishableKey : settings.stripeDevPublishableKey;
}
