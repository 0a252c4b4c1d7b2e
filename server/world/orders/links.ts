import { getWebOrigins } from '@/domain';
import type { Account } from '../accounts/records';
import type { Id } from '../ids';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';
import { qrPayload } from './orderView';

/** Signing passes needs Apple's certificate. Without one, the ticket's web page stands in. */
export function walletPassAddress(world: World, account: Account, orderId: Id): string {
  if (world.orders.get(orderId)?.accountId !== account._id) {
    throw notFound('order');
  }
  return qrPayload(orderId);
}

export function paymentPlanAddress(world: World, account: Account): string {
  for (const order of world.orders.values()) {
    if (order.accountId === account._id && order.instalments) return `${getWebOrigins().production}/payment-plans`;
  }
  throw new Refusal('NOT_FOUND', "You don't pay any order in instalments.");
}
