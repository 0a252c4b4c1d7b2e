import { hasEnded } from '../events/events';
import type { Event } from '../events/records';
import { eventsOfGuest } from '../guests/guests';
import type { Id } from '../ids';
import type { World } from '../world';

export const countEventsAttended = (world: World, accountId: Id) =>
  eventsOfGuest(world, accountId).filter(hasEnded).length;

/** An event that a profile may name: one that anybody could have found. */
export const isPublicEvent = (event: Event) => event.displayOnThirdPartySites && !event.passwordEnabled;
