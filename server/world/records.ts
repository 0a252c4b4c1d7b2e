import type { CartCreationOrigin, CurrencyCode, EventRecurrence, TapToPayState, VexoRoleKey } from '@/domain';

/** 24 lower-case hexadecimal digits. */
export type Id = string;
/** An instant as `toISOString` writes it, so that two of them compare as texts. */
export type Instant = string;

export type Account = {
  _id: Id;
  username: string;
  email: string;
  phone: string;
  firstName: string;
  lastName: string;
  bio: string;
  /** `DEFAULT_ACCOUNT_AVI` when the person has no picture. */
  avi: string;
  confirmed: boolean;
  vexoVerified: boolean;
  createdAt: Instant;
  /** Absent for people who were invited and never signed up. */
  passwordHash?: string;
  invitedFrom?: string;
};

export type Group = {
  _id: Id;
  name: string;
  url: string;
  bio: string;
  aviLocation: string;
  header: string;
  verified: boolean;
  country: string;
  currency: CurrencyCode;
  tapToPayState: TapToPayState;
  instagram: string;
  twitter: string;
  contactEmail: string;
};

export type MembershipRole = Exclude<VexoRoleKey, 'vexoadmin' | 'attendee'>;
export type Membership = { accountId: Id; groupId: Id; role: MembershipRole; isDefault: boolean };

export type EventStatus = 'live' | 'draft' | 'deleted';
export type Venue = { name: string; address: string; images?: string[] | null; googlePlaceId?: string };
/** Longitude first. */
export type Point = { type: 'Point'; coordinates: [number, number] };
export type Song = { albumCover: string; artist: string; name: string; previewLink: string; link: string };
export type LineupEntry = {
  name: string;
  link: string;
  avi: string;
  description?: string;
  time?: { start?: string; end?: string };
};
export type CheckoutQuestion = {
  fieldId: Id;
  type: 'input' | 'checkboxes' | 'dropdown' | 'file_upload';
  prompt: string;
  required: boolean;
  options?: string[];
  limitedToTickets?: Id[];
};
/** What a buyer pays on top of a ticket's price: a share of the price and a fixed amount in cents. */
export type Fee = { name: string; percent: number; cents: number; tooltipText?: string };

/** Fields that organizers edit have the names of `UpdateEventSchema`. */
export type Event = {
  _id: Id;
  groupId: Id;
  url: string;
  /** The code of the short link `/f/<hexUrl>`. */
  hexUrl: string;
  status: EventStatus;
  name: string;
  shortDescription: string | null;
  description: string | null;
  startUtc: Instant;
  endUtc: Instant;
  timezone: string;
  displayEndTime: boolean;
  venue: Venue | null;
  location: Point | null;
  isLocationHiddenUntilEventDate: boolean;
  flyer: string;
  flyerBlurHash: string;
  /** The colour that the flyer is remembered by. */
  flyerPalette?: { vibrant: string };
  /** A moving flyer, shown on explore cards only. */
  videoFlyer?: string;
  setFlyerToCover: boolean;
  accentColor: string;
  applyAccentColorToBackground: boolean;
  lightmode: boolean;
  eventTitleFont: string;
  youtubeLink: string | null;
  song: Song | null;
  performanceCategory: string;
  lineup: LineupEntry[];
  passwordEnabled: boolean;
  password: string;
  isRSVPEvent: boolean;
  isApprovalOnlyRSVPEvent: boolean;
  guestlistEnabled: boolean;
  attendanceDisplayDisabled: boolean;
  enableEventActivity: boolean;
  displayOnThirdPartySites: boolean;
  displayGroupName: string | null;
  displayGroupImage: string | null;
  publicSharecutOffer?: string;
  termsOfService?: string;
  questions: CheckoutQuestion[];
  fees: Fee[];
  salesTaxPercent: number;
  paymentPlansEnabled: boolean;
  affirmEnabled: boolean;
  isTapToPayDisabled?: boolean;
  seriesId?: Id;
  parentCategory: string;
  subCategory: string;
};

export type WaitlistSettings = {
  enabled: boolean;
  maxTicketsPerUser?: number;
  maxWaitlistSize?: number;
  minsToAcceptOffer: number;
  minsBeforeEventToStopOfferingToWaitlist?: number;
  minsBeforeEventToStopJoiningWaitlist?: number;
  minsBeforeEventToStopReturns?: number;
  returnable?: boolean;
};

/** Amounts are in the currency's main unit with whole cents; `priceTicket` derives the price with fees. */
export type TicketType = {
  id: Id;
  eventId: Id;
  /** The heading under which the ticket is listed; none for tickets outside a group. */
  groupName?: string;
  name: string;
  description: string | null;
  price: number;
  /** What is left for sale now. 0 is sold out; `MAX_TICKET_QUANTITY` is without limit. */
  quantityAvailable: number;
  onSaleUtc: Instant | null;
  endSaleUtc: Instant | null;
  /** Hidden tickets are listed only to who knows their password. */
  password: string | null;
  isHidden: boolean;
  purchaseLimit: number | null;
  purchaseMin: number | null;
  sellInMultiples: boolean;
  closed: boolean;
  disabled: boolean;
  approvalRequired: boolean;
  priceHidden: boolean;
  isTransferable: boolean;
  availableForSaleVia: CartCreationOrigin[];
  waitlistMetadata?: WaitlistSettings;
  validity?: { validAfter: Instant | null; validBefore: Instant | null };
};

export type SeriesStatus = 'live' | 'draft' | 'ended' | 'incomplete' | 'deleted';
/** A multi-session event. Its dates are the events that carry its id. */
export type Series = {
  _id: Id;
  groupId: Id;
  url: string;
  hexUrl: string;
  status: SeriesStatus;
  name: string;
  description: string | null;
  flyer: string;
  timezone: string;
  eventTemplate: {
    name: string;
    shortDescription: string | null;
    description: string | null;
    flyer: string;
    recurrence: EventRecurrence;
  };
};

export type ScannerPin = { _id: Id; pin: string; groupId: Id; eventId: Id };

/**
 * One person's place at an event. Every order puts its tickets here, and a request that waits for approval stands here
 * as "requested".
 */
export type Guest = {
  eventId: Id;
  accountId: Id;
  status: 'going' | 'requested';
  /** How many of each ticket type. */
  tickets: Record<Id, number>;
  since: Instant;
};

export type AccountFollow = { followerId: Id; followedId: Id };
export type GroupFollow = { accountId: Id; groupId: Id };
export type EventLike = { accountId: Id; eventId: Id };
/** `accountId` liked the guest `attendeeId` of this event. */
export type AttendeeLike = { accountId: Id; attendeeId: Id; eventId: Id };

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

/** The account has typed the password of this hidden ticket. */
export type TicketUnlock = { accountId: Id; ticketTypeId: Id };

export type PushTokens = { holderId: Id; expoToken: string; deviceToken: string };

export type OrganizerPost = { _id: Id; eventId: Id; text: string; createdAt: Instant };
export type ContactMessage = {
  eventId: Id;
  fullName: string;
  email: string;
  reason: string;
  message: string;
  sentAt: Instant;
};
export type TermsAcceptance = { accountId: Id; termsVersionId: string; acceptedAt: Instant };
export type ViewingTime = { accountId: Id; eventId: Id; eventType: string; timeSpentMS: number };

export type SmsChoice = 'yes' | 'no-application' | 'no-subaccount';
/** Whether an organization, or Vexo itself, may send this person text messages. */
export type OptInRecord = { id: Id; accountId: Id } & (
  | { optInType: 'group-sms'; groupId: Id; optIns: { smsOptIn: SmsChoice } }
  | {
      optInType: 'vexo-sms';
      optIns: { marketing?: { smsOptIn: SmsChoice }; transactional?: { smsOptIn: SmsChoice } };
    }
);

/** A picture that somebody uploads. It has no `body` until its bytes have come. */
export type Upload = { accountId: Id; key: string; maxBytes: number; type?: string; body?: Uint8Array };
