import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from './queryChoices';
import { type RouterInputs, trpc } from './trpc';

/** The organizer's view of one event. */
export const useGetEvent = (input: RouterInputs['events']['getEvent'], options?: QueryChoices) =>
  useQuery(trpc.events.getEvent.queryOptions(input, options));
