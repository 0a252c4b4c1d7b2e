/*
 * Turns edited tickets into the full list an event will have, and stores such a list in a separate
 * step. A whole list goes through editTicketsOfEvent, where an omitted setting is cleared, and
 * single changes go through changeTicketsOfEvent, where it is kept. Both check ownership first and
 * share changeTicket for merging and validation. The comparing functions match two lists by ticket
 * id, and storeTickets alone writes to the world.
 */
import { isDeepStrictEqual } from 'node:util';
import {
  applyTicketChanges,
  definedFields,
  type EventTimes,
  isReversed,
  isRsvpOnly,
  moveWithEvent,
  quantityLeft,
  type TicketChanges,
} from '@/domain';
import type { Event, TicketType } from '../events/records';
import { newTicket, ticketTypesOf } from '../events/ticketTypes';
import type { Id } from '../ids';
import { now } from '../instants';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { TicketChange, TicketEdit } from './edits';

/** What a change leaves out stays as it is. */
function changeTicket(known: TicketType, change: TicketChange & { after?: Id }): TicketType {
  const { after: _, validity, waitlistMetadata, quantityAvailable, ...others } = change;
  // The count sent with a change serves only the stock calculation below; the ticket keeps its own
  // quantityTaken, because the sent one never reaches the merge.
  const { quantityTaken = known.quantityTaken, ...fields } = others;
  const ticket = { ...known, ...definedFields(fields) };
  if (quantityAvailable !== undefined)
    ticket.quantityAvailable = quantityLeft({ quantityAvailable, quantityTaken }, known.quantityTaken);
  if (waitlistMetadata) ticket.waitlistMetadata = { ...known.waitlistMetadata, ...waitlistMetadata };
  // The two halves are replaced together: a change with only validAfter sets validBefore to null,
  // even if the ticket had one. Null, or two empty halves, removes the validity.
  if (validity !== undefined) {
    const { validAfter = null, validBefore = null } = validity ?? {};
    ticket.validity = validAfter || validBefore ? { validAfter, validBefore } : undefined;
  }

  const { validAfter, validBefore } = ticket.validity ?? {};
  if (isReversed(ticket.onSaleUtc, ticket.endSaleUtc) || isReversed(validAfter, validBefore))
    throw new Refusal('BAD_REQUEST', `A period of "${ticket.name}" ends before it begins.`);
  // Zero or a missing value on either side counts as no bound, so only two real numbers are
  // compared.
  if (ticket.purchaseMin && ticket.purchaseLimit && ticket.purchaseMin > ticket.purchaseLimit)
    throw new Refusal('BAD_REQUEST', `The minimum purchase of "${ticket.name}" is above its maximum.`);
  return ticket;
}

/** In a whole list, what a ticket leaves out is cleared, but never its stock, its waitlist or what no editor shows. */
function cleared({ id, eventId, ...known }: TicketType): TicketType {
  // Starting from a new ticket resets whatever is not named here; a field that must survive a
  // whole-list save has to be in both lines.
  const { quantityAvailable, quantityTaken, groupName, seriesTicketId, closed, priceHidden, waitlistMetadata } = known;
  const kept = { quantityAvailable, quantityTaken, groupName, seriesTicketId, closed, priceHidden, waitlistMetadata };
  return { ...newTicket(eventId, id), ...definedFields(kept) };
}

/** The list as the edits would leave it. Nothing is stored. */
export const editTickets = (eventId: Id, known: TicketType[], edits: TicketEdit[]) =>
  edits.map((edit) =>
    changeTicket(cleared(known.find(({ id }) => id === edit.id) ?? newTicket(eventId, edit.id)), edit),
  );

/**
 * An id the world doesn't know passes, since it stands for a new ticket. A removed one is refused,
 * so that an editor opened earlier can't bring it back.
 */
function checkBelong(world: World, eventId: Id, edits: { id: Id }[]) {
  for (const { id } of edits) {
    const known = world.ticketTypes.get(id);
    if (known && known.eventId !== eventId) throw new Refusal('CONFLICT', 'This ticket belongs to another event.');
    if (known?.removedAt) throw new Refusal('CONFLICT', `"${known.name}" has been removed meanwhile.`);
  }
}

export function editTicketsOfEvent(world: World, eventId: Id, edits: TicketEdit[]) {
  checkBelong(world, eventId, edits);
  return editTickets(eventId, ticketTypesOf(world, eventId), edits);
}

export function changeTicketsOfEvent(
  world: World,
  eventId: Id,
  known: TicketType[],
  changes: TicketChanges<TicketChange>,
) {
  checkBelong(world, eventId, [...changes.added, ...changes.changed]);
  const tickets = applyTicketChanges(known, changes, {
    add: (ticket) => changeTicket(newTicket(eventId, ticket.id), ticket),
    // An entry that came in as an addition describes a whole ticket, so meeting a known one it
    // clears what it omits.
    edit: (known, change) => changeTicket(changes.added.includes(change) ? cleared(known) : known, change),
  });
  if (!tickets.length) throw new Refusal('BAD_REQUEST', 'An event needs at least one ticket.');
  return tickets;
}

/**
 * Looks at the keys of both sides, so a field that vanished counts as changed, while a missing key
 * and an undefined value count as equal.
 */
export const changedFields = (before: TicketType, after: TicketType) =>
  (Object.keys({ ...before, ...after }) as (keyof TicketType)[]).filter(
    (field) => !isDeepStrictEqual(before[field], after[field]),
  );

/**
 * A new ticket is compared with itself and so never shows up as updated. A mere change of order
 * gives three empty lists.
 */
export function diffTickets(before: TicketType[], after: TicketType[]) {
  const twinIn = (tickets: TicketType[], { id }: TicketType) => tickets.find((ticket) => ticket.id === id);
  return {
    newTickets: after.filter((ticket) => !twinIn(before, ticket)),
    updatedTickets: after.filter((ticket) => changedFields(twinIn(before, ticket) ?? ticket, ticket).length),
    deletedTickets: before.filter((ticket) => !twinIn(after, ticket)),
  };
}

/** The tickets of an event that moves, if that changes them. */
export function moveTickets(tickets: TicketType[], from: EventTimes, to: EventTimes) {
  const moved = tickets.map((ticket) => moveWithEvent(ticket, from, to));
  return diffTickets(tickets, moved).updatedTickets.length ? moved : undefined;
}

/** What has to be done to the first list to make it the second. */
export function changesBetween(before: TicketType[], after: TicketType[]): TicketChanges<{ id: Id }> {
  const { newTickets, updatedTickets, deletedTickets } = diffTickets(before, after);
  // Each addition names the ticket before it: if C is new in A, B, C, its `after` is B. A ticket
  // at the front has none.
  return {
    added: newTickets.map((ticket) => ({ ...ticket, after: after[after.indexOf(ticket) - 1]?.id })),
    changed: updatedTickets.map((ticket) => {
      const known = before.find(({ id }) => id === ticket.id) ?? ticket;
      return {
        id: ticket.id,
        ...Object.fromEntries(changedFields(known, ticket).map((field) => [field, ticket[field]])),
      };
    }),
    removed: deletedTickets.map(({ id }) => id),
  };
}

/** How an event with these tickets lets people in. */
export const admissionBy = (tickets: TicketType[]) => {
  const isRSVPEvent = isRsvpOnly(tickets);
  return { isRSVPEvent, isApprovalOnlyRSVPEvent: isRSVPEvent && tickets[0].approvalRequired };
};

/** Makes these the event's ticket types, in this order. */
export function storeTickets(world: World, event: Event, tickets: TicketType[]) {
  // Dropped tickets are marked rather than deleted from the map, which is how checkBelong can
  // recognize them later.
  for (const ticket of diffTickets(ticketTypesOf(world, event._id), tickets).deletedTickets) {
    Object.assign(ticket, { removedAt: now(), closed: true });
  }
  for (const ticket of tickets) {
    // A Map keeps the old position of a key that is set again; deleting it first moves the ticket
    // to the end, so the loop yields the order of the list.
    world.ticketTypes.delete(ticket.id);
    world.ticketTypes.set(ticket.id, ticket);
  }
  Object.assign(event, admissionBy(tickets));
}
