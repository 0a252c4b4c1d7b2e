import { randomBytes } from 'node:crypto';
import { getWebOrigins, isCustomAmountTicketTypeId, newObjectId } from '@/domain';
import type { Cart, CartPrice } from '../carts/records';
import { eventById, isDoorOpen } from '../events/events';
import type { Id } from '../ids';
import { now } from '../instants';
import { notifyOfSellOuts } from '../notifications/notifications';
import { write } from '../outbox/outbox';
import { completeOffer } from '../waitlist/offers';
import type { World } from '../world';
import { orderView } from './orderView';
import type { Order, OrderTicket } from './records';

/** Whoever knows an order's id gets in, so only its start, the time, can be guessed from another one. */
export const newOrderId = (): Id => newObjectId().slice(0, 8) + randomBytes(8).toString('hex');

const FIRST_NUMBER = 1001;

export const nextOrderNumber = (world: World) => FIRST_NUMBER + world.orders.size;

/** Turns a cart into an order with its tickets. */
export function placeOrder(world: World, cart: Cart, price: CartPrice): Order {
  const { accountId, eventId, isRSVP, _id: cartId, paymentId } = cart;
  const order: Order = {
    _id: newOrderId(),
    number: nextOrderNumber(world),
    accountId,
    eventId,
    // The event may have got a price while the cart was open.
    isRSVP: isRSVP && price.total === 0,
    cartId,
    paymentId: price.total > 0 ? paymentId : undefined,
    createdAt: now(),
    tickets: price.lines.filter((line) => !isCustomAmountTicketTypeId(line.ticketTypeId)).flatMap(ticketsOfLine),
    price,
    refunded: 0,
  };
  if (cart.door) {
    order.isTapToPayOrder = true;
    const entering = order.tickets.filter((ticket) => isAdmittedNow(world, order, ticket));
    for (const ticket of entering) Object.assign(ticket, { scanned: true, scannedAt: order.createdAt });
  }
  world.orders.set(order._id, order);
  Object.assign(cart, { status: 'ordered', orderId: order._id });
  // The door sends a receipt of its own.
  if (!cart.door) confirmOrder(world, order);
  if (cart.waitlistEntryId) completeOffer(world, cart.waitlistEntryId);
  notifyOfSellOuts(world, cart);
  return order;
}

/** Who buys at the door walks in, unless the ticket is for a later time. */
function isAdmittedNow(world: World, { eventId, createdAt }: Order, { ticketTypeId }: OrderTicket) {
  const { validAfter } = world.ticketTypes.get(ticketTypeId)?.validity ?? {};
  return (!validAfter || validAfter <= createdAt) && isDoorOpen(eventById(world, eventId));
}

export const ticketsOfLine = ({ ticketTypeId, name, unit, quantity }: CartPrice['lines'][number]): OrderTicket[] =>
  Array.from({ length: quantity }, () => ({ id: newObjectId(), ticketTypeId, name, price: unit, scanned: false }));

/** Tells the buyer what they have, when and where: also a place that the event's page still keeps to itself. */
function confirmOrder(world: World, order: Order) {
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
