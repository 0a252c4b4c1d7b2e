import { type EventRecurrence, moveRecurrence, newObjectId, RefinedEventRecurrence } from '@/domain';
import { checkCanGoLive } from '../events/goLive';
import type { Event } from '../events/records';
import { type Actor, demand } from '../groups/rights';
import type { Id } from '../ids';
import { secondsFromNow } from '../instants';
import { Refusal } from '../refusal';
import { templateOf } from '../series/dates';
import type { Series } from '../series/records';
import { updateSeries } from '../series/series';
import { freeSlug } from '../slugs';
import type { World } from '../world';
import { storeTickets } from './editTickets';
import { ownPendingEvent } from './pendingEvents';
import type { Confirmation, PendingEvent } from './records';
import { updateEvent } from './updateEvent';

const SECONDS_TO_FILL_A_SERIES = 1.5;

type Request = { _id: Id; groupId: Id; status: 'live' | 'draft' };

/** Makes the event, or its series. Asked again it gives the first answer, and the status that is wanted now. */
export function confirmPendingEvent(world: World, actor: Actor, { _id, groupId, status }: Request): Confirmation {
  const pending = ownPendingEvent(world, actor, _id);
  demand(world, actor, 'create_event', { groupId });
  if (pending.confirmation) {
    const { _id: id, collectionName } = pending.confirmation;
    if (collectionName === 'events') updateEvent(world, actor, { _id: id, status });
    else updateSeries(world, actor, { id, status });
    return pending.confirmation;
  }

  checkComplete(pending);
  const rule = readRule(pending);
  const event: Event = {
    ...structuredClone(pending.details),
    _id: newObjectId(),
    groupId,
    url: freeSlug(pending.details.name, world.events.values(), 'event'),
    hexUrl: newObjectId().slice(-8),
    status,
  };
  if (status === 'live') checkCanGoLive(world, event, pending.tickets);

  const series = rule && newSeries(world, event, status, rule);
  if (series) world.series.set(series._id, series);
  event.seriesId = series?._id;
  world.events.set(event._id, event);
  const tickets = pending.tickets.map((ticket) => ({
    ...structuredClone(ticket),
    id: newObjectId(),
    eventId: event._id,
  }));
  storeTickets(world, event, tickets);

  if (actor.type === 'account') pending.accountId ??= actor.account._id;
  pending.groupId = groupId;
  pending.confirmation = {
    _id: (series ?? event)._id,
    groupId,
    collectionName: series ? 'multisessionevents' : 'events',
  };
  return pending.confirmation;
}

function checkComplete({ details: { name, flyer, startUtc, endUtc, venue }, tickets }: PendingEvent) {
  const needs = {
    'a name': name,
    'a flyer': flyer,
    'its dates': startUtc && endUtc,
    'a venue': venue?.address,
    'a ticket': tickets.length,
  };
  const missing = Object.entries(needs).flatMap(([need, value]) => (value ? [] : need));
  if (missing.length)
    throw new Refusal('BAD_REQUEST', `The event still needs ${new Intl.ListFormat('en').format(missing)}.`);
}

/** The event's own start is the first date, whatever the rule remembers. */
function readRule({ recurrence, details: { startUtc, timezone } }: PendingEvent) {
  if (!recurrence) return undefined;
  const { data, error } = RefinedEventRecurrence.safeParse(moveRecurrence(recurrence, startUtc, timezone));
  if (error) throw new Refusal('BAD_REQUEST', error.issues[0].message);
  return data;
}

function newSeries(world: World, first: Event, status: Series['status'], recurrence: EventRecurrence): Series {
  const { groupId, name, description, flyer, timezone } = first;
  return {
    _id: newObjectId(),
    groupId,
    url: freeSlug(name, world.series.values(), 'series'),
    hexUrl: newObjectId().slice(-8),
    status,
    name,
    description,
    flyer,
    timezone,
    fillsAt: secondsFromNow(SECONDS_TO_FILL_A_SERIES),
    eventTemplate: { ...templateOf(first), recurrence },
  };
}
