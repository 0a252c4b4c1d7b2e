import type { Id } from '../ids';
import type { World } from '../world';

/** A person's notifications, the newest first. */
export function notificationsOf(world: World, ownerId: Id) {
  const own = world.notifications
    .flatMap(({ accountId, ...notification }) => (accountId === ownerId ? notification : []))
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt));
  return { seen: own.filter(({ readAt }) => readAt), unseen: own.filter(({ readAt }) => !readAt) };
}
