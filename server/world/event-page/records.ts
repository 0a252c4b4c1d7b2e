import type { Id } from '../ids';
import type { Instant } from '../instants';

/** `accountId` liked the guest `attendeeId` of this event. */
type AttendeeLike = { accountId: Id; attendeeId: Id; eventId: Id };

type ContactMessage = {
  eventId: Id;
  fullName: string;
  email: string;
  reason: string;
  message: string;
  sentAt: Instant;
};

export const eventPageTables = () => ({
  attendeeLikes: [] as AttendeeLike[],
  contactMessages: [] as ContactMessage[],
});
