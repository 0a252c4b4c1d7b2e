import type { Id } from '../ids';
import type { Instant } from '../instants';

export type WaitlistStatus =
  | 'waiting'
  | 'offered'
  | 'offered-purchased'
  | 'offered-expired'
  | 'offered-declined'
  | 'cancelled'
  | 'cancelled-closed';
export type WaitlistFulfillment =
  | { fulfillmentSource: 'more-tickets' }
  | { fulfillmentSource: 'return'; fulfillmentReturn: { orderUniqueId: Id; orderTicketUniqueId: Id } };
export type WaitlistEntry = {
  _id: Id;
  accountId: Id;
  eventId: Id;
  ticketTypeId: Id;
  quantityRequested: number;
  status: WaitlistStatus;
  createdAt: Instant;
  offer?: {
    offeredAt: Instant;
    expiresAt: Instant;
    quantity: number;
    fulfillments: WaitlistFulfillment[];
    claimedAt?: Instant;
  };
};

export const waitlistTables = () => ({
  waitlistEntries: new Map<Id, WaitlistEntry>(),
});
