import type { Id } from '../ids';
import type { World } from '../world';
import { eventById } from './events';

/** Saves an event, or forgets it again. Without a wish the event becomes what it was not. */
export function toggleEventLike(world: World, accountId: Id, eventId: Id, wish?: boolean): boolean {
  eventById(world, eventId);
  const index = world.eventLikes.findIndex((like) => like.accountId === accountId && like.eventId === eventId);
  const liked = wish ?? index < 0;
  if (!liked && index >= 0) world.eventLikes.splice(index, 1);
  if (liked && index < 0) world.eventLikes.push({ accountId, eventId });
  return liked;
}
