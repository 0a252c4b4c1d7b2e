import { subDays } from 'date-fns';
import { View } from 'react-native';
import { formatDate } from '@/domain/dates/format';
import { dateInZone } from '@/domain/dates/timezones';
import { type EventAnalytics, EventMetricsTable, useGetEventAnalytics } from '@/features/org-look/EventMetricsTable';
import { useNow } from '@/platform/device/useNow';
import type { OrgEvent } from '@/services/api/data/useGetEvent';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { LineGraph } from '../graph/LineGraph';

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
        <RevenueLineGraph
          data={data?.lastWeek ?? []}
          field={event?.isRSVPEvent && isFreeEvent ? 'ticketsSold' : 'revenue'}
        />
      )}
    </View>
  );
}

type GraphProps = { data: EventAnalytics['lastWeek']; field?: 'revenue' | 'ticketsSold'; stroke?: string };

/** Sales, day by day. */
const RevenueLineGraph = ({ data, field = 'revenue', stroke }: GraphProps) => (
  <LineGraph
    data={data}
    xAccessor={({ item }) => Date.parse(item.date)}
    yAccessor={({ item }) => item[field]}
    // A day comes as its noon in UTC, which is the next day in New Zealand.
    xLabel={(x) => formatDate(dateInZone(x, 'UTC'), 'M/D')}
    stroke={stroke}
  />
);

RevenueLineGraph.Skeleton = function RevenueLineGraphSkeleton() {
  const now = useNow();
  const data = Array.from({ length: 10 }, (_, daysAgo) => ({
    date: formatDate(subDays(now, daysAgo), 'YYYY-MM-DD'),
    ticketsSold: 0.5 / (1 + daysAgo),
    revenue: 0,
  }));
  return <RevenueLineGraph data={data} field="ticketsSold" stroke={Colors.backgroundDarker} />;
};
