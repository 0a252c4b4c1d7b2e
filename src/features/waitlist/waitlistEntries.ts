import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import {
  WAITLIST_ENTRY_STATUS_CANCELLED,
  WAITLIST_ENTRY_STATUS_OFFERED_DECLINED,
  WAITLIST_ENTRY_STATUS_OFFERED_PURCHASED,
} from '@/domain/waitlist/statuses';
import { demandSuccess } from '@/services/api/demandSuccess';
import { getNextPageParam } from '@/services/api/getNextPageParam';
import { happened } from '@/services/api/happened';
import type { QueryChoices } from '@/services/api/queryChoices';
import { queryClient, type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { remember, shownIn } from '@/services/api/wishes';

/** The queues that the signed-in person waits in, page by page. */
export function useGetUserWaitlistEntries() {
  const query = useInfiniteQuery(
    trpc.waitlist.getActiveWaitlistEntriesForUser.infiniteQueryOptions({ limit: 5 }, { getNextPageParam }),
  );
  return { ...query, waitlistEntries: query.data?.pages.flatMap((page) => page.waitlistEntries ?? []) };
}

export const useInvalidateUserWaitlistEntries = () => ({
  invalidateUserWaitlistEntries: () =>
    queryClient.invalidateQueries(trpc.waitlist.getActiveWaitlistEntriesForUser.pathFilter()),
});

export const useGetUserHasWaitlistEntries = (options?: QueryChoices) =>
  useQuery(trpc.waitlist.getUserHasWaitlistEntries.queryOptions({}, options));

export const useInvalidateUserHasWaitlistEntries = () => ({
  invalidateUserHasWaitlistEntries: () =>
    queryClient.invalidateQueries(trpc.waitlist.getUserHasWaitlistEntries.pathFilter()),
});

/** One entry of the signed-in person. */
export const useGetWaitlistEntryById = (
  input: RouterInputs['waitlist']['getWaitlistEntryById'],
  options?: QueryChoices,
) => useQuery(trpc.waitlist.getWaitlistEntryById.queryOptions(input, options));

type EntryUpdateOptions = Pick<
  NonNullable<Parameters<typeof trpc.waitlist.updateWaitlistEntry.mutationOptions>[0]>,
  'onSuccess' | 'onError'
>;

/** Changes how many tickets somebody waits for, or ends the wait. */
export function useUpdateWaitlistEntry({ onSuccess, onError }: EntryUpdateOptions) {
  return useWrite(
    trpc.waitlist.updateWaitlistEntry.mutationOptions({
      onSuccess(reply, ...rest) {
        demandSuccess(reply);
        onSuccess?.(reply, ...rest);
      },
      onError,
    }),
    {
      changes: 'waitlistChanged',
      thing: ({ waitlistEntryId }) => waitlistEntryId,
    },
  );
}

export function useLeaveWaitlist(options: EntryUpdateOptions) {
  const { mutate, isPending } = useUpdateWaitlistEntry(options);
  return {
    mutate: (entry: { waitlistEntryId: string }, callbacks?: Parameters<typeof mutate>[1]) =>
      mutate({ ...entry, status: WAITLIST_ENTRY_STATUS_CANCELLED }, callbacks),
    isPending,
  };
}

/** Gives an offer back to the queue. */
export function useRejectWaitlistOffer(options: EntryUpdateOptions) {
  const { mutate, isPending } = useUpdateWaitlistEntry(options);
  return {
    mutate: (entry: { waitlistEntryId: string }) =>
      mutate({ ...entry, status: WAITLIST_ENTRY_STATUS_OFFERED_DECLINED }),
    isPending,
  };
}

/** Takes a settled entry out of the list before the server is asked again. */
export const useOptimisticRemoveWaitlistEntry = () => ({
  optimisticRemoveWaitlistEntry: (uniqueId: string) =>
    remember([
      shownIn(trpc.waitlist.getActiveWaitlistEntriesForUser.infiniteQueryKey(), (list) => ({
        ...list,
        pages: list.pages.map((page) => ({
          ...page,
          waitlistEntries: page.waitlistEntries?.filter((entry) => entry.uniqueId !== uniqueId),
        })),
      })),
    ]),
});

/** Shows an offer as taken up before the server is asked again. */
export function useOptimisticMarkWaitlistEntryClaimed() {
  function optimisticMarkWaitlistEntryClaimed(input: { waitlistEntryId: string }) {
    const claimedAt = new Date().toISOString();
    const markClaimed = ({ waitlistEntry }: RouterOutputs['waitlist']['getWaitlistEntryById']) => {
      const offer = waitlistEntry.offer && { ...waitlistEntry.offer, claimedAt };
      return { waitlistEntry: { ...waitlistEntry, status: WAITLIST_ENTRY_STATUS_OFFERED_PURCHASED, offer } } as const;
    };
    remember([shownIn(trpc.waitlist.getWaitlistEntryById.queryKey(input), markClaimed)]);
  }
  return { optimisticMarkWaitlistEntryClaimed };
}

/** To be called when somebody has joined a waitlist, left it or settled an offer. */
export const useInvalidateQueriesForWaitlist = () => () => void happened('waitlistChanged');
