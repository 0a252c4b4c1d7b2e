import { groupById } from '../groups/groups';
import { type Actor, demandMember, may, membershipsOf } from '../groups/rights';
import type { Id } from '../ids';
import { countEvents } from '../series/dates';
import type { World } from '../world';
import { eventsOfGroup, eventsOfMember } from './organizerEvents';
import { admissionsOf, ordersOfEvents, revenueOf } from './sales';

/** What an organization has sold; undefined for people who may not know what it earns. */
function totalsFor(world: World, actor: Actor | null, groupId: Id) {
  if (!may(world, actor, 'view_sales_analytics', { groupId })) return undefined;
  const orders = ordersOfEvents(world, eventsOfGroup(world, groupId));
  return { totalRevenue: revenueOf(orders), totalAttendees: admissionsOf(orders).length };
}

/** An organization as its own team sees it. */
export function organizerGroup(world: World, actor: Actor | null, groupId: Id) {
  demandMember(world, actor, { groupId });
  const { instagram, twitter, website, linkedIn, connectId: _, ...group } = groupById(world, groupId);
  return {
    ...group,
    socials: { instagram, twitter, website, linkedIn },
    gmv: totalsFor(world, actor, groupId)?.totalRevenue,
  };
}

export const groupAnalytics = (world: World, actor: Actor, groupId: Id) => ({
  eventsLength: countEvents(world, eventsOfMember(world, actor, groupId)),
  totalFollowers: world.groupFollows.filter((follow) => follow.groupId === groupId).length,
  ...totalsFor(world, actor, groupId),
});

/** The organization with which the organizer's tab opens. */
export function makeDefaultGroup(world: World, actor: Actor & { type: 'account' }, groupId: Id) {
  demandMember(world, actor, { groupId });
  const memberships = membershipsOf(world, actor.account._id);
  const chosen = memberships.find((membership) => membership.groupId === groupId);
  for (const membership of memberships) membership.isDefault = membership === chosen;
}
