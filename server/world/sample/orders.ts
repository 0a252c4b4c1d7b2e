import { addDays } from 'date-fns';
import type { Id } from '../ids';
import { nextOrderNumber } from '../orders/placeOrder';
import type { Order } from '../orders/records';
import { passedOn } from '../transfers/answerTransfer';
import type { Transfer } from '../transfers/records';
import type { World } from '../world';
import { addCart, addOrder, tickets } from './addOrder';
import { crowd } from './crowd';
import { instant } from './dates';
import { catalogueRows } from './events/catalogue';
import { sampleId } from './ids';

const [ada, ben, cleo, dan] = ['ada', 'ben', 'cleo', 'dan'].map((username) => sampleId('account', username));

export function addOrders(world: World) {
  addPromoCodes(world);
  addOrder(world, { accountId: ada, ...tickets('neon-harbour', { General: 2, VIP: 1 }), promoCode: 'TEN' });
  addOrder(world, { accountId: ada, ...tickets('rooftop-rsvp', { RSVP: 1 }) });
  addRequest(world);
  addTicketsThatTravel(world);
  addMoneyMatters(world);
  addRegular(world);
}

function addPromoCodes(world: World) {
  const eventId = sampleId('event', 'neon-harbour');
  world.promoCodes.push(
    { eventId, code: 'TEN', percentOff: 10 },
    { eventId, code: 'LAST', percentOff: 25, maxUses: 1 },
    { eventId, code: 'OLD', percentOff: 50, expiresAt: instant(addDays(new Date(), -2)) },
    { eventId, code: 'ALLFREE', percentOff: 100 },
  );
}

/** Ben asks to come, and waits. */
function addRequest(world: World) {
  const request = addCart(world, { accountId: ben, ...tickets('by-request', { Request: 1 }) });
  Object.assign(request, { status: 'requested', requestedAt: request.createdAt });
  request.answers[sampleId('question', 'by-request song')] = { answer: 'Anything by Odette Marlowe' };
}

type Journey = { from: Order; to: Id; ticketIds?: Id[]; status?: Transfer['status'] };

function addTransfer(world: World, { from, to, ticketIds = from.tickets.map(({ id }) => id), status }: Journey) {
  const transfer: Transfer = {
    _id: sampleId('transfer', `${from._id} ${to}`),
    status: status ?? 'pending',
    createdAt: from.createdAt,
    senderId: from.accountId,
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
    tickets: sent.map(({ sentToTransferId, ...ticket }) => ({
      ...ticket,
      id: sampleId('order ticket', `${transfer._id} ${ticket.id}`),
    })),
  };
  transfer.toOrderId = order._id;
  world.orders.set(order._id, order);
}

/** Cleo sends, returns and receives. */
function addTicketsThatTravel(world: World) {
  const jazz = addOrder(world, { accountId: cleo, ...tickets('tuesday-jazz', { 'Bar seat': 3 }) });
  const harbour = addOrder(world, { accountId: cleo, ...tickets('neon-harbour', { General: 1 }) });
  for (const order of [jazz, harbour]) addTransfer(world, { from: order, to: ada });

  const velvet = addOrder(world, { accountId: cleo, ...tickets('velvet-hour', { Balcony: 4 }) });
  const [, sent, returned, offered] = velvet.tickets;
  addTransfer(world, { from: velvet, to: dan, ticketIds: [sent.id] });
  const release = { requestedAt: velvet.createdAt, ticketReleaseUniqueId: sampleId('ticket release', velvet._id) };
  returned.returned = { ...release, status: 'pending' };
  offered.returned = { ...release, status: 'pending-offered' };
  const offer = world.waitlistEntries.get(sampleId('waitlist entry', 'ada offered'))?.offer;
  if (offer) {
    const fulfillmentReturn = { orderUniqueId: velvet._id, orderTicketUniqueId: offered.id };
    offer.fulfillments = [{ fulfillmentSource: 'return', fulfillmentReturn }];
  }

  const lanterns = addOrder(world, { accountId: cleo, ...tickets('paper-lanterns', { 'Both days': 2 }) });
  addReceivedOrder(world, { from: lanterns, to: crowd[44]._id });
  const warehouse = addOrder(world, {
    accountId: crowd[33]._id,
    ...tickets('warehouse-tba', { 'First release': 2 }),
  });
  addReceivedOrder(world, { from: warehouse, to: cleo, ticketIds: [warehouse.tickets[0].id] });
}

/** Cleo pays in instalments and gets money back. */
function addMoneyMatters(world: World) {
  const dinner = addOrder(world, { accountId: cleo, ...tickets('last-call', { 'Seat at the long table': 1 }) });
  const third = dinner.price.total / 3;
  dinner.instalments = [-30, 0, 30].map((days) => ({
    dueAt: instant(addDays(dinner.createdAt, days)),
    status: days > 0 ? 'upcoming' : 'paid',
    sum: third,
  }));

  const newYear = addOrder(world, { accountId: cleo, ...tickets('last-new-year', { 'All night': 2 }) });
  newYear.tickets[1].refundedAt = newYear.createdAt;
  newYear.refunded = newYear.tickets[1].price;

  const storm = addOrder(world, { accountId: cleo, ...tickets('storm-tide', { Entry: 2 }) });
  for (const ticket of storm.tickets) {
    ticket.cancelledAt = storm.createdAt;
    ticket.refundedAt = storm.createdAt;
  }
  storm.refunded = storm.price.total;
  const event = world.events.get(storm.eventId);
  if (event) event.status = 'deleted';

  addOrder(world, { accountId: cleo, ...tickets('quiet-plain', { Entry: 1 }) });
}

const UPCOMING_ORDERS = 30;

/** Dan has been everywhere, and will be. */
function addRegular(world: World) {
  const places = catalogueRows.filter(([url]) => url !== 'storm-tide').map(([url, , , days]) => ({ url, days }));
  const upcoming = places.filter(({ days }) => days > 0);
  const past = places.filter(({ days }) => days < 0);
  for (let index = 0; index < UPCOMING_ORDERS; index += 1) {
    const { url } = upcoming[index % upcoming.length];
    addOrder(world, { accountId: dan, ...tickets(url, { Entry: 1 + (index % 3) }), copy: index });
  }
  for (const { url } of past) addOrder(world, { accountId: dan, ...tickets(url, { Entry: 1 }) });
}
