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
import type { Membership, MembershipRole, ScannerPin } from './records';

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

const PIN_KEYS: PermissionKey[] = [...doorKeys, 'manage_private_guest_list'];

type Permissions = Record<PermissionKey, boolean>;
const permissions = (granted: readonly PermissionKey[]) =>
  Object.fromEntries(allPermissionKeys.map((key) => [key, granted.includes(key)])) as Permissions;

const keysOf = ({ role, keys }: Membership) => keys ?? KEYS_OF_ROLE[role];

export const membershipsOf = (world: World, accountId: Id) =>
  world.memberships.filter((membership) => membership.accountId === accountId);

/** An organization as a whole, or one of its events. */
export type Target = { groupId: Id; event?: undefined } | { event: { _id: Id; groupId: Id }; groupId?: undefined };

/** Finds the membership as the app does: the event's own entry if there is one, else the organization's. */
function membershipFor(world: World, accountId: Id, { groupId, event }: Target) {
  const own = membershipsOf(world, accountId).filter((membership) => membership.groupId === (groupId ?? event.groupId));
  return own.find(({ eventId }) => event && eventId === event._id) ?? own.find(({ eventId }) => !eventId);
}

export const roleIn = (world: World, accountId: Id, target: Target): MembershipRole | undefined =>
  membershipFor(world, accountId, target)?.role;

/** All rights of the asker: by organization or event, then by key. */
export function permissionsOf(world: World, actor: Actor): Record<Id, Permissions> {
  if (actor.type === 'pin') return { [actor.pin.eventId]: permissions(PIN_KEYS) };
  return Object.fromEntries(
    membershipsOf(world, actor.account._id).map((membership) => [
      membership.eventId ?? membership.groupId,
      permissions(keysOf(membership)),
    ]),
  );
}

export function may(world: World, actor: Actor | null, key: PermissionKey, target: Target): boolean {
  if (!actor) return false;
  if (actor.type === 'pin') return actor.pin.eventId === target.event?._id && PIN_KEYS.includes(key);
  const membership = membershipFor(world, actor.account._id, target);
  return !!membership && keysOf(membership).includes(key);
}

/** Whatever their keys, members and door staff may read their organization, and the events that they work for. */
export function isMember(world: World, actor: Actor | null, target: Target): boolean {
  if (!actor) return false;
  if (actor.type === 'pin') {
    return target.event ? actor.pin.eventId === target.event._id : actor.pin.groupId === target.groupId;
  }
  if (target.event) return !!membershipFor(world, actor.account._id, target);
  return membershipsOf(world, actor.account._id).some(({ groupId }) => groupId === target.groupId);
}

const forbidden = () => new Refusal('FORBIDDEN', "You don't have permission to do that.");

export function demand(world: World, actor: Actor | null, key: PermissionKey, target: Target): void {
  if (!may(world, actor, key, target)) throw forbidden();
}

export function demandMember(world: World, actor: Actor | null, target: Target): void {
  if (!isMember(world, actor, target)) throw forbidden();
}
