/*
 * Works out what each ticket of an order cost its buyer and what its holder may still do with it.
 * orderTicketViews gathers the order's transfers, its event and its ticket types, passes them with
 * the cents from paidFor to getOrderTicketStatuses, and merges the answer into one view per
 * ticket. Refunds of returned tickets use paidFor too, so the price shown here and the sum paid
 * back agree.
 */
import { DEFAULT_MINS_BEFORE_EVENT_TO_STOP_RETURNS, getOrderTicketStatuses } from '@/domain';
import { hasEnded } from '../events/events';
import { fromCents } from '../events/prices';
import type { Id } from '../ids';
import { isWantedByOthers } from '../waitlist/waitlist';
import type { World } from '../world';
import type { Order, OrderTicket } from './records';
import type { OrderTicketView } from './results';

/**
 * The words this server stores for each state, handed over so that getOrderTicketStatuses can
 * compare them with the records. A status renamed in the records has to be renamed here as well.
 */
const statusValues = {
  transferCompletedStatus: 'accepted',
  transferPendingStatus: 'pending',
  returnCompletedStatus: 'completed',
  returnPendingStatus: 'pending',
  returnIsOfferedStatus: 'pending-offered',
  paymentPlanCompletedStatus: 'paid',
};

export const transfersOf = (world: World, orderId: Id) =>
  [...world.transfers.values()].filter(({ fromOrderId }) => fromOrderId === orderId);

/** What was paid for the ticket itself: without fees, and less its share of a discount. */
export function paidFor({ price }: Order, ticket: OrderTicket) {
  // Cents for all lines together. Three tickets at 1800 make 5400; with a discount of 540 each
  // counts as 1800 * 4860 / 5400 = 1620. Rounding down keeps the shares from adding up to more
  // than was paid, a discount above the total gives 0, and a free order never divides by zero.
  const full = price.lines.reduce((sum, line) => sum + line.sum, 0);
  return full > 0 ? Math.floor((ticket.price * Math.max(0, full - price.discount)) / full) : 0;
}

/** The tickets of an order, each with what has happened to it and what its holder may still do. */
export function orderTicketViews(world: World, order: Order): OrderTicketView[] {
  // Keyed by ticket id. Where a ticket was in several transfers, the last one in the world's order
  // wins.
  const transferStatusMap = new Map(
    transfersOf(world, order._id).flatMap(({ ticketIds, status }) => ticketIds.map((id) => [id, status] as const)),
  );
  const event = world.events.get(order.eventId);
  const startUtc = new Date(event?.startUtc ?? 0);

  return order.tickets.map((ticket) => {
    const eventTicket = world.ticketTypes.get(ticket.ticketTypeId);
    const { returnable = true } = eventTicket?.waitlistMetadata ?? {};
    const price = paidFor(order, ticket);
    const statuses = getOrderTicketStatuses({
      now: new Date(),
      order: {
        canceled: order.tickets.every(({ cancelledAt }) => cancelledAt),
        scanned: order.tickets.every(({ scanned }) => scanned),
        refunded: order.tickets.every(({ refundedAt }) => refundedAt),
        paymentPlan: order.instalments,
        isComplimentaryOrder: false,
      },
      orderTicket: {
        ...ticket,
        price,
        typeID: ticket.ticketTypeId,
        cancellationMetadata: cancellation(ticket),
        refundMetadata: ticket.refundedAt ? { refundedAt: ticket.refundedAt } : undefined,
        sentToTransferDocId: ticket.sentToTransferId,
        returnMetadata: ticket.returned,
      },
      event: { startUtc },
      eventTicket,
      transferStatusMap,
      // A ticket type that is not returnable counts as having no waitlist, however many people
      // wait for it.
      hasActiveWaitlist: (ticketTypeId) =>
        returnable && isWantedByOthers(world, { accountId: order.accountId, ticketTypeId }),
      defaultMinsBeforeEventToStopReturns: DEFAULT_MINS_BEFORE_EVENT_TO_STOP_RETURNS,
      statusValues,
    });
    // The statuses are spread before isTransferable, which narrows theirs: once the event has
    // ended, or is not found, no ticket can be transferred.
    return {
      id: ticket.id,
      typeID: ticket.ticketTypeId,
      name: ticket.name,
      price: fromCents(price),
      scanned: ticket.scanned,
      ...statuses,
      isTransferable: statuses.isTransferable && !!event && !hasEnded(event),
      // Present only where true: the app asks whether they are there.
      ...(ticket.sentToTransferId && { sentToTransferDocId: ticket.sentToTransferId }),
      ...(ticket.cancelledAt && { cancellationMetadata: cancellation(ticket) }),
      ...(ticket.returned && { returnMetadata: ticket.returned }),
      ...(eventTicket?.sellInMultiples &&
        eventTicket.purchaseMin && { sellInMultiplesAmount: eventTicket.purchaseMin }),
    };
  });
}

const cancellation = ({ cancelledAt }: OrderTicket) => (cancelledAt ? { cancelledAt } : undefined);
