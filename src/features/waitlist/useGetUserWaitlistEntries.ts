import { useInfiniteQuery } from '@tanstack/react-query';
import { getNextPageParam } from '@/services/api/getNextPageParam';
import { queryClient, trpc } from '@/services/api/trpc';

/** What the list is read with, and found by in the cache. */
export const waitlistPage = { limit: 5 };

/** The queues that the signed-in person waits in, page by page. */
export function useGetUserWaitlistEntries() {
  const query = useInfiniteQuery(
    trpc.waitlist.getActiveWaitlistEntriesForUser.infiniteQueryOptions(waitlistPage, {
      getNextPageParam,
    }),
  );
  return { ...query, waitlistEntries: query.data?.pages.flatMap((page) => page.waitlistEntries) };
}

export const useInvalidateUserWaitlistEntries = () => ({
  invalidateUserWaitlistEntries: () =>
    queryClient.invalidateQueries(trpc.waitlist.getActiveWaitlistEntriesForUser.pathFilter()),
});
