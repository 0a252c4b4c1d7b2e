import { useInfiniteQuery } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

/** The queues that the signed-in person waits in, page by page. */
export function useGetUserWaitlistEntries({ limit }: { limit: number }) {
  const query = useInfiniteQuery(
    trpc.waitlist.getActiveWaitlistEntriesForUser.infiniteQueryOptions(
      { limit },
      { getNextPageParam: ({ nextCursor }) => nextCursor },
    ),
  );
  return { ...query, waitlistEntries: query.data?.pages.flatMap((page) => page.waitlistEntries) };
}
