/*
 * Shows an organization's events to the people who work for it. A list starts from all events of
 * the group that are not deleted, keeps those the actor has a role for, then filters by time and
 * search, and turns only the rows of the requested page into views. A single event takes the
 * shorter way, but ends in the same view after the same kind of check.
 */
import { hasEveryWord } from '@/domain';
import { eventById, hasEnded } from '../events/events';
import type { Event } from '../events/records';
import { ticketTypesOf } from '../events/ticketTypes';
import { groupById } from '../groups/groups';
import { type Actor, demandMember, isMember, roleIn } from '../groups/rights';
import { heldTickets } from '../guests/guests';
import type { Id } from '../ids';
import { type Paging, pageOf } from '../pages';
import { seriesSummary } from '../series/series';
import type { World } from '../world';
import { ordersOfEvents } from './sales';

/**
 * The view itself checks no rights, so the membership has to be demanded before it is built.
 */
export function organizerEvent(world: World, actor: Actor, eventId: Id) {
  const event = eventById(world, eventId);
  demandMember(world, actor, { event });
  return organizerView(world, actor, event);
}

/** What everybody who works for an event may know of it, down to the door: no password, no money. */
function organizerView(world: World, actor: Actor, event: Event) {
  const { _id, name, url, flyer, flyerBlurHash, status, isRSVPEvent, startUtc, endUtc, timezone } = event;
  // Both ticket counts come from the tickets held now, not from the orders.
  const tickets = heldTickets(world, _id);
  return {
    _id,
    name,
    url,
    flyer,
    flyerBlurHash,
    status,
    isRSVPEvent,
    startUtc,
    endUtc,
    timezone,
    group: event.groupId,
    currency: groupById(world, event.groupId).currency,
    displayGroupName: event.displayGroupName,
    venueName: event.venue?.name,
    venueAddress: event.venue?.address,
    // What has been earned still shows when the last paid ticket is gone.
    isFree:
      ticketTypesOf(world, _id).every(({ price }) => price === 0) &&
      ordersOfEvents(world, [event]).every(({ price }) => price.total === 0),
    isTapToPayDisabled: !!event.isTapToPayDisabled,
    role: actor.type === 'account' ? roleIn(world, actor.account._id, { event }) : undefined,
    totalTickets: tickets.length,
    scannedTickets: tickets.filter(({ scanned }) => scanned).length,
    multiSessionEvent: seriesSummary(world, event),
  };
}

export const eventsOfGroup = (world: World, groupId: Id) =>
  [...world.events.values()].filter((event) => event.groupId === groupId && event.status !== 'deleted');

/** Who has a role for single events sees only those. */
export function eventsOfMember(world: World, actor: Actor, groupId: Id) {
  // Two checks: the first lets in everybody with a role in the organization, even one for single
  // events only, and the filter then drops the events that role does not cover.
  demandMember(world, actor, { groupId });
  return eventsOfGroup(world, groupId).filter((event) => isMember(world, actor, { event }));
}

/**
 * Cursor and limit may both be left out, and then the whole list comes as one page.
 */
type Question = Partial<Paging> & { groupId: Id; status: 'active' | 'past'; search?: string };

/**
 * Missing parts become empty text when joined, and the spaces keep the words of neighbouring
 * fields apart.
 */
const searchedText = ({ name, shortDescription, description, venue }: Event) =>
  [name, shortDescription, description, venue?.name, venue?.address].join(' ');

/** The coming events of an organization, the soonest first, or its past ones, the latest first. */
export function groupEvents(world: World, actor: Actor, { groupId, status, search = '', cursor, limit }: Question) {
  const isPast = status === 'past';
  const found = eventsOfMember(world, actor, groupId).filter(
    (event) => hasEnded(event) === isPast && hasEveryWord(searchedText(event), search),
  );
  // Pages run from the smallest key up, so past events get negative ones: starts of 1000 and 2000
  // become -1000 and -2000, and the later event comes first.
  const { items, nextCursor } = pageOf(found, { cursor, limit: limit ?? found.length }, ({ startUtc }) => [
    Date.parse(startUtc) * (isPast ? -1 : 1),
  ]);
  return { events: items.map((event) => organizerView(world, actor, event)), nextCursor };
}
