import { useIsMutating, useQuery } from '@tanstack/react-query';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';
import { useIsAppActiveAndFocused } from '@/shell/navigation/useIsAppActiveAndFocused';

export type PrivateGuest = RouterOutputs['guestlist']['getEventGuestList']['guestList'][number];

const POLL_MS = 5000;

/** Kept fresh while it is in sight: several doors tick the guests off, and the organizer adds some meanwhile. */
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
