import { eventById, groupById } from './events';
import type { Id } from './records';
import type { World } from './world';

/** Saves an event, or forgets it again. */
export function toggleEventLike(world: World, accountId: Id, eventId: Id): boolean {
  eventById(world, eventId);
  const index = world.eventLikes.findIndex((like) => like.accountId === accountId && like.eventId === eventId);
  if (index >= 0) world.eventLikes.splice(index, 1);
  else world.eventLikes.push({ accountId, eventId });
  return index < 0;
}

export function followGroup(world: World, accountId: Id, groupId: Id) {
  groupById(world, groupId);
  unfollowGroup(world, accountId, groupId);
  world.groupFollows.push({ accountId, groupId });
}

export function unfollowGroup(world: World, accountId: Id, groupId: Id) {
  world.groupFollows = world.groupFollows.filter(
    (follow) => follow.accountId !== accountId || follow.groupId !== groupId,
  );
}
