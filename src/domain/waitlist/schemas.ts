// The app takes only types from here: no screen parses these records.
import { z } from 'zod';
import {
  TICKET_RELEASE_STATUS_VALUES,
  TICKET_RETURN_STATUS_VALUES,
  WAITLIST_ENTRY_STATUS_VALUES,
  WAITLIST_FULFILLMENT_SOURCE_VALUES,
} from './statuses';

export const WAITLIST_ENTRY_STATUS_VALUES_ZOD = z.enum(WAITLIST_ENTRY_STATUS_VALUES);
export const WaitlistEntryStatusZodSchema = WAITLIST_ENTRY_STATUS_VALUES_ZOD;
export const WAITLIST_FULFILLMENT_SOURCE_VALUES_ZOD = z.enum(WAITLIST_FULFILLMENT_SOURCE_VALUES);
export const TICKET_RELEASE_STATUS_VALUES_ZOD = z.enum(TICKET_RELEASE_STATUS_VALUES);
export const TICKET_RETURN_STATUS_VALUES_ZOD = z.enum(TICKET_RETURN_STATUS_VALUES);

const instant = z.iso.datetime();

/** A queue is one ticket type of one event. */
export const waitlistQueueKeySchema = z.object({
  eventUniqueId: z.string().min(1),
  ticketTypeUniqueId: z.string().min(1),
});
export type WaitlistQueueKey = z.output<typeof waitlistQueueKeySchema>;

export const IWaitlistFulfillmentReturnZodSchema = z.object({
  orderUniqueId: z.string(),
  orderTicketUniqueId: z.string(),
});

export const WaitlistFulfillmentZodSchema = z.object({
  fulfillmentSource: WAITLIST_FULFILLMENT_SOURCE_VALUES_ZOD,
  fulfillmentReturn: IWaitlistFulfillmentReturnZodSchema.optional(),
});
export type WaitlistFulfillment = z.output<typeof WaitlistFulfillmentZodSchema>;

export const WaitlistOfferZodSchema = z.object({
  offeredAt: instant,
  expiresAt: instant,
  expirationScheduledActionUniqueId: z.string(),
  quantity: z.number(),
  /** One for each ticket. */
  fulfillments: z.array(WaitlistFulfillmentZodSchema),
});
export type WaitlistOffer = z.output<typeof WaitlistOfferZodSchema>;

export const WaitlistEntryContextInfoZodSchema = z.object({
  ticketName: z.string(),
  eventName: z.string(),
  eventUrl: z.string(),
  eventSettings: z.object({
    minsToAcceptOffer: z.number(),
    maxTicketsPerUser: z.number().optional(),
    purchaseLimit: z.number().optional(),
    purchaseMin: z.number().optional(),
    sellInMultiples: z.boolean().optional(),
  }),
  groupName: z.string(),
  eventStartTime: instant,
  eventTimezone: z.string(),
  flyer: z.string(),
  flyerVibrantColor: z.string().optional(),
  flyerBlurHash: z.string().optional(),
});

export const WaitlistEntryZodSchema = z.object({
  uniqueId: z.string().optional(),
  accountUniqueId: z.string(),
  eventUniqueId: z.string(),
  groupUniqueId: z.string(),
  contextInfo: WaitlistEntryContextInfoZodSchema,
  ticketTypeUniqueId: z.string(),
  quantityRequested: z.number(),
  status: WaitlistEntryStatusZodSchema,
  /** Decides the place in the queue. */
  createdAt: instant,
  accountMetadata: z.record(z.string(), z.unknown()),
  offer: WaitlistOfferZodSchema.optional(),
});

/** One ticket that has come free for a queue. */
export const TicketReleaseZodSchema = z.object({
  uniqueId: z.string().optional(),
  eventUniqueId: z.string(),
  ticketTypeUniqueId: z.string(),
  status: TICKET_RELEASE_STATUS_VALUES_ZOD,
  fulfillment: WaitlistFulfillmentZodSchema,
  offeredWaitlistEntryId: z.string().optional(),
  createdAt: instant,
});
export type TicketRelease = z.output<typeof TicketReleaseZodSchema>;

export const WaitlistSettingsMetadataZodSchema = z.object({
  enabled: z.boolean(),
  maxTicketsPerUser: z.number().optional(),
  maxWaitlistSize: z.number().optional(),
  minsToAcceptOffer: z.number(),
  minsBeforeEventToStopOfferingToWaitlist: z.number().optional(),
  minsBeforeEventToStopJoiningWaitlist: z.number().optional(),
  minsBeforeEventToStopReturns: z.number().optional(),
  returnable: z.boolean().optional(),
});
export const TicketWaitlistSettingsZodSchema = WaitlistSettingsMetadataZodSchema;
export type WaitlistSettings = z.output<typeof TicketWaitlistSettingsZodSchema>;

export const TicketWithWaitlistMetadataZodSchema = z.object({
  waitlistMetadata: TicketWaitlistSettingsZodSchema.optional(),
});

export const OrderTicketReturnMetadataZodSchema = z.object({
  status: TICKET_RETURN_STATUS_VALUES_ZOD,
  ticketReleaseUniqueId: z.string(),
  requestedAt: instant,
});
export type OrderTicketReturnMetadata = z.output<typeof OrderTicketReturnMetadataZodSchema>;

export const cartItemWaitlistMetadataSchema = z.object({
  waitlistEntryUniqueId: z.string(),
  fulfillments: z.array(WaitlistFulfillmentZodSchema),
});
