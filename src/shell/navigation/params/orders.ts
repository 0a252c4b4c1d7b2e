import { z } from 'zod';
import { isFilledText, type Reading, useReportedParams } from './reportedParams';
import { booleanText, type RawParams, strictParams } from './routeParams';

export const useAccountOrderSearchParams = strictParams(
  z.object({
    accountOrderId: z.string().optional(),
    eventId: z.string().optional(),
    transfer: z.string().optional(),
    clickedOnTicketTransferBanner: z
      .string()
      .optional()
      .transform((value) => value === 'true'),
  }),
  'Invalid account order search params',
);

export const useReceiptPageSearchParams = strictParams(
  z.object({
    receiptId: z.string(),
    eventUrl: z.string().optional(),
    isUsingShortLink: booleanText('isUsingShortLink'),
  }),
  'Invalid receipt page search params',
);

const ReturnTicketsParamsSchema = z.object({ orderId: z.string() });
const orderTransfersParams = z.object({
  orderId: z.string(),
  statusFilter: z.enum(['pending', 'cancelled', 'accepted', 'declined']).optional(),
});
const viewTransferParams = z.object({ orderId: z.string(), transferId: z.string() });
export type OrderTransfersParams = z.infer<typeof orderTransfersParams>;
export type ViewTransferParams = z.infer<typeof viewTransferParams>;

export const useReturnTicketsParams = strictParams(ReturnTicketsParamsSchema, 'Invalid return parameters');
export const useOrderTransfersParams = strictParams(orderTransfersParams, 'Invalid transfer list parameters');
export const useViewTransferParams = strictParams(viewTransferParams, 'Invalid transfer parameters');

function readOffer({ waitlistEntryId }: RawParams): Reading<{ waitlistEntryUniqueId: string }> {
  return isFilledText(waitlistEntryId)
    ? { params: { waitlistEntryUniqueId: waitlistEntryId }, faults: [] }
    : { params: { waitlistEntryUniqueId: '' }, faults: [['waitlistEntryUniqueId', waitlistEntryId]] };
}

export const useWaitlistOfferSearchParams = () => useReportedParams('useWaitlistOfferSearchParams', readOffer);

function readOfferCheckout({
  waitlistEntryId,
  cartId,
}: RawParams): Reading<{ waitlistEntryId: string; cartId: string }> {
  if (isFilledText(waitlistEntryId) && isFilledText(cartId)) return { params: { waitlistEntryId, cartId }, faults: [] };
  const faults = Object.entries({ waitlistEntryId, cartId }).filter(([, value]) => !isFilledText(value));
  return { params: { waitlistEntryId: '', cartId: '' }, faults };
}

export const useWaitlistOfferCheckoutSearchParams = () =>
  useReportedParams('useWaitlistOfferCheckoutSearchParams', readOfferCheckout);
