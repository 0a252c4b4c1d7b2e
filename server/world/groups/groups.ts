import type { Account } from '../accounts/records';
import type { Id } from '../ids';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { Group } from './records';

export function groupById(world: World, groupId: Id): Group {
  const group = world.groups.get(groupId);
  if (!group) throw new Refusal('NOT_FOUND', "We couldn't find that organization.");
  return group;
}

export function groupsOfAccount(world: World, { _id }: Account) {
  return world.memberships.flatMap(({ accountId, groupId, role, isDefault }) => {
    const group = world.groups.get(groupId);
    if (accountId !== _id || !group) return [];
    const { name, url, header, verified, aviLocation, country, currency } = group;
    return [{ _id: groupId, name, url, header, verified, aviLocation, country, currency, role, isDefault }];
  });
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
