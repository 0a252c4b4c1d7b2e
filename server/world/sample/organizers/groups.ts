import type { Group, Membership } from '../../groups/records';
import type { World } from '../../world';
import { accountIdOf, eventIdOf, sampleId } from '../ids';
import {
  cornerTable,
  gleisNeun,
  greatLakes,
  harbourNights,
  lowTide,
  organizations,
  pierOrganizations,
  smallHours,
} from '../organizations';

export function addGroups(world: World) {
  for (const group of organizations) world.groups.set(group._id, structuredClone(group));
  addTeams(world);
  addPins(world);
}

function addTeams(world: World) {
  /** A person's first organization is their default one. */
  const join = (handle: string, { _id: groupId }: Group, facts: Pick<Membership, 'role' | 'eventId' | 'keys'>) => {
    const accountId = accountIdOf(handle);
    const isDefault = !world.memberships.some((membership) => membership.accountId === accountId);
    world.memberships.push({ accountId, groupId, isDefault, ...facts });
  };
  for (const group of [harbourNights, smallHours, gleisNeun, greatLakes]) join('olivia', group, { role: 'owner' });
  join('olivia', lowTide, { role: 'doorman' });
  join('maya-lindqvist', lowTide, { role: 'owner' });
  join('walt', harbourNights, { role: 'doorman' });
  join('lola', harbourNights, { role: 'host', keys: ['view_attendee', 'view_ticket_scan_pins'] });
  for (const url of ['by-request', 'quayside-supper']) {
    join('jules', harbourNights, {
      role: 'host',
      eventId: eventIdOf(url),
      keys: ['view_attendee', 'view_pending_orders'],
    });
  }
  join('otis-greene', cornerTable, { role: 'owner' });
  for (const group of pierOrganizations) {
    join('milo-hart', group, { role: 'owner' });
    join('mona', group, { role: 'admin' });
  }
}

function addPins(world: World) {
  const recipients = {
    DOOR01: [],
    DOOR02: ['+12125550161'],
    DOOR03: ['+12125550162', '+12125550163', '+12125550164'],
  };
  for (const [pin, sentTo] of Object.entries(recipients)) {
    const _id = sampleId('pin', pin);
    world.scannerPins.set(_id, { _id, pin, groupId: harbourNights._id, eventId: eventIdOf('neon-harbour'), sentTo });
  }
}
