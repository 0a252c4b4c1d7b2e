import { useQueryClient } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

export function useInvalidateAccountOrders() {
  const queryClient = useQueryClient();
  return {
    invalidateAccountOrders: () => queryClient.invalidateQueries(trpc.accounts.getAccountOrders.pathFilter()),
  };
}
