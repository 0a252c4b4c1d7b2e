import { useQueryClient } from '@tanstack/react-query';
import { WAITLIST_ENTRY_STATUS_OFFERED_PURCHASED } from '@/domain/waitlist/statuses';
import { trpc } from '@/services/api/trpc';

/** Shows an offer as taken up before the server is asked again. */
export function useOptimisticMarkWaitlistEntryClaimed() {
  const client = useQueryClient();
  function optimisticMarkWaitlistEntryClaimed(input: { waitlistEntryId: string }) {
    client.setQueryData(trpc.waitlist.getWaitlistEntryById.queryKey(input), (known) => {
      if (!known) return known;
      const { waitlistEntry } = known;
      const offer = waitlistEntry.offer && { ...waitlistEntry.offer, claimedAt: new Date().toISOString() };
      return { waitlistEntry: { ...waitlistEntry, status: WAITLIST_ENTRY_STATUS_OFFERED_PURCHASED, offer } } as const;
    });
  }
  return { optimisticMarkWaitlistEntryClaimed };
}
