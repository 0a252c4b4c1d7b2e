import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '../queryChoices';
import { type RouterInputs, trpc } from '../trpc';

/** The organizer's view of one organization. */
export const useGetGroup = (input: RouterInputs['groups']['getGroup'], options?: QueryChoices) =>
  useQuery(trpc.groups.getGroup.queryOptions(input, options));
