import { accountIdentifier } from '../accounts/accounts';
import type { Account } from '../accounts/records';
import { writeToOrganizer } from '../groups/writeToOrganizer';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';
import { eventOfOrder } from './orderView';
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
  return world.refundRequests.has(_id);
}

type Request = { orderNumber: number; reason: string; additionalNotes?: string };

export function requestRefund(world: World, account: Account, { orderNumber, reason, additionalNotes }: Request) {
  const order = ownOrder(world, account, orderNumber);
  if (hasRefundRequest(world, account, orderNumber)) {
    throw new Refusal('CONFLICT', 'You have already asked for a refund of this order.');
  }
  world.refundRequests.add(order._id);
  const event = eventOfOrder(world, order);
  const sender = [accountIdentifier(world, account._id), account.email, account.phone];
  writeToOrganizer(world, event, {
    subject: `A refund request for ${event.name}, order #${orderNumber}`,
    body: [reason, additionalNotes, [...new Set(sender)].filter(Boolean).join(', ')].filter(Boolean).join('\n\n'),
    replyTo: account.email,
  });
}
