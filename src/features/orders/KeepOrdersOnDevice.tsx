import type { InfiniteData } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { LISTED_ORDERS, useGetUpcomingOrders } from '@/features/order-data/useGetAccountOrders';
import { sealedStore } from '@/platform/storage/sealedStore';
import { queryClient, type RouterOutputs, trpc } from '@/services/api/trpc';
import { useSession } from '@/services/session/SessionContext';
import { accountIdOf } from '@/services/session/session';
import { captureException } from '@/services/telemetry/sentry';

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

const NAME = 'upcoming-orders';
/** Raise this when screens need more of an order than older apps have kept. */
const FORMAT = 1;

type KeptOrders = {
  accountId: string;
  orders: InfiniteData<RouterOutputs['accounts']['getAccountOrders'], string | null>;
};

/** The next orders of the person who is signed in, encrypted on the device. No operation fails towards its caller. */
export const keptOrders = {
  read: (accountId: string): Promise<KeptOrders | null> =>
    inTurn(async () => {
      const kept = JSON.parse((await sealedStore.get(NAME)) ?? 'null');
      return kept?.format === FORMAT && kept.accountId === accountId ? kept : null;
    }),
  write: (kept: KeptOrders) => inTurn(() => sealedStore.set(NAME, JSON.stringify({ format: FORMAT, ...kept }))),
  remove: () => inTurn(() => sealedStore.remove(NAME)),
};

let last: Promise<unknown> = Promise.resolve();

/** Operations run one after the other, so that a slow write cannot undo a later removal. */
function inTurn<Result>(operation: () => Promise<Result>): Promise<Result | null> {
  const turn = last.then(operation).catch(() => {
    // The cause may quote the orders that were kept, so it is not reported.
    captureException(new Error('The orders on the device could not be read or written'));
    return null;
  });
  last = turn;
  return turn;
}
