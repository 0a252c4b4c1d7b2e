import type { z } from 'zod';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import type { orderTransfersParams } from '../../params/orders/orderPagesParams';

export function useNavigateToOrderTransfers() {
  const router = useSafeRouter();
  return (params: z.infer<typeof orderTransfersParams>) =>
    router.push({ pathname: '/orders/transfers/[orderId]', params });
}
