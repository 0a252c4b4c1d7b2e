import { useMutation } from '@tanstack/react-query';
import { demandSuccess } from '@/services/api/demandSuccess';
import { trpc } from '@/services/api/trpc';
import { useInvalidateAccountOrders } from './useInvalidateAccountOrders';
import { useInvalidateIncomingTransferOrders } from './useInvalidateIncomingTransferOrders';

type Options = Pick<
  NonNullable<Parameters<typeof trpc.order.transfer.updateTransferredOrder.mutationOptions>[0]>,
  'onSuccess' | 'onError'
>;

/** Settles a pending transfer. The reads follow also when its sheet has gone meanwhile. */
export function useUpdateTransferredOrder({ onSuccess, onError }: Options) {
  const { invalidateIncomingTransfers } = useInvalidateIncomingTransferOrders();
  const { invalidateAccountOrders } = useInvalidateAccountOrders();
  return useMutation(
    trpc.order.transfer.updateTransferredOrder.mutationOptions({
      onSuccess(reply, asked, ...rest) {
        demandSuccess({ success: reply.status === asked.status });
        onSuccess?.(reply, asked, ...rest);
      },
      onError,
      // Also after a failure: the other side may have been first, or only the answer got lost.
      onSettled(_reply, _error, { status }) {
        void invalidateIncomingTransfers();
        if (status !== 'declined') void invalidateAccountOrders();
      },
    }),
  );
}

/** The sender takes the tickets back. */
export function useCancelTransferredOrder(options: Options) {
  const { mutate, ...mutation } = useUpdateTransferredOrder(options);
  return {
    ...mutation,
    mutate: ({ transferId }: { transferId: string }) => mutate({ transferId, status: 'cancelled' }),
  };
}
