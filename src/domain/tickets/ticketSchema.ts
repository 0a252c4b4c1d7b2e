import { z } from 'zod';
import { zIntegerGteZero, zNullishCleanedString, zOptionalBoolean } from '../cleanedValues';
import { zOptionalObjectId } from '../ids';
import { publicCartCreationOrigins } from '../money/payments';
import { MAX_TICKET_QUANTITY } from './ticketPresets';

export const TicketValidityZodSchema = z.object({
  validity: z.object({ validAfter: zNullishCleanedString, validBefore: zNullishCleanedString }).optional(),
});

export const ALL_DISPLAY_CONDITIONS = ['sold_out', 'sale_period_end'] as const;
export const ALL_OPEN_OR_SHOW = ['open', 'show'] as const;

/** Ties a ticket type to the next one, which opens or appears when the condition is met. */
export const ticketLinkSchemaZod = z.object({
  _id: z.string(),
  nextTicket: z.string(),
  displayCondition: z.enum(ALL_DISPLAY_CONDITIONS),
  openOrShow: z.enum(ALL_OPEN_OR_SHOW),
});

export const TicketWaitlistMetadataZodSchema = z.object({
  enabled: z.boolean(),
  maxTicketsPerUser: z.number().optional(),
  maxWaitlistSize: z.number().optional(),
  minsToAcceptOffer: z.number(),
});

/** A ticket type as an organizer saves it. */
export const eventTicketSchema = z.object({
  id: zOptionalObjectId,
  name: z.string(),
  price: z.number().min(0).multipleOf(0.01, 'A price has whole cents').default(0),
  totalPrice: z.number().optional(),
  rawPrice: z.number().optional(),
  grossPrice: z.number().optional(),
  quantityAvailable: zIntegerGteZero.optional().transform((quantity) => quantity ?? MAX_TICKET_QUANTITY),
  onSaleUtc: zNullishCleanedString,
  endSaleUtc: zNullishCleanedString,
  description: zNullishCleanedString,
  password: zNullishCleanedString,
  purchaseLimit: zIntegerGteZero.nullish(),
  purchaseMin: zIntegerGteZero.nullish(),
  isHidden: zOptionalBoolean,
  closed: zOptionalBoolean,
  sellInMultiples: zOptionalBoolean,
  approvalRequired: zOptionalBoolean,
  disabled: zOptionalBoolean,
  priceHidden: zOptionalBoolean,
  ticketLink: ticketLinkSchemaZod.optional(),
  isTransferable: z.boolean().default(true),
  availableForSaleVia: z
    .array(z.enum(publicCartCreationOrigins))
    .min(1, 'Tickets must be available for sale via at least one channel')
    .optional(),
  waitlistMetadata: TicketWaitlistMetadataZodSchema.optional(),
  ...TicketValidityZodSchema.shape,
});
export type EventTicket = z.output<typeof eventTicketSchema>;

/** A ticket type in an event's form. */
export type EditorTicket = Omit<z.input<typeof eventTicketSchema>, 'price'> & {
  price: number;
  /** How many had left the stock when the quantity was read. */
  quantityTaken?: number;
  /** How many tickets the waitlist asks for. */
  activeWaitlistedTicketsCount?: number;
  /** How many have left the stock for offers to the waitlist. */
  activeTicketReleasesCount?: number;
};
