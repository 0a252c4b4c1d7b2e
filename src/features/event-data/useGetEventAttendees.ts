import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

export type GuestlistEntry = RouterOutputs['events']['fetchEventGuestlist']['guestlist'][number];

/** One page of an event's guest list, for those who only show its first faces. */
export const useGetEventAttendees = (input: RouterInputs['events']['fetchEventGuestlist'], options?: QueryChoices) =>
  useQuery(trpc.events.fetchEventGuestlist.queryOptions(input, options));
