import { saysTheSame } from '@/domain/objects';
import { queryClient } from '@/services/api/queryClient';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

const { getMultiSessionEvent, updateMultiSessionEvent } = trpc.multiSessionEvents;

type Change = RouterInputs['multiSessionEvents']['updateMultiSessionEvent'];

export interface SeriesUpdateOptions<Context = unknown> {
  onMutate?: (change: Change) => Promise<Context>;
  onSuccess?: (change: Change) => unknown;
  onError?: (error: { message: string }, change: Change, context?: Context) => unknown;
}

async function isMade({ id, groupId, total, endDate, name, description, flyer, status }: Change) {
  const series = await queryClient.fetchQuery(getMultiSessionEvent.queryOptions({ id, groupId }));
  const { ending } = series.eventTemplate.recurrence;
  const [count, end] = ending.hasEndDate ? [undefined, ending.endDate] : [ending.nOccurrences, undefined];
  const wishes = [
    [name, series.name],
    [description, series.description],
    [flyer, series.flyer],
    [status, series.status],
    [total, count],
    [endDate, end],
  ];
  return wishes.every(([wish, held]) => wish === undefined || saysTheSame(wish, held));
}

/** Changes a series. The call is pending until the reads on screen have the new record. */
export const useUpdateMultiSessionEvent = <Context>({ onSuccess, ...options }: SeriesUpdateOptions<Context> = {}) =>
  useWrite(
    updateMultiSessionEvent.mutationOptions<Context>({
      ...options,
      onSuccess: (_result, change) => onSuccess?.(change),
    }),
    {
      changes: ({ id }) => ({ seriesChanged: { id } }),
      wasDone: async (change) => ((await isMade(change)) ? { success: true } : undefined),
      thing: ({ id }) => `series ${id}`,
      endsWhenShown: true,
    },
  );
