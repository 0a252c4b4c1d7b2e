import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';

export const useGetTransferredOrder = (
  input: RouterInputs['order']['transfer']['getTransferredOrder'],
  options?: QueryChoices,
) => useQuery(trpc.order.transfer.getTransferredOrder.queryOptions(input, options));
