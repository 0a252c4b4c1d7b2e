import type { MultiSessionEvent } from '@/features/event-data/useGetMultiSessionEvent';

/** A series that can be drawn. One without events has no dates, and one without a name was stored by mistake. */
export type DatedSeries = MultiSessionEvent & { startUtc: string; endUtc: string };

export const hasDates = (series: MultiSessionEvent): series is DatedSeries =>
  !!(series.name && series.startUtc && series.endUtc);
