import { useMutation } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** Ask first, with `showCancelRSVPAlert`. A failure is told also when the asking screen has closed meanwhile. */
export function useCancelRSVP() {
  const { showFailure } = useToast();
  const { mutate, isPending } = useMutation(
    trpc.events.cancelRSVP.mutationOptions({
      onError: (error) => showFailure(error, 'Failed to cancel RSVP'),
      // Also after a failure: the RSVP is gone when only the answer got lost, or somebody else was first.
      onSettled: () => void happened('ordersChanged'),
    }),
  );
  return { cancelRSVP: mutate, isLoading: isPending };
}
