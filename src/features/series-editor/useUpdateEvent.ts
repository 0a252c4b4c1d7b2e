import { queryClient } from '@/services/api/queryClient';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

type Change = RouterInputs['events']['updateEvent'];
type Options<Context> = Parameters<typeof trpc.events.updateEvent.mutationOptions<Context>>[0] & {
  /** Tells from the newest record whether the change was made, for when the answer got lost. */
  isMade?: (change: Change) => Promise<boolean>;
};

const hasStatus = async ({ _id: eventId, status }: Change) =>
  (await queryClient.fetchQuery(trpc.events.getEvent.queryOptions({ eventId }))).status === status;

/** Changes an event. The call is pending until the reads on screen have the new record. */
export const useUpdateEvent = <Context>({ isMade = hasStatus, ...options }: Options<Context> = {}) =>
  useWrite(trpc.events.updateEvent.mutationOptions<Context>(options), {
    changes: ({ _id: eventId, applyTo }) => ({ eventChanged: applyTo === 'this-and-all-future' ? {} : { eventId } }),
    wasDone: async (change) => ((await isMade(change)) ? { _id: change._id, success: true } : undefined),
    thing: ({ _id }) => `event ${_id}`,
    endsWhenShown: true,
  });
