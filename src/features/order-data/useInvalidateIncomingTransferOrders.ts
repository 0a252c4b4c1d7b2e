import { useQueryClient } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

export function useInvalidateIncomingTransferOrders() {
  const queryClient = useQueryClient();
  return {
    invalidateIncomingTransfers: () =>
      queryClient.invalidateQueries(trpc.order.transfer.getTransferredOrders.pathFilter()),
  };
}
