import { getWebOrigins } from '@/domain';
import { formatCents } from '../carts/price';
import type { Id } from '../ids';
import type { Order } from '../orders/records';
import { sendMail, write } from '../outbox/outbox';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';
import { cartsOfSeller, type Seller } from './doorCarts';
import { eventOfStaff } from './lookup';

/** What the card networks want on the receipt of a card that was tapped. */
type CardDetails = { account_type?: string; application_preferred_name?: string; aid?: string };

const cardLines = ({ account_type, application_preferred_name, aid }: CardDetails = {}) =>
  Object.entries({ 'Application name': application_preferred_name, AID: aid, 'Account type': account_type }).flatMap(
    ([label, value]) => (value ? [`${label}: ${value}`] : []),
  );

type Link = { orderId: Id; eventId: Id; accountId: Id; card?: CardDetails };

/** Gives a door order to its buyer, once, and sends them its receipt. */
export function linkDoorOrder(world: World, seller: Seller, { orderId, eventId, accountId, card }: Link) {
  const event = eventOfStaff(world, seller, eventId);
  const order = world.orders.get(orderId);
  if (!order?.isTapToPayOrder || order.eventId !== eventId) {
    throw notFound('order');
  }
  if (order.accountId === accountId) return;
  if (order.accountId) throw new Refusal('CONFLICT', 'The receipt of this order has already gone to somebody else.');
  const buyer = world.accounts.get(accountId);
  if (!buyer) throw notFound('account');

  order.accountId = accountId;
  const isForLater = order.tickets.some(({ scanned }) => !scanned);
  const tickets = `Your tickets: ${getWebOrigins().production}/orders?accountOrderId=${orderId}`;
  const body = [...orderLines(order), ...(isForLater ? [tickets] : []), ...cardLines(card)].join('\n');
  write(world, buyer, { subject: `Your receipt for ${event.name}`, body });
}

function orderLines({ number, price: { lines, fees, salesTax, total, currency } }: Order) {
  const amounts = [
    ...lines.map(({ quantity, name, sum }) => ({ name: `${quantity}x ${name}`, sum })),
    ...fees,
    ...(salesTax ? [{ name: 'Sales tax', sum: salesTax }] : []),
    { name: 'Total', sum: total },
  ];
  return [`Order #${number}`, ...amounts.map(({ name, sum }) => `${name}: ${formatCents(sum, currency)}`)];
}

/** Tells the buyer of the seller's last sale that its money has gone back. Its words and its total are the server's. */
export function sendFailureReceipt(
  world: World,
  seller: Seller,
  { email, eventId, card }: { email: string; eventId: Id; card?: CardDetails },
) {
  const event = eventOfStaff(world, seller, eventId);
  const cart = cartsOfSeller(world, seller).at(-1);
  const price = cart?.prices.at(-1);
  if (cart?.status !== 'refunded' || cart.eventId !== eventId || !price) {
    throw new Refusal('BAD_REQUEST', 'There is no failed sale to send a receipt for.');
  }
  if (cart.door.failureReceiptSentTo === email) return;
  if (cart.door.failureReceiptSentTo) throw new Refusal('CONFLICT', 'This receipt has already been sent.');

  cart.door.failureReceiptSentTo = email;
  const refund = `We could not complete your order. ${formatCents(price.total, price.currency)} has been refunded to your card.`;
  sendMail(world, {
    to: email,
    subject: `Your order for ${event.name} failed`,
    body: [refund, ...cardLines(card)].join('\n'),
  });
}
