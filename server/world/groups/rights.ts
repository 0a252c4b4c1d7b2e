import {
  allPermissionKeys,
  attendeePermissions,
  ownerPermissions,
  type PermissionKey,
  payoutsPermissions,
  vexoAdminPermissions,
} from '@/domain';
import type { Account } from '../accounts/records';
import type { Id } from '../ids';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { MembershipRole, ScannerPin } from './records';

/** Who asks, as far as rights are concerned. */
export type Actor = { type: 'account'; account: Account } | { type: 'pin'; pin: ScannerPin };

const except = (...sets: (readonly PermissionKey[])[]) =>
  allPermissionKeys.filter((key) => !sets.some((set) => set.includes(key)));
const doorKeys: PermissionKey[] = ['scan_ticket', 'view_order', 'view_orders_list', 'search_orders', 'view_attendee'];

const KEYS_OF_ROLE: Record<MembershipRole, readonly PermissionKey[]> = {
  owner: except(vexoAdminPermissions),
  admin: except(vexoAdminPermissions, ownerPermissions, payoutsPermissions),
  host: ['view_sales_analytics', 'view_host_tracking_links', 'manage_private_guest_list', ...attendeePermissions],
  doorman: doorKeys,
};

type Permissions = Record<PermissionKey, boolean>;
const permissions = (granted: readonly PermissionKey[]) =>
  Object.fromEntries(allPermissionKeys.map((key) => [key, granted.includes(key)])) as Permissions;

export const roleIn = (world: World, accountId: Id, groupId: Id): MembershipRole | undefined =>
  world.memberships.find((membership) => membership.accountId === accountId && membership.groupId === groupId)?.role;

const eventsOf = (world: World, groupId: Id) =>
  [...world.events.values()].filter((event) => event.groupId === groupId && event.status !== 'deleted');

/** All rights of the asker: by organization or event, then by key. */
export function permissionsOf(world: World, actor: Actor): Record<Id, Permissions> {
  if (actor.type === 'pin') return { [actor.pin.eventId]: permissions(doorKeys) };
  return Object.fromEntries(
    world.memberships
      .filter((membership) => membership.accountId === actor.account._id)
      .flatMap(({ groupId, role }) => {
        const granted = permissions(KEYS_OF_ROLE[role]);
        return [groupId, ...eventsOf(world, groupId).map((event) => event._id)].map((id) => [id, granted]);
      }),
  );
}

export function may(world: World, actor: Actor | null, key: PermissionKey, { groupId, event }: Target): boolean {
  if (!actor) return false;
  if (actor.type === 'pin') return actor.pin.eventId === event?._id && doorKeys.includes(key);
  const role = roleIn(world, actor.account._id, groupId ?? event.groupId);
  return !!role && KEYS_OF_ROLE[role].includes(key);
}
type Target = { groupId: Id; event?: undefined } | { event: { _id: Id; groupId: Id }; groupId?: undefined };

export function demand(world: World, actor: Actor | null, key: PermissionKey, target: Target): void {
  if (!may(world, actor, key, target)) throw new Refusal('FORBIDDEN', "You don't have permission to do that.");
}
