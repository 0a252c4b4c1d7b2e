import { useQueryClient } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

/** Makes the orders, the buyer's profile and the event's page tell of the purchase. */
export function useRefreshAfterPurchase() {
  const client = useQueryClient();
  return () => {
    void client.invalidateQueries(trpc.accounts.pathFilter());
    void client.invalidateQueries(trpc.events.getEventByUrl.pathFilter());
  };
}
