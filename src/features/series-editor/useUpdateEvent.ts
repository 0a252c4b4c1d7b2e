import { useMutation } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';

type Options<Context> = Parameters<typeof trpc.events.updateEvent.mutationOptions<Context>>[0];

/** Changes an event. The call is pending until the reads on screen have the new record. */
export const useUpdateEvent = <Context>(options?: Options<Context>) =>
  useMutation(
    trpc.events.updateEvent.mutationOptions<Context>({
      ...options,
      async onSettled(result, error, change, ...others) {
        const reachesLaterDates = change.applyTo === 'this-and-all-future';
        if (result) await happened('eventChanged', reachesLaterDates ? {} : { eventId: result._id });
        await options?.onSettled?.(result, error, change, ...others);
      },
    }),
  );
