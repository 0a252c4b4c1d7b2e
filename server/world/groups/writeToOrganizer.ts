import type { Id } from '../ids';
import { type Letter, write } from '../outbox/outbox';
import type { World } from '../world';
import { groupById } from './groups';

/** Writes to the address or number that the organization has given for this, and without one to its owners. */
export function writeToOrganizer(world: World, { groupId }: { groupId: Id }, letter: Letter) {
  const { contactEmail: email, contactPhone: phone } = groupById(world, groupId);
  if (email || phone) return write(world, { email, phone }, letter);
  for (const member of world.memberships) {
    const isOwner = member.groupId === groupId && member.role === 'owner' && !member.eventId;
    const owner = isOwner && world.accounts.get(member.accountId);
    if (owner) write(world, owner, letter);
  }
}
