import { useGetSingleOrder } from '@/features/order-data/useGetAccountOrders';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';

/** The order that tickets are sent from. Its recipients answer while nobody looks, so each screen asks anew. */
export function useSendersOrder(orderId: string) {
  const query = useGetSingleOrder(orderId, { refetchOnMount: 'always' });
  const { data, isPending: isLoading, isFetching, refetch } = query;
  return { order: data?.[0], isLoading, isFetching, failure: failureOf(query), refetch };
}
