import { useQuery } from '@tanstack/react-query';
import { useGetGroup } from '@/services/api/data/useGetGroup';
import { useGetGroupEvents } from '@/services/api/data/useGetGroupEvents';
import type { QueryChoices } from '@/services/api/queryChoices';
import { trpc } from '@/services/api/trpc';
import { useFreshOnReturn } from '@/shell/page/useFreshOnReturn';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';

const useGetGroupAnalytics = (input: { groupId: string }, options?: QueryChoices) =>
  useQuery(trpc.groups.getGroupAnalytics.queryOptions(input, options));

/** An organization's record, its totals and its next event. */
export function useFetchGroupOverviewData(groupId: string) {
  const group = useGetGroup({ groupId });
  const metrics = useGetGroupAnalytics({ groupId });
  const events = useGetGroupEvents({ groupId, status: 'active', limit: 1 });
  useFreshOnReturn(metrics);
  useFreshOnReturn(events);

  return {
    data: { group: group.data?.group, metrics: metrics.data, events: events.data?.events },
    error: { group: group.error, metrics: metrics.error, events: events.error },
    isFetching: {
      group: group.isFetching,
      metrics: metrics.isFetching,
      events: events.isFetching,
      any: group.isFetching || metrics.isFetching || events.isFetching,
    },
    failure: failureOf(group, { compact: true }) ?? failureOf(events, { compact: true }),
    refetch: () => Promise.all([metrics.refetch(), events.refetch()]),
  };
}

export type GroupOverviewData = ReturnType<typeof useFetchGroupOverviewData>['data'];
