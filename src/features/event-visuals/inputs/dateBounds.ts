import { MINUTE_MS } from '@/domain/units';
import type { DateTimeRequest } from '@/platform/dialogs/dateTimePickerProps';

type Bounds = Pick<DateTimeRequest, 'minimumDate' | 'maximumDate' | 'minuteInterval'>;

const toStep = (date: Date, round: (steps: number) => number, minutes = 1) =>
  new Date(round(+date / (minutes * MINUTE_MS)) * minutes * MINUTE_MS);

/** The date, or the nearest one that a picker offers between the bounds. */
export function withinBounds(date: Date, { minimumDate, maximumDate, minuteInterval }: Bounds): Date {
  if (minimumDate && date < minimumDate) return toStep(minimumDate, Math.ceil, minuteInterval);
  if (maximumDate && date > maximumDate) return toStep(maximumDate, Math.floor, minuteInterval);
  return date;
}

/** What a picker can take: bounds that contradict each other lose their maximum, and it opens between them. */
export function toRequest(
  { date, mode = 'datetime', maximumDate, ...request }: Partial<Omit<DateTimeRequest, 'value'>> & { date?: Date },
  now: Date,
): DateTimeRequest {
  const { minimumDate, minuteInterval } = request;
  const bounded = {
    ...request,
    maximumDate: minimumDate && maximumDate && minimumDate > maximumDate ? undefined : maximumDate,
  };
  const opening = date && !Number.isNaN(+date) ? date : toStep(now, Math.ceil, minuteInterval);
  return { ...bounded, mode, value: withinBounds(new Date(+opening), bounded) };
}
