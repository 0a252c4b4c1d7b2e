import { randomBytes } from 'node:crypto';
import { getPaidTicketPreset, newObjectId, RSVP_TICKET_PRESET } from '@/domain';
import { blankEvent } from '../events/newEvent';
import { fromCents, toCents } from '../events/prices';
import { newTicket } from '../events/ticketTypes';
import { type Actor, demand, may } from '../groups/rights';
import type { Id } from '../ids';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';
import { editDetails } from './editDetails';
import { detailsForEditor, ticketForEditor } from './editorRecord';
import type { PendingEventEdit } from './edits';
import { editTickets, moveTickets } from './editTickets';
import type { PendingEvent } from './records';

const accountIdOf = (actor: Actor | null) => (actor?.type === 'account' ? actor.account._id : undefined);

type Start = { groupId?: Id; isPaidEvent: boolean; defaultAttributes: { timezone: string }; price: number };

export function createPendingEvent(world: World, actor: Actor | null, start: Start) {
  const { groupId, isPaidEvent, defaultAttributes, price } = start;
  if (groupId) demand(world, actor, 'create_event', { groupId });
  // An ordinary id could be guessed from the one before it.
  const _id = randomBytes(12).toString('hex');
  const preset = isPaidEvent ? getPaidTicketPreset({ price: fromCents(toCents(price)) }) : RSVP_TICKET_PRESET;
  world.pendingEvents.set(_id, {
    _id,
    accountId: accountIdOf(actor),
    groupId,
    details: blankEvent(defaultAttributes.timezone),
    tickets: [{ ...newTicket(_id, newObjectId()), ...preset }],
    recurrence: null,
  });
  return _id;
}

/** A pending event is open to whoever knows its id, until it has an owner: then to the owner and the team. */
export function ownPendingEvent(world: World, actor: Actor | null, _id: Id) {
  const pending = world.pendingEvents.get(_id);
  if (!pending) throw notFound('event');
  const { accountId, groupId } = pending;
  const isOwn = !accountId || accountId === accountIdOf(actor);
  if (!isOwn && !(groupId && may(world, actor, 'create_event', { groupId })))
    throw new Refusal('FORBIDDEN', "You don't have permission to do that.");
  return pending;
}

export function unconfirmedPendingEvent(world: World, actor: Actor | null, _id: Id) {
  const pending = ownPendingEvent(world, actor, _id);
  if (pending.confirmation) throw new Refusal('CONFLICT', 'This event has already been created.');
  return pending;
}

export const pendingEventForEditor = ({ _id, groupId, details, tickets, recurrence, confirmation }: PendingEvent) => ({
  ...detailsForEditor(details),
  eventId: _id,
  groupId,
  gallery: details.venue?.images ?? [],
  guestlistPreview: undefined as { firstName: string; avi: string }[] | undefined,
  recurrence,
  tickets: tickets.map((ticket) => ticketForEditor(ticket, details)),
  isConfirmed: !!confirmation,
});

export function updatePendingEvent(world: World, actor: Actor | null, edit: PendingEventEdit) {
  const { _id, groupId, tickets, recurrence, ...details } = edit;
  const pending = unconfirmedPendingEvent(world, actor, _id);
  if (groupId) demand(world, actor, 'create_event', { groupId });
  const edited = editDetails(world, pending.details, details);
  const known = moveTickets(pending.tickets, pending.details, edited) ?? pending.tickets;
  return Object.assign(pending, {
    accountId: pending.accountId ?? accountIdOf(actor),
    groupId: groupId ?? pending.groupId,
    details: edited,
    // Nothing is sold yet, so a ticket is just what the form says.
    tickets: tickets ? editTickets(_id, [], tickets) : known,
    recurrence: recurrence === undefined ? pending.recurrence : recurrence,
  } satisfies Partial<PendingEvent>);
}
