import type { Account } from '../accounts/records';
import { now } from '../instants';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';
import type { Order } from './records';

/** Order numbers are easily guessed, so each opens only the asker's own order. */
function ownOrder(world: World, account: Account, orderNumber: number): Order {
  for (const order of world.orders.values()) {
    if (order.number === orderNumber && order.accountId === account._id) return order;
  }
  throw notFound('order');
}

export function hasRefundRequest(world: World, account: Account, orderNumber: number): boolean {
  const { _id } = ownOrder(world, account, orderNumber);
  return world.refundRequests.some(({ orderId }) => orderId === _id);
}

type Request = { orderNumber: number; reason: string; additionalNotes?: string };

export function requestRefund(world: World, account: Account, { orderNumber, ...request }: Request) {
  const { _id: orderId } = ownOrder(world, account, orderNumber);
  if (hasRefundRequest(world, account, orderNumber)) {
    throw new Refusal('CONFLICT', 'You have already asked for a refund of this order.');
  }
  world.refundRequests.push({ ...request, orderId, createdAt: now() });
}
