import { getWebOrigins } from '@/domain';
import { write } from '../outbox/outbox';
import type { World } from '../world';
import { orderView } from './orderView';
import type { Order } from './records';

/** Tells the buyer what they have, when and where: also a place that the event's page still keeps to itself. */
export function confirmOrder(world: World, order: Order) {
  const buyer = world.accounts.get(order.accountId ?? '');
  if (!buyer) return;
  const { name, date, timeRange, venue, location, items, number } = orderView(world, order);
  const lines = [
    `${date}, ${timeRange}`,
    [venue, location].filter(Boolean).join(', '),
    items.map((item) => `${item.qty}x ${item.name}`).join(', '),
    `Order #${number}: ${getWebOrigins().production}/orders?accountOrderId=${order._id}`,
  ];
  write(world, buyer, { subject: `You're going to ${name}`, body: lines.filter(Boolean).join('\n') });
}
