import { useMutation } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { type RouterInputs, trpc } from '@/services/api/trpc';

type Change = RouterInputs['multiSessionEvents']['updateMultiSessionEvent'];

export interface SeriesUpdateOptions<Context = unknown> {
  onMutate?: (change: Change) => Promise<Context>;
  onSuccess?: (change: Change) => unknown;
  onError?: (error: { message: string }, change: Change, context?: Context) => unknown;
}

/** Changes a series. The caller hears of the success once the new record is here. */
export const useUpdateMultiSessionEvent = <Context>({
  onMutate,
  onSuccess,
  onError,
}: SeriesUpdateOptions<Context> = {}) =>
  useMutation(
    trpc.multiSessionEvents.updateMultiSessionEvent.mutationOptions<Context>({
      onMutate,
      onError,
      async onSuccess(_result, change) {
        await happened('seriesChanged', { id: change.id });
        await onSuccess?.(change);
      },
    }),
  );
