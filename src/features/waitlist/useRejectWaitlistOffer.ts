import { WAITLIST_ENTRY_STATUS_OFFERED_DECLINED } from '@/domain/waitlist/statuses';
import { type EntryUpdateOptions, useUpdateWaitlistEntry } from './data/useUpdateWaitlistEntry';

/** Gives an offer back to the queue. Ask first, with `showDeclineWaitlistOfferAlert`. */
export function useRejectWaitlistOffer(options: EntryUpdateOptions) {
  const { mutate, isPending } = useUpdateWaitlistEntry(options);
  return {
    mutate: (entry: { waitlistEntryId: string }) =>
      mutate({ ...entry, status: WAITLIST_ENTRY_STATUS_OFFERED_DECLINED }),
    isPending,
  };
}
