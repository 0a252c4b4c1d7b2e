import { eventById } from '../events/events';
import { type Actor, demandMember } from '../groups/rights';
import type { Id } from '../ids';
import type { World } from '../world';

/** The event, for its team and its own PINs. They need no password when it is locked. */
export function eventOfStaff(world: World, actor: Actor | null, eventId: Id) {
  const event = eventById(world, eventId);
  demandMember(world, actor, { event });
  return event;
}
