import { isFilledText, type Reading, useReportedParams } from '../reportedParams';
import type { RawParams } from '../routeParams';

function read({ waitlistEntryId, cartId }: RawParams): Reading<{ waitlistEntryId: string; cartId: string }> {
  if (isFilledText(waitlistEntryId) && isFilledText(cartId)) return { params: { waitlistEntryId, cartId }, faults: [] };
  const faults = Object.entries({ waitlistEntryId, cartId }).filter(([, value]) => !isFilledText(value));
  return { params: { waitlistEntryId: '', cartId: '' }, faults };
}

export const useWaitlistOfferCheckoutSearchParams = () =>
  useReportedParams('useWaitlistOfferCheckoutSearchParams', read);
