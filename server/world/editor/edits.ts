import { z } from 'zod';
import {
  eventLineUpSchema,
  eventTicketSchema,
  locationPointSchema,
  MAX_TICKET_QUANTITY,
  TicketWaitlistMetadataZodSchema,
  UpdateEventSchema,
  venueSchema,
  zOptionalObjectId,
  zobjectId,
} from '@/domain';

// What organizers send. A field that is absent stays as it is, and null clears one.

const MAX_TICKET_PRICE = 999_999;
export const ticketPrice = z.number().min(0).max(MAX_TICKET_PRICE, 'That price is too high.');

const instant = z.iso
  .datetime({ offset: true, error: 'That is not a valid date.' })
  .transform((text) => new Date(text).toISOString());

function isTimezone(timeZone: string) {
  try {
    return !!new Intl.DateTimeFormat('en-US', { timeZone });
  } catch {
    return false;
  }
}
export const timezone = z.string().refine(isTimezone, 'That is not a valid time zone.');

const waitlistSettings = TicketWaitlistMetadataZodSchema.extend({
  minsToAcceptOffer: z.int().min(1),
  minsBeforeEventToStopOfferingToWaitlist: z.number().optional(),
  minsBeforeEventToStopJoiningWaitlist: z.number().optional(),
  minsBeforeEventToStopReturns: z.number().optional(),
  returnable: z.boolean().optional(),
});

const wholeCents = ticketPrice.multipleOf(0.01, 'A price has whole cents');

const ticketEdit = eventTicketSchema
  // Prices are computed here, whatever the app believes them to be.
  .omit({ rawPrice: true, grossPrice: true, totalPrice: true, ticketLink: true })
  .extend({
    name: z.string().trim().min(1, 'Please give each ticket a name.').max(100),
    price: wholeCents.default(0),
    // The form's schema reads 0 and nothing as "without limit", which would put sold tickets back on sale.
    quantityAvailable: z.int().min(0).max(MAX_TICKET_QUANTITY, 'That quantity is too high.').optional(),
    onSaleUtc: instant.nullish(),
    endSaleUtc: instant.nullish(),
    validity: z.object({ validAfter: instant.nullish(), validBefore: instant.nullish() }).nullish(),
    closed: z.boolean().optional(),
    priceHidden: z.boolean().optional(),
    waitlistMetadata: waitlistSettings.optional(),
  });
export type TicketEdit = z.output<typeof ticketEdit>;

export const ticketEdits = z
  .array(ticketEdit)
  .min(1, 'An event needs at least one ticket.')
  .max(100)
  .refine((tickets) => new Set(tickets.map(({ id }) => id)).size === tickets.length, 'A ticket is listed twice.');

const flag = z.boolean().optional();
/** A change holds only what was changed, so nothing here has a default. */
const ticketChange = ticketEdit.partial().extend({
  id: zobjectId.toLowerCase(),
  price: wholeCents.optional(),
  isHidden: flag,
  sellInMultiples: flag,
  approvalRequired: flag,
  disabled: flag,
  isTransferable: flag,
  /** How many had left the stock when the quantity was typed. */
  quantityTaken: z.int().optional(),
});
export type TicketChange = z.output<typeof ticketChange>;

const addedTicket = ticketChange.extend({
  id: ticketEdit.shape.id,
  name: ticketEdit.shape.name,
  quantityTaken: z.int().default(0),
  after: zobjectId.toLowerCase().optional(),
});

const ticketChanges = z.strictObject({
  added: z.array(addedTicket).max(100),
  changed: z.array(ticketChange).max(100),
  removed: z.array(zobjectId.toLowerCase()).max(100),
});

const lineupChanges = z.strictObject({
  changed: z.array(eventLineUpSchema.partial().extend({ id: zobjectId.toLowerCase() })),
  removed: z.array(zobjectId.toLowerCase()),
  order: z.array(zobjectId.toLowerCase()).optional(),
});

const detailsEdit = UpdateEventSchema.omit({
  // An event has these beside its details.
  _id: true,
  status: true,
  tickets: true,
  recurrence: true,
  applyTo: true,
  // The web site sends these, and this server keeps none of them.
  flyerImageId: true,
  smallFlyer: true,
  activityEnabled: true,
  descriptionJson: true,
  fbPixelId: true,
  ttPixelId: true,
  ga4MeasurementId: true,
  googleAdsConversionId: true,
  googleAdsConversionLabels: true,
  gtmContainerId: true,
}).extend({
  name: z.string().trim().min(1, 'Please give the event a name.').max(200, 'That name is too long.').optional(),
  startUtc: instant.optional(),
  endUtc: instant.optional(),
  timezone: timezone.optional(),
  venue: venueSchema.partial().optional(),
  lineup: z.array(eventLineUpSchema.extend({ id: zOptionalObjectId })).nullish(),
  lineupChanges: lineupChanges.optional(),
  location: locationPointSchema
    .extend({ coordinates: z.tuple([z.number().min(-180).max(180), z.number().min(-90).max(90)]) })
    .optional(),
});
export type DetailsEdit = z.output<typeof detailsEdit>;

const { _id, recurrence, status, applyTo } = UpdateEventSchema.shape;

const changesOfEvent = detailsEdit
  .extend({
    _id,
    status,
    recurrence,
    applyTo,
    tickets: ticketEdits.optional(),
    ticketChanges: ticketChanges.optional(),
    timesSeen: z.array(z.object({ startUtc: instant, endUtc: instant }).partial()).optional(),
  })
  .strict();
export type EventEdit = z.output<typeof changesOfEvent>;

type SentEdit = z.input<typeof changesOfEvent> & { venueChanges?: z.input<typeof detailsEdit>['venue'] };

/** Beside its changes, the app sends the whole lists and the whole venue, which would overwrite a colleague's. */
function preferChanges({ venueChanges, ...edit }: SentEdit) {
  if (venueChanges) edit.venue = venueChanges;
  if (edit.ticketChanges) delete edit.tickets;
  if (edit.lineupChanges) delete edit.lineup;
  return edit;
}

export const eventEdit = z.preprocess(preferChanges, changesOfEvent);

/** The form sends back all that it got; what is no field of an event is dropped. */
export const pendingEventEdit = detailsEdit.extend({
  _id,
  groupId: _id.optional(),
  recurrence,
  tickets: ticketEdits.optional(),
});
export type PendingEventEdit = z.output<typeof pendingEventEdit>;
