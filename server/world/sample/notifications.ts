import { NotificationType } from '@/domain';
import { minutesFromNow } from '../instants';
import { followersOf } from '../profiles/socialLists';
import type { World } from '../world';
import { accountIdOf, sampleId } from './ids';

export function addNotifications(world: World) {
  const ada = world.accounts.get(accountIdOf('ada'));
  if (!ada) return;
  for (const [index, { from, fromPreview }] of followersOf(world, ada).entries()) {
    world.notifications.push({
      _id: sampleId('notification', `follow ${from}`),
      accountId: ada._id,
      createdAt: minutesFromNow(-45 * (index + 1)),
      type: NotificationType.FOLLOWED_BY_USER,
      followerId: from,
      followerName: fromPreview.name,
      followerAvi: fromPreview.avi,
      followerVerified: fromPreview.verified,
    });
  }
}
