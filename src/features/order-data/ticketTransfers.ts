import { useQuery } from '@tanstack/react-query';
import { demandSuccess } from '@/services/api/demandSuccess';
import { happened } from '@/services/api/happened';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

/** Tickets on their way from one account to another. */
export type TicketTransfer = RouterOutputs['order']['transfer']['getTransferredOrder']['transfer'];

export const useGetTransferredOrder = (
  input: RouterInputs['order']['transfer']['getTransferredOrder'],
  options?: QueryChoices,
) => useQuery(trpc.order.transfer.getTransferredOrder.queryOptions(input, options));

const useGetTransferredOrders = (
  input: RouterInputs['order']['transfer']['getTransferredOrders'],
  options?: QueryChoices,
) => useQuery(trpc.order.transfer.getTransferredOrders.queryOptions(input, options));

/** Tickets that others have sent to the signed-in account and that wait for an answer. */
export function useGetIncomingPendingTransferOrders(options?: QueryChoices) {
  const { data, ...query } = useGetTransferredOrders(
    { status: 'pending', transferRole: 'receiver' },
    { staleTime: 0, ...options },
  );
  return { ...query, incomingTicketTransferOrders: data?.transfers };
}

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

export const useInvalidateIncomingTransferOrders = () => ({
  invalidateIncomingTransfers: () => happened('transfersChanged'),
});
