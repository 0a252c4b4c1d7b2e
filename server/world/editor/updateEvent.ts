import { eventById, hasEnded } from '../events/events';
import { checkCanGoLive, checkCanSell, hasPaidTicket } from '../events/goLive';
import type { Event } from '../events/records';
import { ticketTypesOf } from '../events/ticketTypes';
import { type Actor, demand } from '../groups/rights';
import { Refusal } from '../refusal';
import { modelOf } from '../series/dates';
import { canChangeStatus } from '../series/series';
import type { World } from '../world';
import { editDetails } from './editDetails';
import type { EventEdit } from './edits';
import { changesBetween, changeTicketsOfEvent, editTicketsOfEvent, moveTickets, storeTickets } from './editTickets';
import { type EditedEvent, editLaterDates, editSeries } from './laterDates';

export function updateEvent(world: World, actor: Actor, edit: EventEdit) {
  const { _id, status, tickets, ticketChanges, recurrence, applyTo, timesSeen = [], ...details } = edit;
  const event = eventById(world, _id);
  const series = world.series.get(event.seriesId ?? '');
  const reachesLaterDates = !!series && applyTo === 'this-and-all-future';
  if (status) demand(world, actor, 'create_event', { event });
  const changesTickets = !!(tickets || ticketChanges);
  // Who works for one date alone may change no other.
  for (const target of reachesLaterDates ? [{ event }, { groupId: event.groupId }] : [{ event }]) {
    if (!status || changesTickets || Object.keys(details).length) demand(world, actor, 'edit_event_visuals', target);
    if (changesTickets) demand(world, actor, 'edit_event_tickets', target);
  }
  if (recurrence) throw new Refusal('BAD_REQUEST', 'How an event repeats is changed on the page of its series.');

  const after: Event = { ...editDetails(world, event, details), status: status ?? event.status };
  const moved = moveTickets(ticketTypesOf(world, _id), event, after);
  const known = moved ?? ticketTypesOf(world, _id);
  const changed = ticketChanges
    ? changeTicketsOfEvent(world, _id, known, ticketChanges)
    : tickets && editTicketsOfEvent(world, _id, tickets);
  const changes = ticketChanges ?? (changed && changesBetween(known, changed));
  // A colleague may have moved this date alone: to set it back moves no other.
  const isAsSeen = timesSeen.some(({ startUtc, endUtc }) => startUtc === event.startUtc && endUtc === event.endUtc);
  const seen = isAsSeen ? event : { ...event, ...timesSeen[0] };
  const example = { details, before: event, seen, after, tickets: changed, changes };

  const model = series && modelOf(world, series);
  const all = [
    { event: after, tickets: changed ?? moved },
    ...(reachesLaterDates ? editLaterDates(world, example) : []),
  ];
  for (const each of all) check(world, each);
  if (series) Object.assign(series, reachesLaterDates ? editSeries(world, { ...series, model }, example) : { model });
  for (const each of all) store(world, each);
  return event;
}

function check(world: World, { event, tickets }: EditedEvent) {
  const before = eventById(world, event._id);
  const sold = ticketTypesOf(world, event._id);
  const changesStatus = event.status !== before.status;
  if (tickets?.length === 0) throw new Refusal('CONFLICT', 'A later date would be left without a ticket.');
  if (event.status !== 'live') {
    if (!changesStatus || canChangeStatus(world, before)) return;
    const reason = hasEnded(before)
      ? 'This event is over'
      : 'People have tickets for this event, or have asked for some';
    throw new Refusal('CONFLICT', `${reason}, so its status can no longer be changed.`);
  }
  if (changesStatus) checkCanGoLive(world, event, tickets ?? sold);
  else if (tickets && !hasPaidTicket(sold)) checkCanSell(world, event.groupId, tickets);
}

function store(world: World, { event, tickets }: EditedEvent) {
  const stored = Object.assign(eventById(world, event._id), event);
  if (tickets) storeTickets(world, stored, tickets);
}
