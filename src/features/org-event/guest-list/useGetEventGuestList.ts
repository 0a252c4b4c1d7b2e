import { useQuery } from '@tanstack/react-query';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

export type PrivateGuest = RouterOutputs['guestlist']['getEventGuestList']['guestList'][number];

export const useGetEventGuestList = (
  input: RouterInputs['guestlist']['getEventGuestList'],
  options?: { retry?: false },
) => useQuery(trpc.guestlist.getEventGuestList.queryOptions(input, options));
