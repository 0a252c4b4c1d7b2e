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

/** An organization that can't set up its reader by itself, for our staff to get in touch with. */
type SetupRequest = { accountId: Id; requestedAt: Instant };

export const doorTables = () => ({
  membershipTags: [] as MembershipTag[],
  readerSetupRequests: new Map<Id, SetupRequest>(),
  wrongPinTries: [] as { deviceId?: string; at: Instant }[],
});
