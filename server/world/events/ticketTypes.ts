import { MAX_TICKET_QUANTITY, TICKET_AVAILABLE_FOR_SALE_VIA_DEFAULT } from '@/domain';
import type { Id } from '../ids';
import { notFound } from '../refusal';
import type { World } from '../world';
import type { TicketType } from './records';

export const ticketTypesOf = (world: World, eventId: Id) =>
  [...world.ticketTypes.values()].filter((ticket) => ticket.eventId === eventId && !ticket.removedAt);

export function ticketTypeOf(world: World, { eventId, ticketTypeId }: { eventId: Id; ticketTypeId: Id }): TicketType {
  const ticket = world.ticketTypes.get(ticketTypeId);
  if (ticket?.eventId !== eventId) throw notFound('ticket');
  return ticket;
}

/** A free ticket that everybody may take, as many as they like. */
export const newTicket = (eventId: Id, id: Id): TicketType => ({
  id,
  eventId,
  name: '',
  description: null,
  price: 0,
  quantityAvailable: MAX_TICKET_QUANTITY,
  quantityTaken: 0,
  onSaleUtc: null,
  endSaleUtc: null,
  password: null,
  isHidden: false,
  purchaseLimit: null,
  purchaseMin: null,
  sellInMultiples: false,
  closed: false,
  disabled: false,
  approvalRequired: false,
  priceHidden: false,
  isTransferable: true,
  availableForSaleVia: [...TICKET_AVAILABLE_FOR_SALE_VIA_DEFAULT],
});
