import { useState } from 'react';
import { happened } from '@/services/api/happened';
import { retryFailedReads } from '@/services/api/queryClient';
import { captureException } from '@/services/telemetry/sentry';
import { Spacing } from '../tokens/measures';

/** The space between rows; what is no valid space becomes the usual one. */
export const validGap = (gap: unknown) => (typeof gap === 'number' && gap >= 0 ? gap : Spacing.M);

/** How many skeletons stand for the rows to come. */
export const validCount = (count: unknown) => (typeof count === 'number' && count >= 1 && count <= 100 ? count : 4);

export type Refresh = () => Promise<unknown>;

/** The state of a pull to refresh. It ends however the reload ends. */
export function useRefresh(refresh?: Refresh) {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = () => {
    setRefreshing(true);
    Promise.resolve()
      .then(() => Promise.all([refresh?.(), retryFailedReads(), happened('rightsWanted')]))
      .catch((error) => captureException(error))
      .finally(() => setRefreshing(false));
  };
  return { refreshing, onRefresh };
}
