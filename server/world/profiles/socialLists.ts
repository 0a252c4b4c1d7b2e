import { fullName, getGroupAvi } from '@/domain';
import { followedIdsOf, followerIdsOf } from '../accounts/follows';
import { isVisibleTo } from '../accounts/privacy';
import type { Account } from '../accounts/records';
import { hasEnded } from '../events/events';
import type { Group } from '../groups/records';
import type { Id } from '../ids';
import type { World } from '../world';
import { eventsOnProfile } from './groupProfile';

const accountPreview = (account: Account) => ({
  name: fullName(account),
  avi: account.avi,
  url: account.username ?? '',
  isPrivate: !account.profilePermissions.isPublicProfile,
  verified: account.vexoVerified,
});

const groupPreview = (group: Group) => ({
  name: group.name,
  avi: getGroupAvi(group),
  url: group.url,
  isPrivate: false,
  verified: group.verified,
});

/** The newest first. */
const accountsOf = (world: World, ids: Id[]) => ids.flatMap((id) => world.accounts.get(id) ?? []).reverse();

export const followersOf = (world: World, viewer: Account) =>
  accountsOf(world, followerIdsOf(world, viewer._id))
    .filter((account) => isVisibleTo(world, account, viewer))
    .map((account) => ({ from: account._id, fromPreview: accountPreview(account) }));

export const followingOf = (world: World, viewer: Account) =>
  accountsOf(world, followedIdsOf(world, viewer._id))
    .filter((account) => isVisibleTo(world, account, viewer))
    .map((account) => ({ to: account._id, toPreview: accountPreview(account) }));

/** People who have blocked the viewer in turn are listed too: otherwise the viewer could never lift their own block. */
export function blockingOf(world: World, viewer: Account) {
  const ids = world.accountBlocks.flatMap(({ blockerId, blockedId }) => (blockerId === viewer._id ? blockedId : []));
  return accountsOf(world, ids).map((account) => ({ to: account._id, toPreview: accountPreview(account) }));
}

export const followedGroupsOf = (world: World, accountId: Id) =>
  world.groupFollows
    .flatMap((follow) => (follow.accountId === accountId && world.groups.get(follow.groupId)) || [])
    .reverse()
    .map((group) => ({ to: group._id, toPreview: groupPreview(group) }));

const MAX_SUGGESTIONS = 20;

/** Organizations with something to come that are new to the viewer, the most followed first. */
export function suggestedGroups(world: World, viewer: Account) {
  const known = [...world.groupFollows, ...world.memberships].filter(({ accountId }) => accountId === viewer._id);
  const followers = ({ _id }: Group) => world.groupFollows.filter(({ groupId }) => groupId === _id).length;
  return [...world.groups.values()]
    .filter(({ _id }) => !known.some(({ groupId }) => groupId === _id))
    .filter(({ _id }) => eventsOnProfile(world, _id).some((event) => !hasEnded(event)))
    .sort((a, b) => followers(b) - followers(a))
    .slice(0, MAX_SUGGESTIONS)
    .map((group) => ({ _id: group._id, ...groupPreview(group) }));
}
