import { happened } from '@/services/api/happened';

export const useInvalidateAccountOrders = () => ({ invalidateAccountOrders: () => happened('ordersChanged') });
