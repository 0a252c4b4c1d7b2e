import { useQuery } from '@tanstack/react-query';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

export type PrivateGuest = RouterOutputs['guestlist']['getEventGuestList']['guestList'][number];

/** Asked for at each opening: the organizer adds guests while the door is ticking them off. */
export const useGetEventGuestList = (
  input: RouterInputs['guestlist']['getEventGuestList'],
  options?: { retry?: false },
) => useQuery(trpc.guestlist.getEventGuestList.queryOptions(input, { staleTime: 0, ...options }));
