import { demandSuccess } from '@/services/api/demandSuccess';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

type Options = Pick<
  NonNullable<Parameters<typeof trpc.order.transfer.updateTransferredOrder.mutationOptions>[0]>,
  'onSuccess' | 'onError'
>;

/** Settles a pending transfer. The reads follow also when its sheet has gone meanwhile. */
export function useUpdateTransferredOrder({ onSuccess, onError }: Options) {
  return useWrite(
    trpc.order.transfer.updateTransferredOrder.mutationOptions({
      onSuccess(reply, asked, ...rest) {
        demandSuccess({ success: reply.status === asked.status });
        onSuccess?.(reply, asked, ...rest);
      },
      onError,
    }),
    {
      changes: ({ status }) => (status === 'declined' ? 'transfersChanged' : ['transfersChanged', 'ordersChanged']),
    },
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
