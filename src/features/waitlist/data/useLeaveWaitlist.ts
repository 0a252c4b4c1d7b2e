import { WAITLIST_ENTRY_STATUS_CANCELLED } from '@/domain/waitlist/statuses';
import { type EntryUpdateOptions, useUpdateWaitlistEntry } from './useUpdateWaitlistEntry';

/** Ask first, with `showLeaveWaitlistAlert`. */
export function useLeaveWaitlist(options: EntryUpdateOptions) {
  const { mutate, isPending } = useUpdateWaitlistEntry(options);
  return {
    mutate: (entry: { waitlistEntryId: string }, callbacks?: Parameters<typeof mutate>[1]) =>
      mutate({ ...entry, status: WAITLIST_ENTRY_STATUS_CANCELLED }, callbacks),
    isPending,
  };
}
