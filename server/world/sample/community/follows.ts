import type { Id } from '../../ids';
import type { World } from '../../world';
import { crowd } from '../crowd';
import { accountIdOf, eventIdOf } from '../ids';
import { harbourNights } from '../organizations';

export function addFollows(world: World) {
  const friends = crowd.filter((_, index) => [3, 8, 14, 21, 27, 36].includes(index));
  const [ada, vera, yusuf] = ['ada', 'vera', 'yusuf'].map(accountIdOf);
  const follow = (followerId: Id, followedId: Id) => world.accountFollows.push({ followerId, followedId });
  for (const followedId of [...friends.map(({ _id }) => _id), vera, yusuf]) follow(ada, followedId);
  for (const { _id } of friends.slice(0, 4)) follow(_id, vera);
  for (const followerId of [yusuf, ...crowd.slice(0, 11).map(({ _id }) => _id)]) follow(followerId, ada);
  for (const fan of [ada, vera, accountIdOf('cleo'), ...friends.map(({ _id }) => _id)]) {
    world.groupFollows.push({ accountId: fan, groupId: harbourNights._id });
  }
  world.eventLikes.push({ accountId: accountIdOf('ada'), eventId: eventIdOf('last-call') });
}
