import type { Id } from '../../ids';
import { nextOrderNumber } from '../../orders/placeOrder';
import type { Order } from '../../orders/records';
import { startReturn } from '../../orders/returns';
import { passedOn, receivedTicket } from '../../transfers/answerTransfer';
import type { Transfer } from '../../transfers/records';
import { moveRelease } from '../../waitlist/releases';
import type { World } from '../../world';
import { crowd } from '../crowd';
import { accountIdOf, sampleId } from '../ids';
import { addOrder, checkIn, tickets } from './addOrder';

const [ada, ben, cleo, dan, olivia, mick, invited] = ['ada', 'ben', 'cleo', 'dan', 'olivia', 'mick', 'invited'].map(
  accountIdOf,
);

export function addTransfers(world: World) {
  addCleosTickets(world);
  addDansTickets(world);
  const swap = addOrder(world, { accountId: mick, ...tickets('vinyl-swap', { Entry: 2 }) });
  addTransfer(world, { from: swap, to: dan, ticketIds: [swap.tickets[1].id] });
}

type Journey = { from: Order; to: Id; ticketIds?: Id[]; status?: Transfer['status'] };

function addTransfer(world: World, { from, to, ticketIds = from.tickets.map(({ id }) => id), status }: Journey) {
  const transfer: Transfer = {
    _id: sampleId('transfer', `${from._id} ${to}`),
    status: status ?? 'pending',
    createdAt: from.createdAt,
    senderId: from.accountId ?? '',
    recipientId: to,
    fromOrderId: from._id,
    ticketIds,
  };
  world.transfers.set(transfer._id, transfer);
  return transfer;
}

/** Tickets that somebody has taken over: a new order, without a cart or a payment. */
function addReceivedOrder(world: World, journey: Journey) {
  const { from, to } = journey;
  const transfer = addTransfer(world, { ...journey, status: 'accepted' });
  const sent = from.tickets.filter(({ id }) => transfer.ticketIds.includes(id));
  for (const ticket of sent) ticket.sentToTransferId = transfer._id;
  const order: Order = {
    ...passedOn(from, sent),
    _id: from._id.slice(0, 8) + sampleId('order', transfer._id).slice(8),
    number: nextOrderNumber(world),
    accountId: to,
    createdAt: from.createdAt,
    tickets: sent.map((ticket) => receivedTicket(ticket, sampleId('order ticket', `${transfer._id} ${ticket.id}`))),
  };
  transfer.toOrderId = order._id;
  world.orders.set(order._id, order);
}

/** Cleo sends, returns and receives. */
function addCleosTickets(world: World) {
  const jazz = addOrder(world, { accountId: cleo, ...tickets('tuesday-jazz', { 'Bar seat': 3 }) });
  const harbour = addOrder(world, { accountId: cleo, ...tickets('neon-harbour', { General: 1 }) });
  for (const order of [jazz, harbour]) addTransfer(world, { from: order, to: ada });

  const velvet = addOrder(world, { accountId: cleo, ...tickets('velvet-hour', { Balcony: 4 }) });
  const [, sent, returned, offered] = velvet.tickets;
  addTransfer(world, { from: velvet, to: dan, ticketIds: [sent.id] });
  startReturn(world, velvet, returned);
  const release = startReturn(world, velvet, offered);
  const entry = world.waitlistEntries.get(sampleId('waitlist entry', 'ada offered'));
  if (entry?.offer) {
    entry.offer.fulfillments = [release.fulfillment];
    moveRelease(world, release, 'offered', entry._id);
  }

  const lanterns = addOrder(world, { accountId: cleo, ...tickets('paper-lanterns', { 'Both days': 2 }) });
  addReceivedOrder(world, { from: lanterns, to: crowd[44]._id });
  const warehouse = addOrder(world, {
    accountId: crowd[33]._id,
    ...tickets('warehouse-tba', { 'First release': 2 }),
  });
  addReceivedOrder(world, { from: warehouse, to: cleo, ticketIds: [warehouse.tickets[0].id] });
}

/** Dan's order holds a ticket in every state. */
function addDansTickets(world: World) {
  const harbour = addOrder(world, { accountId: dan, ...tickets('neon-harbour', { General: 5, Backstage: 1 }) });
  const [declined, cancelled, pending, accepted, scanned] = harbour.tickets;
  addTransfer(world, { from: harbour, to: cleo, ticketIds: [declined.id], status: 'declined' });
  addTransfer(world, { from: harbour, to: ben, ticketIds: [cancelled.id], status: 'cancelled' });
  addTransfer(world, { from: harbour, to: invited, ticketIds: [pending.id] });
  addReceivedOrder(world, { from: harbour, to: olivia, ticketIds: [accepted.id] });
  checkIn([scanned]);

  const lanterns = addOrder(world, { accountId: dan, ...tickets('paper-lanterns', { 'Both days': 2 }) });
  addTransfer(world, { from: lanterns, to: cleo, ticketIds: [lanterns.tickets[1].id] });
}
