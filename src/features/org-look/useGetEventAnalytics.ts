import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

export type EventAnalytics = RouterOutputs['events']['getEventAnalytics'];

export const useGetEventAnalytics = (input: RouterInputs['events']['getEventAnalytics'], options?: QueryChoices) =>
  useQuery(trpc.events.getEventAnalytics.queryOptions(input, options));
