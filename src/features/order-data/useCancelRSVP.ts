import { useMutation } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** Ask first, with `showCancelRSVPAlert`. A failure is told also when the asking screen has closed meanwhile. */
export function useCancelRSVP() {
  const { showFailure } = useToast();
  const { mutate, isPending } = useMutation(
    trpc.events.cancelRSVP.mutationOptions({
      onSuccess: () => void happened('ordersChanged'),
      onError: (error) => showFailure(error, 'Failed to cancel RSVP'),
    }),
  );
  return { cancelRSVP: mutate, isLoading: isPending };
}
