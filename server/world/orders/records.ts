import type { OrderTicketReturnMetadata } from '@/domain';
import type { CartPrice } from '../carts/records';
import type { Id } from '../ids';
import type { Instant } from '../instants';

export type OrderTicket = {
  id: Id;
  ticketTypeId: Id;
  name: string;
  /** In cents, as all amounts here. */
  price: number;
  scanned: boolean;
  scannedAt?: Instant;
  /** The reading of its code that let it in. */
  scanId?: string;
  cancelledAt?: Instant;
  refundedAt?: Instant;
  /** The accepted transfer that took the ticket to somebody else. */
  sentToTransferId?: Id;
  /** The ticket was given to the waitlist. Its release moves the status. */
  returned?: OrderTicketReturnMetadata;
};

export type Order = {
  /** Whoever shows it gets in: only the owner and the event's staff may learn it. */
  _id: Id;
  number: number;
  /** Absent for what was sold at the door to somebody who gave no address. */
  accountId?: Id;
  eventId: Id;
  createdAt: Instant;
  tickets: OrderTicket[];
  price: CartPrice;
  refunded: number;
  /** Absent for tickets that came by transfer. */
  cartId?: Id;
  paymentId?: string;
  isTapToPayOrder?: boolean;
  /** It was an RSVP, whatever the event sells by now. */
  isRSVP?: boolean;
  /** Financing: what is paid when. */
  instalments?: { dueAt: Instant; status: 'paid' | 'upcoming'; sum: number }[];
  /** The guest gave the RSVP back. */
  withdrawnAt?: Instant;
};

export type TransferStatus = 'pending' | 'accepted' | 'declined' | 'cancelled';

export const orderTables = () => ({
  orders: new Map<Id, Order>(),
  /** The orders for which a refund was asked. */
  refundRequests: new Set<Id>(),
});
