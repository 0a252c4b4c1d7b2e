import { isFilledText, type Reading, useReportedParams } from '../reportedParams';
import type { RawParams } from '../routeParams';

const read = ({ waitlistEntryId }: RawParams): Reading<{ waitlistEntryUniqueId: string }> =>
  isFilledText(waitlistEntryId)
    ? { params: { waitlistEntryUniqueId: waitlistEntryId }, faults: [] }
    : { params: { waitlistEntryUniqueId: '' }, faults: [['waitlistEntryUniqueId', waitlistEntryId]] };

export const useWaitlistOfferSearchParams = () => useReportedParams('useWaitlistOfferSearchParams', read);
