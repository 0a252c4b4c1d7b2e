import { WAITLIST_ENTRY_STATUS_OFFERED_DECLINED } from '@/domain/waitlist/statuses';
import { type EntryUpdateOptions, useUpdateWaitlistEntry } from './data/useUpdateWaitlistEntry';

/** Gives an offer back to the queue. Ask first, with `showDeclineWaitlistOfferAlert`. */
export function useRejectWaitlistOffer(options: EntryUpdateOptions) {
  const { mutate, isPending } = useUpdateWaitlistEntry(options);
  return {
    rejectWaitlistOffer: (waitlistEntryId: string) =>
      mutate({ waitlistEntryId, status: WAITLIST_ENTRY_STATUS_OFFERED_DECLINED }),
    isLoading: isPending,
  };
}
