import type { Cart, CheckoutFile, CheckoutSettings, PromoCode } from './checkout/records';
import type { Order, RefundRequest, Transfer } from './orders/records';
import type { PaymentProvider } from './payments/provider';
import { createStandInPayments, type StandInPayments } from './payments/standIn';
import type {
  Account,
  AccountFollow,
  AttendeeLike,
  ContactMessage,
  Event,
  EventLike,
  Group,
  GroupFollow,
  Guest,
  Id,
  Membership,
  OptInRecord,
  OrganizerPost,
  PushTokens,
  ScannerPin,
  Series,
  TermsAcceptance,
  TicketType,
  TicketUnlock,
  Upload,
  ViewingTime,
  WaitlistEntry,
} from './records';
import { type Switches, sampleSwitches } from './switches';

/** Everything the server knows, in memory. Rules are functions of it; nothing here knows HTTP. */
export type World = ReturnType<typeof createEmptyWorld>;

export const createEmptyWorld = (standInPayments: StandInPayments = createStandInPayments()) => ({
  accounts: new Map<Id, Account>(),
  groups: new Map<Id, Group>(),
  memberships: [] as Membership[],
  events: new Map<Id, Event>(),
  ticketTypes: new Map<Id, TicketType>(),
  series: new Map<Id, Series>(),
  scannerPins: new Map<Id, ScannerPin>(),
  guests: [] as Guest[],
  ticketUnlocks: [] as TicketUnlock[],
  eventUnlocks: new Set<string>(),
  accountFollows: [] as AccountFollow[],
  groupFollows: [] as GroupFollow[],
  eventLikes: [] as EventLike[],
  attendeeLikes: [] as AttendeeLike[],
  waitlistEntries: new Map<Id, WaitlistEntry>(),
  organizerPosts: [] as OrganizerPost[],
  contactMessages: [] as ContactMessage[],
  termsAcceptances: [] as TermsAcceptance[],
  optIns: [] as OptInRecord[],
  viewingTimes: [] as ViewingTime[],
  pushTokens: [] as PushTokens[],
  uploads: new Map<string, Upload>(),
  carts: new Map<Id, Cart>(),
  promoCodes: [] as PromoCode[],
  checkoutFiles: new Map<string, CheckoutFile>(),
  checkoutSettings: { holdSeconds: 600, secondsUntilOrderAppears: 0 } as CheckoutSettings,
  orders: new Map<Id, Order>(),
  transfers: new Map<Id, Transfer>(),
  refundRequests: [] as RefundRequest[],
  payments: standInPayments.provider as PaymentProvider,
  /** Where people pay when no real provider is set. */
  standInPayments,
  switches: structuredClone(sampleSwitches) as Switches,
});
