import type { CartCreationOrigin, WaitlistSettings } from '@/domain';
import type { Id } from '../ids';
import type { Instant } from '../instants';
import type { ImageColors } from '../pictures/records';

export type EventStatus = 'live' | 'draft' | 'deleted';
export type Venue = { name: string; address: string; images?: string[] | null; googlePlaceId?: string };
/** Longitude first. */
export type Point = { type: 'Point'; coordinates: [number, number] };
export type Song = { albumCover: string; artist: string; name: string; previewLink: string; link: string };
export type LineupEntry = {
  id: Id;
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
  flyerPalette?: ImageColors;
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
  activityFeedDisableInteractivity?: boolean;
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
  /** How many have left the stock since the type was made, less those that came back. */
  quantityTaken: number;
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
  /** The same on every date of a series that sells this type. Stock and sales go by `id`, each date's own. */
  seriesTicketId?: Id;
  /** The organizer took it off the list. It stays for the carts and orders that name it. */
  removedAt?: Instant;
};

type EventLike = { accountId: Id; eventId: Id };

export const eventTables = () => ({
  events: new Map<Id, Event>(),
  ticketTypes: new Map<Id, TicketType>(),
  eventUnlocks: new Set<string>(),
  eventLikes: [] as EventLike[],
});
