import type { Account } from '../accounts/records';
import type { Id } from '../ids';
import { notFound } from '../refusal';
import type { World } from '../world';
import type { Group } from './records';
import { membershipsOf } from './rights';

export function groupById(world: World, groupId: Id): Group {
  const group = world.groups.get(groupId);
  if (!group) throw notFound('organization');
  return group;
}

/** Each organization comes once, also for people with roles at several of its events. */
export function groupsOfAccount(world: World, { _id }: Account) {
  const memberships = membershipsOf(world, _id);
  return [...new Set(memberships.map(({ groupId }) => groupId))].map((groupId) => {
    const own = memberships.filter((membership) => membership.groupId === groupId);
    const { role } = own.find(({ eventId }) => !eventId) ?? own[0];
    const { name, url, header, verified, aviLocation, country, currency } = groupById(world, groupId);
    const isDefault = own.some((membership) => membership.isDefault);
    return { _id: groupId, name, url, header, verified, aviLocation, country, currency, role, isDefault };
  });
}

export const followsGroup = (world: World, { groupId }: { groupId: Id }, viewer?: Account) =>
  world.groupFollows.some((follow) => follow.accountId === viewer?._id && follow.groupId === groupId);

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
