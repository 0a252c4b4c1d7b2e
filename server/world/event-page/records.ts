import type { Id } from '../ids';

/** `accountId` liked the guest `attendeeId` of this event. */
type AttendeeLike = { accountId: Id; attendeeId: Id; eventId: Id };

export const eventPageTables = () => ({
  attendeeLikes: [] as AttendeeLike[],
});
