import { useQueryClient } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

/** Takes a settled entry out of the list that was read with this page size. */
export function useOptimisticRemoveWaitlistEntry({ limit }: { limit: number }) {
  const client = useQueryClient();
  return {
    optimisticRemoveWaitlistEntry(uniqueId: string) {
      client.setQueryData(
        trpc.waitlist.getActiveWaitlistEntriesForUser.infiniteQueryKey({ limit }),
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
