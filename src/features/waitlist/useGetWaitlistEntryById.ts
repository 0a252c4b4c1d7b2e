import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';

/** One entry of the signed-in person. */
export const useGetWaitlistEntryById = (
  input: RouterInputs['waitlist']['getWaitlistEntryById'],
  options?: QueryChoices,
) => useQuery(trpc.waitlist.getWaitlistEntryById.queryOptions(input, options));
