import { isStoreReviewAvailable, requestStoreReview } from '@/platform/other-apps/storeReview';
import { useSentry } from '@/services/telemetry/sentry';

export function useRequestAppStoreReview() {
  const { captureException } = useSentry();

  /** Asks for a review in the store, a moment after what the person came for. */
  const requestAppStoreReview = async (delayMs = 5000) => {
    try {
      await isStoreReviewAvailable();
    } catch (error) {
      captureException(error);
      return;
    }
    setTimeout(() => requestStoreReview().catch(() => {}), delayMs);
  };

  return { requestAppStoreReview };
}
