import { eventById } from './events';
import { ticketsSold } from './guests';
import { now } from './instants';
import { priceTicket } from './prices';
import type { Event, Id } from './records';
import { type Actor, demand } from './rights';
import { seriesSummary } from './series';
import { ticketTypesOf } from './tickets';
import type { World } from './world';

/** The event as its own team sees it. */
export function organizerEvent(world: World, actor: Actor, eventId: Id) {
  const event = eventById(world, eventId);
  demand(world, actor, 'view_attendee', { event });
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
  demand(world, actor, 'view_attendee', { groupId });
  return [...world.events.values()]
    .filter((event) => event.groupId === groupId && event.status !== 'deleted')
    .filter((event) => status === 'all' || (status === 'active' ? event.endUtc > now() : event.endUtc <= now()))
    .sort((a, b) => a.startUtc.localeCompare(b.startUtc))
    .slice(0, limit)
    .map((event) => organizerView(world, event));
}
type GroupEventsQuestion = { groupId: Id; status: 'active' | 'past' | 'all'; limit?: number };
