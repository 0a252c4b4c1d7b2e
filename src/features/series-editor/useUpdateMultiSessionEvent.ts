import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import type { Drawing } from '@/services/api/wishes';

type Change = RouterInputs['multiSessionEvents']['updateMultiSessionEvent'];

export interface SeriesUpdateOptions {
  onSuccess?: (change: Change) => unknown;
  onError?: (error: { message: string }, change: Change) => unknown;
}

/** Changes a series. The call is pending until the reads on screen have the new record. */
export const useUpdateMultiSessionEvent = (
  { onSuccess, onError }: SeriesUpdateOptions = {},
  shows?: (change: Change) => Drawing[],
) =>
  useWrite(
    trpc.multiSessionEvents.updateMultiSessionEvent.mutationOptions({
      onSuccess: (_result, change) => onSuccess?.(change),
      onError,
    }),
    {
      changes: ({ id }) => ({ seriesChanged: { id } }),
      shows,
      thing: ({ id }) => `series ${id}`,
      endsWhenShown: true,
    },
  );
