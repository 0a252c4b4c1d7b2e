import { useMutation } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';

/** Ask first, with `showCancelRSVPAlert`. */
export function useCancelRSVP() {
  const { mutate, isPending } = useMutation(
    trpc.events.cancelRSVP.mutationOptions({ onSuccess: () => void happened('ordersChanged') }),
  );
  return { cancelRSVP: mutate, isLoading: isPending };
}
