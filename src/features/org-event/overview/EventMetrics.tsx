import { View } from 'react-native';
import { EventMetricsTable } from '@/features/org-look/EventMetricsTable';
import { useGetEventAnalytics } from '@/features/org-look/useGetEventAnalytics';
import type { OrgEvent } from '@/services/api/data/useGetEvent';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { RevenueLineGraph } from '../graph/RevenueLineGraph';

type Props = { event?: OrgEvent; isDraftEvent: boolean; isFreeEvent: boolean; isEventLoading: boolean };

/** The event's figures, and its last week of sales. */
export function EventMetrics({ event, isDraftEvent, isFreeEvent, isEventLoading }: Props) {
  const eventId = event?._id ?? '';
  const { data, isPending } = useGetEventAnalytics({ eventId }, { enabled: !!eventId });

  return (
    <View style={{ gap: Spacing.XL }}>
      <EventMetricsTable eventId={eventId} isFree={isFreeEvent} isLoading={isDraftEvent || isEventLoading} />
      {isPending ? (
        <RevenueLineGraph.Skeleton />
      ) : (
        <RevenueLineGraph data={data?.lastWeek ?? []} field={event?.isRSVPEvent ? 'ticketsSold' : 'revenue'} />
      )}
    </View>
  );
}
