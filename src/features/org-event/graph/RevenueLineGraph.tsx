import { subDays } from 'date-fns';
import { formatDate } from '@/domain/dates/format';
import type { EventAnalytics } from '@/features/org-look/useGetEventAnalytics';
import { useNow } from '@/platform/device/useNow';
import { Colors } from '@/ui/foundation/tokens/colors';
import { LineGraph } from './LineGraph';

type Props = { data: EventAnalytics['lastWeek']; field?: 'revenue' | 'ticketsSold'; stroke?: string };

/** Sales, day by day. */
export const RevenueLineGraph = ({ data, field = 'revenue', stroke }: Props) => (
  <LineGraph
    data={data}
    xAccessor={({ item }) => Date.parse(item.date)}
    yAccessor={({ item }) => item[field]}
    xLabel={(x) => formatDate(new Date(x), 'M/D')}
    stroke={stroke}
  />
);

RevenueLineGraph.Skeleton = function RevenueLineGraphSkeleton() {
  const now = useNow();
  const data = Array.from({ length: 10 }, (_, daysAgo) => ({
    date: subDays(now, daysAgo).toISOString(),
    ticketsSold: 0.5 / (1 + daysAgo),
    revenue: 0,
  }));
  return <RevenueLineGraph data={data} field="ticketsSold" stroke={Colors.backgroundDarker} />;
};
