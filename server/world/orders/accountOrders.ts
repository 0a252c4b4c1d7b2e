import { getWebOrigins, hasEveryWord } from '@/domain';
import type { Account } from '../accounts/records';
import { hasEnded } from '../events/events';
import type { Id } from '../ids';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';
import { eventOfOrder, orderView, qrPayload } from './orderView';
import type { Order } from './records';
import type { AccountOrdersPage } from './results';

type OrdersQuestion = {
  limit: number;
  cursor?: string | null;
  period?: 'upcoming' | 'past';
  search?: string;
  eventIds?: Id[];
  orderIds?: Id[];
};

type Row = { order: Order; isPast: boolean; place: string };

/** A person's own orders: the next event first, then the past ones, the last one first. */
export function accountOrders(world: World, account: Account, question: OrdersQuestion): AccountOrdersPage {
  const { limit, cursor, period, search, eventIds, orderIds } = question;
  const rows = [...world.orders.values()]
    .filter((order) => order.accountId === account._id && !order.withdrawnAt)
    .filter((order) => !eventIds?.length || eventIds.includes(order.eventId))
    .filter((order) => !orderIds?.length || orderIds.includes(order._id))
    .filter((order) => !search || isFound(world, order, search))
    .map((order) => rowOf(world, order))
    .filter(({ isPast }) => !period || isPast === (period === 'past'))
    .sort((a, b) => (a.place < b.place ? -1 : 1));

  const rest = cursor ? rows.filter(({ place }) => place > cursor) : rows;
  const page = rest.slice(0, limit);
  const views = (isPast: boolean) =>
    page.filter((row) => row.isPast === isPast).map(({ order }) => orderView(world, order));
  return {
    orders: { upcomingOrders: views(false), pastOrders: views(true) },
    nextCursor: rest.length > limit ? page.at(-1)?.place : undefined,
  };
}

const LATEST = 9_999_999_999_999;

/** `place` sorts as text. It also says where the next page begins, whatever has come or gone since. */
function rowOf(world: World, order: Order): Row {
  const event = eventOfOrder(world, order);
  const isPast = hasEnded(event);
  const start = Date.parse(event.startUtc);
  const distance = String(isPast ? LATEST - start : start).padStart(13, '0');
  return { order, isPast, place: `${isPast ? 'past' : 'next'} ${distance} ${order._id}` };
}

/** A search looks at what the order shows: it must not give away a place that is still a secret. */
function isFound(world: World, order: Order, search: string) {
  const { name, venue, groupName, number } = orderView(world, order);
  return hasEveryWord([name, venue, groupName, `#${number}`].join(' '), search);
}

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
