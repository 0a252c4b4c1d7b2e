import type { TicketRelease, WaitlistEntryStatus, WaitlistOffer } from '@/domain';
import type { Id } from '../ids';
import type { Instant } from '../instants';

export type WaitlistEntry = {
  _id: Id;
  accountId: Id;
  eventId: Id;
  ticketTypeId: Id;
  quantityRequested: number;
  status: WaitlistEntryStatus;
  createdAt: Instant;
  offer?: Omit<WaitlistOffer, 'expirationScheduledActionUniqueId'> & { claimedAt?: Instant };
};

export type Release = TicketRelease & { uniqueId: Id };

export const waitlistTables = () => ({
  waitlistEntries: new Map<Id, WaitlistEntry>(),
  ticketReleases: new Map<Id, Release>(),
  /** The ticket types whose queues are being served just now. */
  waitlistLocks: new Set<Id>(),
});
