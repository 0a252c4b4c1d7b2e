import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

type Change = RouterInputs['multiSessionEvents']['updateMultiSessionEvent'];

export interface SeriesUpdateOptions<Context = unknown> {
  onMutate?: (change: Change) => Promise<Context>;
  onSuccess?: (change: Change) => unknown;
  onError?: (error: { message: string }, change: Change, context?: Context) => unknown;
}

/** Changes a series. The call is pending until the reads on screen have the new record. */
export const useUpdateMultiSessionEvent = <Context>({ onSuccess, ...options }: SeriesUpdateOptions<Context> = {}) =>
  useWrite(
    trpc.multiSessionEvents.updateMultiSessionEvent.mutationOptions<Context>({
      ...options,
      onSuccess: (_result, change) => onSuccess?.(change),
    }),
    {
      changes: ({ id }) => ({ seriesChanged: { id } }),
      thing: ({ id }) => `series ${id}`,
      endsWhenShown: true,
    },
  );
