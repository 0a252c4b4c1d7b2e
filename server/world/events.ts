import { now } from './instants';
import type { Event, Group, Id } from './records';
import { Refusal } from './refusal';
import type { World } from './world';

/** The event, unless it was deleted. */
export function eventById(world: World, eventId: Id): Event {
  const event = world.events.get(eventId);
  if (!event || event.status === 'deleted') throw new Refusal('NOT_FOUND', "We couldn't find that event.");
  return event;
}

export function groupById(world: World, groupId: Id): Group {
  const group = world.groups.get(groupId);
  if (!group) throw new Refusal('NOT_FOUND', "We couldn't find that organization.");
  return group;
}

/** By the name in the address, or by the code of the short link. */
export function eventByUrl(world: World, { url, isUsingShortLink }: { url: string; isUsingShortLink: boolean }): Event {
  for (const event of world.events.values()) {
    if (event.status !== 'deleted' && url === (isUsingShortLink ? event.hexUrl : event.url)) return event;
  }
  throw new Refusal('NOT_FOUND', "We couldn't find that event.");
}

export const hasEnded = (event: Event) => event.endUtc <= now();
