import { happened } from '@/services/api/happened';

export const useInvalidateIncomingTransferOrders = () => ({
  invalidateIncomingTransfers: () => happened('transfersChanged'),
});
