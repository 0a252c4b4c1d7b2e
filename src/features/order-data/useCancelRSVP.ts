import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';
import { useInvalidateAccountOrders } from './useInvalidateAccountOrders';

/** Ask first, with `showCancelRSVPAlert`. */
export function useCancelRSVP() {
  const { invalidateAccountOrders } = useInvalidateAccountOrders();
  const { mutate, isPending } = useMutation(
    trpc.events.cancelRSVP.mutationOptions({ onSuccess: () => void invalidateAccountOrders() }),
  );
  return { cancelRSVP: mutate, isLoading: isPending };
}
