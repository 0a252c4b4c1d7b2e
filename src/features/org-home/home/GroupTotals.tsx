import { MetricsTable, NO_FIGURE } from '@/features/org-look/MetricsTable';
import { formatRevenue, getCurrencySymbol, useLocale, withSeparators } from '@/shell/text/money';
import type { GroupOverviewData } from './useFetchGroupOverviewData';

type Props = Pick<GroupOverviewData, 'metrics'> & { currency?: string; isFetching: boolean };

export function GroupTotals({ metrics, currency, isFetching }: Props) {
  const locale = useLocale();
  const figure = (value = 0) => ({
    value: metrics ? value : NO_FIGURE,
    loading: isFetching && !metrics,
    countUp: true,
  });
  return (
    <MetricsTable>
      <MetricsTable.Metric
        label="Revenue"
        formatter={(revenue) => formatRevenue(revenue, getCurrencySymbol(currency))}
        {...figure(metrics?.totalRevenue)}
      />
      <MetricsTable.Metric
        label="Attendees"
        formatter={(attendees) => withSeparators(attendees, locale, 0)}
        {...figure(metrics?.totalAttendees)}
      />
    </MetricsTable>
  );
}
