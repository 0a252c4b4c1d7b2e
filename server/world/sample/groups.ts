import type { World } from '../world';
import { crowd } from './crowd';
import { accountIdOf, eventIdOf, sampleId } from './ids';
import { harbourNights, lowTide, organizations, smallHours } from './organizations';

export function addGroups(world: World) {
  for (const group of organizations) world.groups.set(group._id, { ...group });
  world.memberships.push(
    { accountId: accountIdOf('olivia'), groupId: harbourNights._id, role: 'owner', isDefault: true },
    { accountId: accountIdOf('olivia'), groupId: smallHours._id, role: 'owner', isDefault: false },
    { accountId: crowd[0]._id, groupId: lowTide._id, role: 'owner', isDefault: true },
  );
  const pin = {
    _id: sampleId('pin', 'DOOR01'),
    pin: 'DOOR01',
    groupId: harbourNights._id,
    eventId: eventIdOf('neon-harbour'),
  };
  world.scannerPins.set(pin._id, pin);
}
