import { eventById } from '../events/events';
import { type Actor, demandMember } from '../groups/rights';
import type { Id } from '../ids';
import type { World } from '../world';

/** For its team and its own PINs, who need no password of a locked event. */
export function eventOfStaff(world: World, actor: Actor | null, eventId: Id) {
  const event = eventById(world, eventId);
  demandMember(world, actor, { event });
  return event;
}
