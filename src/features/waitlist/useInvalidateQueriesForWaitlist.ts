import { useQueryClient } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

/** Everything that changes when somebody joins a waitlist, leaves it or settles an offer. */
export function useInvalidateQueriesForWaitlist() {
  const client = useQueryClient();
  return () => {
    void client.invalidateQueries(trpc.events.getEventTickets.queryFilter());
    void client.invalidateQueries(trpc.waitlist.getActiveWaitlistEntriesForUser.infiniteQueryFilter());
    void client.invalidateQueries(trpc.waitlist.getUserHasWaitlistEntries.queryFilter());
  };
}
