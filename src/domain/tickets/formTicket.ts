import { z } from 'zod';
import { zobjectId } from '../ids';
import { publicCartCreationOrigins } from '../money/payments';
import { transformNullToUndefined } from '../objects';
import { readPassword } from '../secrets';
import { isReversed } from './periods';
import type { EditorTicket } from './ticketSchema';

const TWO_DECIMALS = 'Price must have two decimal places';
const NO_CHANNEL = 'Tickets must be available for sale via at least one channel';

export const TICKET_NAME_MAXLENGTH = 100;
export const TICKET_DESCRIPTION_MAXLENGTH = 500;
const LONG_DESCRIPTION = `Please shorten the description to ${TICKET_DESCRIPTION_MAXLENGTH} characters`;

const instant = z
  .union([z.date(), z.string().refine((text) => !Number.isNaN(Date.parse(text)))])
  .transform((value) => new Date(value).toISOString());

const price = z
  .union([z.number(), z.string()])
  .superRefine((amount, context) => {
    const rule =
      typeof amount === 'number'
        ? z.number().min(0, 'price must be greater than 0').multipleOf(0.01, TWO_DECIMALS)
        : z.string().regex(/^\d+(\.\d\d)?$/, TWO_DECIMALS);
    for (const { message } of rule.safeParse(amount).error?.issues ?? []) context.addIssue({ code: 'custom', message });
  })
  .transform(Number);

export const formTicketSchema = z.object({
  id: zobjectId.optional(),
  name: z.string().trim().min(1).max(TICKET_NAME_MAXLENGTH),
  description: z.string().max(TICKET_DESCRIPTION_MAXLENGTH, LONG_DESCRIPTION).optional(),
  price: price.default(0),
  quantityAvailable: z.int().min(0, 'Quantity available must be greater than 0').optional(),
  validity: z.object({ validAfter: instant.optional(), validBefore: instant.optional() }).optional(),
  onSaleUtc: instant.optional(),
  endSaleUtc: instant.optional(),
  purchaseMin: z.int().min(1, 'Minimum quantity must be greater than 1').optional(),
  purchaseLimit: z.int().min(1, 'Maximum quantity must be greater than 1').optional(),
  password: z.string().transform(readPassword).pipe(z.string().min(1).max(100)).optional(),
  approvalRequired: z.boolean().optional(),
  sellInMultiples: z.boolean().optional(),
  isHidden: z.boolean().optional(),
  disabled: z.boolean().optional(),
  isTransferable: z.boolean().default(true),
  availableForSaleVia: z.array(z.enum(publicCartCreationOrigins)).min(1, NO_CHANNEL).optional(),
  waitlistMetadata: z
    .object({
      enabled: z.boolean(),
      minsToAcceptOffer: z.int().min(1, 'Mins to accept offer must be greater than 1'),
      minsBeforeEventToStopJoiningWaitlist: z.int().optional(),
      minsBeforeEventToStopOfferingToWaitlist: z.int().optional(),
      maxWaitlistSize: z.int().optional(),
    })
    .optional(),
});

export const formTicketValidator = z.looseObject({ formTicket: formTicketSchema });

/** A ticket type as it is saved: without the prices and counters that the server computes. */
export type SavedTicket = z.output<typeof formTicketSchema>;

/** A ticket type while it is edited. */
export type FormTicket = Partial<SavedTicket> &
  Pick<EditorTicket, 'grossPrice' | 'totalPrice' | 'activeWaitlistedTicketsCount' | 'activeTicketReleasesCount'>;

export type FormTicketErrors = Partial<Record<keyof FormTicket, string>>;

export const transformApiTicketToFormTicket = (ticket: EditorTicket): FormTicket => transformNullToUndefined(ticket);

/** The first contradiction between two fields; the next one shows once this is mended. */
function findContradiction(ticket: FormTicket): FormTicketErrors | undefined {
  const { purchaseMin, purchaseLimit, validity, onSaleUtc, endSaleUtc, availableForSaleVia, price } = ticket;
  if (purchaseMin && purchaseLimit && purchaseMin > purchaseLimit)
    return { purchaseMin: 'Minimum purchase quantity cannot be greater than maximum purchase quantity' };
  if (isReversed(validity?.validAfter, validity?.validBefore))
    return { validity: 'Valid from date cannot be after valid until date' };
  if (isReversed(onSaleUtc, endSaleUtc)) return { onSaleUtc: 'On sale date cannot be after end sale date' };
  // The door sells no free tickets.
  if (!price && availableForSaleVia && !availableForSaleVia.includes('event_page'))
    return { availableForSaleVia: NO_CHANNEL };
}

/** The ticket as it would be saved, or what stands in the way. */
export function validateFormTicket(formTicket: FormTicket): { saved?: SavedTicket; errors: FormTicketErrors } {
  const contradiction = findContradiction(formTicket);
  if (contradiction) return { errors: contradiction };
  const { data, error } = formTicketValidator.safeParse({ formTicket });
  const messages = error?.issues.map(({ path: [, field], message }) => [field, message]) ?? [];
  return { saved: data?.formTicket, errors: Object.fromEntries(messages) };
}
