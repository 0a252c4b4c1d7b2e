import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '../queryChoices';
import { type RouterInputs, trpc } from '../trpc';

/** The events of one organization, as its organizers see them. */
export const useGetGroupEvents = (input: RouterInputs['groups']['getGroupEvents'], options?: QueryChoices) =>
  useQuery(trpc.groups.getGroupEvents.queryOptions(input, options));
