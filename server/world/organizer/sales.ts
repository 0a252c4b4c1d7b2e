import { isHeld } from '../guests/guests';
import type { Id } from '../ids';
import type { Order } from '../orders/records';
import type { World } from '../world';

export const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

export function ordersOfEvents(world: World, events: { _id: Id }[]): Order[] {
  const eventIds = new Set(events.map(({ _id }) => _id));
  return [...world.orders.values()].filter((order) => eventIds.has(order.eventId) && !order.withdrawnAt);
}

/** A refund can hold fees too, which never were revenue. */
const centsEarned = ({ price, refunded }: Order) =>
  Math.max(0, sum(price.lines.map((line) => line.sum)) - price.discount - refunded);

/** The one way to count money: ticket prices after discounts, without fees and taxes, less refunds. */
export const centsEarnedBy = (orders: Order[]) => sum(orders.map(centsEarned));

/** In the currency's main unit. */
export const revenueOf = (orders: Order[]) => centsEarnedBy(orders) / 100;

/** A ticket that was passed on counts for the order that bought it, not for the one that received it. */
export const ticketsSoldBy = (orders: Order[]) =>
  orders
    .filter(({ cartId, isTapToPayOrder }) => cartId || isTapToPayOrder)
    .flatMap(({ tickets }) => tickets)
    .filter((ticket) => ticket.sentToTransferId || isHeld(ticket)).length;

/** The tickets that let somebody in. */
export const admissionsOf = (orders: Order[]) => orders.flatMap(({ tickets }) => tickets).filter(isHeld);
