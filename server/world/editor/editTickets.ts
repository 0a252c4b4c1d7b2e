import { isDeepStrictEqual } from 'node:util';
import { definedFields, isRsvpOnly } from '@/domain';
import type { Event, TicketType } from '../events/records';
import { newTicket, ticketTypesOf } from '../events/ticketTypes';
import type { Id } from '../ids';
import { type Instant, now } from '../instants';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { TicketEdit } from './edits';

const isReversed = (start?: Instant | null, end?: Instant | null) => !!start && !!end && start > end;

/** An edit replaces a ticket whole, but for its stock, its waitlist settings and what no editor shows. */
function editTicket(
  eventId: Id,
  { validity, waitlistMetadata, ...fields }: TicketEdit,
  known?: TicketType,
): TicketType {
  const blank = newTicket(eventId, fields.id);
  const {
    quantityAvailable,
    groupName,
    seriesTicketId,
    closed,
    priceHidden,
    waitlistMetadata: settings,
  } = known ?? blank;
  const { validAfter = null, validBefore = null } = validity ?? {};
  const ticket = {
    ...blank,
    ...definedFields({ quantityAvailable, groupName, seriesTicketId, closed, priceHidden }),
    ...definedFields(fields),
    validity: validAfter || validBefore ? { validAfter, validBefore } : undefined,
    waitlistMetadata: waitlistMetadata ? { ...settings, ...waitlistMetadata } : settings,
  };
  if (isReversed(ticket.onSaleUtc, ticket.endSaleUtc) || isReversed(validAfter, validBefore))
    throw new Refusal('BAD_REQUEST', `A period of "${ticket.name}" ends before it begins.`);
  if (ticket.purchaseMin && ticket.purchaseLimit && ticket.purchaseMin > ticket.purchaseLimit)
    throw new Refusal('BAD_REQUEST', `The minimum purchase of "${ticket.name}" is above its maximum.`);
  return ticket;
}

/** The list as the edits would leave it. Nothing is stored. */
export const editTickets = (eventId: Id, known: TicketType[], edits: TicketEdit[]) =>
  edits.map((edit) =>
    editTicket(
      eventId,
      edit,
      known.find(({ id }) => id === edit.id),
    ),
  );

export function editTicketsOfEvent(world: World, eventId: Id, edits: TicketEdit[]) {
  for (const { id } of edits) {
    const known = world.ticketTypes.get(id);
    if (known && known.eventId !== eventId) throw new Refusal('CONFLICT', 'This ticket belongs to another event.');
    if (known?.removedAt) throw new Refusal('CONFLICT', `"${known.name}" has been removed meanwhile.`);
  }
  return editTickets(eventId, ticketTypesOf(world, eventId), edits);
}

export const changedFields = (before: TicketType, after: TicketType) =>
  (Object.keys({ ...before, ...after }) as (keyof TicketType)[]).filter(
    (field) => !isDeepStrictEqual(before[field], after[field]),
  );

export function diffTickets(before: TicketType[], after: TicketType[]) {
  const twinIn = (tickets: TicketType[], { id }: TicketType) => tickets.find((ticket) => ticket.id === id);
  return {
    newTickets: after.filter((ticket) => !twinIn(before, ticket)),
    updatedTickets: after.filter((ticket) => changedFields(twinIn(before, ticket) ?? ticket, ticket).length),
    deletedTickets: before.filter((ticket) => !twinIn(after, ticket)),
  };
}

/** Makes these the event's ticket types, in this order. */
export function storeTickets(world: World, event: Event, tickets: TicketType[]) {
  for (const ticket of diffTickets(ticketTypesOf(world, event._id), tickets).deletedTickets) {
    Object.assign(ticket, { removedAt: now(), closed: true });
  }
  for (const ticket of tickets) {
    world.ticketTypes.delete(ticket.id);
    world.ticketTypes.set(ticket.id, ticket);
  }
  event.isRSVPEvent = isRsvpOnly(tickets);
  event.isApprovalOnlyRSVPEvent = event.isRSVPEvent && tickets[0].approvalRequired;
}
