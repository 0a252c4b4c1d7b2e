import type { OrderTicketReturnMetadata } from '@/domain';
import type { Id } from '../ids';
import type { Instant } from '../instants';
import type { TransferStatus } from './records';

export type OrderTicketView = {
  id: Id;
  typeID: Id;
  name: string;
  /** What its holder gets back for it. */
  price: number;
  scanned: boolean;
  isTransferable: boolean;
  isReturnable: boolean;
  isPendingTransfer: boolean;
  isPendingReturn: boolean;
  isReturnOffered: boolean;
  isTransferred?: boolean;
  isReturned?: boolean;
  isCancelled?: boolean;
  isRefunded?: boolean;
  isScanned?: boolean;
  isPendingOrCompletedAction: boolean;
  sentToTransferDocId?: Id;
  cancellationMetadata?: { cancelledAt: Instant };
  returnMetadata?: OrderTicketReturnMetadata;
  sellInMultiplesAmount?: number;
};

/** An order as its owner sees it. Texts are in the event's zone, amounts in the currency's main unit. */
export type AccountOrder = {
  id: Id;
  _id: Id;
  number: number;
  cartId?: Id;
  eventId: Id;
  name: string;
  date: string;
  timeRange: string;
  venue: string;
  location: string;
  /** Longitude first. Absent while the place is a secret. */
  coordinates?: [number, number];
  url: string;
  startUtc: Instant;
  endUtc: Instant;
  timezone: string;
  flyer: string;
  flyerBlurHash?: string;
  flyerPalette?: { vibrant?: string };
  accentColor: string;
  groupName: string;
  showQRCode: boolean;
  /** An address that ends in the order's id. */
  qrPayload: string;
  items: { name: string; qty: number; price: number }[];
  fees: { name: string; price: number }[];
  discount: number;
  discountCode: string;
  total: number;
  refundAmount?: number;
  /** An ISO 4217 code; another server may send the symbol. */
  currency?: string;
  paymentPlans?: { date: string; status: string; price: number }[];
  tickets: OrderTicketView[];
  transfers: {
    from: {
      _id: Id;
      status: TransferStatus;
      /** It was cancelled because its event ended, not by its sender. */
      hasLapsed?: boolean;
      items: Id[];
      recipientAccountData: { accountIdentifier: string };
    }[];
  };
  isOrderStateBesidesTicketsTransferable?: boolean;
  isSelfCancellableRSVPOrder: boolean;
};

export type AccountOrdersPage = {
  orders: { upcomingOrders: AccountOrder[]; pastOrders: AccountOrder[] };
  nextCursor?: string;
};
