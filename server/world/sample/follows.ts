import type { World } from '../world';
import { crowd } from './crowd';
import { accountIdOf, eventIdOf } from './ids';
import { harbourNights } from './organizations';

export function addFollows(world: World) {
  const friends = crowd.filter((_, index) => [3, 8, 14, 21, 27, 36, 45].includes(index));
  for (const friend of friends) world.accountFollows.push({ followerId: accountIdOf('ada'), followedId: friend._id });
  for (const fan of [accountIdOf('ada'), accountIdOf('cleo'), ...friends.map(({ _id }) => _id)]) {
    world.groupFollows.push({ accountId: fan, groupId: harbourNights._id });
  }
  world.eventLikes.push({ accountId: accountIdOf('ada'), eventId: eventIdOf('last-call') });
}
