import { useQuery } from '@tanstack/react-query';
import { DOOR_CALL } from '@/services/api/doorCalls';
import type { QueryChoices } from '@/services/api/queryChoices';
import { queryClient, type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

export type OrderAndAccountData = RouterOutputs['order']['getOrderAndAccountData'];
export type StaffOrder = OrderAndAccountData['order'];
export type OrderItem = StaffOrder['items'][number];

type Input = RouterInputs['order']['getOrderAndAccountData'];
type Options = Omit<QueryChoices, 'refetchInterval' | 'staleTime'> & {
  retry?: false;
  refetchInterval?: number | false | ((query: { state: { data?: OrderAndAccountData } }) => number | false);
};

/** An order and its buyer, as the staff of the event see them. */
export const useGetOrderAndAccountData = (input: Input, options?: Options) =>
  useQuery(trpc.order.getOrderAndAccountData.queryOptions(input, { ...DOOR_CALL, ...options, staleTime: 0 }));

/** Drops the last answer about an order, and one that is on its way: the next reader sees only what it asks for itself. */
export const forgetOrder = (input: Input) =>
  queryClient.removeQueries(trpc.order.getOrderAndAccountData.queryFilter(input));

/** The last answer about an order. */
export const heldOrder = (input: Input) =>
  queryClient.getQueryData(trpc.order.getOrderAndAccountData.queryKey(input))?.order;
