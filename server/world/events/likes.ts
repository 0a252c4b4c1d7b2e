import type { Id } from '../ids';
import type { World } from '../world';
import { eventById } from './events';

/** Saves an event, or forgets it again. */
export function toggleEventLike(world: World, accountId: Id, eventId: Id): boolean {
  eventById(world, eventId);
  const index = world.eventLikes.findIndex((like) => like.accountId === accountId && like.eventId === eventId);
  if (index >= 0) world.eventLikes.splice(index, 1);
  else world.eventLikes.push({ accountId, eventId });
  return index < 0;
}
