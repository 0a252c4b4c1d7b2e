import { trpc } from '../trpc';
import { useWrite } from '../useWrite';

type Options = Parameters<typeof trpc.events.calculateTicketPrice.mutationOptions>[0];

/** All three prices of a ticket type from the one that the organizer typed. */
export const useCalculateTicketPrice = (options?: Options) =>
  useWrite(trpc.events.calculateTicketPrice.mutationOptions(options), { changes: 'nothing' });
