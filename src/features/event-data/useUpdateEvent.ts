import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import type { Drawing } from '@/services/api/wishes';

type Options = Parameters<typeof trpc.events.updateEvent.mutationOptions>[0];
type Change = RouterInputs['events']['updateEvent'];

/** Changes an event. The call is pending until the reads on screen have the new record. */
export const useUpdateEvent = (options?: Options, shows?: (change: Change) => Drawing[]) =>
  useWrite(trpc.events.updateEvent.mutationOptions(options), {
    changes: ({ _id: eventId, applyTo }) => ({ eventChanged: applyTo === 'this-and-all-future' ? {} : { eventId } }),
    shows,
    thing: ({ _id }) => `event ${_id}`,
    endsWhenShown: true,
  });
