import { useIsMutating, useQuery } from '@tanstack/react-query';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';
import { useIsAppActiveAndFocused } from '@/shell/navigation/useIsAppActiveAndFocused';

export type PrivateGuest = RouterOutputs['guestlist']['getEventGuestList']['guestList'][number];

const POLL_MS = 5000;

/** The private guests, kept fresh while they are in sight: several doors tick them off, and the organizer adds some. */
export function useGetEventGuestList(
  input: RouterInputs['guestlist']['getEventGuestList'],
  options?: { retry?: false },
) {
  const isInSight = useIsAppActiveAndFocused();
  // An answer from before our own ticks would take them off the screen again.
  const isWriting = useIsMutating({ mutationKey: trpc.guestlist.pathKey() }) > 0;
  return useQuery(
    trpc.guestlist.getEventGuestList.queryOptions(input, {
      staleTime: 0,
      refetchInterval: isInSight && !isWriting && POLL_MS,
      ...options,
    }),
  );
}
