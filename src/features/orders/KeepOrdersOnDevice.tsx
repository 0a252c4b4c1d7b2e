import { useEffect, useState } from 'react';
import { LISTED_ORDERS, useGetUpcomingOrders } from '@/features/order-data/useGetAccountOrders';
import { queryClient, trpc } from '@/services/api/trpc';
import { useSession } from '@/services/session/SessionContext';
import { accountIdOf } from '@/services/session/session';
import { keptOrders } from './offline/keptOrders';

/** Has the next orders at hand from the first moment, so that the code at the door needs no network. */
export function KeepOrdersOnDevice() {
  const { auth, isLoading } = useSession();
  const accountId = accountIdOf(auth);
  const [restoredFor, setRestoredFor] = useState<string>();
  const isReady = !!accountId && restoredFor === accountId;
  const { data } = useGetUpcomingOrders(LISTED_ORDERS, { enabled: isReady });
  // The first page alone is kept: later ones would be encrypted at each scroll, and fetched one by one at every start.
  const firstPage = data?.pages[0];

  useEffect(() => {
    if (isLoading) return;
    if (accountId) restore(accountId).finally(() => setRestoredFor(accountId));
    else void keptOrders.remove();
  }, [accountId, isLoading]);

  useEffect(() => {
    if (isReady && firstPage) void keptOrders.write({ accountId, orders: { pages: [firstPage], pageParams: [null] } });
  }, [isReady, accountId, firstPage]);

  return null;
}

async function restore(accountId: string) {
  const kept = await keptOrders.read(accountId);
  const key = trpc.accounts.getAccountOrders.infiniteQueryKey(LISTED_ORDERS);
  // The kept orders count as old, so that the server is asked again: an organizer may have approved a request since.
  if (kept && !queryClient.getQueryData(key)) queryClient.setQueryData(key, kept.orders, { updatedAt: 0 });
}
