import { addDays, min, startOfDay } from 'date-fns';
import { priceCart } from '../../carts/price';
import type { Cart } from '../../carts/records';
import type { Id } from '../../ids';
import { type Instant, minutesBefore, minutesFromNow } from '../../instants';
import { nextOrderNumber, ticketsOfLine } from '../../orders/placeOrder';
import type { Order, OrderTicket } from '../../orders/records';
import type { PaymentStatus } from '../../payments/provider';
import type { World } from '../../world';
import { instant } from '../dates';
import { sampleId } from '../ids';

type Facts = Pick<Cart, 'accountId' | 'eventId' | 'lines' | 'promoCode'> & {
  /** Tells several orders of one person for one event apart. */
  copy?: number;
  /** How much earlier than the others, who ordered three days ago. */
  hoursEarlier?: number;
};

/** So many tickets of an event, by their names. */
export const tickets = (url: string, counts: Record<string, number>): Pick<Cart, 'eventId' | 'lines'> => ({
  eventId: sampleId('event', url),
  lines: Object.entries(counts).map(([name, quantity]) => ({
    ticketTypeId: sampleId('ticket', `${url} ${name}`),
    quantity,
  })),
});

/** Orders keep their times all day, so that an open page survives a restart of the server. */
const orderedOn = (world: World, eventId: Id): Instant =>
  instant(addDays(startOfDay(min([new Date(), world.events.get(eventId)?.startUtc ?? 0])), -3));

/** The cart of an order or of a request, as the sample world remembers it. */
export function addCart(world: World, { copy = 1, hoursEarlier = 0, ...facts }: Facts): Cart {
  const createdAt = minutesBefore(orderedOn(world, facts.eventId), 60 * hoursEarlier);
  const cart: Cart = {
    ...facts,
    _id: sampleId('cart', `${facts.accountId} ${facts.eventId} ${copy}`),
    isRSVP: world.events.get(facts.eventId)?.isRSVPEvent,
    status: 'ordered',
    createdAt,
    expiresAt: createdAt,
    answers: {},
    affirmSelected: false,
    prices: [],
  };
  cart.prices.push(priceCart(world, cart));
  world.carts.set(cart._id, cart);
  // The sample events tell what is left.
  for (const { ticketTypeId, quantity } of cart.lines) {
    const ticket = world.ticketTypes.get(ticketTypeId);
    if (ticket) ticket.quantityTaken += quantity;
  }
  return cart;
}

/** An order that was placed and paid before the server started. */
export function addOrder(world: World, facts: Facts): Order {
  const cart = addCart(world, facts);
  const { _id: cartId, accountId, eventId, isRSVP, createdAt, prices } = cart;
  const secondsInHex = Math.floor(Date.parse(createdAt) / 1000).toString(16);
  const _id = secondsInHex + sampleId('order', cartId).slice(8);
  const order: Order = {
    _id,
    number: nextOrderNumber(world),
    accountId,
    eventId,
    isRSVP,
    cartId,
    createdAt,
    tickets: prices[0].lines
      .flatMap(ticketsOfLine)
      .map((ticket, index) => ({ ...ticket, id: sampleId('order ticket', `${_id} ${index}`) })),
    price: prices[0],
    refunded: 0,
    paymentId: prices[0].total > 0 ? addPayment(world, cart) : undefined,
  };
  cart.orderId = _id;
  world.orders.set(_id, order);
  return order;
}

export function checkIn(scanned: OrderTicket[]) {
  for (const ticket of scanned) Object.assign(ticket, { scanned: true, scannedAt: minutesFromNow(-25) });
}

export function addPayment(world: World, cart: Cart, status: PaymentStatus = 'paid') {
  const [{ total: cents, currency }] = cart.prices;
  const id = `pi_${cart._id}`;
  world.standInPayments.records.set(cart._id, {
    id,
    clientSecret: `${id}_secret`,
    key: cart._id,
    cents,
    currency,
    status,
    methods: ['card'],
    isAuthorisationOnly: status !== 'paid',
    customerId: `cus_${cart.accountId}`,
    refunds: new Map(),
  });
  cart.paymentId = id;
  return id;
}
