import { eventById } from '../events/events';
import { type Actor, demand } from '../groups/rights';
import type { Id } from '../ids';
import { now } from '../instants';
import type { World } from '../world';

type Tag = { eventId: Id; nfcPayload: string; nfcSerialNumber: string };
type Verdict = { success: boolean; message?: string; userDescription?: string; membershipDescription?: string };

/** A payload can be copied to another tag, a serial number can't: both must be those that were issued. */
export function validateMembershipTag(
  world: World,
  actor: Actor,
  { eventId, nfcPayload, nfcSerialNumber }: Tag,
): Verdict {
  const event = eventById(world, eventId);
  demand(world, actor, 'scan_ticket', { event });
  const tag = world.membershipTags.find(
    ({ groupId, payload, serial }) =>
      groupId === event.groupId && payload === nfcPayload && serial === nfcSerialNumber.toUpperCase(),
  );
  if (!tag) return { success: false, message: 'This tag is not a membership of this organization' };
  if (tag.expiresAt <= now()) return { success: false, message: 'This membership has expired' };
  return { success: true, userDescription: tag.holder, membershipDescription: tag.description };
}
