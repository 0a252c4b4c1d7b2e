import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';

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
