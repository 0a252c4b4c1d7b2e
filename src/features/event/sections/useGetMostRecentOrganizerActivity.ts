import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';

/** The organizer's latest post. Only guests of the event may read it. */
export const useGetMostRecentOrganizerActivity = (
  input: RouterInputs['stream']['getMostRecentOrganizerActivity'],
  options?: QueryChoices,
) => useQuery(trpc.stream.getMostRecentOrganizerActivity.queryOptions(input, options));
