import { useQueryClient } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

/** Shows an offer as taken up before the server is asked again. */
export function useOptimisticMarkWaitlistEntryClaimed() {
  const client = useQueryClient();
  return {
    optimisticMarkWaitlistEntryClaimed(input: { waitlistEntryId: string }) {
      client.setQueryData(
        trpc.waitlist.getWaitlistEntryById.queryKey(input),
        (known) => known && { waitlistEntry: { ...known.waitlistEntry, status: 'offered-purchased' as const } },
      );
    },
  };
}
