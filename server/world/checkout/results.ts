import type { CheckoutAnswer } from '../carts/records';
import type { Id } from '../ids';

/** The priced cart. Amounts are in the currency's main unit, `stripeTotal` alone is in its smallest. */
export type CheckoutSummary = {
  cartInfo: {
    items: { quantity: number; descriptor: string; totalRawPrice: number }[];
    currency: string;
    feeBreakdown: { name: string; totalFee: number; tooltipText?: string }[];
    salesTax: number;
    total: number;
    stripeTotal: number;
    paymentMethodTypes: string[];
    affirmSelected: boolean;
    approvalRequired: boolean;
  };
  /** Absent when the event has no codes. */
  promoCodeInfo?: { validCode: boolean; discount?: number };
  checkoutFieldsAndResponses?: CheckoutAnswer[];
  /** The cart has become an order or a request: its receipt tells the rest. */
  isCheckedOut: boolean;
};

/** What the payment sheet needs. It holds secrets: it is neither logged nor kept. */
export type PaymentIntentInfo = {
  customerId: string;
  ephemeralKeySecret: string;
  paymentIntentClientSecret: string;
  merchantDisplayName: string;
  countryCode: string;
  cartId: Id;
};

/** What anybody but the buyer gets. Only the event's staff learns the order's id and name. */
type LimitedOrderResult = { limitedResponse: true; orderId: string; orderAccountName?: string };

export type BuyerOrderResult = {
  eventInfo: {
    id: Id;
    groupId: Id;
    groupName: string;
    groupAvi: string;
    eventName: string;
    eventUrl: string;
    startUtc: string;
    timezone: string;
    address: string;
    flyer: string;
    flyerBlurHash: string;
    flyerPalette?: { vibrant?: string };
    accentColor: string;
    lightMode: boolean;
    eventHasPublicSharecutOffer: boolean;
  };
  orderInfo?: { orderId: Id; numberOfItems: number; transferrableTickets: { id: Id }[] };
  /** The purchase is a request that waits for the organizer. */
  pendingOrderInfo?: { numberOfItems: number };
};

/** A text as long as the order is being secured. */
export type CartOrderResult = string | LimitedOrderResult | BuyerOrderResult;
