import { z } from 'zod';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';

export const orderTransfersParams = z.object({
  orderId: z.string(),
  statusFilter: z.enum(['pending', 'cancelled', 'accepted', 'declined']).optional(),
});

export function useNavigateToOrderTransfers() {
  const router = useSafeRouter();
  return (params: z.infer<typeof orderTransfersParams>) =>
    router.push({ pathname: '/orders/transfers/[orderId]', params });
}
