import type { InfiniteData } from '@tanstack/react-query';
import { sealedStore } from '@/platform/storage/sealedStore';
import type { RouterOutputs } from '@/services/api/trpc';
import { captureException } from '@/services/telemetry/sentry';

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
