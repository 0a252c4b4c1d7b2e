import { isSameDay } from 'date-fns';
import { type DateFilter, DateFilterMetadata, type DateRange, getEnabledPresets } from '@/domain/dates/filters';
import { formatDate } from '@/domain/dates/format';

const haveSameDays = (one: DateRange, other: DateRange) =>
  isSameDay(one.from, other.from) && isSameDay(one.to, other.to);

/** The first preset that covers the same days today, or else the days themselves. */
export function toDateFilter(window: DateRange, now: Date): DateFilter {
  const preset = getEnabledPresets(now).find((key) => {
    const { from, to } = DateFilterMetadata[key];
    return haveSameDays(window, { from: from(now), to: to(now) });
  });
  return preset ? { type: 'preset', preset } : { type: 'custom', ...window };
}

export function areDateFiltersEqual(one?: DateFilter, other?: DateFilter) {
  if (one?.type === 'preset' && other?.type === 'preset') return one.preset === other.preset;
  if (one?.type === 'custom' && other?.type === 'custom') return haveSameDays(one, other);
  return !one && !other;
}

export const formatDays = ({ from, to }: DateRange) =>
  (isSameDay(from, to) ? [from] : [from, to]).map((day) => formatDate(day, 'MMM D')).join(' - ');

export function getDateRangeText(window: DateRange, now: Date) {
  const filter = toDateFilter(window, now);
  return filter.type === 'preset' ? DateFilterMetadata[filter.preset].label : formatDays(filter);
}
