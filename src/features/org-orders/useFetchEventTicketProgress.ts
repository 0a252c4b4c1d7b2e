import { useQuery } from '@tanstack/react-query';
import { DOOR_CALL } from '@/services/api/doorCalls';
import type { QueryChoices } from '@/services/api/queryChoices';
import { trpc } from '@/services/api/trpc';

/** How many tickets of an event are checked in, and how many are not. */
export const useFetchEventTicketProgress = (input: { eventId: string }, options?: QueryChoices) =>
  useQuery(trpc.events.fetchEventTicketProgress.queryOptions(input, { ...DOOR_CALL, ...options, staleTime: 0 }));
