import type { Cart } from '../carts/records';
import type { Id } from '../ids';
import type { Instant } from '../instants';
import type { TransferStatus } from '../orders/records';

export type Transfer = {
  _id: Id;
  status: TransferStatus;
  createdAt: Instant;
  senderId: Id;
  recipientId: Id;
  fromOrderId: Id;
  toOrderId?: Id;
  /** Nobody has answered it before its event ended. */
  hasLapsed?: boolean;
  ticketIds: Id[];
  /** The recipient's answers to the organizer's questions. */
  answers?: Cart['answers'];
};

export const transferTables = () => ({
  transfers: new Map<Id, Transfer>(),
});
