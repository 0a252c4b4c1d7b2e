import { useAppsFlyer } from './AppsFlyerProvider';
import { captureException } from './sentry';
import { withoutSecrets } from './withoutSecrets';

/** Tells the attribution service of an order or RSVP. The purchase never waits for it, and it never fails. */
export function useTrackAppsflyerPurchase() {
  const client = useAppsFlyer();
  return async (values?: object | null) => {
    if (!client || !values) return;
    try {
      await client.logEvent('af_purchase', withoutSecrets(values));
    } catch (error) {
      captureException(error);
    }
  };
}
