import { useQueryClient } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';
import { waitlistPage } from './useGetUserWaitlistEntries';

/** Takes a settled entry out of the list before the server is asked again. */
export function useOptimisticRemoveWaitlistEntry() {
  const client = useQueryClient();
  return {
    optimisticRemoveWaitlistEntry(uniqueId: string) {
      client.setQueryData(
        trpc.waitlist.getActiveWaitlistEntriesForUser.infiniteQueryKey(waitlistPage),
        (list) =>
          list && {
            ...list,
            pages: list.pages.map((page) => ({
              ...page,
              waitlistEntries: page.waitlistEntries.filter((entry) => entry.uniqueId !== uniqueId),
            })),
          },
      );
    },
  };
}
