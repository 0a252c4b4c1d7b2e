import { z } from 'zod';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';

export const viewTransferParams = z.object({ orderId: z.string(), transferId: z.string() });

export function useNavigateToViewTransfer() {
  const router = useSafeRouter();
  return (params: z.infer<typeof viewTransferParams>) =>
    router.push({ pathname: '/orders/transfers/[orderId]/[transferId]', params });
}
