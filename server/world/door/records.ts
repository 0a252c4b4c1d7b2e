import type { Id } from '../ids';
import type { Instant } from '../instants';

/** A card or wristband that an organization has given to one of its regulars. */
type MembershipTag = {
  groupId: Id;
  serial: string;
  payload: string;
  holder: string;
  description: string;
  expiresAt: Instant;
};

export const doorTables = () => ({
  membershipTags: [] as MembershipTag[],
  wrongPinTries: [] as { deviceId?: string; at: Instant }[],
});
