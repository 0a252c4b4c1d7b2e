import type { CustomCheckoutFieldType } from '@/domain';
import type { Id } from '../ids';
import type { Instant } from '../instants';

export type CartStatus =
  /** Holds its tickets for the buyer, until `expiresAt`. */
  | 'open'
  /** The cart's payment is being ended. The tickets go back only after that. */
  | 'closing'
  | 'closed'
  /** Waits for the organizer, with its tickets. */
  | 'requested'
  | 'denied'
  | 'ordered'
  /** Was paid, but could no longer become an order. */
  | 'refunded';

export type CartLine = { ticketTypeId: Id; quantity: number };

export type StoredAnswer = { answer?: string; answers?: string[]; url?: string };

export type Cart = {
  _id: Id;
  /** Absent for a sale at the door. */
  accountId?: Id;
  door?: DoorSale;
  eventId: Id;
  /** The event took RSVPs when this was filled. */
  isRSVP?: boolean;
  lines: CartLine[];
  /** The tickets come from this offer, not from the stock. */
  waitlistEntryId?: Id;
  affiliatePublicId?: string;
  trackingLink?: string;
  status: CartStatus;
  createdAt: Instant;
  expiresAt: Instant;
  answers: Record<Id, StoredAnswer>;
  promoCode?: string;
  affirmSelected: boolean;
  /** The total that the buyer has seen last, in cents. */
  shownTotal?: number;
  paymentId?: string;
  /** The payment has to go back, and is tried until it has. */
  owesMoney?: boolean;
  /** The money had been taken, and went back. */
  isRefunded?: boolean;
  /** Every price that the payment was set to. What was paid tells which of them holds. */
  prices: CartPrice[];
  requestedAt?: Instant;
  /** The request is granted, and the provider has not answered yet. */
  isBeingCharged?: boolean;
  /** The request is granted, but the card could not be charged. */
  chargeFailed?: boolean;
  orderId?: Id;
};

/** Something that a seller has made up on the spot. It is no ticket. `unit` is in cents. */
export type CustomAmount = { name: string; unit: number; quantity: number };

export type DoorSale = {
  /** The seller's sign-in. */
  loginId: string;
  customAmounts: CustomAmount[];
  /** How the cart's payment is to be made. */
  way?: 'reader' | 'typed card';
  cancelledPayments: number;
  failureReceiptSentTo?: string;
};
export type DoorCart = Cart & { door: DoorSale };

/** In whole cents. */
export type CartPrice = {
  currency: string;
  lines: (CartLine & { name: string; unit: number; sum: number })[];
  fees: { name: string; tooltipText?: string; sum: number }[];
  salesTax: number;
  discount: number;
  promoCode?: string;
  total: number;
};

export type PromoCode = {
  eventId: Id;
  /** In upper case. */
  code: string;
  percentOff: number;
  maxUses?: number;
  expiresAt?: Instant;
};

/** A file that a buyer gave as an answer, by its key. */
type CheckoutFile = { cartId: Id; type: string; body: Uint8Array };

type CheckoutSettings = {
  holdSeconds: number;
  secondsUntilOrderAppears: number;
  /** Replaces each ticket type's own time to claim an offer. */
  offerMinutes?: number;
  /** The next cart that is paid gets its money back in place of an order. */
  nextOrderFails?: boolean;
};

/** One question of the organizer, with what the buyer has answered so far. */
export type CheckoutAnswer = {
  fieldId: Id;
  type: CustomCheckoutFieldType;
  prompt: string;
  required: boolean;
  options?: string[];
  answer?: string;
  answers?: string[];
  /** The key of the stored file. */
  url?: string;
};

export const cartTables = () => ({
  carts: new Map<Id, Cart>(),
  promoCodes: [] as PromoCode[],
  checkoutFiles: new Map<string, CheckoutFile>(),
  checkoutSettings: { holdSeconds: 600, secondsUntilOrderAppears: 0 } as CheckoutSettings,
});
