import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

type Options<Context> = Parameters<typeof trpc.events.updateEvent.mutationOptions<Context>>[0];

/** Changes an event. The call is pending until the reads on screen have the new record. */
export const useUpdateEvent = <Context>(options?: Options<Context>) =>
  useWrite(trpc.events.updateEvent.mutationOptions<Context>(options), {
    changes: ({ _id: eventId, applyTo }) => ({ eventChanged: applyTo === 'this-and-all-future' ? {} : { eventId } }),
    thing: ({ _id }) => `event ${_id}`,
    endsWhenShown: true,
  });
