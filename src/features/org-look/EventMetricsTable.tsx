import { useQuery } from '@tanstack/react-query';
import { pluralize } from '@/domain/text';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';
import { formatRevenue, getCurrencySymbol, useLocale, withSeparators } from '@/shell/text/money';
import { MetricsTable, NO_FIGURE } from './MetricsTable';

interface Props {
  /** Empty while the event is not known: the figures then wait. */
  eventId: string;
  isLoading?: boolean;
  isFree?: boolean;
  countUp?: boolean;
}

/** What one event has sold, and how often its page was opened. */
export function EventMetricsTable({ eventId, isLoading = false, isFree = false, countUp = true }: Props) {
  const locale = useLocale();
  const { data, isPending } = useGetEventAnalytics({ eventId }, { enabled: !!eventId });
  const { revenue = 0, totalTickets = 0, pageVisits = 0, currency = 'USD' } = data ?? {};

  const figure = (value: number) => ({ value: data ? value : NO_FIGURE, loading: isPending || isLoading, countUp });
  const count = (value: number) => withSeparators(value, locale, 0);
  const money = (value: number) => formatRevenue(value, getCurrencySymbol(currency), true);

  return (
    <MetricsTable>
      {!isFree && <MetricsTable.Metric label="Revenue" formatter={money} {...figure(revenue)} />}
      <MetricsTable.Metric
        label={isFree ? pluralize('RSVP', totalTickets) : `${pluralize('Ticket', totalTickets)} Sold`}
        formatter={count}
        {...figure(totalTickets)}
      />
      <MetricsTable.Metric label={pluralize('Page Visit', pageVisits)} formatter={count} {...figure(pageVisits)} />
    </MetricsTable>
  );
}

export type EventAnalytics = RouterOutputs['events']['getEventAnalytics'];

export const useGetEventAnalytics = (input: RouterInputs['events']['getEventAnalytics'], options?: QueryChoices) =>
  useQuery(trpc.events.getEventAnalytics.queryOptions(input, options));
