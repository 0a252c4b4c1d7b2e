import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { trpc } from '@/services/api/trpc';

export const useGetUserHasWaitlistEntries = (options?: QueryChoices) =>
  useQuery(trpc.waitlist.getUserHasWaitlistEntries.queryOptions({}, options));
