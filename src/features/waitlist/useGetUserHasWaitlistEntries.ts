import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { queryClient, trpc } from '@/services/api/trpc';

export const useGetUserHasWaitlistEntries = (options?: QueryChoices) =>
  useQuery(trpc.waitlist.getUserHasWaitlistEntries.queryOptions({}, options));

export const useInvalidateUserHasWaitlistEntries = () => ({
  invalidateUserHasWaitlistEntries: () =>
    queryClient.invalidateQueries(trpc.waitlist.getUserHasWaitlistEntries.pathFilter()),
});
