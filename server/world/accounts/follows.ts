import type { Id } from '../ids';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';
import { demandVisible, hasBlocked } from './privacy';
import type { Account } from './records';

export const follows = (world: World, followerId: Id | undefined, followedId: Id) =>
  world.accountFollows.some((follow) => follow.followerId === followerId && follow.followedId === followedId);

export const followerIdsOf = (world: World, accountId: Id) =>
  world.accountFollows.flatMap(({ followerId, followedId }) => (followedId === accountId ? followerId : []));

export const followedIdsOf = (world: World, accountId: Id) =>
  world.accountFollows.flatMap(({ followerId, followedId }) => (followerId === accountId ? followedId : []));

/** Returns the accounts that the person didn't follow before. */
export function followAccounts(world: World, follower: Account, accountIds: Id[]) {
  for (const id of accountIds) {
    if (id === follower._id) throw new Refusal('BAD_REQUEST', "You can't follow yourself.");
    const { firstName } = demandVisible(world, world.accounts.get(id), follower);
    if (hasBlocked(world, follower._id, id)) throw new Refusal('FORBIDDEN', `Unblock ${firstName} to follow them.`);
  }
  const newIds = [...new Set(accountIds)].filter((id) => !follows(world, follower._id, id));
  for (const followedId of newIds) world.accountFollows.push({ followerId: follower._id, followedId });
  return newIds;
}

export function unfollowAccount(world: World, followerId: Id, followedId: Id) {
  world.accountFollows = world.accountFollows.filter(
    (follow) => follow.followerId !== followerId || follow.followedId !== followedId,
  );
}

export function blockAccount(world: World, blockerId: Id, blockedId: Id) {
  if (blockerId === blockedId) throw new Refusal('BAD_REQUEST', "You can't block yourself.");
  if (!world.accounts.has(blockedId)) throw notFound('account');
  unfollowAccount(world, blockerId, blockedId);
  unfollowAccount(world, blockedId, blockerId);
  if (!hasBlocked(world, blockerId, blockedId)) world.accountBlocks.push({ blockerId, blockedId });
}

export function unblockAccount(world: World, blockerId: Id, blockedId: Id) {
  world.accountBlocks = world.accountBlocks.filter(
    (block) => block.blockerId !== blockerId || block.blockedId !== blockedId,
  );
}
