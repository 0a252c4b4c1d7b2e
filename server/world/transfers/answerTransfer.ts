import { newObjectId } from '@/domain';
import type { Account } from '../accounts/records';
import { demandAnswers, forgetFiles, type Questionnaire, saveAnswers } from '../carts/questions';
import type { StoredAnswer } from '../carts/records';
import { hasEnded } from '../events/events';
import type { Id } from '../ids';
import { now } from '../instants';
import { eventOfOrder } from '../orders/orderView';
import { newOrderId, nextOrderNumber } from '../orders/placeOrder';
import type { Order, OrderTicket } from '../orders/records';
import { tell } from '../outbox/outbox';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';
import type { Transfer } from './records';
import { orderBehind } from './transfers';

type TransferAnswer = {
  transferId: Id;
  status: Exclude<Transfer['status'], 'pending'>;
  checkoutResponses?: (StoredAnswer & { fieldId: string })[];
};

/** The recipient accepts or declines, or the sender thinks better of it. A pending transfer is settled once. */
export function answerTransfer(world: World, account: Account, { transferId, status, ...given }: TransferAnswer) {
  const transfer = world.transfers.get(transferId);
  const whose = status === 'cancelled' ? transfer?.senderId : transfer?.recipientId;
  if (!transfer || whose !== account._id) throw notFound('transfer');
  // The answer is repeated because its first reply got lost.
  if (transfer.status === status) return { status, createdOrderId: transfer.toOrderId };
  if (transfer.status !== 'pending') throw new Refusal('CONFLICT', `This transfer has been ${transfer.status}.`);

  if (status === 'accepted') {
    if (hasEnded(eventOfOrder(world, orderBehind(world, transfer))))
      throw new Refusal('CONFLICT', 'This event has ended.');
    transfer.answers = answersOf(world, transfer, given.checkoutResponses);
    transfer.toOrderId = handOver(world, transfer);
  }
  if (status === 'declined') forgetFiles(world, transfer);
  if (status === 'cancelled') cancelTransfer(world, transfer);
  else transfer.status = status;
  return { status, createdOrderId: transfer.toOrderId };
}

export function cancelTransfer(world: World, transfer: Transfer) {
  transfer.status = 'cancelled';
  forgetFiles(world, transfer);
  const event = eventOfOrder(world, orderBehind(world, transfer));
  const sender = world.accounts.get(transfer.senderId)?.firstName;
  const news = `${sender} has cancelled the transfer of tickets for ${event.name}`;
  tell(world, transfer.recipientId, { subject: news, body: `${news}.` });
}

/** Tickets that nobody has accepted by the end of their event stay with their sender. */
export async function endLateTransfers(world: World) {
  for (const transfer of world.transfers.values()) {
    if (transfer.status !== 'pending' || !hasEnded(eventOfOrder(world, orderBehind(world, transfer)))) continue;
    Object.assign(transfer, { status: 'cancelled', hasLapsed: true });
    forgetFiles(world, transfer);
  }
}

/** Keeps what the recipient answered to the organizer. */
function answersOf(world: World, transfer: Transfer, responses: TransferAnswer['checkoutResponses'] = []) {
  const { eventId } = orderBehind(world, transfer);
  const lines = sentTickets(world, transfer).map(({ ticketTypeId }) => ({ ticketTypeId, quantity: 1 }));
  const questionnaire: Questionnaire = { _id: transfer._id, eventId, lines, answers: {} };
  saveAnswers(world, questionnaire, responses);
  demandAnswers(world, questionnaire);
  return questionnaire.answers;
}

function sentTickets(world: World, transfer: Transfer) {
  const tickets = orderBehind(world, transfer).tickets.filter(({ id }) => transfer.ticketIds.includes(id));
  if (tickets.some(({ cancelledAt, refundedAt, scanned }) => cancelledAt || refundedAt || scanned)) {
    throw new Refusal('CONFLICT', 'These tickets are no longer valid.');
  }
  return tickets;
}

/** The tickets change hands: the recipient gets an order of them, and in the old one they are gone. */
function handOver(world: World, transfer: Transfer): Id {
  const from = orderBehind(world, transfer);
  const sent = sentTickets(world, transfer);
  const order: Order = {
    ...passedOn(from, sent),
    _id: newOrderId(),
    number: nextOrderNumber(world),
    accountId: transfer.recipientId,
    createdAt: now(),
    tickets: sent.map((ticket) => receivedTicket(ticket)),
  };
  world.orders.set(order._id, order);
  for (const ticket of sent) ticket.sentToTransferId = transfer._id;
  return order._id;
}

/** A received ticket costs nothing and can't be returned: the refund would go to somebody who has not paid. */
export const receivedTicket = ({ ticketTypeId, name }: OrderTicket, id: Id = newObjectId()): OrderTicket => ({
  id,
  ticketTypeId,
  name,
  price: 0,
  scanned: false,
});

/** What the new owner's order takes over. Nothing was paid for it. */
export const passedOn = (
  from: Order,
  sent: OrderTicket[],
): Pick<Order, 'eventId' | 'isRSVP' | 'price' | 'refunded'> => ({
  eventId: from.eventId,
  isRSVP: from.isRSVP,
  refunded: 0,
  price: {
    currency: from.price.currency,
    lines: from.price.lines.flatMap((line) => {
      const quantity = sent.filter(({ ticketTypeId }) => ticketTypeId === line.ticketTypeId).length;
      return quantity ? [{ ...line, quantity, unit: 0, sum: 0 }] : [];
    }),
    fees: [],
    salesTax: 0,
    discount: 0,
    total: 0,
  },
});
