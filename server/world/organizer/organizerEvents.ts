import { eventById } from '../events/events';
import { priceTicket } from '../events/prices';
import type { Event } from '../events/records';
import { ticketTypesOf } from '../events/ticketTypes';
import { type Actor, demandMember, isMember } from '../groups/rights';
import { ticketsSold } from '../guests/guests';
import type { Id } from '../ids';
import { now } from '../instants';
import { seriesSummary } from '../series/series';
import type { World } from '../world';

/** The event as its own team sees it. */
export function organizerEvent(world: World, actor: Actor, eventId: Id) {
  const event = eventById(world, eventId);
  demandMember(world, actor, { event });
  return organizerView(world, event);
}

function organizerView(world: World, event: Event) {
  const { seriesId, ...fields } = event;
  return {
    ...fields,
    multiSessionEvent: seriesSummary(world, event),
    ticketsSold: ticketsSold(world, event._id),
    tickets: ticketTypesOf(world, event._id).map(({ eventId, ...ticket }) => ({
      ...ticket,
      ...priceTicket(ticket.price, event),
    })),
  };
}

/** The organization's events, the next one first. "active" leaves out what is over. */
export function groupEvents(world: World, actor: Actor, { groupId, status, limit }: GroupEventsQuestion) {
  demandMember(world, actor, { groupId });
  return [...world.events.values()]
    .filter((event) => event.groupId === groupId && event.status !== 'deleted' && isMember(world, actor, { event }))
    .filter((event) => status === 'all' || (status === 'active' ? event.endUtc > now() : event.endUtc <= now()))
    .sort((a, b) => a.startUtc.localeCompare(b.startUtc))
    .slice(0, limit)
    .map((event) => organizerView(world, event));
}
type GroupEventsQuestion = { groupId: Id; status: 'active' | 'past' | 'all'; limit?: number };
