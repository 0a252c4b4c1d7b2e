import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '../queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '../trpc';

export type OrgEvent = RouterOutputs['events']['getEvent'];

/** The organizer's view of one event. */
export const useGetEvent = (input: RouterInputs['events']['getEvent'], options?: QueryChoices) =>
  useQuery(trpc.events.getEvent.queryOptions(input, options));
