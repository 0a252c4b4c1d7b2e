import { closeExpiredCarts, finishApprovals, returnOwedMoney, settleOpenCarts } from './checkout/abandonedCarts';
import { denyLapsedRequests } from './checkout/approvals';
import { payForReturns } from './orders/returns';
import { fillNewSeries } from './series/dates';
import { endLateTransfers } from './transfers/answerTransfer';
import { lapseOffers, serveAllWaitlists } from './waitlist/makeOffers';
import type { World } from './world';

/** The scheduled job: what has to happen even when nobody asks. Whatever fails is tried again the next time. */
export async function everyMinute(world: World) {
  fillNewSeries(world);
  for (const task of [
    settleOpenCarts,
    closeExpiredCarts,
    finishApprovals,
    denyLapsedRequests,
    returnOwedMoney,
    payForReturns,
    endLateTransfers,
    lapseOffers,
    serveAllWaitlists,
  ]) {
    await task(world).catch((error) => console.error(error));
  }
}
