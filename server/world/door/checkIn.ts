import { eventById } from '../events/events';
import { type Actor, demand } from '../groups/rights';
import type { Id } from '../ids';
import { now } from '../instants';
import { Refusal } from '../refusal';
import { endPendingActions, isBeingResold } from '../transfers/endPendingActions';
import type { World } from '../world';
import { admittingTickets, scannedOrder } from './lookup';

type CheckIn = {
  orderId: Id;
  items: { itemId: Id; scanned: boolean }[];
  /** Names one reading of a code, and is sent again with every try to check its guest in. */
  scanId?: string;
};

/**
 * One transaction: of two doors that send the same ticket only one gets its id back. That door gets it again when it
 * repeats itself, because its first answer may have been lost.
 */
export function checkIn(world: World, actor: Actor, { orderId, items, scanId }: CheckIn) {
  const order = scannedOrder(world, orderId);
  demand(world, actor, 'scan_ticket', { event: eventById(world, order.eventId) });
  const wishes = new Map(items.map(({ itemId, scanned }) => [itemId, scanned]));
  const tickets = admittingTickets(order);
  const entering = tickets.filter(({ id, scanned }) => wishes.get(id) === true && !scanned);
  const leaving = tickets.filter(({ id }) => wishes.get(id) === false);
  const repeated = tickets.filter((ticket) => wishes.get(ticket.id) === true && scanId && ticket.scanId === scanId);
  if (entering.some((ticket) => isBeingResold(world, ticket))) {
    throw new Refusal('CONFLICT', 'This ticket was returned, and somebody else is paying for it right now.');
  }

  for (const ticket of entering) {
    endPendingActions(world, order, ticket);
    Object.assign(ticket, { scanned: true, scannedAt: now(), scanId });
  }
  for (const ticket of leaving) Object.assign(ticket, { scanned: false, scannedAt: undefined, scanId: undefined });
  return { orderId, ticketIds: [...repeated, ...entering].map(({ id }) => id) };
}
