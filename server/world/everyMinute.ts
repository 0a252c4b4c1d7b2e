import { denyLapsedRequests } from './checkout/approvals';
import { sweepCarts } from './checkout/settle';
import { payForReturns } from './orders/returns';
import type { World } from './world';

/** What has to happen even when nobody asks. Whatever fails is tried again the next time. */
export async function everyMinute(world: World) {
  for (const task of [sweepCarts, denyLapsedRequests, payForReturns]) {
    await task(world).catch((error) => console.error(error));
  }
}
