import { dateInZone, FeatureFlag, formatDate, getWebOrigins, HOUR_MS, HOURS_OF_A_LONG_EVENT } from '@/domain';
import { accountIdentifier } from '../accounts/accounts';
import { hasEnded, hostName, whereabouts } from '../events/events';
import { fromCents } from '../events/prices';
import type { Event } from '../events/records';
import { groupById } from '../groups/groups';
import { isHeld } from '../guests/guests';
import type { Id } from '../ids';
import { dayOf } from '../instants';
import { notFound } from '../refusal';
import type { World } from '../world';
import type { Order } from './records';
import type { AccountOrder } from './results';
import { orderTicketViews, transfersOf } from './ticketViews';

/** The order's event, even if that was called off since. */
export function eventOfOrder(world: World, { eventId }: Order): Event {
  const event = world.events.get(eventId);
  if (!event) throw notFound('event');
  return event;
}

/** Scanners take what follows the last "/". A code as long as an address can be read in spite of the mark on it. */
export const qrPayload = (orderId: Id) => `${getWebOrigins().production}/tickets/${orderId}`;

export function orderView(world: World, order: Order): AccountOrder {
  const event = eventOfOrder(world, order);
  const group = groupById(world, event.groupId);
  const { venueName, venueAddress, location } = whereabouts(event, { isGuest: order.tickets.some(isHeld) });
  const isPlaceKnown = location.lat !== 0 || location.lng !== 0;
  const tickets = orderTicketViews(world, order);
  const isPaid = (order.instalments ?? []).every(({ status }) => status === 'paid');
  const { price } = order;
  return {
    id: order._id,
    _id: order._id,
    number: order.number,
    // What was sold at the door came from the seller's cart, which says nothing to the buyer.
    cartId: order.isTapToPayOrder ? undefined : order.cartId,
    eventId: event._id,
    name: event.name,
    date: dayOf(event.startUtc, event.timezone),
    timeRange: timeRange(event),
    venue: venueName,
    location: venueAddress,
    coordinates: isPlaceKnown ? [location.lng, location.lat] : undefined,
    url: `${getWebOrigins().production}/e/${event.url}`,
    startUtc: event.startUtc,
    endUtc: event.endUtc,
    timezone: event.timezone,
    flyer: event.flyer,
    flyerBlurHash: event.flyerBlurHash,
    flyerPalette: event.flyerPalette,
    accentColor: event.accentColor,
    groupName: hostName(event, group),
    showQRCode: isPaid && order.tickets.some(isHeld),
    qrPayload: qrPayload(order._id),
    items: price.lines.map(({ name, quantity, sum }) => ({ name, qty: quantity, price: fromCents(sum) })),
    fees: [...price.fees, { name: 'Sales tax', sum: price.salesTax }]
      .filter(({ sum }) => sum > 0)
      .map(({ name, sum }) => ({ name, price: fromCents(sum) })),
    discount: fromCents(price.discount),
    discountCode: price.promoCode ?? '',
    total: fromCents(price.total),
    refundAmount: order.refunded ? fromCents(order.refunded) : undefined,
    currency: price.currency,
    paymentPlans: order.instalments?.map(({ dueAt, status, sum }) => ({
      date: dayOf(dueAt, event.timezone),
      status,
      price: fromCents(sum),
    })),
    tickets,
    transfers: {
      from: transfersOf(world, order._id).map(({ _id, status, hasLapsed, ticketIds, recipientId }) => ({
        _id,
        status,
        hasLapsed,
        items: ticketIds,
        recipientAccountData: recipientView(world, recipientId),
      })),
    },
    isOrderStateBesidesTicketsTransferable: isPaid,
    isSelfCancellableRSVPOrder: isSelfCancellable(world, order),
  };
}

/** Who has deleted their account has no name any more, and the sender still reads what has become of the tickets. */
export const recipientView = (world: World, recipientId: Id) => ({
  accountIdentifier: accountIdentifier(world, recipientId) || 'Deleted Account',
});

/**
 * An RSVP stays one for its guest, whatever the event sells by now. Nothing that was paid for becomes one, also if
 * somebody else has paid.
 */
export const isRsvp = (world: World, order: Order) =>
  order.price.total === 0 && (!!order.isRSVP || (!!order.cartId && eventOfOrder(world, order).isRSVPEvent));

/** An RSVP may be given back until the event is over, as long as it is still whole. */
export function isSelfCancellable(world: World, order: Order): boolean {
  return (
    world.switches.gates[FeatureFlag.CANCEL_RSVP] === true &&
    !order.withdrawnAt &&
    isRsvp(world, order) &&
    !hasEnded(eventOfOrder(world, order)) &&
    orderTicketViews(world, order).every((ticket) => !ticket.isPendingOrCompletedAction && !ticket.isScanned)
  );
}

const TIME = 'h:mm A';

function timeRange({ startUtc, endUtc, timezone, displayEndTime }: Event) {
  const [start, end] = [startUtc, endUtc].map((instant) => dateInZone(instant, timezone));
  if (!displayEndTime) return formatDate(start, TIME);
  const isLong = end.getTime() - start.getTime() > HOURS_OF_A_LONG_EVENT * HOUR_MS;
  const pattern = isLong ? `ddd ${TIME}` : TIME;
  return `${formatDate(start, pattern)} - ${formatDate(end, pattern)}`;
}
