import { add, addMilliseconds, addMinutes, type Duration, startOfMinute } from 'date-fns';
import { formatDate } from '@/domain/dates/format';
import { getDaysAhead } from '@/domain/dates/relativeDates';
import { DEFAULT_TIMEZONE, dateInZone } from '@/domain/dates/timezones';
import { DAY_MS } from '@/domain/units';
import { getLocalTimezone } from '@/platform/device/locale';

export { getLocalTimezone };

/** An instant as the server sends it, or as a date. */
type Instant = Date | string;

/** Adds milliseconds, or a record such as {hours: 2}. */
export const addTimeToDate = (date: Date, duration: Duration | number): Date =>
  typeof duration === 'number' ? addMilliseconds(date, duration) : add(date, duration);

/** The next multiple of n minutes. A date that is on one already moves a full step on. */
export const roundDateToNextMinutes = (date: Date, n: number): Date =>
  startOfMinute(addMinutes(date, n - (date.getMinutes() % n)));

/** The start of an event on its card: Sat, Jan 4th at 8:30PM, with the zone for people elsewhere. */
export function formatEventDateTime(instant: Instant, timezone = DEFAULT_TIMEZONE): string {
  const localTimezone = getLocalTimezone();
  const isElsewhere = localTimezone && localTimezone !== timezone;
  return formatDate(dateInZone(instant, timezone), `ddd, MMM Do [at] h:mmA${isElsewhere ? ' (z)' : ''}`);
}

const formatTime = (date: Date) => formatDate(date, date.getMinutes() ? 'h:mmA' : 'hA');

const isNextWeek = (daysAhead: number) => daysAhead > 1 && daysAhead < 7;
const isLastWeek = (daysAhead: number) => daysAhead < -1 && daysAhead > -7;

const NEAR_DAYS: Record<number, string | undefined> = { [-1]: 'Yesterday', 0: 'Today', 1: 'Tomorrow' };

export function formatHomeTabEventCarouselItemDay(instant: Instant, now: Date, timezone = DEFAULT_TIMEZONE): string {
  const date = dateInZone(instant, timezone);
  const daysAhead = getDaysAhead(date, now);
  return NEAR_DAYS[daysAhead] ?? formatDate(date, isNextWeek(daysAhead) ? 'dddd' : 'ddd, MMM D');
}

export const formatHomeTabEventCarouselItemTime = (instant: Instant, timezone = DEFAULT_TIMEZONE): string =>
  formatTime(dateInZone(instant, timezone));

/** Friday, Jan 10 at 8pm - 11pm. Events of today and tomorrow show no end, long ones only the day of their end. */
export function formatHomeTabEventCarouselItemDayAndTime(
  start: Instant,
  now: Date,
  timezone = DEFAULT_TIMEZONE,
  end?: Instant | null,
): string {
  const startDate = dateInZone(start, timezone);
  const endDate = dateInZone(end ?? start, timezone);
  const length = endDate.getTime() - startDate.getTime();

  const daysAhead = getDaysAhead(startDate, now);
  const day = NEAR_DAYS[daysAhead] ?? formatDate(startDate, isLastWeek(daysAhead) ? 'ddd, MMM D' : 'dddd, MMM D');
  if (length > DAY_MS) return `${day} - ${formatDate(endDate, 'MMM D')}`;

  const dayAndStart = `${day} at ${formatTime(startDate).toLowerCase()}`;
  const hidesEnd = length <= 0 || daysAhead === 0 || daysAhead === 1;
  return hidesEnd ? dayAndStart : `${dayAndStart} - ${formatTime(endDate).toLowerCase()}`;
}
