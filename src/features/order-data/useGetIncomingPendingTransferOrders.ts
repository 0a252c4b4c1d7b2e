import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { trpc } from '@/services/api/trpc';

/** Tickets that others have sent to the signed-in account and that wait for an answer. */
export function useGetIncomingPendingTransferOrders(options?: QueryChoices) {
  const { data, ...query } = useQuery(
    trpc.order.transfer.getTransferredOrders.queryOptions(
      { status: 'pending', transferRole: 'receiver' },
      { staleTime: 0, ...options },
    ),
  );
  return { ...query, incomingTicketTransferOrders: data?.transfers };
}
