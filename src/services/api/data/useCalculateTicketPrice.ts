import { useMutation } from '@tanstack/react-query';
import { trpc } from '../trpc';

type Options = Parameters<typeof trpc.events.calculateTicketPrice.mutationOptions>[0];

/** All three prices of a ticket type from the one that the organizer typed. */
export const useCalculateTicketPrice = (options?: Options) =>
  useMutation(trpc.events.calculateTicketPrice.mutationOptions(options));
