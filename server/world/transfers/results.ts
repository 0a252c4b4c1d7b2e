import type { CheckoutAnswer } from '../carts/records';
import type { Id } from '../ids';
import type { Instant } from '../instants';
import type { TransferStatus } from '../orders/records';

export type TicketTransferView = {
  _id: Id;
  status: TransferStatus;
  createdAt: Instant;
  items: Id[];
  fromOrderId: Id;
  toOrderId?: Id;
  senderAccountData: { accountId: Id; accountFirstName: string };
  recipientAccountData: { accountIdentifier: string };
  eventData: { eventId: Id; eventName: string; eventFlyer: string; eventDate: string };
  checkoutResponses?: CheckoutAnswer[];
};
