import type { Account } from '../accounts/records';
import { eventById } from '../events/events';
import { type Actor, demand, demandMember, may } from '../groups/rights';
import { heldTickets, isHeld } from '../guests/guests';
import type { Id } from '../ids';
import type { Order, OrderTicket } from '../orders/records';
import { Refusal } from '../refusal';
import { isBeingReturned, isBeingSent } from '../transfers/endPendingActions';
import type { World } from '../world';

/** The id is whatever a camera has read. */
export function scannedOrder(world: World, orderId: string): Order {
  const order = world.orders.get(orderId);
  if (!order) throw new Refusal('NOT_FOUND', 'Invalid ticket');
  return order;
}

export const admittingTickets = (order: Order) => (order.withdrawnAt ? [] : order.tickets.filter(isHeld));

function eventAtDoor(world: World, actor: Actor, eventId: Id) {
  const event = eventById(world, eventId);
  if (!may(world, actor, 'view_attendee', { event })) demand(world, actor, 'scan_ticket', { event });
  return event;
}

/** The event, for its team and its own PINs. They need no password when it is locked. */
export function eventOfStaff(world: World, actor: Actor | null, eventId: Id) {
  const event = eventById(world, eventId);
  demandMember(world, actor, { event });
  return event;
}

/** An order and its buyer for the staff of its event. Of another event's order they learn nothing. */
export function lookUpOrder(world: World, actor: Actor, { orderId, eventId }: { orderId: string; eventId: Id }) {
  const { groupId } = eventAtDoor(world, actor, eventId);
  demandAccepted(world, { transferId: orderId, eventId });
  const order = scannedOrder(world, orderId);
  if (order.eventId !== eventId) throw new Refusal('BAD_REQUEST', 'Order does not belong to this event');
  const account = world.accounts.get(order.accountId ?? '');
  return {
    order: {
      _id: order._id,
      number: order.number,
      eventId,
      groupId,
      // Staff tick from the top, and what was sent or returned is to let in somebody else.
      items: admittingTickets(order)
        .map((ticket) => itemView(world, order, ticket))
        .sort((one, other) => Number(isForOthers(one)) - Number(isForOthers(other))),
      fromTransferDocId: [...world.transfers.values()].find(({ toOrderId }) => toOrderId === order._id)?._id,
      transferredTickets: order.tickets.flatMap(({ sentToTransferId: sentToTransferDocId, name }) =>
        sentToTransferDocId ? [{ sentToTransferDocId, name }] : [],
      ),
      isTapToPayOrder: !!order.isTapToPayOrder,
    },
    account: account ? buyerView(account) : null,
  };
}

/** The offer of a sent ticket has a code too, which its guest may take for the ticket's. */
function demandAccepted(world: World, { transferId, eventId }: { transferId: string; eventId: Id }) {
  const transfer = world.transfers.get(transferId);
  const order = world.orders.get(transfer?.fromOrderId ?? '');
  if (transfer?.status !== 'pending' || order?.eventId !== eventId) return;
  const held = admittingTickets(order).map(({ id }) => id);
  if (!transfer.ticketIds.every((id) => held.includes(id))) return;
  throw new Refusal('NOT_FOUND', 'Not accepted yet. The guest has to press "Accept Transfer" first.');
}

type Item = {
  _id: Id;
  name: string;
  scanned: boolean;
  scannedAt?: string;
  validFrom?: string;
  validTo?: string;
  isBeingSent: boolean;
  isBeingReturned: boolean;
};

const isForOthers = ({ isBeingSent, isBeingReturned }: Item) => isBeingSent || isBeingReturned;

function itemView(world: World, order: Order, ticket: OrderTicket): Item {
  const { id, ticketTypeId, name, scanned, scannedAt } = ticket;
  const { validAfter, validBefore } = world.ticketTypes.get(ticketTypeId)?.validity ?? {};
  return {
    _id: id,
    name,
    scanned,
    scannedAt,
    validFrom: validAfter ?? undefined,
    validTo: validBefore ?? undefined,
    isBeingSent: isBeingSent(world, order, ticket),
    isBeingReturned: isBeingReturned(world, ticket),
  };
}

const buyerView = ({ _id, firstName, lastName, email, phone, avi, vexoVerified }: Account) => ({
  _id,
  firstName,
  lastName,
  email,
  phone,
  avi,
  profile: { vexoVerified },
});

export function ticketProgress(world: World, actor: Actor, eventId: Id) {
  const tickets = heldTickets(world, eventAtDoor(world, actor, eventId)._id);
  const scanned = tickets.filter((ticket) => ticket.scanned).length;
  return { scanned, notScanned: tickets.length - scanned };
}
