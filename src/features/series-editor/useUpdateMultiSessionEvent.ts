import { useMutation } from '@tanstack/react-query';
import { queryClient, type RouterInputs, trpc } from '@/services/api/trpc';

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
        const { id, groupId } = change;
        const { getMultiSessionEvent } = trpc.multiSessionEvents;
        // Its public page, which an organizer looks at next, is known by another key.
        void queryClient.invalidateQueries({ ...getMultiSessionEvent.pathFilter(), refetchType: 'none' });
        await queryClient.refetchQueries(getMultiSessionEvent.queryFilter({ id, groupId }));
        await onSuccess?.(change);
      },
    }),
  );
