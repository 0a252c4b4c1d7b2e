import { useIsMutating } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { trpc } from '@/services/api/trpc';
import { useIsAppActiveAndFocused } from '@/shell/navigation/useIsAppActiveAndFocused';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useGetOrderAndAccountData } from '../useGetOrderAndAccountData';

const POLL_MS = 1000;

/** An order as it stands on the server, second by second: other doors may be working on it too. */
export function usePolledOrder({ orderId, eventId }: { orderId: string; eventId: string }) {
  const { showFailure } = useToast();
  const isInSight = useIsAppActiveAndFocused();
  // An answer from before our own check-ins would take them off the screen again.
  const isSending =
    useIsMutating({
      mutationKey: trpc.scan.scanItems.mutationKey(),
      predicate: ({ state }) => (state.variables as { orderId?: string } | undefined)?.orderId === orderId,
    }) > 0;

  const query = useGetOrderAndAccountData(
    { orderId, eventId },
    {
      enabled: !!orderId && !isSending,
      retry: false,
      refetchInterval: ({ state }) => isInSight && !!state.data && POLL_MS,
    },
  );

  const hasComplained = useRef(false);
  const complainOnce = useEffectEvent((error: unknown) => {
    if (error && !hasComplained.current) showFailure(error);
    hasComplained.current = !!error;
  });
  // Without an order to keep, the page itself shows the failure.
  const pollError = query.data && query.isFetchedAfterMount ? query.error : null;
  useEffect(() => complainOnce(pollError), [pollError]);

  return { query, isServersWord: query.isFetchedAfterMount && !isSending };
}
