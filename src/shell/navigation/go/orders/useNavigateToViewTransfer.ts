import type { z } from 'zod';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import type { viewTransferParams } from '../../params/orders/orderPagesParams';

export function useNavigateToViewTransfer() {
  const router = useSafeRouter();
  return (params: z.infer<typeof viewTransferParams>) =>
    router.push({ pathname: '/orders/transfers/[orderId]/[transferId]', params });
}
