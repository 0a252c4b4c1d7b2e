import { ADDITIONAL_TIME_FOR_SELLING_AT_THE_DOOR, HIDDEN_LOCATION_COPY } from '@/domain';
import type { Group } from '../groups/records';
import type { Id } from '../ids';
import { DAY_IN_MINUTES, minutesAfter, minutesBefore, now } from '../instants';
import { notFound } from '../refusal';
import type { World } from '../world';
import type { Event } from './records';

/** The event, unless it was deleted. */
export function eventById(world: World, eventId: Id): Event {
  const event = world.events.get(eventId);
  if (!event || event.status === 'deleted') throw notFound('event');
  return event;
}

/** Finds an event by the name in its address, or by the code of its short link. */
export function eventByUrl(world: World, { url, isUsingShortLink }: { url: string; isUsingShortLink: boolean }): Event {
  for (const event of world.events.values()) {
    if (event.status !== 'deleted' && url === (isUsingShortLink ? event.hexUrl : event.url)) return event;
  }
  throw notFound('event');
}

export const hasEnded = (event: Event) => event.endUtc <= now();

/** Whether the event has ended or was called off. */
export function isOver(world: World, eventId: Id) {
  const event = world.events.get(eventId);
  return !event || event.status === 'deleted' || hasEnded(event);
}

const [HOURS_AT_THE_DOOR] = ADDITIONAL_TIME_FOR_SELLING_AT_THE_DOOR;

/** People come some hours before the start, and staff may sell for as long after the end. */
export const isDoorOpen = ({ startUtc }: Event) => minutesBefore(startUtc, 60 * HOURS_AT_THE_DOOR) <= now();
export const isDoorClosed = ({ endUtc }: Event) => minutesAfter(endUtc, 60 * HOURS_AT_THE_DOOR) <= now();

/** An event may be put on under a name and a picture of its own, in place of its organization's. */
export const hostName = (event: Event, group: Group) => event.displayGroupName ?? group.name;
export const hostImage = (event: Event, group: Group) => event.displayGroupImage ?? group.aviLocation;

export const isLikedBy = (world: World, event: Event, accountId?: Id) =>
  world.eventLikes.some((like) => like.accountId === accountId && like.eventId === event._id);

/** Saves an event for a person, or takes it off their saved ones. Without a `wish` it toggles. */
export function toggleEventLike(world: World, accountId: Id, eventId: Id, wish?: boolean): boolean {
  eventById(world, eventId);
  const index = world.eventLikes.findIndex((like) => like.accountId === accountId && like.eventId === eventId);
  const liked = wish ?? index < 0;
  if (!liked && index >= 0) world.eventLikes.splice(index, 1);
  if (liked && index < 0) world.eventLikes.push({ accountId, eventId });
  return liked;
}

export const isLocationHidden = ({ isLocationHiddenUntilEventDate, startUtc }: Event) =>
  isLocationHiddenUntilEventDate && now() < minutesBefore(startUtc, DAY_IN_MINUTES);

/** Where an event takes place, as far as that is told yet. Who holds a ticket may know at once. */
export function whereabouts(event: Event, { isGuest = false } = {}) {
  const { venue, location } = event;
  if (isLocationHidden(event) && !isGuest) {
    return { venueName: HIDDEN_LOCATION_COPY, venueAddress: '', location: { lat: 0, lng: 0 } };
  }
  const [lng, lat] = location?.coordinates ?? [0, 0];
  return { venueName: venue?.name ?? '', venueAddress: venue?.address ?? '', location: { lat, lng } };
}
