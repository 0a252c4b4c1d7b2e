import { isStoreReviewAvailable, requestStoreReview } from '@/platform/other-apps/storeReview';
import { addToCounter, readCounter } from '@/platform/storage/counters';
import { useSentry } from '@/services/telemetry/sentry';

type ReviewCounter = 'viewed-receipt' | 'created-event' | 'transferred-balance';

/** The 2nd, 5th, 10th and 20th time, counted from 0. */
const OCCASIONS = [1, 4, 9, 19];

/** Counts an action that people are glad about, and on some occasions asks for a review. */
export function useDetermineIfShouldShowAppReviewModal(counterKey: ReviewCounter) {
  const { requestAppStoreReview } = useRequestAppStoreReview();

  const showAppStoreModalIfNecessary = async (delayMs?: number) => {
    const count = await readCounter(counterKey);
    void addToCounter(counterKey);
    if (OCCASIONS.includes(count)) await requestAppStoreReview(delayMs);
  };

  return { showAppStoreModalIfNecessary };
}

function useRequestAppStoreReview() {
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
