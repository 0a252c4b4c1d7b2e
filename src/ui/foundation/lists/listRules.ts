import { useState } from 'react';
import { happened } from '@/services/api/happened';
import { retryFailedReads } from '@/services/api/queryClient';
import { captureException } from '@/services/telemetry/sentry';
import { useToast } from '../overlays/Toast';
import { Spacing } from '../tokens/measures';

/** The space between rows; what is no valid space becomes the usual one. */
export const validGap = (gap: unknown) => (typeof gap === 'number' && gap >= 0 ? gap : Spacing.M);

/** How many skeletons stand for the rows to come. */
export const validCount = (count: unknown) => (typeof count === 'number' && count >= 1 && count <= 100 ? count : 4);

export type Refresh = () => Promise<unknown>;

/** The error in the result of one or several `refetch` calls. A call that another one has replaced doesn't count. */
function reloadFailureIn(result: unknown): unknown {
  if (Array.isArray(result)) return result.map(reloadFailureIn).find(Boolean);
  const { isRefetchError, isFetching, error, value } = (result ?? {}) as Record<string, unknown>;
  return isRefetchError && !isFetching ? error : value && reloadFailureIn(value);
}

/** Says that a reload has failed. The old rows stay, and would pass for new ones. */
export function useReload(refresh?: Refresh): Refresh {
  const { showFailure } = useToast();
  return async () => {
    const error = reloadFailureIn(await refresh?.());
    if (error) showFailure(error);
  };
}

/** The state of a pull to refresh. It ends however the reload ends. */
export function useRefresh(refresh?: Refresh) {
  const [refreshing, setRefreshing] = useState(false);
  const reload = useReload(refresh);
  const onRefresh = () => {
    setRefreshing(true);
    Promise.all([reload(), retryFailedReads(), happened('rightsWanted')])
      .catch((error) => captureException(error))
      .finally(() => setRefreshing(false));
  };
  return { refreshing, onRefresh };
}
